import { lazy, Suspense } from 'react';
import { preparePlayer } from './prepare-player';

// The player is larger than the rest of a first screen: it comes when an animation is first shown.
const Player = lazy(async () => {
  await preparePlayer();
  return import('lottie-react-native');
});

interface Props {
  /** The animation's document. */
  source: object;
  size: number;
}

/** Plays a vector animation round after round. */
export const VectorAnimation = ({ source, size }: Props) => (
  <Suspense>
    <Player source={source as never} autoPlay loop style={{ width: size, height: size }} />
  </Suspense>
);
