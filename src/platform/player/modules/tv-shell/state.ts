import { createStore, useStore } from 'zustand';
import type { ContextualAction, PlayerMetadata } from '../../../native';
import type { PlaybackState } from '../../contract/listener';

/** A tab of the information panel, drawn by the component of that name. */
export interface CustomTab {
  name: string;
  title: string;
  props: object;
  height: number;
}

interface ShellState {
  /** The player that has the whole screen, and with it the keys. */
  playerId?: number;
  isLive: boolean;
  playback: PlaybackState;
  positionMs: number;
  durationMs: number;
  /** Where the viewer is going, before the film is there. */
  targetMs?: number;
  /** The film can't be wound. */
  isLinear: boolean;
  isBarAllowed: boolean;
  isBarShown: boolean;
  isPanelOpen: boolean;
  metadata: PlayerMetadata;
  tabs: CustomTab[];
  action?: ContextualAction;
}

const NO_FILM: { [Name in keyof Required<ShellState>]: ShellState[Name] } = {
  playerId: undefined,
  isLive: false,
  playback: 'IDLE',
  positionMs: 0,
  durationMs: 0,
  targetMs: undefined,
  isLinear: false,
  isBarAllowed: true,
  isBarShown: false,
  isPanelOpen: false,
  metadata: {},
  tabs: [],
  action: undefined,
};

const shellStore = createStore<ShellState & { overlays: (() => void)[] }>(() => ({ ...NO_FILM, overlays: [] }));

export const shellState = shellStore.getState;
export const changeShell = shellStore.setState;
/** The views over the picture come and go with their owner, not with the film. */
export const forgetFilm = () => changeShell(NO_FILM);
export const useShell = <Part>(select: (state: ReturnType<typeof shellState>) => Part): Part =>
  useStore(shellStore, select);
