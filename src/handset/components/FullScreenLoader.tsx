import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Fading } from '../../platform/animation';
import { BackgroundPicture } from './BackgroundPicture';
import { Spinner } from './Spinner';

const FADE_MS = 300;

/** Lies over everything else while the application starts or changes its shape. */
export const FullScreenLoader = memo(function FullScreenLoader({ shown }: { shown: boolean }) {
  return (
    <Fading testID="full-screen-loader" shown={shown} durationMs={FADE_MS} style={styles.overlay}>
      <BackgroundPicture />
      <Spinner />
    </Fading>
  );
});

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 100 } });
