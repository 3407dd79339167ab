import type { ComponentProps, ComponentType } from 'react';
import { later } from '../components';
import type * as controls from './widgets';

type Controls = typeof controls;

const loadWidgets = () => import('./widgets');
const preparations: (() => Promise<void>)[] = [];

const control = <Name extends keyof Controls>(name: Name) => {
  type Props = ComponentProps<Controls[Name]>;
  const component = later<Props>(async () => (await loadWidgets())[name] as ComponentType<Props>);
  preparations.push(component.prepare);
  return component;
};

/** Fetches the code of all controls ahead of their first drawing. */
export const loadPlayerControls = async (): Promise<void> => {
  await loadWidgets();
  await Promise.all(preparations.map((prepare) => prepare()));
};

const widgets = {
  TapElement: control('TapElementWidget'),
  SeekBar: control('SeekBarWidget'),
  PlayPauseButton: control('PlayButton'),
  ForwardButton: control('ForwardButton'),
  RewindButton: control('RewindButton'),
  BackButton: control('BackButton'),
  PlayerLockButton: control('PlayerLockButton'),
  AirplayButton: later(async () => (await import('./cast/AirplayControlButton')).AirplayControlButton),
  CastButton: later(async () => (await import('./cast/ChromeCastButton')).ChromeCastButton),
  RestartButton: control('RestartButton'),
  SpeedButton: control('SpeedButton'),
  VideoQualityButton: control('VideoQualityButton'),
  SubtitlesButton: control('SubtitlesButton'),
  AudioButton: control('AudioButton'),
  PlayNextButton: control('PlayNextButton'),
  BrightnessSliderControl: control('BrightnessSliderControl'),
  VolumeSliderControl: control('VolumeSliderControl'),
  Timer: control('TimerWidget'),
  LiveIndicatorWidget: control('LiveIndicatorWidget'),
  LiveRestartButton: control('LiveRestartButton'),
  GoToLiveButton: control('GoToLiveButton'),
  EpisodesButton: control('EpisodesButton'),
  SkipButton: later(async () => (await import('./skip/SkipButton')).SkipButton),
  PlayerControlsHorizontalSectionWrapper: control('PlayerControlsHorizontalSectionWrapper'),
  PlayerControlsRootWrapper: control('PlayerControlsRootWrapper'),
  EpisodeList: control('EpisodesList'),
  ReplayButton: control('ReplayButton'),
  EPGWrapper: control('EPGWrapperWidget'),
  ProgramListWrapper: control('ProgramListWrapperWidget'),
  FullscreenToggleButton: control('FullscreenToggleButtonWidget'),
  ToggleAudioButton: control('ToggleAudioButtonWidget'),
  PlayList: control('PlayList'),
  PreviewPlayer: later(async () => (await import('./television/preview/VideoPreview')).VideoPreview),
};
type Widgets = typeof widgets;

export type PlayerWidgets = { [Role in keyof Widgets]: ComponentType<ComponentProps<Widgets[Role]>> };

/**
 * The player's components by their roles, for screens that draw them themselves. Every start of the application needs
 * this table, so that its components load when they're drawn.
 */
export const PlayerWidgets: PlayerWidgets = widgets;
