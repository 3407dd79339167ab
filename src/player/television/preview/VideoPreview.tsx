import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { ResourceRecord } from '../../../api';
import { useLatest } from '../../../components';
import { useAppSelector } from '../../../store';
import { PlayerPreviewEvents } from '../../../types';
import { playerContext } from '../../context';
import { HeroPreview } from './hero-preview';
import { TvOSPreviewPlayer } from './TvOSPreviewPlayer';

export interface VideoPreviewProps {
  /** The record of the details page. */
  resource?: ResourceRecord;
  previewSize?: { width: number; height: number };
  /** May hold somebody who wants to know which record is shown. */
  browseFocusedResourceInfoRef?: RefObject<{ onFocusedResource?: (record: ResourceRecord) => void } | null>;
}

/** The film behind the hero: of the record that has the focus, or whose page is open. */
export function VideoPreview(props: VideoPreviewProps) {
  const latest = useLatest(props);
  const [preview] = useState(
    () =>
      new HeroPreview((record) => latest.current.browseFocusedResourceInfoRef?.current?.onFocusedResource?.(record)),
  );
  const { record, isPlayerShown, isHidden } = useStore(preview.state);
  const focusedResource = useAppSelector((state) => state.resources.focusedResource);
  const activeScreen = useAppSelector((state) => state.playerPreview.activeScreen);
  const isEnabled = useAppSelector((state) => state.playerPreview.enablePreview);

  useEffect(() => preview.follow(focusedResource), [preview, focusedResource]);
  useEffect(() => preview.changeScreen(activeScreen, latest.current.resource), [preview, activeScreen, latest]);
  useEffect(() => {
    const emitter = playerContext.config?.eventEmitter;
    const ends = [
      emitter?.on(PlayerPreviewEvents.ENABLE_VIDEO_PREVIEW, preview.allowVideo),
      emitter?.on(PlayerPreviewEvents.PAUSE_VIDEO_PREVIEW, preview.hide),
      emitter?.on(PlayerPreviewEvents.DETAIL_REPLACED, preview.replace),
      preview.close,
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [preview]);

  const mediaUrl = record?.streamingUrls?.hls;
  return (
    <View style={[styles.box, props.previewSize, isHidden && styles.hidden]}>
      {isEnabled && isPlayerShown && record && mediaUrl && (
        <TvOSPreviewPlayer
          key={record.id}
          resource={record}
          mediaUrl={mediaUrl}
          onEvent={preview.hearPlayer}
          pausePlayer={isHidden}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { position: 'absolute', top: 0, right: 0 }, hidden: { display: 'none' } });
