import type { NativeEpgChannel, NativeEpgProgram } from '../types';
import type { TimeScale } from './time-scale';

/** A piece of a channel's row: a programme, or the time in which there is none. */
export interface Cell {
  key: string;
  start: number;
  end: number;
  x: number;
  width: number;
  program?: NativeEpgProgram;
}

/** Schedules are a little untidy at their seams. */
const SHORTEST_GAP_MS = 60_000;

/** A channel's row from the first moment of the scale to its last. */
export function cellsOf({ programs }: NativeEpgChannel, { from, to, xOf }: TimeScale): Cell[] {
  const cells: Cell[] = [];
  const add = (key: string, start: number, end: number, program?: NativeEpgProgram) => {
    const x = xOf(start);
    cells.push({ key, start, end, x, width: xOf(end) - x, program });
  };
  const shown = programs
    .map((program) => ({ program, start: Date.parse(program.start), end: Date.parse(program.end) }))
    .filter(({ start, end }) => end > start && end > from && start < to)
    .sort((one, other) => one.start - other.start);
  let covered = from;
  for (const [index, { program, start, end }] of shown.entries()) {
    if (start - covered >= SHORTEST_GAP_MS) add(`gap-${covered}`, covered, start);
    // one that overruns gives way to the next
    const next = shown[index + 1]?.start ?? end;
    add(`${program.id}-${program.raw.programIndex}`, start, next > start ? Math.min(end, next) : end, program);
    covered = Math.max(covered, end);
  }
  if (to - covered >= SHORTEST_GAP_MS) add(`gap-${covered}`, covered, to);
  return cells;
}
