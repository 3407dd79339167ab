// All controls come in one piece: a screen that draws one draws most of them.

export { GoToLiveButton, LiveRestartButton } from './buttons/live-buttons';
export { AudioButton, SubtitlesButton, VideoQualityButton } from './buttons/picker-buttons';
export { EpisodesButton, PlayNextButton } from './buttons/queue-buttons';
export { RestartButton, SpeedButton } from './buttons/RestartButton';
export { FullscreenToggleButtonWidget, ToggleAudioButtonWidget } from './buttons/toggle-buttons';
export { BackButton, ForwardButton, PlayButton, PlayerLockButton, RewindButton } from './buttons/transport-buttons';
export { PlayerControlsHorizontalSectionWrapper } from './controls/PlayerControlsHorizontalSectionWrapper';
export { PlayerControlsRootWrapper } from './controls/PlayerControlsRootWrapper';
export { EPGWrapperWidget } from './EPGWrapperWidget';
export { LiveIndicatorWidget } from './LiveIndicatorWidget';
export { BrightnessSliderControl, VolumeSliderControl } from './level-controls';
export { ProgramListWrapperWidget } from './ProgramListWrapperWidget';
export { SeekBarWidget } from './seek-bar/SeekBarWidget';
export { TapElementWidget } from './TapElementWidget';
export { TimerWidget } from './TimerWidget';
export { ReplayButton } from './television/ReplayButton';
export { EpisodesList, PlayList } from './television/rails';
