/*
 * Follows a picture from request to display, with a fetch that stays open until the test answers
 * it. `requests` records the calls in order, so an index picks out one attempt. An answer brings
 * the bytes, but the picture counts as loaded after the load event that `arrive` fires, and the
 * two steps are checked apart.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { store, updateInternetReachable } from '../../../store';
import { KsImage, type KsImageProps } from './KsImage';

/** An image service whose answers come when the test says so. */
const requests: { uri: string; headers: HeadersInit | undefined; answer: (status: number) => Promise<void> }[] = [];
const drawn = () => screen.queryByTestId('ResourceImage')?.getAttribute('src');
const arrive = () => fireEvent.load(screen.getByTestId('ResourceImage'));
const opacity = () => getComputedStyle(screen.getByTestId('ResourceImage')).opacity;

beforeEach(() => {
  // Emptied in place, because the stub and the tests share this one array.
  requests.length = 0;
  vi.stubGlobal('fetch', (uri: string, { headers }: RequestInit) => {
    return new Promise((resolve) => {
      const answer = (status: number) =>
        act(async () => resolve(new Response(status === 200 ? 'picture' : null, { status })));
      requests.push({ uri, headers, answer });
    });
  });
  // Names the latest request in the blob address, so that `drawn` tells which address the picture
  // came from.
  URL.createObjectURL = () => `blob:${requests.at(-1)?.uri}`;
  URL.revokeObjectURL = () => {};
});
afterEach(() => void vi.unstubAllGlobals());

it('asks once more, at the fallback address, when the first answer is a failure', async () => {
  const onError = vi.fn();
  renderThemed(<KsImage source="http://img/a1" fallbackSource="http://img/a2" showPlaceholder onError={onError} />);
  await requests[0].answer(503);
  expect(requests.map(({ uri }) => uri)).toEqual(['http://img/a1', 'http://img/a2']);
  expect(requests[1].headers).toMatchObject({ 'X-Device-Type': 'androidmobile', 'X-App-Store-Type': 'android' });
  await requests[1].answer(200);
  // The bytes are there but the load event is not, so the picture is still hidden under its
  // placeholder.
  expect(opacity()).toBe('0');
  arrive();
  expect(drawn()).toBe('blob:http://img/a2');
  expect(opacity()).toBe('1');
  expect(onError).not.toHaveBeenCalled();
});

it('reports a failure that no other address can mend', async () => {
  const onError = vi.fn();
  const image = (props: KsImageProps) => <KsImage onError={onError} {...props} />;
  // A fallback equal to the failed address is no second chance, so the error is reported after a
  // single request.
  const { rerender } = renderThemed(image({ source: 'http://img/b1', fallbackSource: 'http://img/b1' }));
  await requests[0].answer(404);
  expect(onError).toHaveBeenCalledTimes(1);

  rerender(image({ source: 'http://img/b2', fallbackSource: 'http://img/b3' }));
  await requests[1].answer(404);
  await requests[2].answer(404);
  // One more call for two more failures: the first of them went to the fallback without a report.
  expect(onError).toHaveBeenCalledTimes(2);
  expect(requests).toHaveLength(3);

  rerender(image({ source: 'http://img/b4', fallbackSource: 'http://img/b5' })); // a new source has a new retry
  await requests[3].answer(404);
  expect(requests[4].uri).toBe('http://img/b5');
});

it('never shows the picture of the title before', async () => {
  const { rerender } = renderThemed(<KsImage source="http://img/c1" showPlaceholder />);
  await requests[0].answer(200);
  arrive();
  rerender(<KsImage source="http://img/c2" showPlaceholder />);
  // The new source replaces the request while drawing, so the old picture is gone before the new
  // one is answered.
  expect(drawn()).toBeNull();
  expect(opacity()).toBe('0');
  await requests[1].answer(200);
  arrive();
  expect(drawn()).toBe('blob:http://img/c2');
  expect(opacity()).toBe('1');
});

// A missing or blank address and a file address that ends in a slash name no picture, and without
// children nothing is drawn.
it.each([
  [undefined, false],
  ['   ', false],
  ['file:///pictures/', false],
  ['file:///pictures/a.png', true],
])('draws the address %o: %s', (source, isDrawn) => {
  renderThemed(<KsImage source={source} showPlaceholder />);
  expect(screen.queryByTestId('ResourceImage') !== null).toBe(isDrawn);
});

it('survives a width that could not be worked out', () => {
  // NaN is not nullish, so `width ?? 0` lets it through to the style of the moving box.
  renderThemed(<KsImage source="data:a" width={Number.NaN} animateResize />);
  screen.getByTestId('ResourceImage');
});

it('asks again for a picture that was lost with the connection', async () => {
  const setOnline = (isInternetReachable: boolean) =>
    act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));
  // Has to come before the failure, since the connection is looked up at the moment the picture
  // fails.
  await setOnline(false);
  renderThemed(<KsImage source="http://img/d1" showPlaceholder />);
  await requests[0].answer(503);
  // Without a connection the failed request is marked as lost and waits; nothing is asked again
  // yet.
  expect(requests).toHaveLength(1);
  // Being online again starts the request afresh, and also leaves the shared store online.
  await setOnline(true);
  await requests[1].answer(200);
  arrive();
  expect(drawn()).toBe('blob:http://img/d1');
});
