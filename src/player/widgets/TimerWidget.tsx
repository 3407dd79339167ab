import { Text, type TextProps } from '../../components';
import { formatTime } from '../../utils';
import { usePlayerStore } from '../store/player-store';
import { useShownPosition } from './use-shown-position';

type TimerKind = 'elapsed' | 'remaining' | 'duration';

/** A time of the current playback as text. */
export function useTimer(type: string, time?: number): { displayTime: string } {
  const shown = useShownPosition();
  const duration = usePlayerStore((state) => state.duration);
  const position = time ?? shown;
  const times: Record<string, number> = { elapsed: position, remaining: duration - position, duration };
  return { displayTime: formatTime(times[type] ?? 0) };
}

export interface TimerWidgetProps extends TextProps {
  type?: TimerKind;
  /** Milliseconds, in place of the playback's own position. */
  time?: number;
  /** Shown in place of the time. */
  text?: string;
}

export function TimerWidget({ type = 'remaining', time, text, ...textProps }: TimerWidgetProps) {
  const { displayTime } = useTimer(type, time);
  return <Text {...textProps}>{text || displayTime}</Text>;
}
