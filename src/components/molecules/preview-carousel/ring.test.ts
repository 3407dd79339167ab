/*
 * Checks the ring arithmetic: how far and which way it turns to bring a card to the front, and
 * where each card then stands.
 */
import { expect, it } from 'vitest';
import { placeOf, turnsTo } from './ring';

it.each([
  ['backward when that is shorter', 4, 0, 5, -1],
  ['forward when both ways are as long', 2, 0, 4, 2],
  ['from between two cards', 4, 2.6, 5, 1],
  ['after whole rounds', 0, 14, 5, 1],
  ['not at all', 0, -5, 5, 0],
])('turns the shorter way: %s', (_, index, front, count, turns) => {
  expect(turnsTo(index, front, count)).toBe(turns);
});

it('spreads the cards to both sides of the front one', () => {
  // Front 6 of 5 cards is card 1. Card 4 is then 3 ahead, more than half of 5, so its place is 3 −
  // 5 = −2.
  expect([0, 1, 2, 3, 4].map((index) => placeOf(index, 6, 5))).toEqual([-1, 0, 1, 2, -2]);
});
