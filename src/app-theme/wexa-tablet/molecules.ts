/*
 * Assembles the tablet's mid-level component styles from two sources. Tabs, section headers,
 * selects, sheets, avatars and settings cards come from the handset molecules with differences
 * applied. Cards, overlays, footers and premium styles come from the tablet's own modules, which
 * have already done their own merging. The inner satisfies checks the differences, and the last
 * one checks the assembled object. Entries are found by string key from elsewhere: the organisms
 * name tabItemStyle1 and the search template names tabItemStyle5.
 */
import type { MoleculeStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { molecules as handsetMolecules } from '../wexa-handset/molecules';
import { cardFooter } from './card-footers';
import { cardOverlay } from './card-overlays';
import { cards } from './cards';
import { premiumStyles } from './premium-styles';
import type { Names } from './tokens';

/**
 * The four shorthand properties must stay after the spread, because a later key wins; placed
 * before it, handset values under the same names would replace the tablet ones. Within the
 * differences, undefined is a deliberate entry and not the same as false: selectStyle1 has
 * shouldApplyMarginLeftWhenSelected undefined, while selectStyle4 sets it to false. selectStyle3
 * and selectStyle4 are both modal, with widths of 55% and 50%, so in a 1000-wide parent they come
 * to 550 and 500. Some sizes are plain numbers, such as iconSize 16, and do not follow token
 * changes.
 */
export const molecules = {
  ...withDifferences(handsetMolecules, {
    tabItems: {
      tabItemStyle1: { padding: ['space10', 'space14'], borderColorToken: 'whiteAlpha15' },
      tabItemStyle5: {
        typography: 'label.xSmall',
        fontWeight: '600',
        radiusToken: 'xs',
        borderWidth: 'zero',
        secondaryTextTypography: 'label.xSmall',
        secondaryTextFontWeight: '400',
        secondaryTextSizeToken: 'xxxs',
        spaceAroundSeparator: 'zero',
        textSizeToken: undefined,
        secondaryTextLineHeight: undefined,
      },
    },
    sectionHeaders: {
      sectionHeaderTemplate1: { spacing: ['zero', 'zero', 'msm', 'space40'] },
    },
    select: {
      selectStyle1: {
        titleStyle: { typographyToken: 'body.medium' },
        textStyle: { textColorToken: 'text1' },
        selectedTextStyle: { typographyToken: 'headline.large' },
        iconStyle: { width: 'xxxs' },
        buttonStyle: { borderRadius: 'xs', padding: ['xxs', 'xs', 'xxs', 'xs'], iconSeparationSize: undefined },
        optionsItem: { selectionIconWidth: 'xxs' },
        optionsContainerStyle: {
          iconSeparationSize: undefined,
          justifyContent: undefined,
          shouldApplyMarginLeftWhenSelected: undefined,
          borderWidthArray: undefined,
          borderColorToken: undefined,
          padding: undefined,
        },
        itemSeparatorStyle: undefined,
      },
      selectStyle3: {
        mode: 'modal',
        enableOptionsContainerOffset: true,
        enableOptionsWidthContainerMatching: true,
        optionsContainerOffset: 'space3',
        modalHeaderStyle: {
          titleStyle: {
            typographyToken: 'headline.medium',
            textColorToken: 'text1',
            fontWeight: '700',
            textSizeToken: 'sm',
          },
          closeIconSize: 'xxs',
          padding: ['zero', 'zero', 'sm', 'zero'],
        },
        selectedTextStyle: { typographyToken: 'headline.large' },
        iconStyle: { width: 'expandIconWidth' },
        buttonStyle: { padding: ['zero', 'sm'] },
        floatingContainerStyle: {
          backgroundColorToken: 'background6',
          borderRadius: ['sm'],
          padding: ['md', 'md', 'zero', 'md'],
          width: '55%',
        },
        optionsContainerStyle: {
          alignItems: 'center',
          borderRadius: ['rad4'],
          padding: ['space18', 'zero', 'space18', 'zero'],
          backgroundColorToken: undefined,
        },
        optionsItem: { selectionIconWidth: 'iconSize22' },
        itemSeparatorStyle: { height: 0 },
        titleStyle: { textSizeToken: undefined },
      },
      selectStyle4: {
        mode: 'modal',
        enableOptionsContainerOffset: true,
        enableOptionsWidthContainerMatching: true,
        optionsContainerOffset: 'space3',
        modalHeaderStyle: {
          titleStyle: {
            typographyToken: 'headline.xLarge',
            textColorToken: 'text1',
            textSizeToken: 'sm',
            fontWeight: '700',
          },
          padding: ['zero', 'zero'],
          closeIconSize: 'xxs',
        },
        titleStyle: { typographyToken: 'body.medium', textColorToken: 'text1' },
        textStyle: { typographyToken: 'headline.large', textSizeToken: 'xs', textColorToken: 'text1' },
        selectedTextStyle: { typographyToken: 'headline.xLarge', textSizeToken: 'xs', textColorToken: 'text1' },
        iconStyle: { width: 'iconSize14' },
        buttonStyle: {
          alignSelf: 'flex-start',
          backgroundColorToken: 'selection1',
          borderColorToken: 'selection5',
          borderWidth: 'xxxs',
          borderRadius: 'rad4',
          padding: ['xxs', 'md', 'xxs', 'md'],
        },
        optionsContainerStyle: {
          justifyContent: 'space-between',
          alignItems: 'center',
          shouldApplyMarginLeftWhenSelected: false,
          borderRadius: ['rad4'],
          borderWidthArray: ['zero', 'zero', 'xxs', 'zero'],
          borderColorToken: 'selection2',
          padding: ['msm', 'zero'],
        },
        floatingContainerStyle: {
          backgroundColorToken: 'background6',
          borderRadius: ['sm'],
          padding: ['md', 'md', 'xxxxs', 'md'],
          width: '50%',
        },
        optionsItem: { selectionIconName: 'ic_tick', selectionIconWidth: 'xxs' },
      },
    },
    bottomSheet: {
      bottomSheetStyle1: { titleStyle: { textSizeToken: 'msm' }, padding: undefined, headerStyle: undefined },
      bottomSheetStyle2: {
        handleIndicatorColor: undefined,
        showCloseButton: undefined,
        closeIconSize: undefined,
        headerStyle: undefined,
      },
    },
    profileAvatar: {
      profileAvatarStyle2: { gap: 'xxxxs' },
      profileAvatarStyle3: { titleStyle: { typographyToken: 'title.small' }, avatarBorderFocusColor: 'text6' },
      profileAvatarStyle4: {
        titleStyle: { typographyToken: 'title.large' },
        iconSize: 16,
        iconWrapperBorderWidth: 3,
        gap: 'xxxs',
      },
    },
    settingsCard: {
      settingsCard1: { titleStyle: { textSizeToken: 'xs' } },
      settingsCard2: { subtitleStyle: { typographyToken: 'body.small' }, switchTrackColorOff: 'secondary' },
    },
  } as const satisfies Differences<MoleculeStyles<Names>>),
  cards,
  cardOverlay,
  cardFooter,
  premiumStyles,
} as const satisfies MoleculeStyles<Names>;
