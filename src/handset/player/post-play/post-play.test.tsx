/*
 * Plays through what the overlay does at the end of a record: closing, restarting, counting down,
 * suggesting more and the end of live events. The tests drive it from outside, by setting the
 * player's store and the post-play store, by sending events through the emitter and by pressing
 * buttons. The service for similar titles is a fake that answers from a list a test may replace
 * before drawing. As the stores outlive a test, beforeEach resets them.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { cardRecord } from '../../../../test/card-records';
import { connectContentPlatform, success } from '../../../../test/content-platform';
import { fakeService } from '../../../../test/fake-service';
import { layOut } from '../../../../test/layout';
import {
  configurePlayer,
  fakePlayer,
  type PostPlayState,
  playback,
  playerListener,
  usePostPlayStore,
} from '../../../../test/playing';
import { renderThemed } from '../../../../test/themed';
import type { ResourceRecord } from '../../../api';
import { appController } from '../../../controller';
import { localizationSlice } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import {
  loadPlayerControls,
  PlayerGlobalEventsType,
  PlayerSDKInstance,
  type PlayerStoreState,
  playerStore,
} from '../../../player';
import { StoreInitializer, store } from '../../../store';
import type { PostPlayOverlayProps } from '../layer-props';
import { PostPlayOverlay } from './PostPlayOverlay';

StoreInitializer({ localization: localizationSlice.reducer }).init();

/**
 * The title doubles as the id, so next can be told from the record that plays.
 */
const record = (cty: string, title = cty): ResourceRecord => cardRecord({ id: title, cty }, { title });
const next = record('tvepisode', 'next');
/**
 * True stands for a player that is closing and will call the function it was given.
 */
const back = vi.fn(() => true);
let emitter: ReturnType<typeof configurePlayer>;
let suggestions: object[];

beforeAll(async () => {
  connectContentPlatform();
  await loadPlayerControls();
});
beforeEach(() => {
  vi.restoreAllMocks();
  layOut(917, 412);
  // Forgets the calls but keeps the answer true, on which the choice of a film depends.
  back.mockClear();
  emitter = configurePlayer();
  playerStore.setState(playerStore.getInitialState(), true);
  usePostPlayStore.setState(usePostPlayStore.getInitialState(), true);
  suggestions = [
    { id: 'film', cty: 'movie', lon: [{ lang: 'en', n: 'A film' }] },
    { id: 'clip', cty: 'tvepisode', lon: [{ lang: 'en', n: 'An episode' }] },
  ];
  // The list is read when a request comes. Later pages are empty, so loading more comes to an end.
  fakeService(({ params }) => success(params.pageNumber ? [] : suggestions));
});

type Playing = Partial<PlayerStoreState & PostPlayState>;
/**
 * Splits one object between two stores: three keys go to the post-play store, the rest to the
 * player's.
 */
const report = ({ nextItem, shouldAutoPlay, postPlayThresholdReached, ...playing }: Playing) => {
  // Without the filter, keys a test leaves out would be merged as undefined over the first values
  // of the store. False passes, as it's a value that was given.
  const given = Object.entries({ nextItem, shouldAutoPlay, postPlayThresholdReached }).filter(
    ([, value]) => value !== undefined,
  );
  usePostPlayStore.setState(Object.fromEntries(given));
  playerStore.setState(playing);
};
const draw = async (playing: Playing, props: PostPlayOverlayProps = {}) => {
  report(playing);
  renderThemed(
    <Provider store={store}>
      <PostPlayOverlay onBackPress={back} {...props} />
    </Provider>,
    { window: { width: 917, height: 412 } },
  );
  // Lets the fake service answer and the effects run before a test looks at the screen.
  await act(async () => {});
};
const change = (playing: Playing) => act(async () => report(playing));
const count = (secondsLeft: number | null) =>
  act(async () => emitter.emit(PlayerGlobalEventsType.UP_NEXT_COUNT_DOWN, secondsLeft));
const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)));
const areControlsAway = () => playerStore.getState().playerControlsDisabled;

