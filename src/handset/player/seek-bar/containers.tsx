import type { ReactNode } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { themedStyles } from '../../../components';
import { PlayerWidgets } from '../../../player';

interface BottomContainerProps {
  insets?: EdgeInsets;
  isPortrait: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds everything at the bottom of the player. */
export function BottomContainer({ insets, isPortrait, style, children }: BottomContainerProps) {
  const styles = useStyles(isPortrait, insets?.bottom ?? 0);
  const { PlayerControlsHorizontalSectionWrapper: Section } = PlayerWidgets;
  return <Section style={[styles.bottom, style]}>{children}</Section>;
}

interface RowProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The row of buttons below the seek bar. Its opacity may be an animated value. */
export function BottomActionsContainer({ style, children }: { style?: object; children?: ReactNode }) {
  const styles = useStyles(false, 0);
  return <Animated.View style={[styles.actions, style]}>{children}</Animated.View>;
}

/** That row together with the button that makes the player small. */
export function FullScreenButtonContainer({ style, children }: RowProps) {
  const styles = useStyles(false, 0);
  return <View style={[styles.fullScreen, style]}>{children}</View>;
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }, isPortrait: boolean, bottomInset: number) => {
  const side = selectDeviceType({ Small: spacings.ml }, spacings.space40);
  const minHeight = scale(selectDeviceType({ Small: 52 }, 30));
  return {
    bottom: {
      justifyContent: 'flex-end',
      paddingTop: isPortrait ? 0 : spacings.xxxs,
      paddingBottom: isPortrait ? 0 : bottomInset || spacings.xxs,
      paddingLeft: side,
      paddingRight: isPortrait ? selectDeviceType({ Small: spacings.xs }, spacings.msm) : side,
    },
    actions: {
      flex: 1,
      flexDirection: 'row',
      // an upright phone has no room for all of them in one line
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacings.xxs,
      minHeight,
    },
    fullScreen: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', minHeight },
  };
});
