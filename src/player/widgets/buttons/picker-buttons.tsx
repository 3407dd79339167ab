import { type ComponentType, useState } from 'react';
import { device } from '../../../platform/device';
import { usePlayerTrackSelection } from '../../tracks/use-player-track-selection';
import { ModalOverlay } from '../ModalOverlay';
import { useOnPlaybackPrefsChangeHandler } from '../use-on-playback-prefs-change-handler';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

/** The application's own pickers; the player only opens and closes them. */
type Picker = ComponentType<{ onClose: () => void }>;

interface PickerButtonProps extends PlayerControlButtonProps {
  PickerUI?: Picker;
  /** Awaited before the picker opens, so that it opens on what is true now. */
  prepare?: () => Promise<void>;
}

function PickerButton({ PickerUI, prepare, ...button }: PickerButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  useOnPlaybackPrefsChangeHandler(isOpen);
  const close = () => setIsOpen(false);
  const open = async () => {
    await prepare?.();
    setIsOpen(true);
  };
  return (
    <>
      <PlayerControlButton {...button} onPress={() => void open().catch(() => undefined)} />
      <ModalOverlay
        isVisible={isOpen}
        accessibilityLabel={button.text ?? button.accessibilityLabel}
        onRequestClose={close}
      >
        {PickerUI && <PickerUI onClose={close} />}
      </ModalOverlay>
    </>
  );
}

type With<Name extends string> = PlayerControlButtonProps & Partial<Record<Name, Picker>>;

/** iOS chooses the quality itself. */
export const VideoQualityButton = ({ VideoQualitySelectorUI, ...button }: With<'VideoQualitySelectorUI'>) =>
  device.system === 'ios' ? null : <PickerButton {...button} PickerUI={VideoQualitySelectorUI} />;

export function SubtitlesButton({ SubtitleSelectorUI, ...button }: With<'SubtitleSelectorUI'>) {
  const { showSubtitleButton, updateSelectedTextTrackFromPlayer } = usePlayerTrackSelection();
  if (!showSubtitleButton) return null;
  return <PickerButton {...button} PickerUI={SubtitleSelectorUI} prepare={updateSelectedTextTrackFromPlayer} />;
}

export function AudioButton({ AudioSelectorUI, ...button }: With<'AudioSelectorUI'>) {
  const { showAudioButton, updateSelectedAudioTrackFromPlayer } = usePlayerTrackSelection();
  if (!showAudioButton) return null;
  return <PickerButton {...button} PickerUI={AudioSelectorUI} prepare={updateSelectedAudioTrackFromPlayer} />;
}
