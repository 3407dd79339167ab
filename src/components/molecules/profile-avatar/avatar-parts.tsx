import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsImage } from '../../atoms/image/KsImage';
import type { ProfileAvatarStyle, ScaledTheme } from '../../theme';

export const avatarRecord = (theme: ScaledTheme, styleKey?: string): ProfileAvatarStyle =>
  (styleKey && theme.molecules.profileAvatar?.[styleKey]) || {};

/** Some avatars take their gap from the spacings, others from the sizes, and some editions name none. */
export const gapOf = ({ gap = 'sm' }: ProfileAvatarStyle, group: Readonly<Partial<Record<string, number>>>) =>
  group[gap];

/** The address of a picture from the network; a picture of the application itself has none. */
export const addressOf = (avatar?: ImageSourcePropType): string | undefined =>
  avatar && typeof avatar === 'object' && 'uri' in avatar ? avatar.uri : undefined;

/** A picture with room for a ring grows into it with the focus. */
export const RESTING_SCALE = 0.95;

interface CircleProps {
  diameter: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const circleStyle = (diameter: number): ViewStyle => ({
  width: diameter,
  aspectRatio: 1,
  borderRadius: diameter,
  alignItems: 'center',
  justifyContent: 'center',
});

export const Circle = ({ diameter, style, children }: CircleProps) => (
  <View style={[circleStyle(diameter), style]}>{children}</View>
);

/** Lies behind the picture and shows where that is transparent. */
export const Disc = ({ diameter, color, opacity }: { diameter: number; color?: string; opacity?: number }) => (
  <View style={[circleStyle(diameter), styles.behind, { backgroundColor: color, opacity }]} />
);

export const Picture = ({ address, size }: { address: string; size: number }) => (
  <KsImage source={address} width={size} aspectRatio={1} resizeMode="cover" showPlaceholder />
);

const styles = StyleSheet.create({ behind: { position: 'absolute' } });
