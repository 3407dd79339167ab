import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusGuide } from '../../../focus';
import { tell } from '../../modules/tv-shell/film';
import { changeShell, shellState } from '../../modules/tv-shell/state';

interface PlayerOverlayProps {
  showOverlay: boolean;
  children?: ReactNode;
}

/** Lies over the film and has the keys, until the application has it taken away. */
export function PlayerOverlayView({ showOverlay, children }: PlayerOverlayProps) {
  const [isDismissed, setIsDismissed] = useState(false);
  const isShown = showOverlay && !isDismissed;
  useEffect(() => {
    if (!isShown) return;
    const dismiss = () => setIsDismissed(true);
    changeShell({ overlays: [...shellState().overlays, dismiss] });
    tell('overlayShown');
    return () => changeShell({ overlays: shellState().overlays.filter((one) => one !== dismiss) });
  }, [isShown]);
  return (
    <FocusGuide
      autoFocus
      trapFocusUp
      trapFocusDown
      trapFocusLeft
      trapFocusRight
      style={[styles.overlay, !isShown && styles.hidden]}
    >
      {children}
    </FocusGuide>
  );
}

/** What the application itself has to say about the film. */
export const PlayerMetadataView = ({ show, children }: { show: boolean; children?: ReactNode }) => (
  <View pointerEvents="box-none" style={[styles.metadata, !show && styles.hidden]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 200 },
  metadata: { ...StyleSheet.absoluteFill, zIndex: 150 },
  hidden: { display: 'none' },
});
