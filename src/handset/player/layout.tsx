import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { type ScaledTheme, themedStyles, useTheme } from '../../components';
import { withoutSelection } from '../../platform/attention';
import { PlayerWidgets } from '../../player';
import { BottomPlayerControlsContainer } from './BottomPlayerControlsContainer';

/** A part of the screen, in percent of its width and height. */
export interface SeekZone {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
}

export const HANDSET_REWIND_ZONE: SeekZone = { x1: 0, y1: 0, x2: 45, y2: 100 };
export const HANDSET_FORWARD_ZONE: SeekZone = { x1: 55, y1: 0, x2: 100, y2: 100 };
export const TABLET_REWIND_ZONE: SeekZone = { x1: 0, y1: 0, x2: 45, y2: 100 };
export const TABLET_FORWARD_ZONE: SeekZone = { x1: 55, y1: 0, x2: 100, y2: 100 };

/** The picture with everything over it, beside the side panel. */
export const MainContentWrapper = (view: ViewProps) => <View {...view} style={styles.main} />;

/** Holds the picture and all layers over it. */
export function RootWrapper(view: ComponentProps<typeof Animated.View>) {
  const { background5: backgroundColor } = useTheme().colors;
  return <Animated.View {...view} style={[styles.root, withoutSelection, { backgroundColor }]} />;
}

/** Covers everything while the player changes its size or place. */
export function TransitionLoaderOverlay(view: ViewProps) {
  const { background: backgroundColor } = useTheme().colors;
  return <View {...view} style={[styles.transition, { backgroundColor }]} />;
}

interface RootContainerProps extends ComponentProps<PlayerWidgets['PlayerControlsRootWrapper']> {
  isInPIPMode?: boolean;
}

/** The layer of all controls. */
export const RootContainer = ({ isInPIPMode = false, style, ...layer }: RootContainerProps) => (
  <PlayerWidgets.PlayerControlsRootWrapper {...layer} style={[isInPIPMode && styles.gone, style]} />
);

/** Takes the height that the controls at the top leave. */
export const BottomControlsWrapper = (props: ComponentProps<typeof BottomPlayerControlsContainer>) => (
  <BottomPlayerControlsContainer {...props} style={styles.rest} />
);

export const SeekBarStyle = ({ scale, selectDeviceType }: ScaledTheme): ViewStyle => ({
  height: scale(selectDeviceType({ Small: 160 * 0.6 }, 306 * 0.65)),
  width: scale(4),
});

export const TrackStyle = ({ radius, scale }: ScaledTheme): ViewStyle => ({
  width: scale(4),
  borderRadius: radius.xs,
});

type BrightnessProps = ComponentProps<PlayerWidgets['BrightnessSliderControl']>;

/** The brightness slider, at the left side of the picture. */
export function BrightnessContainer({ insets, ...slider }: BrightnessProps & { insets?: EdgeInsets }) {
  const theme = useTheme();
  const { container } = useStyles(insets?.left ?? 0);
  return (
    <View style={container}>
      <PlayerWidgets.BrightnessSliderControl
        {...slider}
        sliderStyle={SeekBarStyle(theme)}
        trackStyle={TrackStyle(theme)}
      />
    </View>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }, leftInset: number) => {
  const side = spacings.sm ?? 0;
  return {
    container: {
      position: 'absolute',
      top: '40%',
      left: leftInset > side ? leftInset + (spacings.xxxs ?? 0) : side,
      // the icons of some editions are wider
      minWidth: scale(selectDeviceType({ Medium: 48, Large: 48 }, 24)),
      flexDirection: 'column',
      transform: [{ translateY: '-50%' }],
      zIndex: 2,
    },
  };
});

const styles = StyleSheet.create({
  main: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  // The picture makes room for the side panel. Fingers on it mean the film: a browser would go back, or enlarge the page.
  root: { flex: 1, minWidth: 0, overflow: 'hidden', touchAction: 'none' } as ViewStyle,
  transition: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 9999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gone: { display: 'none' },
  rest: { flexGrow: 1, flexShrink: 1 },
});
