import type LottieView from 'lottie-react-native';
import { type ComponentProps, type ComponentType, type RefAttributes, useEffect, useState } from 'react';
import { View } from 'react-native';
import { laterView } from '../later-view';
import { preparePlayer } from './prepare-player';

// The player is larger than the rest of a first screen: it comes when an animation is first shown.
const Player = laterView(async () => {
  await preparePlayer();
  return (await import('lottie-react-native')).default as ComponentType<
    ComponentProps<typeof LottieView> & RefAttributes<LottieView>
  >;
});

interface Props {
  /** The animation's document. */
  source: object;
  size: number;
  /** The same as the size when absent. */
  height?: number;
  /** An animation that nobody sees needn't move. */
  isPlaying?: boolean;
}

/** Plays a vector animation round after round. */
export function VectorAnimation({ source, size, height = size, isPlaying = true }: Props) {
  const [player, setPlayer] = useState<LottieView | null>(null);
  useEffect(() => {
    if (isPlaying) player?.play();
    else player?.pause();
  }, [player, isPlaying]);
  const box = { width: size, height };
  return (
    <View style={box}>
      <Player ref={setPlayer} source={source as never} autoPlay={isPlaying} loop style={box} webStyle={box} />
    </View>
  );
}
