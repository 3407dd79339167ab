import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { device } from '../../../platform/device';
import { onSmsMessage } from '../../../platform/sms-codes';
import { useLatest } from '../../shared/use-latest';
import { acceptedCharacters, characterPattern, codeInMessage, withoutHeld } from './code-text';

interface Options {
  length: number;
  inputFilter: RegExp;
  /** A whole code may come at once. */
  autoComplete: boolean;
  reset: boolean;
  attempt: number;
  onChange?: (code: string) => void;
}

/** The characters of a code and the cell that is being typed into. */
export function useCodeCells({ length, inputFilter, autoComplete, reset, attempt, onChange }: Options) {
  const [cells, setCells] = useState<readonly string[]>([]);
  const [focusedIndex, setFocusedIndex] = useState(0);
  const [autoFocusIndex, setAutoFocusIndex] = useState(0);
  /** The attempt that the cells are emptied for. */
  const emptiedFor = reset && attempt;
  const [wasEmptiedFor, setWasEmptiedFor] = useState<number | false>(false);
  if (emptiedFor !== wasEmptiedFor) {
    setWasEmptiedFor(emptiedFor);
    if (reset) {
      setCells([]);
      setFocusedIndex(0);
      setAutoFocusIndex(0);
    }
  }
  // Several events can come before the next drawing.
  const latest = useRef(cells);
  useLayoutEffect(() => {
    latest.current = cells;
  }, [cells]);
  const pattern = characterPattern(inputFilter);

  const update = (next: readonly string[]) => {
    latest.current = next;
    setCells(next);
    onChange?.(next.join(''));
  };

  const updateCell = (index: number, character: string) =>
    update(Array.from({ length }, (_, at) => (at === index ? character : (latest.current[at] ?? ''))));

  const focusCell = (index: number) => {
    setFocusedIndex(index);
    setAutoFocusIndex(index);
  };

  /** The last cell keeps the keyboard: Enter sends the code. */
  const fill = (code: readonly string[]) => {
    if (code.length !== length) return;
    update(code);
    focusCell(length - 1);
  };

  // Codes are copied with the space around them, or with one in the middle.
  const isWholeCode = (text: string) => autoComplete && text.length >= length && length > 1;

  const typeInCell = (text: string, index: number) => {
    const held = latest.current[index];
    const accepted = acceptedCharacters(text, pattern, text.length);
    const isBesideHeld = held && (accepted.length === 2 || accepted.length === length + 1);
    const typed = isBesideHeld ? withoutHeld(accepted, held) : accepted;
    if (isWholeCode(text)) {
      fill(typed.slice(0, length));
      return;
    }
    const character = typed.at(-1);
    if (character && index + 1 < length) setAutoFocusIndex(index + 1);
    updateCell(index, text ? (character ?? held ?? '') : '');
  };

  const pressKey = (key: string, index: number) => {
    // A field keeps quiet when a digit replaces its like. The next one waits until this key has been dealt with.
    if (key === cells[index] && index + 1 < length) setTimeout(() => setAutoFocusIndex(index + 1));
    if (key !== 'Backspace') return;
    const isBehind = !cells[index] && index > 0;
    if (isBehind) setAutoFocusIndex(index - 1);
    updateCell(isBehind ? index - 1 : index, '');
  };

  const typeInRow = (text: string) => {
    const code = acceptedCharacters(text, pattern, length);
    if (device.system === 'ios' && isWholeCode(text)) fill(code);
    else update(code);
  };

  const readMessage = useLatest((message: string) => fill(codeInMessage(message, pattern, length) ?? []));
  useEffect(() => {
    if (device.system === 'android') return onSmsMessage((message) => readMessage.current(message));
  }, [readMessage]);

  return { cells, focusedIndex, autoFocusIndex, typeInCell, pressKey, typeInRow, focusCell };
}
