import type {
  AtomStyles,
  MoleculeStyles,
  OrganismStyles,
  ThemeStyles,
  ThemeTokens,
  TypographySet,
} from '../components';
import type { Names } from './brel/tokens';
import { withDifferences } from './differences';
import type { ThemeSet } from './theme-set';
import { colors as ownColors } from './wexa-handset/colors';
import { gradients as ownGradients } from './wexa-handset/gradients';

/** What these editions name themselves, and the colours that `colorsFor` adds. */
type ScreenNames = Omit<Names, 'color'> & { color: Names['color'] | keyof typeof ownColors };

const option = { typographyToken: 'headline.large', textColorToken: 'onPrimary' } as const;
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
  // The heading begins where the options do.
  modalHeaderStyle: { padding: ['zero'] },
  textStyle: option,
  selectedTextStyle: { textColorToken: 'primary' },
  optionsContainerStyle: optionRow,
  itemSeparatorStyle: { height: 0 },
} as const;

const seasons = {
  ...dialog,
  titleStyle: { typographyToken: 'headline.xLarge', textColorToken: 'onPrimary' },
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
  textSize: 'xxs',
  padding: ['xxxxs', 'xxs'],
  margin: ['xxxxs', 'xxs', 'zero', 'zero'],
  radius: 'xs',
} as const;

/** Lies on a picture. */
const pictureTag = { ...tag, margin: ['xxs'], position: 'absolute', yPosition: 'bottom' } as const;

/** What the screens of phones and tablets name and no set has that was drawn for televisions. */
const screenStyles = {
  atoms: {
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
      episodeListContentBadge: {},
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
    /** The pencil stands on a white disc. */
    profileAvatar: { profileAvatarStyle4: { iconColor: 'scrim' } },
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
        titleStyle: { typographyToken: 'title.xLarge', textColorToken: 'onPrimary' },
        errorBorderColor: 'highlight1',
      },
    },
    cards: {
      episodesCardTemplate: {
        cardStyle: 'cardStyle1',
        borderRadius: 'sm',
        direction: 'row',
        changeCardDirectionOnFocus: false,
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
          titleTypography: 'title.small',
          timeColor: 'onPrimary',
          timeTypography: 'title.xLarge',
          liveProgramIconSize: 'msm',
          padding: ['xxs', 'xs', 'xxs', 'xs'],
        },
        headerCardStyle: {
          backgroundColor: 'background2',
          typography: 'title.xSmall',
          color: 'onPrimary',
          padding: ['xxs', 'xxxxs', 'xxs', 'xxxs'],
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
    background11: background,
    background15: background2,
    backgroundAlpha30: `${background}4D`,
    newsPlayListBackground: background2,
    storefrontHeaderBackground: background,
    pageHeaderBackground: background,
    ...colors,
  };
}

const mapValues = <Value, Result>(
  record: Readonly<Record<string, Value>>,
  change: (value: Value, name: string) => Result,
): Record<string, Result> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]));

/** The edition's letters, as large as another set's. */
const withSizesOf = (model: TypographySet, typography: TypographySet): TypographySet =>
  mapValues(typography, (group, groupName) =>
    mapValues(group, (entry, name) => {
      const { fontSize, lineHeight } = model[groupName][name];
      return { ...entry, fontSize, lineHeight };
    }),
  );

/** Records that only phones and tablets have, in tokens that all editions have there. */
const screenStylesOf = ({ atoms, molecules, organisms }: ThemeStyles) => {
  const { selectStyle3 } = molecules.select ?? {};
  const { episodesCardTemplate } = molecules.cards ?? {};
  const { episodesFooterTemplate, episodesSecondaryFooterTemplate } = molecules.cardFooter ?? {};
  return {
    atoms: { switches: atoms.switches, textInputs: { filled: atoms.textInputs?.filled } },
    molecules: {
      profileAvatar: molecules.profileAvatar,
      settingsCard: molecules.settingsCard,
      // A sheet would lie along the whole lower edge of a wide window.
      select: { selectStyle3: { mode: selectStyle3?.mode } },
      cards: {
        episodesCardTemplate: {
          magnifyResourceImage: episodesCardTemplate?.magnifyResourceImage,
          magnifyResourceCard: episodesCardTemplate?.magnifyResourceCard,
          secondaryFooterTemplate: episodesCardTemplate?.secondaryFooterTemplate,
        },
      },
      cardFooter: { episodesFooterTemplate, episodesSecondaryFooterTemplate },
    },
    organisms: { bottomTabBar: organisms.bottomTabBar, topTabs: organisms.topTabs },
  };
};

/** A television's cards keep room for the frame of the focus. Without it they begin where their heading does. */
const WITHOUT_FRAME = { borderWidth: undefined, marginAroundCard: undefined };

/** Where the edition's records speak of sizes, they mean a television's. */
function stylesFor(own: ThemeStyles, model: ThemeStyles): ThemeStyles {
  const { textSize, lineHeight, padding } = model.atoms.buttons?.primary ?? {};
  const complete = withDifferences(withDifferences(screenStylesOf(model), screenStyles), own);
  return withDifferences(complete, {
    atoms: { buttons: mapValues(own.atoms.buttons ?? {}, (button) => ({ ...button, textSize, lineHeight, padding })) },
    molecules: {
      cards: {
        ...mapValues(own.molecules.cards ?? {}, () => WITHOUT_FRAME),
        seeAllCardTemplate: { seeAllConfig: { typographyToken: 'title.small', textSizeToken: 'sm', size: 32 } },
      },
      sectionHeaders: { sectionHeaderTemplate1: { typography: 'title.small', spacing: ['md', 'zero', 'xs', 'zero'] } },
      tabItems: { tabItemStyle1: { typography: 'title.medium', margin: ['zero', 'lg', 'zero', 'zero'] } },
    },
  });
}

/**
 * The edition's own records and tokens come first. But it was drawn for televisions, so letters, gaps and icons are as
 * large as in the model, a set that was drawn for the device.
 */
export const withScreenLooks = ({ tokens, styles, typography }: ThemeSet, model: ThemeSet): ThemeSet => ({
  tokens: {
    ...withDifferences({ gradients: ownGradients }, tokens),
    colors: colorsFor(tokens),
    textSizes: model.tokens.textSizes,
    // Fields show by their border where the keyboard types, in editions without border widths, too.
    borders: model.tokens.borders,
    spacings: { ...tokens.spacings, ...model.tokens.spacings },
    sizes: model.tokens.sizes,
    iconSizes: model.tokens.iconSizes,
  },
  styles: stylesFor(styles, model.styles),
  typography: mapValues(typography, (ofLanguage) => withSizesOf(model.typography.en, ofLanguage)),
});
