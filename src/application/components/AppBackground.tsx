import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';
import { KsLinearGradients, useKsSafeAreaInsets } from '../../components';
import { device } from '../../platform/device';
import { BackgroundPicture, type BackgroundPictureProps } from './BackgroundPicture';

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

export interface AppBackgroundProps {
  /** The sides on which the content keeps clear of the device's safe margins. */
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** "solid" shows the picture too. */
  variant?: 'solid' | 'image' | 'gradient' | 'transparent';
  /** A picture in place of the application's own. */
  backgroundSource?: ImageSourcePropType;
  /** Another drawing of the edition. */
  drawing?: BackgroundPictureProps['drawing'];
  isSafeArea?: boolean;
}

interface SafeAreaProps extends Pick<AppBackgroundProps, 'children'> {
  edges: readonly Edge[];
  style: StyleProp<ViewStyle>;
}

/** Keeps the content clear of a margin that the device doesn't know of. */
function TelevisionSafeArea(props: SafeAreaProps) {
  return (
    <SafeAreaInsetsContext value={useKsSafeAreaInsets().insets}>
      <SafeAreaView {...props} />
    </SafeAreaInsetsContext>
  );
}
const SafeArea = device.isTV ? TelevisionSafeArea : SafeAreaView;

/** What lies behind nearly every screen. */
export function AppBackground({
  edges = ALL_EDGES,
  style,
  children,
  variant = 'solid',
  backgroundSource,
  drawing,
  isSafeArea = true,
}: AppBackgroundProps) {
  const content = isSafeArea ? (
    <SafeArea edges={edges} style={[styles.fill, style]}>
      {children}
    </SafeArea>
  ) : (
    <View style={[styles.fill, style]}>{children}</View>
  );
  if (variant === 'transparent') return content;
  if (variant === 'gradient') {
    return (
      <KsLinearGradients gradientToken="gradients1" style={styles.fill}>
        {content}
      </KsLinearGradients>
    );
  }
  return (
    <View style={styles.fill}>
      <BackgroundPicture source={backgroundSource} drawing={drawing} />
      {content}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
