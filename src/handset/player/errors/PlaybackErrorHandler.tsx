import { useTheme } from '../../../components';
import { useText } from '../../../localization';
import {
  type LivePlaybackMode,
  PlayerSDKInstance,
  PlayerWidgets,
  playerStore,
  RestartMethod,
  SeekType,
  updateLivePlaybackMode,
  updateSeekType,
  usePlayerStore,
} from '../../../player';
import { useLiveRestart, usePlayerErrorHandler } from '../../../screens';
import { isLive } from '../../../utils';
import { NOTICE_BUTTON, PlayerNotice } from './PlayerNotice';

interface Props {
  onBackPress: () => void;
  showActions?: boolean;
  showRestart?: boolean;
  /** Given together with the message, for failures that the player doesn't know of. */
  overrideTitle?: string;
  overrideMessage?: string;
}

/** Live content goes on at the live edge, or with its recording once its channel has closed. A recording has places. */
const restartLive = () => {
  const { resource, liveEventChannelClosed, livePlaybackMode, currentPosition } = playerStore.getState();
  if (!resource) return;
  const isRecording = livePlaybackMode === 'CATCHUP';
  const isRecorded = liveEventChannelClosed || isRecording;
  const mode: LivePlaybackMode = isRecorded ? 'CATCHUP' : 'LIVE';
  PlayerSDKInstance.changePlayingResource({
    resource: isRecording ? { ...resource, progressOffset: currentPosition } : resource,
    forceRestart: true,
    livePlaybackMode: mode,
  });
  updateLivePlaybackMode(mode);
  updateSeekType(isRecorded ? SeekType.LINEAR : SeekType.LIVE_RESTART);
};

const { BackButton, RestartButton } = PlayerWidgets;

/** Shown for as long as the current playback has failed. */
export function PlaybackErrorHandler({
  onBackPress,
  showActions = true,
  showRestart = true,
  overrideTitle,
  overrideMessage,
}: Props) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const { errorCode, errorMessage, errorTitle } = usePlayerErrorHandler();
  const hasFailed = usePlayerStore((state) => Boolean(state.playerError || state.internalErrors?.length));
  const isLiveContent = usePlayerStore((state) => isLive(state.resource));
  // Without a record there's nothing that could be tried again.
  const canRestart = usePlayerStore((state) => Boolean(state.resource)) && showRestart;
  const isOverridden = Boolean(overrideTitle || overrideMessage);
  const isWatchedLive = usePlayerStore((state) => isLive(state.resource) && state.livePlaybackMode === 'LIVE');
  // What a service has refused it would refuse again.
  const passingFailure = usePlayerStore(({ playerError }) => (playerError?.internalError ? undefined : playerError));
  // Where there's no room for buttons, nobody else can start a recording again.
  useLiveRestart((showActions ? isWatchedLive : isLiveContent) && passingFailure, restartLive);
  if (!hasFailed && !isOverridden) return null;

  return (
    <PlayerNotice
      title={overrideTitle ?? errorTitle}
      message={overrideMessage ?? errorMessage}
      errorCode={isOverridden || !errorCode ? undefined : text('playbackError.errorCode', [errorCode])}
    >
      {showActions && canRestart && (
        <RestartButton
          {...NOTICE_BUTTON}
          buttonStyle="primary"
          text={text('player.tryAgain')}
          restartMethod={
            isLiveContent ? RestartMethod.CUSTOM_HANDLING : RestartMethod.FORCE_RESTART_WITH_CURRENT_PLAY_POSITION
          }
          onCustomRestart={restartLive}
        />
      )}
      {showActions && (
        <BackButton
          {...NOTICE_BUTTON}
          buttonStyle={canRestart ? 'secondary' : 'primary'}
          padding={selectDeviceType({ Small: ['xs', 'sm'] }, ['xxs', 'sm'])}
          text={text('player.close')}
          onPress={onBackPress}
        />
      )}
    </PlayerNotice>
  );
}
