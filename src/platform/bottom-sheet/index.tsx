import { type ComponentType, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Modal } from 'react-native';
import { passBack } from './pass-back';
import type { BottomSheetHandle, BottomSheetProps, SheetPanelProps } from './types';

export type * from './types';

/**
 * A sheet that slides up over the whole screen. It brings its own host, so it can stand anywhere, and what moves it is
 * loaded once a screen that holds a sheet has been drawn.
 */
export function BottomSheet({ ref, onDismiss, accessibilityLabel, ...sheet }: BottomSheetProps) {
  const [Panel, setPanel] = useState<ComponentType<SheetPanelProps> | null>(null);
  const [isPresented, setIsPresented] = useState(false);
  const panel = useRef<BottomSheetHandle>(null);
  const [isSlidingOut, setIsSlidingOut] = useState(false);

  // Without a connection the sheet stays closed, and the next press tries again.
  const needsPanel = !Panel;
  useEffect(() => {
    if (!needsPanel) return;
    let isWanted = true;
    import('./SheetPanel').then(
      (loaded) => isWanted && setPanel(() => loaded.default),
      () => isWanted && setIsPresented(false),
    );
    return () => {
      isWanted = false;
    };
  }, [needsPanel, isPresented]);

  const close = () => {
    setIsSlidingOut(false);
    setIsPresented(false);
    onDismiss?.();
  };
  // Sliding out is up to the panel; one that hasn't loaded yet has nothing to slide.
  const dismiss = () => (panel.current ? panel.current.dismiss() : setIsPresented(false));
  const present = () => {
    setIsPresented(true);
    // One that is just sliding out comes back, and doesn't say so.
    setIsSlidingOut(false);
    panel.current?.present();
  };
  useImperativeHandle(ref, () => ({ present, dismiss }));

  const onBack = () => {
    if (!isSlidingOut) return dismiss();
    close();
    return passBack();
  };
  return (
    <Modal
      transparent
      visible={isPresented && !!Panel}
      animationType="none"
      aria-label={accessibilityLabel}
      aria-hidden={isSlidingOut}
      onRequestClose={onBack}
    >
      {Panel && <Panel {...sheet} ref={panel} onDismiss={close} onSlide={setIsSlidingOut} />}
    </Modal>
  );
}
