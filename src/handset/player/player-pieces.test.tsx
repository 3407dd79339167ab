/*
 * Checks the smaller pieces of the handset player: the subtitle and quality pickers, the play
 * button, the waiting sign, the names of tracks, the advertisement controls and the room beside
 * the seek bar. The tests of components set the player's stores, draw one piece within the theme
 * and the Redux provider, and then look at the screen, the calls the fake player got or the
 * collected analytics reports. The player's stores and the list of reports are shared by the
 * tests, so beforeEach puts them back to their first state.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { renderThemed } from '../../../test/themed';
import type { ResourceRecord } from '../../api';
import type { ScaledTheme } from '../../components';
import { localizationSlice } from '../../localization';
import { segmentAnalyticsPlayerHelper } from '../../overrides';
import * as links from '../../platform/links';
import type { NativePlayer, TrackVariant } from '../../platform/player';
import { type PlayerStoreState, playerAdsStore, playerStore } from '../../player';
import { StoreInitializer, store } from '../../store';
import { AdBottomPlayerControlsContainer } from './ads/AdBottomPlayerControlsContainer';
import { CenterPlayerControlsContainer } from './CenterPlayerControlsContainer';
import { LivePortraitControls } from './LivePortraitControls';
import { mapTracksToOptions } from './pickers/options';
import { SubtitlesSelector } from './pickers/SubtitlesSelector';
import { VideoQualitySelector } from './pickers/VideoQualitySelector';
import { seekBarLeftControlsContainerStyle, seekBarRightControlsContainerStyle } from './seek-bar/styles';
import { WaitingSign } from './WaitingSign';

// Runs while the module loads, so the store is set up before the first test draws anything with
// it.
StoreInitializer({ localization: localizationSlice.reducer }).init();

const film = { id: 'film', contentType: 'movie' } as ResourceRecord;
const track = (languageCode: string, more: Partial<TrackVariant> = {}): TrackVariant => ({
  languageCode,
  displayName: languageCode,
  mimeType: '',
  type: 'TEXT',
  bitRate: 0,
  ...more,
});
const off = track('OFF');
const english = track('en');
let player: NativePlayer;
/**
 * Filled by the spies of beforeEach. A row holds the method's name and then its arguments, as in
 * onPlaybackControl, subtitle, English.
 */
const reports: unknown[][] = [];

/**
 * The state is set before rendering, so the first render already sees it. A resource in the given
 * state wins over the film, as it's spread last.
 */
const draw = (element: ReactElement, state: Partial<PlayerStoreState> = {}) => {
  playerStore.setState({ resource: film, ...state });
  renderThemed(<Provider store={store}>{element}</Provider>);
};
/**
 * The async act lets promises and effects that follow the click settle before the next
 * expectation.
 */
const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)));

beforeEach(() => {
  configurePlayer();
  // True replaces the state instead of merging into it, so nothing a former test has set stays
  // behind.
  playerStore.setState(playerStore.getInitialState(), true);
  playerAdsStore.setState(playerAdsStore.getInitialState(), true);
  player = fakePlayer();
  givePlayer(film, player);
  reports.length = 0;
  const helper = segmentAnalyticsPlayerHelper();
  // The three share one list, so a test can compare the order of the calls as well as their
  // arguments.
  for (const name of ['onPlaybackControl', 'onClickSubtitlesOn', 'onClickSubtitlesOff'] as const) {
    vi.spyOn(helper, name).mockImplementation((...details: unknown[]) => void reports.push([name, ...details]));
  }
});
afterEach(() => vi.restoreAllMocks());

// Turning subtitles on makes two reports, turning them off one, and a change of language counts as
// a playback control only.
it.each<[string, TrackVariant, string, TrackVariant | undefined, unknown[][]]>([
  ['on', off, 'English', english, [['onClickSubtitlesOn'], ['onPlaybackControl', 'subtitle', 'English']]],
  ['off', english, 'Off', undefined, [['onClickSubtitlesOff']]],
  ['to another language', track('fr'), 'English', english, [['onPlaybackControl', 'subtitle', 'English']]],
])('switches subtitles %s', async (_, currentTextTrack, choice, wanted, reported) => {
  const onClose = vi.fn();
  draw(<SubtitlesSelector onClose={onClose} />, { textTracks: [off, english, track('fr')], currentTextTrack });
  await press(choice);
  // Off reaches the player as undefined, not as the track named OFF.
  expect(player.setPreferredTrackVariant).toHaveBeenCalledExactlyOnceWith('TEXT', wanted);
  expect(reports).toEqual(reported);
  expect(onClose).toHaveBeenCalledOnce();
  expect(screen.getAllByRole('radio', { checked: true }).map((row) => row.textContent)).toEqual([choice]);
});

it.each([
  ['in full screen', <CenterPlayerControlsContainer key="full" iconSize="lg" playbackSource="epg" />],
  ['above the guide', <LivePortraitControls key="inline" onFullscreenToggle={vi.fn()} />],
])('lets a programme that something has paused go on, %s', async (_, controls) => {
  const program = { id: 'airing', contentType: 'airing' } as ResourceRecord;
  // Replaces the film given in beforeEach but keeps the same fake player, on which play is
  // expected.
  givePlayer(program, player);
  draw(controls, { resource: program, playbackState: 'PAUSED', playerControlsVisible: true });
  fireEvent.click(await screen.findByRole('button', { name: 'Play' }));
  expect(player.play).toHaveBeenCalledOnce();
  // Once the programme runs there is no Pause either: the button is there just to leave the pause.
  act(() => playerStore.setState({ playbackState: 'STARTED' }));
  expect(screen.queryByRole('button', { name: /Play|Pause/ })).toBeNull();
});