const over = { isPlaybackEnded: true, postPlayThresholdReached: true };
const declined = { nextItem: next, shouldAutoPlay: false };
// The last episode restarts only because its threshold stays unreached; once it's reached,
// suggestions would be due and the restart button would stay away. The event in RESTART mode is
// live and not a recording, so it gets neither.
it.each<[string, string, Playing, 'closes' | 'restarts' | 'waits']>([
  ['an episode whose successor was declined', 'tvepisode', declined, 'closes'],
  ['an episode whose successor is about to start', 'tvepisode', { nextItem: next }, 'waits'],
  ['the last episode, when nobody knows where it ends', 'tvepisode', { postPlayThresholdReached: false }, 'restarts'],
  ['a trailer', 'trailer', {}, 'closes'],
  ['the last news clip', 'newsclip', {}, 'closes'],
  ['a news clip in a list', 'newsclip', { nextItem: next }, 'waits'],
  ['a clip of a match', 'sportclip', {}, 'restarts'],
  ['a film', 'movie', {}, 'waits'],
  ['a recorded event', 'liveevent', { livePlaybackMode: 'CATCHUP' }, 'restarts'],
  ['an event that is on', 'liveevent', { livePlaybackMode: 'RESTART' }, 'waits'],
])('ends %s', async (_, kind, playing, outcome) => {
  // With no titles to suggest, the suggestion layer can't hide the controls or draw buttons of its
  // own.
  suggestions = [];
  // The case is spread last, so it can take back the threshold that "over" sets. The record hasn't
  // ended yet.
  await draw({ resource: record(kind), ...over, isPlaybackEnded: false, ...playing });
  // Shows that it's the end itself that closes the player, not the state before it.
  expect(back).not.toHaveBeenCalled();
  await change({ isPlaybackEnded: true });
  expect(back).toHaveBeenCalledTimes(outcome === 'closes' ? 1 : 0);
  expect(screen.queryAllByRole('button', { name: 'Restart' })).toHaveLength(outcome === 'restarts' ? 1 : 0);
  // Without a layer of its own the film's controls are the way out.
  expect(areControlsAway()).toBe(false);
});

it('counts down to the next episode, and takes the buttons away when the viewer goes back in the film', async () => {
  const onAutoPlay = vi.spyOn(segmentAnalyticsPlayerHelper(), 'onAutoPlay').mockReturnValue();
  await draw({ resource: record('tvepisode'), nextItem: next, postPlayThresholdReached: true });
  await count(15);
  screen.getByText('NEXT EPISODE IN 15');
  expect(areControlsAway()).toBe(true);

  // Seeking back below the threshold must end the layer and give the controls back.
  await change({ postPlayThresholdReached: false });
  expect(screen.queryByText('WATCH CREDITS')).toBeNull();
  expect(areControlsAway()).toBe(false);

  await change({ postPlayThresholdReached: true });
  // Of these steps only the one from 1 to 0 is a start without the viewer.
  for (const left of [15, 1, 0]) await count(left);
  screen.getByText('NEXT EPISODE IN 0');
  // A count below 0 takes the buttons away and adds no second report.
  await count(-1);
  expect(screen.queryByText('WATCH CREDITS')).toBeNull();
  expect(onAutoPlay).toHaveBeenCalledExactlyOnceWith(next);
});

it.each([
  ['tvepisode', 'WATCH CREDITS'],
  ['newsclip', 'CANCEL'],
])('stays with a %s when the viewer says so, and leaves it after its end', async (kind, text) => {
  const onCancel = vi.spyOn(segmentAnalyticsPlayerHelper(), 'onAutoPlayCancel').mockReturnValue();
  await draw({ resource: record(kind), nextItem: next, postPlayThresholdReached: true });
  await count(9);
  await press(text);
  expect(usePostPlayStore.getState().shouldAutoPlay).toBe(false);
  expect(onCancel).toHaveBeenCalledOnce();
  // Before the end, cancelling keeps the player open; only the automatic start is called off.
  expect(back).not.toHaveBeenCalled();

  // Automatic play is allowed again here, since a declined successor would close the player at the
  // end by itself and the press would prove nothing.
  await change({ shouldAutoPlay: true, isPlaybackEnded: true });
  await press(text);
  expect(back).toHaveBeenCalledOnce();
});

