import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KsImage } from '../../components';
import { usePlayerStore } from '../../player';
import { ImageType, ResourceType } from '../../types';
import { useUtils } from '../../utils';

const ON_CHANNELS: readonly (string | undefined)[] = [
  ResourceType.Airing,
  ResourceType.Channel,
  ResourceType.LiveChannel,
];

interface Props {
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** The logo of the channel that is playing. */
export function CurrentPlayingChannelLogo({ width, style }: Props) {
  const resource = usePlayerStore((state) => state.resource);
  const { imageURIPath } = useUtils();
  const isOnChannel = ON_CHANNELS.includes(resource?.contentType);
  const channelId = resource?.channelId || resource?.channelInfo?.id || resource?.programInfo?.channelId;
  const updatedTime = resource?.updatedTime;
  const source = useMemo(
    () => channelId && imageURIPath(channelId, '16x9', width, ImageType.Logo, undefined, undefined, updatedTime),
    [channelId, updatedTime, width, imageURIPath],
  );
  if (!isOnChannel || !source) return null;
  return <KsImage source={source} width={width} aspectRatio={16 / 9} resizeMode="contain" style={style} />;
}