it('shows that a film waits for data whenever the play button is away, unless it takes but a moment', () => {
  // Has to come before drawing, so that the sign's delay is set on the fake clock.
  vi.useFakeTimers();
  draw(<WaitingSign />, { playbackState: 'STARTED', bufferingState: 'ACTIVE' });
  // The change and the passing of time have an act each: the effects of the change must have set
  // their timer before the clock moves on.
  const isShown = (state: Partial<PlayerStoreState>, afterMs = 1000) => {
    act(() => playerStore.setState(state));
    act(() => void vi.advanceTimersByTime(afterMs));
    return screen.queryByRole('progressbar') !== null;
  };
  // The sign is still away after 100 ms and there after another 1000, so 1100 ms in all.
  expect(isShown({}, 100)).toBe(false);
  expect(isShown({})).toBe(true);
  expect(isShown({ playerControlsVisible: true })).toBe(false);
  // The controls are still marked visible from the step before, as setState merges; the lock alone
  // brings the sign back.
  expect(isShown({ playerControlLockState: true })).toBe(true);
  expect(isShown({ bufferingState: 'INACTIVE' })).toBe(false);
  // The afterEach hook restores spies, not the clock, so later tests would otherwise run on fake
  // timers.
  vi.useRealTimers();
});

it('holds the picture to the bit rate of its quality', async () => {
  draw(<VideoQualitySelector onClose={vi.fn()} />);
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('Auto');
  // The bit rates come after the first render, so the picker has to rebuild its options when the
  // configuration changes.
  await act(async () =>
    store.dispatch({ type: 'appConfig/updateAppConfig', payload: { configs: { preferredPeakBitRate_Low: 700 } } }),
  );
  await press('Low (data saver)');
  await press('Auto');
  // The upper limit comes first. The low quality passes its single rate twice, while Auto passes
  // 2,147,483,647 and then 0.
  expect(vi.mocked(player.setQualitySelection).mock.calls).toEqual([
    [700, 700],
    [2_147_483_647, 0],
  ]);
});

it('names tracks by language, description and sound', () => {
  const texts: Record<string, string> = {
    'player.language.en': 'English',
    'uiLibrary.on': 'On',
    'player.dolby': 'Dolby',
  };
  // The upper-case code shows that it's lowered before the lookup: EN finds the text of
  // player.language.en.
  const described = track('EN', { role: ['DESCRIBES_VIDEO'], mimeType: 'audio/eac3' });
  // Neither ta nor xx has a text here, so the first falls back to its display name, and the
  // second, whose name is empty, to "On".
  const titles = (suffix: string) =>
    mapTracksToOptions(
      [described, track('ta', { displayName: 'தமிழ்' }), track('xx', { displayName: '' })],
      undefined,
      suffix,
      (path) => texts[path] ?? '',
    ).map(({ displayTitle }) => displayTitle);
  expect(titles('Audio Description')).toEqual(['English - Audio Description - Dolby', 'தமிழ்', 'On']);
  expect(titles('')).toEqual(['English - Dolby', 'தமிழ்', 'On']);
});

it('tells which advertisement is on, and leads to its advertiser', async () => {
  // The browser fails on purpose: the click must still be told to the player.
  const open = vi.spyOn(links, 'openLink').mockRejectedValue(new Error('no browser'));
  const { onAdBreakStart, onAdStart, onAdProgress, onAdEnd } = playerAdsStore.getState();
  const ad = { duration: 20_000, vastProperties: { videoClickThroughURL: 'https://advertiser.test' } };
  onAdBreakStart({ duration: 40_000, totalAds: 2 });
  onAdStart(ad);
  // With 15,000 of 20,000 ms played, 0:15 has run and 0:05 is left.
  onAdProgress({ progress: 15_000 });
  draw(<AdBottomPlayerControlsContainer />);
  for (const text of ['1 of 2', '0:05', '0:15']) screen.getByText(text);
  await press('Visit Advertiser');
  expect(open).toHaveBeenCalledWith('https://advertiser.test');
  expect(player.sendAdClick).toHaveBeenCalledOnce();

  act(() => onAdEnd(ad));
  screen.getByText('2 of 2');
  // A further end doesn't count past the total: it stays at 2 of 2 and doesn't become 3 of 2.
  act(() => onAdEnd(ad));
  screen.getByText('2 of 2');
  expect(screen.queryByText('Visit Advertiser')).toBeNull();
  act(() => playerStore.setState({ isLive: true }));
  expect(screen.queryByText('2 of 2')).toBeNull();
});

// One millisecond decides: 3,599,999 gives 45 and 40, 3,600,000 gives 65 and 60. Below an hour,
// live adds 10 on the left. An unknown length is treated like a short one.
it.each([
  ['below an hour', 3_599_999, false, 45, 40],
  ['live below an hour', 3_599_999, true, 55, 40],
  ['of an hour', 3_600_000, false, 65, 60],
  ['of a hundred hours', 360_000_000, true, 75, 70],
  ['unknown', undefined, false, 45, 40],
])('gives the times beside a bar %s their room', (_, maximum, isLive, left, right) => {
  // A scale that changes nothing and a device choice that takes the fallback let the plain numbers
  // of the styles come through.
  const theme = { scale: (size: number) => size, selectDeviceType: (_: unknown, fallback: unknown) => fallback };
  expect(seekBarLeftControlsContainerStyle(maximum, theme as ScaledTheme, 'flex-end', isLive).width).toBe(left);
  expect(seekBarRightControlsContainerStyle(maximum, theme as ScaledTheme, 'flex-start').width).toBe(right);
});
