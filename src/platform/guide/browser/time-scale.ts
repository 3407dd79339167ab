import dayjs from 'dayjs';
import type { GuideViewProps } from '../types';

const SLOT_MS: Readonly<Record<string, number>> = { half_hour: 30 * 60_000 };
const DEFAULT_SLOT_MS = SLOT_MS.half_hour;
const DEFAULT_SLOT_WIDTH = 160;

/** Where each moment of a day stands. The hours above the grid, its cards and the line of the present all ask it. */
export interface TimeScale {
  from: number;
  to: number;
  width: number;
  slotWidth: number;
  /** When each slot begins. */
  slots: number[];
  xOf: (time: number) => number;
}

type Grid = Pick<GuideViewProps['props'], 'data' | 'gridConfig' | 'timeBounds' | 'timeSlotWidth' | 'timeSlotType'>;

/** The span that was asked for, else that of the programmes, from a full hour on. */
function spanOf({ data, timeBounds }: Grid): [from: number, to: number] {
  const from = Date.parse(timeBounds?.startDate ?? '');
  const to = Date.parse(timeBounds?.endDate ?? '');
  if (to > from) return [from, to];
  const programs = data.flatMap((channel) => channel.programs);
  const times = programs.flatMap(({ start, end }) => [Date.parse(start), Date.parse(end)]).filter(Number.isFinite);
  return times.length > 0
    ? [
        dayjs(Math.min(...times))
          .startOf('hour')
          .valueOf(),
        Math.max(...times),
      ]
    : [0, 0];
}

export function createTimeScale(grid: Grid): TimeScale {
  const { gridConfig, timeSlotWidth, timeSlotType = '' } = grid;
  const slotMs = SLOT_MS[timeSlotType] ?? DEFAULT_SLOT_MS;
  const slotWidth = timeSlotWidth || (gridConfig?.pixelRatioPerMs ?? 0) * slotMs || DEFAULT_SLOT_WIDTH;
  const [from, last] = spanOf(grid);
  const count = Math.ceil((last - from) / slotMs);
  const to = from + count * slotMs;
  return {
    from,
    to,
    width: count * slotWidth,
    slotWidth,
    slots: Array.from({ length: count }, (_, index) => from + index * slotMs),
    xOf: (time) => ((Math.min(Math.max(time, from), to) - from) / slotMs) * slotWidth,
  };
}

/** "7:30pm" */
export const timeText = (time: number): string => dayjs(time).format('h:mma');
