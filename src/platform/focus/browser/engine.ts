import { focusLine } from '../own-focus-look';
import type { Direction } from './geometry';
import { findPlace, remember } from './history';
import { followPointer, WHEEL } from './pointer';
import { focusableOptions, guidesAround, isGuide } from './registry';
import { emitRemoteEvent } from './remote-events';
import { reveal } from './reveal';
import { entryOf, findNext, focusScope, isUsable, leadsOn, redirects } from './search';

const LONG_PRESS_MS = 500;

/** Moves focus to an element, or to the part of a guide that is due. Answers whether anything took it. */
export const focusElement = (element: HTMLElement): boolean => {
  const target = isGuide(element) && !isUsable(element) ? entryOf(element) : element;
  if (!target) return false;
  if (target !== document.activeElement) {
    reveal(target); // before the focus: a list that scrolls by itself on focus has the last word
    target.focus({ preventScroll: true });
  }
  return document.activeElement === target;
};

/** Television always has a focused element: finds one when there is none, or when a new screen hides it. */
const settle = () => {
  const scope = focusScope();
  const active = document.activeElement;
  if (active && active !== document.body && scope.contains(active) && isUsable(active)) return;
  const target = findPlace(scope);
  if (target) focusElement(target);
};

const hasFocus = () => document.activeElement !== null && document.activeElement !== document.body;

const RETRY_MS = 100;
const RETRIES = 20;
let settling = 0;
let retry: ReturnType<typeof setTimeout> | undefined;
const settleInNextFrame = (retries: number) => {
  clearTimeout(retry);
  settling ||= requestAnimationFrame(() => {
    settling = 0;
    settle();
    // A page that was covered may show only a while after what had the focus has gone.
    if (!hasFocus() && retries > 0) retry = setTimeout(settleInNextFrame, RETRY_MS, retries - 1);
  });
};
/** Something that can take focus has come or gone. */
export const settleSoon = () => settleInNextFrame(RETRIES);

const ARROWS: Record<string, Direction> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
};
const KEY_EVENTS: Record<string, string> = {
  ...ARROWS,
  Enter: 'select',
  Escape: 'menu',
  MediaPlayPause: 'playPause',
  MediaFastForward: 'fastForward',
  MediaRewind: 'rewind',
};
const LONG_KEY_EVENTS: Record<string, string> = {
  ArrowUp: 'longUp',
  ArrowDown: 'longDown',
  ArrowLeft: 'longLeft',
  ArrowRight: 'longRight',
  Enter: 'longSelect',
};

type TextField = HTMLInputElement | HTMLTextAreaElement;
const isTextField = (element: unknown): element is TextField =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** Whether an arrow key still has something to do inside a text field. */
const movesCaret = (element: TextField, direction: Direction) => {
  const isArea = element instanceof HTMLTextAreaElement;
  if (!isArea && (direction === 'up' || direction === 'down')) return false;
  const { selectionStart, selectionEnd, value } = element;
  if (selectionStart === null) return value !== ''; // some kinds of field don't tell where the caret is
  const backwards = direction === 'left' || direction === 'up';
  return selectionStart !== selectionEnd || (backwards ? selectionStart > 0 : selectionStart < value.length);
};

let held: { key: string; timer: ReturnType<typeof setTimeout> } | undefined;
const release = () => {
  clearTimeout(held?.timer);
  held = undefined;
};

const isClickedByEnter = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLButtonElement || element instanceof HTMLAnchorElement;

// The browser clicks a button when Enter goes down, and again while it is held; a remote presses when it is released.
const pressByKey = (event: KeyboardEvent) => {
  if (event.key === 'Enter' && isClickedByEnter(document.activeElement)) event.preventDefault();
};

/** How long a page counts as opening, and a key waits for it. Any later the focus would seem to move by itself. */
const OPENING_MS = 1000;
/** When the focus last came somewhere without a key. */
let arrivedAt = Number.NEGATIVE_INFINITY;
const moveTo = (element: HTMLElement) => {
  const before = arrivedAt;
  focusElement(element);
  arrivedAt = before;
};

/** What has the focus, unless it's about to lead it on. */
const focusedStop = () => {
  const active = document.activeElement;
  return active instanceof HTMLElement && isUsable(active) && !leadsOn(active) ? active : undefined;
};

/** The keys that wait for what a page that is just opening lacks, and what had the focus when the last of them came. */
let early: Direction[] = [];
let metAt: HTMLElement | undefined;
/** Moves the focus by them, in their order. One that finds nothing there waits on, until a later one has moved it. */
const catchUp = () => {
  if (metAt && metAt !== document.activeElement) early = [];
  early = early.reduce<Direction[]>((waiting, direction) => {
    const active = focusedStop();
    const next = active && findNext(active, direction);
    if (!next) return [...waiting, direction];
    moveTo(next);
    metAt = next;
    return [];
  }, []);
};

