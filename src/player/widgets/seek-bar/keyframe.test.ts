import { expect, it } from 'vitest';
import { keyframeLeft } from './keyframe-place';
import { afterLoading, EMPTY_BUFFER, withPicture } from './picture-buffer';

it.each([
  ['over the thumb', { thumb: 200 }, 150],
  ['against the right side', { thumb: 380 }, 300],
  ['against the left side', { thumb: 30 }, 0],
  ['beside what the device covers', { thumb: 60, startInset: 24 }, 24],
])('puts the preview %s', (_, place, left) => {
  expect(keyframeLeft({ width: 100, totalWidth: 400, ...place })).toBe(left);
});

it('keeps a picture in sight until the next one has loaded', () => {
  const first = withPicture(EMPTY_BUFFER, 'a');
  expect(first.pictures[first.seen]).toBe('a');

  const next = withPicture(withPicture(first, 'b'), 'c');
  expect(next.pictures[next.seen]).toBe('a');
  const place = next.pictures.indexOf('c') as 0 | 1;
  expect(afterLoading(next, place, false)).toMatchObject({ seen: first.seen, pictures: next.pictures });
  const shown = afterLoading(next, place, true);
  expect(shown.pictures[shown.seen]).toBe('c');
  expect(withPicture(shown, 'a')).toBe(shown);
});
