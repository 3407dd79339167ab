import { act, fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { playback } from '../../../../test/playing';
import { renderThemed } from '../../../../test/themed';
import { adaptResource, type ResourceRecord } from '../../../api';
import { localizationSlice } from '../../../localization';
import { createError, type PlatformError } from '../../../platform/player';
import { loadPlayerControls, playerStore } from '../../../player';
import { StoreInitializer, store } from '../../../store';
import { PlaybackErrorHandler } from './PlaybackErrorHandler';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const film = adaptResource({ id: 'film', cty: 'movie' } as never) as ResourceRecord;
const close = vi.fn();
const draw = (props = {}) =>
  renderThemed(
    <Provider store={store}>
      <PlaybackErrorHandler onBackPress={close} {...props} />
    </Provider>,
  );
const refusal = (code: number) => createError(0x20106, 'Refused', '', 403, { errorCode: code, errorDescription: 'No' });
const texts = () => document.body.textContent;

beforeAll(loadPlayerControls);
beforeEach(() => {
  vi.clearAllMocks();
  playerStore.setState({ ...playerStore.getInitialState(), resource: film }, true);
});
afterEach(() => vi.useRealTimers());

it.each<[string, PlatformError, string[]]>([
  ['the account watches too much already', refusal(40060105), ['Stream limit reached', 'ERROR CODE: 40060105']],
  ['it is not to be seen here', refusal(40050140), ['Oops!', 'not available in your location', '40050140']],
  ['the licence was refused', createError(0x400205, 'No licence'), ['problem with your request', 'ERROR CODE: 400205']],
  ['nobody knows why', createError(0x7777, '?'), ['Something went wrong while trying to play', 'ERROR CODE: 7777']],
])('says that %s', (_, error, expected) => {
  draw();
  expect(texts()).toBe('');
  act(() => playerStore.getState().updatePlayerError(error));
  for (const text of expected) expect(texts()).toContain(text);
});

it('has no code for a failure that came without one', () => {
  playerStore.getState().updatePlayerError(new Error('chunk') as unknown as PlatformError);
  draw();
  expect(texts()).toContain('Oops! Something went wrong');
  expect(texts()).not.toContain('ERROR CODE');
});

it('tries again from the place that the film has reached, and once for two quick presses', async () => {
  const play = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
  playerStore.setState({ currentPosition: 61_000, playerError: refusal(1) });
  draw();
  const tryAgain = await screen.findByText('Try Again');
  fireEvent.click(tryAgain);
  fireEvent.click(tryAgain);
  expect(play).toHaveBeenCalledOnce();
  expect(play.mock.lastCall?.[0]).toMatchObject({
    resource: { id: 'film', progressOffset: 61_000 },
    forceRestart: true,
  });
  fireEvent.click(screen.getByText('CLOSE'));
  expect(close).toHaveBeenCalled();
});

it.each([true, false])(
  'starts a channel again by itself, unless that was refused; with buttons: %s',
  async (showActions) => {
    vi.useFakeTimers();
    const play = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
    const resource = adaptResource({ id: 'news', cty: 'channel' } as never) as ResourceRecord;
    playerStore.setState({ resource, livePlaybackMode: 'LIVE', playerError: refusal(40050140) });
    draw({ showActions });
    await act(() => vi.advanceTimersByTimeAsync(60_000));
    expect(play).not.toHaveBeenCalled();
    act(() => playerStore.getState().updatePlayerError(createError(0x400201, 'No connection')));
    await act(() => vi.advanceTimersByTimeAsync(3000));
    expect(play.mock.calls).toMatchObject([
      [{ resource: { id: 'news' }, forceRestart: true, livePlaybackMode: 'LIVE' }],
    ]);
  },
);

it.each([
  ['a recording where it failed', 'CATCHUP', { resource: { progressOffset: 61_000 }, livePlaybackMode: 'CATCHUP' }],
  ['what is on at its newest picture', 'LIVE', { resource: { progressOffset: undefined }, livePlaybackMode: 'LIVE' }],
] as const)('goes on with %s', async (_, livePlaybackMode, expected) => {
  const play = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
  const resource = adaptResource({ id: 'match', cty: 'liveevent' } as never) as ResourceRecord;
  playerStore.setState({ resource, livePlaybackMode, currentPosition: 61_000, playerError: refusal(1) });
  draw();
  fireEvent.click(await screen.findByText('Try Again'));
  expect(play.mock.lastCall?.[0]).toMatchObject(expected);
});
