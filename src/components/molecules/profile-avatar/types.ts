import type { ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { TextProps } from '../../atoms/Text';
import type { ColorToken, ProfileAvatarStyle } from '../../theme';

/** Draws attention to an avatar, once for each visit of its screen. A length or count of 0 counts as absent. */
export interface AvatarAnimation {
  /** A shake turns the picture in its ring, a bounce lifts the whole avatar. */
  type?: 'shake' | 'bounce' | 'none';
  /** Multiplies how far it moves. */
  intensity?: number;
  shakes?: number;
  /** Milliseconds of one step of a shake. */
  shakeSpeed?: number;
  bounces?: number;
  /** Milliseconds of one bounce, up and down. */
  bounceSpeed?: number;
  /** How many times the whole sequence plays. */
  repeat?: number;
  autoStart?: boolean;
  onAnimationFinish?: () => void;
}

export interface KsProfileAvatarProps {
  /** Picks the avatar that draws and its record of `molecules.profileAvatar`. */
  styleKey?: string;
  avatar?: ImageSourcePropType;
  /** Diameter of the picture. */
  avatarSize?: number;
  title?: string;
  onPress?: () => void;
  numberOfTitleLines?: number;
  /** Keeps the title as narrow as its place; on unless false. */
  truncateTitle?: boolean;

  /** The first avatar's second line. */
  subtitle?: string;

  /** What stands in the bubble of the third avatar. */
  icon?: ReactNode;

  // The second avatar; the third also reads the first two.
  customStyleConfiguration?: ProfileAvatarStyle;
  isFocusable?: boolean;
  titleCustomTypography?: TextProps;
  /** Names a picture that stands without a title. */
  accessibilityLabel?: string;
  /** Drives the focused look from outside. */
  isFocused?: boolean;
  onFocus?: () => void;
  hasPreferencedFocus?: boolean;
  direction?: 'column' | 'row';
  /** Shown below the avatar while focus is inside it. */
  children?: ReactNode;
  bottomOffset?: number;
  enableAnimation?: boolean;
  animation?: AvatarAnimation;

  /** Replaces the title's colour in the fourth and fifth avatar. */
  titleColorToken?: ColorToken;
  /** Laid over the badge of the fourth avatar. */
  iconWrapperStyle?: StyleProp<ViewStyle>;
}
