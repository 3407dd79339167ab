import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { themedStyles, useKsSafeAreaInsets } from '../../../components';
import { device } from '../../../platform/device';

/** How far the dark layer reaches beyond the screen, so that no turning device shows its end. */
const OVERHANG = 100;

interface Props {
  /** In the middle of the window, in place of its end side. */
  isCentered?: boolean;
  onClose: () => void;
  children?: ReactNode;
}

/** Darkens the player and places a picker's card over it. A press beside the card closes the picker. */
export function PickerFrame({ isCentered = false, onClose, children }: Props) {
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const { width, height } = device.screen;
  const safe = {
    marginTop: insets.top,
    marginRight: insets.right,
    marginBottom: insets.bottom,
    marginLeft: insets.left,
  };
  return (
    <View style={styles.wrapper}>
      <Pressable
        // For fingers: the card has a cross for everybody.
        accessible={false}
        focusable={false}
        onPress={onClose}
        style={[styles.backdrop, { width: width + 2 * OVERHANG, height: height + 2 * OVERHANG }]}
      />
      <View style={[styles.container, isCentered ? styles.centered : styles.atEnd, safe]}>{children}</View>
    </View>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  wrapper: { ...StyleSheet.absoluteFill, zIndex: 20 },
  backdrop: {
    position: 'absolute',
    top: -OVERHANG,
    left: -OVERHANG,
    zIndex: 20,
    backgroundColor: '#000000',
    opacity: selectDeviceType({ Medium: 0.8, Large: 0.8 }, 0.5),
  },
  container: { flex: 1, zIndex: 21, pointerEvents: 'box-none' },
  centered: { alignItems: 'center', justifyContent: 'center', padding: spacings.xl },
  atEnd: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: spacings.md,
    ...selectDeviceType({ Small: { alignItems: 'center' } as const }, {
      alignItems: 'flex-end',
      paddingBottom: scale(156),
    } as const),
  },
}));
