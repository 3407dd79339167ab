import { createEvent, fireEvent } from '@testing-library/react';
import { beforeAll, expect, it, vi } from 'vitest';
import { followPresses } from './presses';

beforeAll(followPresses);

const PAGE = '<div data-page><button>Remove 1</button><button>Remove 2</button></div>';
const removeRow = (button: Element) => button.remove();
const openPage = () => document.body.insertAdjacentHTML('beforeend', '<div data-page><button>Play</button></div>');
const showCards = (button: Element) => {
  if (button.parentElement) button.parentElement.innerHTML = '<a role="link">Film</a>';
};
const showText = (button: Element) => button.parentElement?.replaceChildren('Locked');

/** The clicks of an unsteady hand: the browser counts each as the first of its own. */
const press = (target: Element, timeStamp: number, screenX: number) => {
  for (const type of ['pointerDown', 'mouseDown', 'mouseUp', 'click'] as const) {
    const event = createEvent[type](target, { detail: 1, screenX });
    Object.defineProperties(event, { timeStamp: { value: timeStamp }, screenX: { value: screenX } });
    fireEvent(target, event);
  }
};

const counted = (target: Element, act: () => void) => {
  const hear = vi.fn();
  target.addEventListener('click', hear);
  act();
  return hear.mock.calls.length > 0;
};

let time = 0;
it.each([
  ['counts for the next row where one was removed', removeRow, 200, 3, true],
  ['is lost on the page that the first has opened', openPage, 200, 3, false],
  ['counts there when it comes later', openPage, 400, 3, true],
  ['counts there when it is made elsewhere', openPage, 200, 60, true],
  ['is lost where the control has gone', showText, 200, 3, false],
  ['is lost where the last row has made way for cards', showCards, 200, 3, false],
])('the second half of a double press %s', (_, act, delay, distance, counts) => {
  document.body.innerHTML = PAGE;
  const first = document.querySelector('button') as Element;
  first.addEventListener('click', () => act(first));
  time += 1000;
  press(first, time, 100);
  const next = [...document.querySelectorAll('[data-page], button, a')].at(-1) as Element;
  expect(counted(next, () => press(next, time + delay, 100 + distance))).toBe(counts);
});

it('goes on after the end of a rail without opening the card below its button', () => {
  document.body.innerHTML = '<div data-page><div class="row-button"></div><a role="link">Film</a></div>';
  const [button, card] = document.querySelectorAll('.row-button, a');
  time += 1000;
  press(button, time, 100);
  expect(counted(card, () => press(card, time + 200, 100))).toBe(false);
});
