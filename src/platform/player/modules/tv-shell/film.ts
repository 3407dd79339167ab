import { BackHandler, type NativeEventSubscription } from 'react-native';
import { SEEK_STEP_SECONDS } from '../../../../types';
import { moduleEvents, type NativeEvents } from '../../../native';
import type { NativePlayer } from '../../contract/handle';
import type { PlayerListener } from '../../contract/listener';
import { playerByNumber } from '../../players';
import { changeShell, forgetFilm, shellState } from './state';

const BAR_MS = 5000;
const SEEK_STEP_MS = SEEK_STEP_SECONDS.key * 1000;
/** A key that's pressed again and again, or held, leads to one seek. */
const SEEK_DELAY_MS = 400;
/** What is live goes on while the viewer rests, and a film at rest reports nothing. */
const PLACE_MS = 1000;

let barTimer: ReturnType<typeof setTimeout>;
let seekTimer: ReturnType<typeof setTimeout> | undefined;
let placeTimer: ReturnType<typeof setInterval>;
let backPresses: NativeEventSubscription | undefined;

/** Events carry their value under their own name. */
export const tell = (event: keyof NativeEvents['PlayerEventEmitter'], value: unknown = true) =>
  moduleEvents('PlayerEventEmitter').emit(event, { [event]: value } as never);

export const filmOnScreen = () => playerByNumber(shellState().playerId ?? -1);

export const hideBar = () => {
  clearTimeout(barTimer);
  if (!shellState().isBarShown) return;
  changeShell({ isBarShown: false });
  tell('playerControlsVisible', false);
};
/** Goes by itself while the film runs. Over a film at rest it stays, or a still picture would be all there is. */
export const showBar = () => {
  const { isBarAllowed, isBarShown, playback } = shellState();
  if (!isBarAllowed) return;
  clearTimeout(barTimer);
  if (playback !== 'PAUSED') barTimer = setTimeout(hideBar, BAR_MS);
  if (isBarShown) return;
  changeShell({ isBarShown: true });
  tell('playerControlsVisible', true);
};

/** Gives the keys back. */
const leave = () => {
  clearTimeout(barTimer);
  clearTimeout(seekTimer);
  clearInterval(placeTimer);
  seekTimer = undefined;
  backPresses?.remove();
  backPresses = undefined;
  forgetFilm();
};

export const stopFilm = async () => {
  const film = filmOnScreen();
  leave();
  await film?.stop();
};

export const dismissFilm = async () => {
  if (!filmOnScreen()) return;
  await stopFilm();
  tell('dismissedPlayer');
};

/** Closes what lies on top: a view of the application, the panel, the bar, at last the player. */
const goBack = () => {
  // Another page may lie over the film's.
  if (!filmOnScreen()?.picture.video.getClientRects().length) return false;
  const { overlays, isPanelOpen, isBarShown } = shellState();
  if (overlays.length > 0) tell('remoteBackPress');
  else if (isPanelOpen) changeShell({ isPanelOpen: false });
  else if (isBarShown) hideBar();
  else void dismissFilm();
  return true;
};

const notePlace = async (film: NativePlayer) => {
  const place = [await film.getCurrentTimeInWindowMs(), await film.getCurrentWindowDurationMs()].map(Number);
  if (filmOnScreen() === film) changeShell({ positionMs: place[0], durationMs: place[1] });
};

const follow = (film: NativePlayer): PlayerListener => {
  let hasStarted = false;
  return {
    onStateChanged: async (playback) => {
      if (playback === shellState().playback) return;
      changeShell({ playback });
      if (playback === 'PAUSED' || playback === 'STARTED') showBar();
      if (playback === 'STARTED' && !hasStarted) {
        hasStarted = true;
        tell('playbackStarted');
      }
      clearInterval(placeTimer);
      if (playback === 'PAUSED' && shellState().isLive) placeTimer = setInterval(notePlace, PLACE_MS, film);
      // The first report comes only a second after the start, and the viewer may want to go on at once.
      if (playback === 'LOADED') await notePlace(film);
    },
    onProgressUpdate: (positionMs, durationMs) =>
      changeShell({ positionMs, durationMs, ...(!seekTimer && { targetMs: undefined }) }),
    onAdBreakEnd: () => tell('didFinishPresentAd'),
  };
};

export const showFilm = (playerId: number, isLive: boolean) => {
  leave();
  changeShell({ playerId, isLive });
  const film = filmOnScreen();
  film?.addListener(follow(film));
  backPresses = BackHandler.addEventListener('hardwareBackPress', goBack);
  showBar();
};

export const playOrPause = () => {
  const film = filmOnScreen();
  void (shellState().playback === 'STARTED' ? film?.pause() : film?.play());
  showBar();
};

export const seekTo = (wantedMs: number) => {
  const { isLinear, durationMs } = shellState();
  if (isLinear || !durationMs) return;
  const target = Math.min(Math.max(wantedMs, 0), durationMs);
  changeShell({ targetMs: target });
  clearTimeout(seekTimer);
  seekTimer = setTimeout(() => {
    seekTimer = undefined;
    void filmOnScreen()?.seek(target);
  }, SEEK_DELAY_MS);
};
const seekBy = (stepMs: number) => {
  const { positionMs, targetMs = positionMs } = shellState();
  seekTo(targetMs + stepMs);
};

const KEYS: Record<string, (() => void) | undefined> = {
  ArrowLeft: () => seekBy(-SEEK_STEP_MS),
  ArrowRight: () => seekBy(SEEK_STEP_MS),
  ArrowDown: () => changeShell({ isPanelOpen: true }),
  ArrowUp: () => {}, // shows the bar, as every key does
};
/** These mean the film wherever the focus is. */
const FILM_KEYS: typeof KEYS = {
  MediaPlayPause: playOrPause,
  MediaRewind: KEYS.ArrowLeft,
  MediaFastForward: KEYS.ArrowRight,
};
/** Answers whether the key was meant for the film. */
export const steerFilm = (key: string): boolean => {
  const act = FILM_KEYS[key] ?? (shellState().isPanelOpen ? undefined : KEYS[key]);
  if (!act) return false;
  tell('tvRemoteNavigationEvent', key);
  showBar();
  act();
  return true;
};

export const takeAction = () => {
  const { action } = shellState();
  if (!action) return;
  changeShell({ action: undefined });
  void filmOnScreen()?.seek(action.endTime * 1000);
  tell('skipAction', action.type);
};
