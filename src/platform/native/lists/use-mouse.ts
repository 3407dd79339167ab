import { type MouseEvent, useRef } from 'react';
import type { CellRow } from './row-layout';

type Act = (rowIndex: number, card: number) => void;

/** Marks a card, so that a mouse finds it. */
export const cellMark = (row: CellRow, card: number) => ({ dataSet: { row: row.id, card } }) as object;

/** What a mouse does in a list whose cards share one frame: the one under it gets that, and a press opens it. */
export function useMouse(rows: readonly CellRow[], { point, press }: { point: Act; press: Act }) {
  const frame = useRef<HTMLElement>(null);
  /** The frame takes the focus because of the mouse. */
  const isPointing = useRef(false);

  const cellAt = ({ target }: MouseEvent) => (target as Element).closest<HTMLElement>('[data-card]');
  const act = (cell: HTMLElement, wanted: Act) => {
    const rowIndex = rows.findIndex(({ id }) => id === cell.dataset.row);
    if (rowIndex >= 0) wanted(rowIndex, Number(cell.dataset.card));
  };
  const follow = (event: MouseEvent) => {
    const cell = cellAt(event);
    const { current } = frame;
    if (!cell || !current) return;
    const isFocused = document.activeElement === current;
    if (isFocused && current.getAttribute('aria-labelledby') === cell.id) return;
    isPointing.current = true;
    current.focus({ preventScroll: true });
    isPointing.current = false;
    act(cell, point);
  };
  const click = (event: MouseEvent) => {
    const cell = cellAt(event);
    if (cell) act(cell, press);
  };
  return { frame, isPointing, handlers: { onMouseMove: follow, onMouseDown: follow, onClick: click } as object };
}
