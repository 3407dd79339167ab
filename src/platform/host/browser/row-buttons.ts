import { device } from '../../device';
import { followMouse } from './mouse';
import { scrollViewAround } from './scroll-view';

const SIZE = 44;
/** From the row's edge. */
const GAP = 6;
/** A button that has done its work still takes the next quick press, which isn't meant for the card below. */
const LINGER_MS = 400;
const FADE_MS = 150;

const LOOK = `
  .row-button {
    position: absolute; z-index: 9; display: grid; place-items: center; border-radius: 50%;
    color: #fff; cursor: pointer; opacity: 0; visibility: hidden;
    transition: opacity ${FADE_MS}ms ${LINGER_MS}ms, visibility 0s ${LINGER_MS + FADE_MS}ms;
  }
  .row-button.has-more { opacity: 0.8; visibility: visible; transition: opacity ${FADE_MS}ms }
  .row-button.has-more:hover { opacity: 1 }`;
const ARROWS = { '-1': 'M15 5l-7 7 7 7', 1: 'M9 5l7 7-7 7' };
type Direction = -1 | 1;

/** What scrolls sideways under the mouse. */
let row: HTMLElement | null = null;
/** Where a press has sent it, until it gets there or goes elsewhere. */
let goal: number | undefined;

/** Where the row's cards lie on the page, and the part of it that shows them whole. */
const measure = (view: HTMLElement) => {
  let strip = view.firstElementChild;
  while (strip?.childElementCount === 1) strip = strip.firstElementChild;
  const places = [...(strip?.children ?? [])].map((card) => ({
    position: getComputedStyle(card).position,
    rect: card.getBoundingClientRect(),
  }));
  const port = view.getBoundingClientRect();
  // A guide's channels stand still at its beginning.
  const left = places[0]?.position === 'sticky' ? places[0].rect.right : port.left;
  const cards = places.filter(({ position }) => /static|relative/.test(position)).map(({ rect }) => rect);
  const padding = cards.length ? cards[0].left + view.scrollLeft - left : 0;
  const { top, bottom } = strip?.getBoundingClientRect() ?? port;
  return { port, top, bottom, left, cards, start: left + padding, end: port.right - padding };
};

/** Goes on to the first card that isn't seen whole, or back until the last such card ends the row. */
const move = (view: HTMLElement, direction: Direction) => {
  const { cards, start, end } = measure(view);
  const from = goal ?? view.scrollLeft;
  const ahead = from - view.scrollLeft;
  const width = end - start;
  const cut = cards.findLast(({ left }) => left < start + ahead - 1);
  const next =
    direction > 0
      ? cards.find(({ left, right }) => left > start + ahead + 1 && right > end + ahead + 1)
      : cut && cards.find((card) => card === cut || card.left > cut.right - width - 1);
  const left = next ? view.scrollLeft + next.left - start : from + direction * width;
  goal = Math.min(Math.max(left, 0), view.scrollWidth - view.clientWidth);
  view.scroll({ left: goal, behavior: 'smooth' });
  return goal !== from;
};

const createButton = (direction: Direction) => {
  // Nothing for the keyboard and for screen readers: they go from card to card.
  const button = document.createElement('div');
  button.className = 'row-button';
  button.innerHTML = `<svg aria-hidden="true" viewBox="0 0 24 24" width="60%" fill="none" stroke="currentColor" stroke-width="2"><path d="${ARROWS[direction]}"/></svg>`;
  for (const part of ['pointerdown', 'mousedown', 'mouseup', 'click']) {
    button.addEventListener(part, (event) => event.stopPropagation()); // the page around it isn't pressed
  }
  button.addEventListener('mousedown', (event) => event.preventDefault()); // the focus stays where it is
  button.addEventListener('click', () => {
    const pressed = row;
    // An endless row needs a moment at its end to go round.
    if (pressed && !move(pressed, direction)) setTimeout(() => pressed === row && move(pressed, direction), LINGER_MS);
  });
  return button;
};
let buttons: readonly HTMLElement[] = [];

const place = () => {
  if (!row?.isConnected) {
    serve(null);
    return;
  }
  const { port, top, bottom, left, cards } = measure(row);
  const size = Math.min(SIZE, bottom - top); // rows of tabs are lower
  // In the middle of what is seen of it.
  const page = scrollViewAround(row.parentElement, 'Y')?.getBoundingClientRect() ?? port;
  const middle = (Math.max(top, page.top) + Math.min(bottom, page.bottom)) / 2;
  const highest = Math.min(Math.max(middle - size / 2, top), bottom - size);
  const hasMore = [cards[0]?.left < left - 1, (cards.at(-1)?.right ?? 0) > port.right + 1];
  const lefts = [left > port.left ? left - size : left + GAP, port.right - GAP - size];
  for (const [end, button] of buttons.entries()) {
    button.classList.toggle('has-more', hasMore[end]);
    Object.assign(button.style, {
      left: `${row.offsetLeft + lefts[end] - port.left}px`,
      top: `${row.offsetTop + highest - port.top}px`,
      width: `${size}px`,
      height: `${size}px`,
      backgroundColor: getComputedStyle(document.body).backgroundColor, // the edition's
    });
  }
};

let scrolledTo = 0;
const follow = ({ target }: Event) => {
  if (!row || target !== row) return;
  const before = scrolledTo;
  scrolledTo = row.scrollLeft;
  if (goal !== undefined && Math.abs(goal - scrolledTo) >= Math.max(Math.abs(goal - before), 1)) goal = undefined;
  place();
};

let sizes: ResizeObserver | undefined;
const serve = (next: HTMLElement | null) => {
  if (next !== row) {
    sizes?.disconnect();
    for (const button of buttons) button.remove();
    row = next;
    goal = undefined;
    scrolledTo = row?.scrollLeft ?? 0;
    if (row) {
      if (!buttons.length) {
        document.head.appendChild(document.createElement('style')).textContent = LOOK;
        buttons = [createButton(-1), createButton(1)];
      }
      row.after(...buttons);
      // More cards may come while the mouse rests.
      sizes ??= new ResizeObserver(place);
      for (const box of [row, ...row.children]) sizes.observe(box);
    }
  }
  if (row) place();
};

/**
 * An ordinary mouse scrolls only up and down. What scrolls sideways under it gets a button at each end that has more.
 * All lists of the browser end as scrolling elements, so that none has to know of this.
 */
export const offerRowButtons = () => {
  let last: Element | null = null;
  followMouse((element) => {
    if (element?.closest('.row-button') || (row && element === last)) return;
    last = element;
    serve(device.isTV ? null : scrollViewAround(element, 'X'));
  });
  window.addEventListener('scroll', follow, true);
};