let catchingUp: ReturnType<typeof setTimeout> | undefined;
const catchUpUntil = (end: number) => {
  clearTimeout(catchingUp);
  catchingUp = setTimeout(() => {
    catchUp();
    if (performance.now() >= end) early = [];
    if (early.length > 0) catchUpUntil(end);
  }, RETRY_MS);
};
/** Moves the focus once the page has something there, unless it leaves the place where the key has met it. */
const moveWhenOpen = (direction: Direction, from?: HTMLElement) => {
  early.push(direction);
  metAt = from;
  catchUpUntil(performance.now() + OPENING_MS);
};

const onKeyDown = (event: KeyboardEvent) => {
  if (!ARROWS[event.key]) early = [];
  const type = KEY_EVENTS[event.key];
  if (!type) return;
  pressByKey(event);
  if (event.repeat) return;
  release();
  const { key } = event;
  held = {
    key,
    timer: setTimeout(() => {
      if (LONG_KEY_EVENTS[key]) emitRemoteEvent({ eventType: LONG_KEY_EVENTS[key], eventKeyAction: 0 });
      if (key === 'Enter' && document.activeElement) focusableOptions(document.activeElement)?.longPress?.();
    }, LONG_PRESS_MS),
  };
  emitRemoteEvent({ eventType: type, eventKeyAction: 0 });
};

const onKeyUp = (event: KeyboardEvent) => {
  // It may close a page that had nothing to focus, and so nothing to lose.
  if (event.key === 'Escape') settleSoon();
  if (!held || held.key !== event.key) return;
  release();
  const active = document.activeElement;
  if (event.key === 'Enter' && isClickedByEnter(active)) active.click();
};

const onArrow = (event: KeyboardEvent) => {
  const direction = ARROWS[event.key];
  if (event.defaultPrevented) early = []; // the page has used it
  if (!direction || event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey) return;
  const field = document.activeElement;
  if (isTextField(field) && movesCaret(field, direction)) return;
  catchUp();
  const active = focusedStop();
  if (!active) {
    event.preventDefault();
    settle();
    if (!event.repeat) moveWhenOpen(direction);
    return;
  }
  const isSideways = direction === 'left' || direction === 'right';
  // A wheel is easily turned too far, and would open the menu at the beginning of a rail.
  const rail = isSideways && event.code === WHEEL ? guidesAround(active).find(redirects) : undefined;
  const next = findNext(active, direction, rail as HTMLElement | undefined);
  // The browser may still scroll a text. Sideways it would only stop a rail on its way to the card that has the focus.
  if (next || isSideways) event.preventDefault();
  if (next) {
    early = [];
    moveTo(next);
  } else if (!rail && !event.repeat && performance.now() - arrivedAt < OPENING_MS) {
    moveWhenOpen(direction, active);
  }
};

// After the page's own handlers, so that a slider keeps the arrows it uses. Text fields let no key out: theirs first.
const onFieldArrow = (event: KeyboardEvent) => {
  if (isTextField(event.target)) onArrow(event);
};

const onFocusIn = (event: FocusEvent) => {
  document.documentElement.style.setProperty('--focus-color', focusLine.outlineColor);
  arrivedAt = performance.now();
  if (event.target instanceof HTMLElement) remember(event.target);
};
const onFocusOut = (event: FocusEvent) => {
  if (!event.relatedTarget) settleSoon();
};

// What draws its own focus says so with `ownFocusLook`.
const FOCUS_LOOK = `
  :focus { outline: none }
  [tabindex="0"]:focus:not([data-focus-look]) {
    outline: ${focusLine.outlineWidth}px ${focusLine.outlineStyle} var(--focus-color);
    outline-offset: ${focusLine.outlineOffset}px;
    box-shadow: ${focusLine.boxShadow};
  }`;

let started = false;
/** Takes over the arrow keys. Runs once, when the first element that can take focus is drawn on a television. */
export const startFocusEngine = () => {
  if (started) return;
  started = true;
  const style = document.createElement('style');
  style.textContent = FOCUS_LOOK;
  document.head.append(style);
  window.addEventListener('keydown', onKeyDown, true);
  window.addEventListener('keyup', onKeyUp, true);
  window.addEventListener('blur', release);
  window.addEventListener('keydown', onFieldArrow, true);
  window.addEventListener('keydown', onArrow);
  document.addEventListener('focusin', onFocusIn);
  document.addEventListener('focusout', onFocusOut);
  followPointer();
};
