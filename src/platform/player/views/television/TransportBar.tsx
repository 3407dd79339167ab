/*
 * Shows the title, the time line and the time left, all read from the shell state. The outer
 * component decides between the whole bar, a lone pause sign and nothing; only then does Bar do
 * its sums. The mouse works the other way round: a press or a drag on the time line becomes a
 * position for seekTo, and the line moves once the state has changed.
 */
import type { PointerEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { systemText } from '../../../system-texts';
import { Path, Svg } from '../../../vector';
import { seekTo } from '../../modules/tv-shell/film';
import { shellState, useShell } from '../../modules/tv-shell/state';
import { FilmLines } from './FilmLines';

/** Closer to the end than this a live film counts as live. */
const LIVE_EDGE_MS = 20_000;

const two = (value: number) => String(value).padStart(2, '0');
/**
 * Cuts off parts of a second, and shows hours only from 60 minutes on: 65,000 gives 1:05, and
 * 3,725,000 gives 3725 seconds, 62 minutes and so 1:02:05.
 */
const clock = (milliseconds: number) => {
  const seconds = Math.floor(milliseconds / 1000);
  const minutes = Math.floor(seconds / 60);
  const rest = two(seconds % 60);
  return minutes < 60 ? `${minutes}:${rest}` : `${Math.floor(minutes / 60)}:${two(minutes % 60)}:${rest}`;
};

const PLAYING = 'M8 5v14l11-7z';
const PAUSED = 'M6 5h4v14H6zm8 0h4v14h-4z';

/** Where the film is. An advertisement doesn't tell, but a viewer who has stopped it sees that. */
export function TransportBar() {
  // Without a duration there's no scale to draw a position on, so 0 hides everything, the pause
  // sign too.
  const isFree = useShell(
    ({ isPanelOpen, overlays, durationMs }) => !isPanelOpen && overlays.length === 0 && durationMs > 0,
  );
  const isShown = useShell((shell) => shell.isBarShown);
  // Where the bar isn't allowed, this sign is all that tells a paused film from a stuck one.
  const isSilentlyPaused = useShell(({ isBarAllowed, playback }) => !isBarAllowed && playback === 'PAUSED');
  if (!isFree) return null;
  if (isShown) return <Bar />;
  return isSilentlyPaused ? (
    <View style={[styles.bar, styles.shade as object]} aria-label={systemText('paused')} pointerEvents="none">
      <Sign path={PAUSED} />
    </View>
  ) : null;
}

const Sign = ({ path }: { path: string }) => (
  <Svg viewBox="0 0 24 24" width={48} height={48} fill="white">
    <Path d={path} />
  </Svg>
);

/** Follows a mouse that is held down. */
const slide = ({ buttons, clientX, pointerId, currentTarget }: PointerEvent<HTMLElement>) => {
  // Moves arrive while the mouse merely hovers too; then no button is down and buttons is 0.
  if (!buttons) return;
  // Moves keep coming here when the mouse leaves the line during a drag.
  currentTarget.setPointerCapture(pointerId);
  // The reach has padding above and below but none at its sides, so it's as wide as the track.
  // With left 200 and width 1000, a mouse at 450 is a quarter of the way: 900,000 in a film of
  // 3,600,000.
  const { left, width } = currentTarget.getBoundingClientRect();
  seekTo(((clientX - left) / width) * shellState().durationMs);
};

function Bar() {
  const title = useShell((shell) => shell.metadata.title);
  const isPaused = useShell((shell) => shell.playback === 'PAUSED');
  const isLive = useShell((shell) => shell.isLive);
  const durationMs = useShell((shell) => shell.durationMs);
  // While there's a target, the bar shows that instead of the position. A target of 0 counts as
  // well, which || would pass over.
  const positionMs = useShell((shell) => shell.targetMs ?? shell.positionMs);
  const share = durationMs ? (positionMs / durationMs) * 100 : 0;
  const leftMs = durationMs - positionMs;
  // With 15,000 left a live film shows the word for live, any other film -0:15. At exactly 20,000
  // a live one still shows -0:20.
  const end = isLive && leftMs < LIVE_EDGE_MS ? systemText('live') : `-${clock(leftMs)}`;
  // The bar lets the mouse through to the picture behind it; the reach takes it back with its own
  // pointerEvents.
  return (
    <View style={[styles.bar, styles.shade as object]} aria-label={systemText('transportBar')} pointerEvents="none">
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <FilmLines />
      <View style={styles.line}>
        <Sign path={isPaused ? PAUSED : PLAYING} />
        {!isLive && <Text style={styles.time}>{clock(positionMs)}</Text>}
        <View {...({ onPointerDown: slide, onPointerMove: slide } as object)} testID="time-line" style={styles.reach}>
          <View style={styles.track}>
            <View style={[styles.played, { width: `${share}%` }]} />
            <View style={[styles.knob, { left: `${share}%` }]} />
          </View>
        </View>
        <Text style={styles.time}>{end}</Text>
      </View>
    </View>
  );
}

const text = { color: '#fff', fontFamily: 'system-ui, sans-serif' } as const;
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 96,
    paddingTop: 160,
    paddingBottom: 64,
    gap: 12,
  },
  title: { ...text, fontSize: 44, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  time: { ...text, fontSize: 28, fontVariant: ['tabular-nums'] },
  /** A mouse has to find it. */
  reach: { flex: 1, paddingVertical: 20, pointerEvents: 'auto', cursor: 'pointer' },
  track: { height: 8, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  played: { height: 8, borderRadius: 4, backgroundColor: '#fff' },
  knob: {
    position: 'absolute',
    top: -8,
    width: 24,
    height: 24,
    marginLeft: -12,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  // A gradient is a picture of the page.
  shade: { backgroundImage: 'linear-gradient(transparent, rgba(0, 0, 0, 0.6) 45%, rgba(0, 0, 0, 0.85))' } as object,
});
