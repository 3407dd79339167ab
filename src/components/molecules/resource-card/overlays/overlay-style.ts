import type { CardOverlayStyle, ScaledTheme } from '../../../theme';

const NO_STYLE: CardOverlayStyle = {};

export const getOverlayStyle = (theme: ScaledTheme, cardOverlayTemplate?: string): CardOverlayStyle =>
  (cardOverlayTemplate && theme.molecules.cardOverlay?.[cardOverlayTemplate]) || NO_STYLE;
