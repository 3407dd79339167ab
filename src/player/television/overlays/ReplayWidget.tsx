import { memo, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { themedStyles, useTheme } from '../../../components';
import type { NativePlayer } from '../../../platform/player';
import { PlayerEvents } from '../../../types';
import { ReplayButton, type ReplayButtonHandle } from '../../widgets/television/ReplayButton';
import { exitPlayer } from '../shell-events';
import { replay } from './replay';
import { type ExternalEventProps, useExternalEvent } from './use-external-event';
import { useStartAnother } from './use-start-another';

const FADE_MS = 600;
const FOCUS_DELAY_MS = FADE_MS + 100;

interface Props extends ExternalEventProps {
  player?: NativePlayer;
  ref?: Ref<ReplayButtonHandle | null>;
}

/** Offers what has ended once more. */
export const ReplayWidget = memo(function ReplayWidget({ player, ref, ...events }: Props) {
  const { organisms, colors } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const button = useRef<ReplayButtonHandle>(null);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const startAnother = useStartAnother(player);
  useExternalEvent(events, {
    [PlayerEvents.REMOTE_BACK_PRESS]: exitPlayer,
  });
  useImperativeHandle<ReplayButtonHandle | null, ReplayButtonHandle | null>(ref, () => button.current, []);

  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE_MS }));
    const timer = setTimeout(() => button.current?.requestTVFocus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [opacity]);

  const { backgroundColor } = organisms.playerReplay ?? {};
  return (
    <Animated.View style={[styles.area, backgroundColor && { backgroundColor: colors[backgroundColor] }, fade]}>
      <ReplayButton ref={button} width={width} onPress={() => replay(startAnother)} />
    </Animated.View>
  );
});

const useStyles = themedStyles(({ spacings }) => ({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: spacings.md },
}));
