/*
 * Holds the footer records of cards as plain data, each pairing a `footerStyle` with spacing and
 * text settings. Cards refer to a record by its key, through fields such as `cardFooterTemplate`
 * and `secondaryFooterTemplate`, so renaming a key means changing the cards that name it. Colours,
 * typography and spacing are given as token names, not as values.
 */
import type { CardFooterStyle } from '../../components';
import type { Names } from './tokens';

/**
 * `satisfies` checks fields and token names at compile time, while `as const` keeps the literal
 * keys. `footerCalculatedHeight` is a fixed number in the three records that have it, 48, 100 and
 * 48, so it doesn't follow a change to padding, typography or `numberOfLines`. The fields of
 * `metaStyle` vary: `episodesFooterTemplate` uses `subtitleTypography` and `subtitleTextColor`
 * where the others that have it use `typographyToken` and `textColorToken`.
 */
export const cardFooter = {
  defaultFooterTemplate: {
    footerStyle: 'resourceFooterStyle1',
    padding: ['xxs', 'zero', 'zero', 'zero'],
    gap: 'xxxs',
    titleStyle: { textColorToken: 'text1', typographyToken: 'title.small', numberOfLines: 3 },
  },
  collectionsFooterTemplate: {
    footerStyle: 'resourceFooterStyle8',
    padding: ['xxxs', 'zero', 'zero', 'zero'],
    gap: 'xxxs',
    alignItems: 'center',
    titleStyle: { textColorToken: 'text1', numberOfLines: 1, typographyToken: 'headline.small' },
    metaStyle: { textColorToken: 'text6', typographyToken: 'title.xLarge', numberOfLines: 2 },
    footerCalculatedHeight: 48,
  },
  footerDecoratorTemplate1: {
    footerStyle: 'resourceFooterStyle6',
    padding: ['sm', 'zero', 'zero', 'zero'],
    gap: 'xxxs',
    useDecorator: true,
    metaSeparator: ' • ',
    dateFormat: 'ddd D MMMM',
    timeFormat: 'h:mma',
    dateFormat1: 'D MMMM YYYY',
    titleStyle: { textColorToken: 'text1', typographyToken: 'title.small', numberOfLines: 3 },
    metaStyle: { textColorToken: 'text6', typographyToken: 'title.xLarge', numberOfLines: 2 },
    subtitleStyle: { textColorToken: 'text6', typographyToken: 'title.xLarge', numberOfLines: 2 },
    footerCalculatedHeight: 100,
  },
  episodesFooterTemplate: {
    footerStyle: 'resourceFooterStyle9',
    padding: ['zero', 'msm', 'zero', 'msm'],
    gap: 'xxxs',
    justifyContent: 'flex-start',
    titleStyle: { textColorToken: 'highlight4', numberOfLines: 2, typographyToken: 'title.small' },
    metaStyle: { subtitleTypography: 'title.xLarge', subtitleTextColor: 'text4' },
    defaultFooterTagStyleKey: 'detailsFooterBadgeStyle',
    contentBadgeStyleKey: 'episodeListContentBadge',
    expiryMessageStyle: {
      showExpiryMessage: true,
      expiryMessageTextStyle: { numberOfLines: 2, textColorToken: 'yellowVar1', typographyToken: 'headline.small' },
    },
    audioDescIconConfig: { iconName: 'ic_audio_desc', iconWidth: 22, iconHeight: 10 },
    footerCalculatedHeight: 48,
  },
  episodesSecondaryFooterTemplate: {
    footerStyle: 'resourceFooterStyle10',
    padding: ['xxs', 'zero', 'ml', 'zero'],
    gap: 'xxs',
    descStyle: { typographyToken: 'body.medium', textColorToken: 'text1' },
    metaWarningStyle: { textColorToken: 'text1', textSizeToken: 'xs', lineHeight: 17, typographyToken: 'label.small' },
  },
  liveAiringFooterTemplate: {
    footerStyle: 'resourceFooterStyle13',
    padding: ['xxs', 'zero', 'zero', 'zero'],
    gap: 'xxs',
    channelTitleStyle: { textColorToken: 'text1', typographyToken: 'title.small', numberOfLines: 3 },
    programTimeStyle: { textColorToken: 'text6', typographyToken: 'title.xLarge' },
  },
} as const satisfies Record<string, CardFooterStyle<Names>>;
