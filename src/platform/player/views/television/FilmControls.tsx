/*
 * Lays the transport bar, an action's button and the information panel over a pressable as large
 * as the film. What is there follows from the shared shell state, and presses and keys go back to
 * it through the film's functions. Keys bubble from whatever has the focus to the outer view,
 * which offers them to steerFilm.
 */
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ownFocusLook, Pressable } from '../../../focus';
import { systemText } from '../../../system-texts';
import { playOrPause, showBar, steerFilm, takeAction } from '../../modules/tv-shell/film';
import { changeShell, useShell } from '../../modules/tv-shell/state';
import { InformationPanel } from './InformationPanel';
import { TransportBar } from './TransportBar';

type Focusable = View & { requestTVFocus?: () => void };

const steer = (event: KeyboardEvent) => {
  if (steerFilm(event.key)) event.preventDefault(); // else the focus would move as well
};

/**
 * The picture can't take the focus while the panel is open, so a press that ends up here comes
 * from a pointer beside the panel.
 */
const closePanel = () => changeShell({ isPanelOpen: false });

/** Everything between the remote control and the film. */
export function FilmControls() {
  const action = useShell((shell) => shell.action);
  const isPanelOpen = useShell((shell) => shell.isPanelOpen);
  const isCovered = useShell((shell) => shell.overlays.length > 0);
  // Hides the pointer together with the bar. Where no bar is allowed, the pointer stays.
  const isBare = useShell((shell) => shell.isBarAllowed && !shell.isBarShown && !shell.isPanelOpen);
  const picture = useRef<Focusable>(null);
  const button = useRef<Focusable>(null);

  // Whatever had the focus may have gone with it.
  useEffect(() => {
    // An open panel or overlay keeps the focus. Once both are gone, it goes to the action's
    // button, or to the picture if there's no action. Effects run after the elements are in place,
    // so the ref of a button that has just appeared is already set.
    if (!isPanelOpen && !isCovered) (action ? button : picture).current?.requestTVFocus?.();
  }, [action, isPanelOpen, isCovered]);

  return (
    <View style={StyleSheet.absoluteFill} {...{ onKeyDown: steer, onMouseMove: showBar }}>
      <Pressable
        {...ownFocusLook}
        ref={picture}
        aria-label={systemText('film')}
        focusable={!isPanelOpen && !isCovered}
        onPress={isPanelOpen ? closePanel : playOrPause}
        style={[StyleSheet.absoluteFill, { cursor: isBare ? 'none' : 'auto' } as object]}
      />
      <TransportBar />
      {action && !isPanelOpen && !isCovered && (
        <Pressable {...ownFocusLook} ref={button} role="button" onPress={takeAction} style={styles.action}>
          <Text style={styles.actionTitle}>{action.title}</Text>
        </Pressable>
      )}
      {isPanelOpen && <InformationPanel />}
    </View>
  );
}

const styles = StyleSheet.create({
  action: {
    position: 'absolute',
    right: 96,
    bottom: 300, // above the bar
    paddingHorizontal: 40,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  actionTitle: { color: '#000', fontFamily: 'system-ui, sans-serif', fontSize: 32, fontWeight: '600' },
});
