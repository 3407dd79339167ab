import { createContext, type RefObject, use } from 'react';
import type { View } from 'react-native';
import { type IconDrawing, type IconSizeToken, KsButton, type KsButtonProps, useTheme } from '../../../components';
import { usePageKey } from '../../../platform/attention';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { keepControls } from '../local-events';

const DEFAULT_ICON_SIZE = 24;

/** What lies over the picture, the controls among it. */
export const ControlsArea = createContext<RefObject<View | null> | undefined>(undefined);

type FromButton = Omit<KsButtonProps, 'icon' | 'iconSize' | 'styleKey' | 'backgroundColorToken' | 'onPress'>;

export interface PlayerControlButtonProps extends FromButton {
  isActive?: boolean;
  defaultIcon?: IconDrawing;
  /** Takes the place of the other icon while the button is active. */
  activeIcon?: IconDrawing;
  /** Names a record of the theme's buttons. */
  buttonStyle?: string;
  iconSize?: number | IconSizeToken;
  backgroundColor?: KsButtonProps['backgroundColorToken'];
  /** Can be pressed while the controls are hidden, too. */
  overrideOnPress?: boolean;
  onPress?: () => void;
  /** Presses it, too, as long as nothing covers the film. That shows hidden controls. */
  pageKey?: string;
  /** For callers that tell their buttons apart. */
  context?: unknown;
}

/** The button that most of the player's controls are. Every press keeps the controls up. */
export function PlayerControlButton({
  isActive = false,
  defaultIcon,
  activeIcon,
  buttonStyle,
  iconSize,
  backgroundColor,
  overrideOnPress,
  onPress,
  pageKey,
  context: _context,
  pointerEvents,
  ...button
}: PlayerControlButtonProps) {
  const { atoms, iconSizes, scale } = useTheme();
  const isInReach = usePlayerStore((state) => state.playerControlsVisible || !!overrideOnPress);
  const touches = pointerEvents ?? (isInReach ? 'auto' : 'none');
  const Icon = (isActive && activeIcon) || defaultIcon;
  const token = iconSize || (buttonStyle && atoms.buttons?.[buttonStyle]?.iconSize) || 'sm';
  const size = typeof iconSize === 'number' ? iconSize : iconSizes[token as IconSizeToken] || scale(DEFAULT_ICON_SIZE);
  const isCovered = usePlayerStore((state) => state.playerControlsDisabled);
  usePageKey(use(ControlsArea), isCovered ? undefined : pageKey, () => {
    playerStore.getState().setPlayerControlsVisibility(true);
    keepControls();
    onPress?.();
  });
  return (
    <KsButton
      styleKey={buttonStyle}
      backgroundColorToken={backgroundColor}
      icon={Icon && <Icon width={size} height={size} />}
      pointerEvents={touches}
      onPress={() => {
        // the keyboard still reaches a hidden button that was pressed last
        if (touches === 'none') return;
        keepControls();
        onPress?.();
      }}
      {...button}
    />
  );
}

/** A hidden button keeps its place. */
export const PlayerControlButtonWrapper = ({
  hide,
  style,
  ...button
}: PlayerControlButtonProps & { hide: boolean }) => (
  <PlayerControlButton {...button} style={[style, { opacity: hide ? 0 : 1 }]} />
);