it('suggests more at the end of a film, again after its end when the viewer had closed that', async () => {
  await draw({ resource: record('movie'), postPlayThresholdReached: true });
  await screen.findByText('You May Also Like');
  expect(areControlsAway()).toBe(true);
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Close' })));
  expect(screen.queryByText('You May Also Like')).toBeNull();
  // Closing does two things: the film gets its controls back and the store remembers the
  // dismissal.
  expect([areControlsAway(), usePostPlayStore.getState().postPlayDismissed]).toEqual([false, true]);

  // The end overrides the earlier closing, and from then on there is no close button.
  await change({ isPlaybackEnded: true });
  await screen.findByText('You May Also Like');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  // The empty argument list matters: the click event mustn't be passed on as if it were a back
  // action.
  expect(back).toHaveBeenCalledExactlyOnceWith();
});

it('opens a suggested film once the player has closed, and plays an episode in place', async () => {
  const open = vi.fn();
  vi.spyOn(appController, 'getBrowseController').mockReturnValue({ onResourcePress: open } as never);
  const play = vi.spyOn(PlayerSDKInstance, 'goOnWith').mockReturnValue();
  await draw({ resource: record('movie'), ...over });
  // Cards appear only after the service has answered, hence the search that waits.
  const card = (name: string) => screen.findByRole('link', { name });
  fireEvent.click(await card('An episode'));
  expect(play.mock.lastCall?.[0].resource.id).toBe('clip');
  expect(back).not.toHaveBeenCalled();

  fireEvent.click(await card('A film'));
  // The page has to wait for the player: the function to open it was only handed over so far, and
  // the test calls it in the player's place.
  expect(open).not.toHaveBeenCalled();
  const [{ onClosePlayerComplete }] = back.mock.lastCall as unknown as [{ onClosePlayerComplete: () => void }];
  onClosePlayerComplete();
  expect(open).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ resource: expect.objectContaining({ id: 'film' }), moduleName: 'You May Also Like' }),
  );
  // A player that is part of a page stays.
  back.mockReturnValueOnce(false);
  fireEvent.click(await card('A film'));
  expect(open).toHaveBeenCalledTimes(2);
});

// Started from the guide, the player stays when the programme changes; from a series or the
// details it's disposed of once.
it.each([
  ['fromSeries', 1],
  ['details', 1],
  ['epg', 0],
] as const)('ends a programme that was opened from "%s" when the next one begins', async (playbackSource, times) => {
  const disposePlayer = vi.fn();
  await draw({ resource: record('airing') }, { playbackSource, disposePlayer });
  await act(async () => emitter.emit(PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM, 'next'));
  expect(disposePlayer).toHaveBeenCalledTimes(times);
});

it('says that an event has ended when its last picture was seen, and plays its recording', async () => {
  // Nothing really starts to play, so the slate must go away through the press itself and not
  // through a new playback.
  const play = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
  const disposePlayer = vi.fn();
  const event = record('liveevent');
  // The replay ends 3,600,000 ms from now, an hour ahead, so it's still open during the test.
  Object.assign(event, { isDvrEnabled: true, eventReplayEndDate: new Date(Date.now() + 3_600_000) });
  await draw({ resource: event, livePlaybackMode: 'RESTART' }, { disposePlayer });
  // The end comes from the player's stream here, not from a change of programme.
  await act(async () => playerListener(fakePlayer()).onStreamEnd?.());
  screen.getByText('This event has ended');
  expect(disposePlayer).toHaveBeenCalledOnce();
  await press('Watch From Start');
  // The recording starts at offset 0 and in CATCHUP mode, although the event was playing in
  // RESTART mode before.
  expect(play.mock.lastCall?.[0]).toMatchObject({ resource: { progressOffset: 0 }, livePlaybackMode: 'CATCHUP' });
  expect(screen.queryByText('This event has ended')).toBeNull();
});
