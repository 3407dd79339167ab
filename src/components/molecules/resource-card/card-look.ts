import { device } from '../../../platform/device';
import { ContentDecoratorType } from '../../../types';
import {
  type BorderToken,
  type CardTemplate,
  type ColorToken,
  type GradientToken,
  memoByTheme,
  type PremiumStyle,
  type ScaledTheme,
} from '../../theme';

/**
 * The look of a card template with the tokens' values, resolved once for all cards that share it. The values that a
 * premium record changes are there twice.
 */
export interface PreComputedCardStyle {
  baseCardStyle: CardTemplate;
  marginAroundCard: number;
  /** Televisions draw a frame around the focused card, whose border would only keep room for the focus. */
  hasFocusFrame: boolean;
  premiumStyle?: PremiumStyle;
  /** Of the plain border. */
  borderWidthValue: number;
  /**
   * How much wider that is than the border of premium cards, whose pictures would stand out of line otherwise. Below 0
   * the premium border is the wider one, and lies on the picture.
   */
  premiumInset?: number;
  defaultGradient?: GradientToken;
  premiumGradient?: GradientToken;
  defaultBorderGradient?: GradientToken;
  premiumBorderGradient?: GradientToken;
  defaultFocusBorderGradient?: GradientToken;
  premiumFocusBorderGradient?: GradientToken;
  defaultBorderColor?: ColorToken;
  premiumBorderColor?: ColorToken;
  defaultBorderWidth?: BorderToken;
  premiumBorderWidth?: BorderToken;
  defaultShowDefaultBorder?: boolean;
  premiumShowDefaultBorder?: boolean;
  /** Nothing lies behind the picture, and no gradient runs around it: one view is enough for its frame. */
  isPlain?: boolean;
}

/** Whether the border is a gradient, with the focus or without. */
export const hasRing = (look: PreComputedCardStyle, isPremium: boolean): boolean =>
  isPremium
    ? !!(look.premiumBorderGradient || look.premiumFocusBorderGradient)
    : !!(look.defaultBorderGradient || look.defaultFocusBorderGradient);

const NO_STYLE: CardTemplate = {};

/** How the entry that closes a rail looks beside cards with these decorators. */
export const getSeeAllTemplate = (decorators: readonly string[] | undefined) =>
  decorators?.includes(ContentDecoratorType.RoundedRail) ? 'seeAllRoundedCardTemplate' : 'seeAllCardTemplate';

/** Phones and tablets have a look for the see-all entry, but none for that of a rail of round cards. */
const getRoundSeeAllStyle = memoByTheme(
  ({ molecules: { cards } }): CardTemplate | undefined =>
    cards?.seeAllRoundedCardTemplate ??
    (cards?.seeAllCardTemplate && { ...cards.seeAllCardTemplate, borderRadius: 'full' }),
);

export const getCardTemplateStyle = (theme: ScaledTheme, cardTemplate?: string): CardTemplate =>
  (cardTemplate === 'seeAllRoundedCardTemplate'
    ? getRoundSeeAllStyle(theme)
    : cardTemplate && theme.molecules.cards?.[cardTemplate]) || NO_STYLE;

/** Older editions keep their premium looks among the cards; an entry that draws cards is none. */
function findPremiumStyle({ molecules }: ScaledTheme, key?: string): PremiumStyle | undefined {
  if (!key) return undefined;
  const own = molecules.premiumStyles?.[key];
  if (own) return own;
  const amongCards = molecules.cards?.[key];
  return amongCards && !amongCards.cardStyle ? (amongCards as PremiumStyle) : undefined;
}

export const getPreComputedCardStyle = memoByTheme((theme, cardTemplate: string): PreComputedCardStyle => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  const premium = findPremiumStyle(theme, style.premiumStyleKey);
  const hasFocusFrame = device.isTV && !style.focusBorderGradient && !style.focusedBorderWidth;
  // Card styles that draw their border themselves name a token of another group; it has no value here.
  const borderWidth = hasFocusFrame ? undefined : (style.borderWidth as BorderToken | undefined);
  const premiumBorderWidth = premium?.borderWidth || style.premiumBorderWidth || borderWidth;
  const premiumBorderGradient = premium?.borderGradient || style.premiumGradient || style.borderGradient;
  const widthOf = (token?: BorderToken) => (token && theme.borders?.[token]) || 0;
  // A gradient lies behind the picture, and shows only beside it.
  const insetIn = (plainWidth: number) =>
    Math.max(plainWidth - widthOf(premiumBorderWidth), premiumBorderGradient ? 0 : Number.NEGATIVE_INFINITY);
  const look: PreComputedCardStyle = {
    baseCardStyle: style,
    hasFocusFrame,
    marginAroundCard: theme.spacings[style.marginAroundCard ?? 'zero'] ?? 0,
    premiumStyle: premium,
    borderWidthValue: widthOf(borderWidth),
    premiumInset: insetIn(widthOf(borderWidth)),
    defaultGradient: style.gradient,
    premiumGradient: premium?.gradient || style.premiumGradient || style.gradient,
    defaultBorderGradient: style.borderGradient,
    premiumBorderGradient,
    defaultFocusBorderGradient: style.focusBorderGradient,
    premiumFocusBorderGradient: premium?.gradient || style.premiumGradient || style.focusBorderGradient,
    defaultBorderColor: style.borderColor,
    premiumBorderColor: premium?.borderColor || style.premiumBorderColor || style.borderColor,
    defaultBorderWidth: borderWidth,
    premiumBorderWidth,
    defaultShowDefaultBorder: style.showDefaultBorder,
    premiumShowDefaultBorder: !!(premium?.borderColor || premium?.borderWidth) || style.showDefaultBorder,
  };
  const hasGround = !!(look.defaultGradient || look.premiumGradient || style.backgroundColor);
  const hasVisibleRing =
    (look.defaultShowDefaultBorder && hasRing(look, false)) || (look.premiumShowDefaultBorder && hasRing(look, true));
  return {
    ...look,
    isPlain: !hasGround && !style.focusedBackgroundColor && !hasVisibleRing && (hasFocusFrame || !device.isTV),
  };
});
