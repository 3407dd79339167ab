import { StyleSheet } from 'react-native';
import { Fading } from '../../platform/animation';
import { BackgroundPicture } from './BackgroundPicture';
import { Spinner } from './Spinner';

const FADE_MS = 300;

// Written once: it isn't drawn again when the loader comes or goes.
const content = (
  <>
    <BackgroundPicture />
    <Spinner />
  </>
);

/**
 * Lies over everything else while the application starts or changes its shape. While it fades out, the page below is
 * there and can be touched.
 */
export const FullScreenLoader = ({ shown }: { shown: boolean }) => (
  <Fading
    testID="full-screen-loader"
    shown={shown}
    durationMs={FADE_MS}
    style={[styles.overlay, !shown && styles.leaving]}
  >
    {content}
  </Fading>
);

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 100 },
  leaving: { pointerEvents: 'none' },
});
