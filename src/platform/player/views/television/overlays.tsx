import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusGuide } from '../../../focus';
import { tell } from '../../modules/tv-shell/film';
import { changeShell, shellState, useShell } from '../../modules/tv-shell/state';

interface PlayerOverlayProps {
  showOverlay: boolean;
  children?: ReactNode;
}

/**
 * Lies over the film and has the keys, until the application has it taken away. It comes when the panel is closed: a
 * viewer who is choosing something there would press what it offers.
 */
export function PlayerOverlayView({ showOverlay, children }: PlayerOverlayProps) {
  const isPanelOpen = useShell((shell) => shell.isPanelOpen);
  const [phase, setPhase] = useState<'waiting' | 'shown' | 'dismissed'>('waiting');
  if (phase === 'waiting' && !isPanelOpen) setPhase('shown');
  const isShown = showOverlay && phase === 'shown';
  useEffect(() => {
    if (!isShown) return;
    const dismiss = () => setPhase('dismissed');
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
      {phase !== 'waiting' && children}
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
