import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalizedTexts, useTheme } from '../../components';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';
import { nativeView } from '../../platform/native';
import type { CastButtonProps } from '../types';
import { getCastModule } from './cast-module';
import { useCastState } from './use-cast-state';

const ROOM = 8;

/** The system's own button: it lists the receivers, and shows whether one is connected. */
function RouteButton() {
  const { getString } = useLocalizedTexts();
  const { scale, selectDeviceType } = useTheme();
  const icon = scale(selectDeviceType({ 'Extra-Large': 32 }, 24));
  // Fingers need more than the icon, which keeps its place among its neighbours.
  const room = scale(ROOM);
  const side = icon + 2 * room;
  const [MediaRouteView] = useState(() => nativeView('KsZorMediaRouteBtnView'));
  return (
    MediaRouteView && (
      <MediaRouteView
        tintColor="white"
        accessibilityLabel={getString('names', 'cast')}
        style={{ width: side, height: side, padding: room, margin: -room, zIndex: 12 }}
      />
    )
  );
}

const pickReceiver = () => {
  getCastModule()
    ?.showCastDevicePicker?.()
    .catch(() => undefined);
};

export function ChromeCastButton({ style, backgroundStyle, shouldHideButton, showPickerOnPress }: CastButtonProps) {
  const { isCastButtonVisible } = useCastState();
  if (shouldHideButton) return null;
  const content = (
    <>
      {isCastButtonVisible && <View style={[styles.background, backgroundStyle]} />}
      <RouteButton />
    </>
  );
  return showPickerOnPress && device.system === 'android' ? (
    // The system's button inside is the one for keyboards and screen readers.
    <Pressable tabIndex={-1} style={[styles.pressable, style]} onPress={pickReceiver}>
      {content}
    </Pressable>
  ) : (
    <View style={[styles.container, style]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  pressable: { alignItems: 'center' },
  container: { alignItems: 'center', justifyContent: 'center' },
  background: { ...StyleSheet.absoluteFill, zIndex: -1 },
});
