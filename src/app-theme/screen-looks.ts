import type { AtomStyles, MoleculeStyles, OrganismStyles, ThemeTokens } from '../components';
import type { Names } from './brel/tokens';
import { withDifferences } from './differences';
import type { ThemeSet } from './theme-set';
import { colors as ownColors } from './wexa-handset/colors';
import { gradients as ownGradients } from './wexa-handset/gradients';

/** What these editions name themselves, and the colours that `colorsFor` adds. */
type ScreenNames = Omit<Names, 'color'> & { color: Names['color'] | keyof typeof ownColors };

const option = { typographyToken: 'body.xSmall', textColorToken: 'onPrimary' } as const;
const optionRow = {
  justifyContent: 'space-between',
  shouldApplyMarginLeftWhenSelected: false,
  padding: ['xs', 'zero'],
} as const;
const dialog = {
  floatingContainerStyle: {
    backgroundColorToken: 'background2',
    borderRadius: ['sm'],
    padding: ['md', 'md', 'md', 'md'],
    width: '50%',
  },
  textStyle: option,
  selectedTextStyle: { textColorToken: 'primary' },
  optionsContainerStyle: optionRow,
  itemSeparatorStyle: { height: 0 },
} as const;

const seasons = {
  ...dialog,
  titleStyle: { typographyToken: 'label.xLarge', textColorToken: 'onPrimary' },
  iconStyle: { width: 'xxs' },
  buttonStyle: {
    alignSelf: 'flex-start',
    backgroundColorToken: 'background3',
    borderRadius: 'sm',
    padding: ['xs', 'sm'],
  },
} as const;

const sheet = { backgroundColor: 'background2', headerStyle: { padding: ['xxs', 'zero'] } } as const;

const tag = {
  backgroundColor: 'background3',
  textColor: 'onPrimary',
  typography: 'label.small',
  padding: ['xxxxs', 'xxs'],
  margin: ['xxxxs', 'xxs', 'zero', 'zero'],
  radius: 'xs',
} as const;

/** Lies on a picture. */
const pictureTag = { ...tag, margin: ['xxs'], position: 'absolute', yPosition: 'bottom' } as const;

/** What the screens of phones and tablets name and no set has that was drawn for televisions. */
const screenStyles = {
  atoms: {
    image: { placeholderColor: 'secondary7' },
    // The search field holds light icons.
    textInputs: {
      outlined: {
        backgroundColor: 'background2',
        inputColor: 'onPrimary',
        labelColor: 'secondary2',
        borderRadius: 'md',
        padding: ['xs', 'sm'],
      },
    },
    tags: {
      detailsFooterBadgeStyle: tag,
      detailsContentBadgeStyle: tag,
      defaultBottomTag: { ...pictureTag, xPosition: 'left' },
      runtimeTag: { ...pictureTag, xPosition: 'right' },
    },
    progressBar: {
      vodProgressBarStyleDetails: {
        backgroundColor: 'secondary2',
        progressColor: 'primary',
        height: 3,
        position: 'absolute',
        yPosition: 'bottom',
      },
    },
  },
  molecules: {
    select: {
      selectStyle1: seasons,
      /** Stands between text fields. */
      selectStyle3: {
        ...dialog,
        titleStyle: { typographyToken: 'body.medium', textColorToken: 'scrim' },
        placeholderStyle: { textColorToken: 'outline' },
        iconStyle: { width: 'xxs', color: 'scrim' },
        buttonStyle: { backgroundColorToken: 'onPrimary', borderRadius: 'md', padding: ['zero', 'sm'] },
      },
      selectStyle4: { ...seasons, mode: 'modal' },
    },
    bottomSheet: {
      bottomSheetStyle1: sheet,
      bottomSheetStyle2: sheet,
    },
    profileAttribute: {
      /** What's wrong is marked as in the choices between the text fields. */
      profileAttributeCard4: {
        titleStyle: { typographyToken: 'label.large', textColorToken: 'onPrimary' },
        errorStyle: { typographyToken: 'label.large', textColorToken: 'scrim' },
        errorWrapperStyle: { backgroundColorToken: 'selection6', padding: ['xxs', 'sm'], borderRadius: ['sm'] },
        errorBorderColor: 'highlight1',
      },
    },
    cards: {
      episodesCardTemplate: {
        cardStyle: 'cardStyle1',
        borderRadius: 'sm',
        direction: 'row',
        changeCardDirectionOnFocus: false,
        magnifyResourceImage: 0.36,
        magnifyResourceCard: 0.36,
        cardOverlayTemplate: 'episodeCardOverlayTemplate',
        cardFooterTemplate: 'episodesFooterTemplate',
        primaryFooterEnableTouch: true,
      },
    },
    cardOverlay: {
      episodeCardOverlayTemplate: {
        overlayStyle: 'cardOverlayStyle1',
        progressBarStyleKey: 'vodProgressBarStyleDetails',
      },
    },
    cardFooter: {
      episodesFooterTemplate: {
        footerStyle: 'resourceFooterStyle9',
        padding: ['zero', 'zero', 'zero', 'sm'],
        gap: 'xxxxs',
        titleStyle: { typographyToken: 'label.xLarge', textColorToken: 'onPrimary', numberOfLines: 2 },
        defaultFooterTagStyleKey: 'detailsFooterBadgeStyle',
        metaStyle: { subtitleTypography: 'label.large', subtitleTextColor: 'secondary2' },
        descMetaStyleConfig: {
          showDesc: true,
          descStyle: { typographyToken: 'label.small', textColorToken: 'onPrimary', numberOfLines: 3 },
        },
      },
    },
  },
  organisms: {
    // Without a record the guide has no place for the sign of what is on air.
    epg: {
      refreshTimeMs: 60_000,
      channelsStripeStyle: { selectedChannelIndicatorStyle: { backgroundColor: 'primary' } },
      programStripeStyle: {
        programCardStyle: {
          backgroundColor: 'background2',
          activeBackgroundColor: 'secondary7',
          titleColor: 'onPrimary',
          titleTypography: 'label.large',
          timeColor: 'onPrimary',
          timeTypography: 'label.small',
          liveProgramIconSize: 'msm',
          padding: ['xxs', 'xs', 'xxs', 'xs'],
        },
        headerCardStyle: {
          backgroundColor: 'background2',
          typography: 'label.small',
          color: 'onPrimary',
          padding: ['xxs', 'xs', 'xxs', 'xs'],
        },
      },
    },
  },
} as const satisfies {
  atoms: AtomStyles<ScreenNames>;
  molecules: MoleculeStyles<ScreenNames>;
  organisms: OrganismStyles<ScreenNames>;
};

/** The colours of the build's own edition serve where they are neutral or belong to the page's drawing. */
function colorsFor({ colors }: ThemeTokens): ThemeTokens['colors'] {
  const { primary, background, background2 } = colors;
  return {
    ...ownColors,
    primaryDark: background,
    primaryLight: primary,
    primaryLight1: primary,
    secondary1: background2,
    highlight5: primary,
    selection7: `${primary}99`,
    background6: background2,
    background7: background,
    background15: background2,
    backgroundAlpha30: `${background}4D`,
    newsPlayListBackground: background2,
    storefrontHeaderBackground: background,
    ...colors,
  };
}

/** The edition's own records and tokens come first. */
export const withScreenLooks = ({ tokens, styles, typography }: ThemeSet): ThemeSet => ({
  tokens: { ...withDifferences({ gradients: ownGradients }, tokens), colors: colorsFor(tokens) },
  styles: withDifferences(screenStyles, styles),
  typography,
});
