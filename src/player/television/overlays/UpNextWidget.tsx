import { type ComponentType, memo, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { useTheme } from '../../../components';
import type { ContainerIdName } from '../../../navigation';
import type { NativePlayer } from '../../../platform/player';
import { PlayerEvents } from '../../../types';
import { playerContext } from '../../context';
import type { OverlayProps } from '../next-recommendations';
import { exitPlayer, sendToShell } from '../shell-events';
import { type ExternalEventProps, useExternalEvent } from './use-external-event';
import { useStartAnother } from './use-start-another';

/** What the application's component for the next episode is given. */
export interface UpNextProps {
  upNextItem: ResourceRecord;
  /** Seconds until it starts by itself. */
  countdown: number;
  onPressResource: (resource: ResourceRecord, container?: ContainerIdName) => void;
  onPressWatchCredits: () => void;
  onPressCancel: () => void;
  playList?: ResourceRecord[];
  playListTitle?: string;
  /** The component says whether it can be seen. */
  setShowUpNext: (isShown: boolean) => void;
  visible: boolean;
  stopUpNextAutoPlay: () => void;
  didFinishPlayback: boolean;
  exitPlayer: () => void;
  container?: ContainerIdName;
}

interface Props extends ExternalEventProps {
  upNextItem?: ResourceRecord;
  countdown: number;
  setClearCountDownTimer: (isCleared: boolean) => void;
  player?: NativePlayer;
  overlayProps?: OverlayProps;
  playList?: ResourceRecord[];
  UpNextComponent?: ComponentType<UpNextProps>;
  container?: ContainerIdName;
}

/** Offers the next episode, and starts it when the countdown has run out. */
export function UpNextWidgetInternal(props: Props) {
  const { upNextItem, countdown, setClearCountDownTimer, player, overlayProps, playList, UpNextComponent, container } =
    props;
  const { colors } = useTheme();
  const [showUpNext, setShowUpNext] = useState(true);
  const [visible, setVisible] = useState(true);
  const [didFinishPlayback, setDidFinishPlayback] = useState(false);
  const startAnother = useStartAnother(player);

  useExternalEvent(props, {
    [PlayerEvents.REMOTE_BACK_PRESS]: () => (showUpNext ? setVisible(false) : exitPlayer()),
    [PlayerEvents.PLAYBACK_ENDED]: () => setDidFinishPlayback(true),
  });

  const dismiss = useCallback(() => {
    setVisible(false);
    sendToShell(PlayerEvents.DISMISS_OVERLAY);
    setClearCountDownTimer(true);
  }, [setClearCountDownTimer]);
  const noteVisibility = useCallback(
    (isShown: boolean) => {
      setShowUpNext(isShown);
      if (!isShown) dismiss();
    },
    [dismiss],
  );

  const play = useCallback(
    (resource?: ResourceRecord, from?: ContainerIdName) =>
      void startAnother(() => {
        if (resource) playerContext.config?.playerController?.onPlayResource(resource, 'up-next', undefined, from);
      }),
    [startAnother],
  );
  useEffect(() => {
    if (countdown === 0 && upNextItem) play(upNextItem, container);
  }, [countdown, upNextItem, container, play]);

  return (
    <View style={[styles.area, { backgroundColor: colors.transparent }]}>
      {upNextItem && showUpNext && UpNextComponent && (
        <UpNextComponent
          upNextItem={upNextItem}
          countdown={countdown}
          onPressResource={play}
          onPressWatchCredits={dismiss}
          onPressCancel={dismiss}
          playList={playList}
          playListTitle={overlayProps?.playListTitle}
          setShowUpNext={noteVisibility}
          visible={visible}
          stopUpNextAutoPlay={() => setClearCountDownTimer(true)}
          didFinishPlayback={didFinishPlayback}
          exitPlayer={exitPlayer}
          container={container}
        />
      )}
    </View>
  );
}

export const UpNextWidget = memo(UpNextWidgetInternal);

const styles = StyleSheet.create({ area: { width: '100%', height: '100%' } });
