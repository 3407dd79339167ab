import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KsImage } from '../../components';
import { usePlayerStore } from '../../player';
import { ImageType } from '../../types';
import { isLinear, useUtils } from '../../utils';

interface Props {
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** The logo of the channel that is playing. */
export function CurrentPlayingChannelLogo({ width, style }: Props) {
  const resource = usePlayerStore((state) => state.resource);
  const { imageURIPath } = useUtils();
  const channelId = resource?.channelId || resource?.channelInfo?.id || resource?.programInfo?.channelId;
  const updatedTime = resource?.updatedTime;
  const source = useMemo(
    () => channelId && imageURIPath(channelId, '16x9', width, ImageType.Logo, undefined, undefined, updatedTime),
    [channelId, updatedTime, width, imageURIPath],
  );
  if (!isLinear(resource) || !source) return null;
  return <KsImage source={source} width={width} aspectRatio={16 / 9} resizeMode="contain" style={style} />;
}
