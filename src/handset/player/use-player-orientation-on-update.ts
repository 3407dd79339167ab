import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { canTurnScreen, lockToLandscape, lockToPortrait } from '../../application';
import { useLatest } from '../../components';

/** The longest that a player waits for the screen to stand upright again. */
const CLOSE_LIMIT_MS = 2000;

interface PendingClose {
  allowGoBack: boolean;
  onComplete?: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

interface Shape {
  width: number;
  height: number;
}
const isWide = ({ width, height }: Shape) => width >= height;

/** Turns the screen for a player that fills it, and back before the viewer returns to where they were. */
export function usePlayerOrientationOnUpdate(keepPortrait: boolean) {
  const navigation = useNavigation();
  const shape = useWindowDimensions();
  const latestShape = useLatest(shape);
  const [isLandscape, setIsLandscape] = useState(isWide(shape));
  const pending = useRef<PendingClose>(undefined);

  const cancelClose = useCallback(() => {
    clearTimeout(pending.current?.timer);
    pending.current = undefined;
  }, []);

  const finishClose = useCallback(() => {
    const onComplete = pending.current?.onComplete;
    cancelClose();
    if (navigation.canGoBack()) navigation.goBack();
    if (onComplete) queueMicrotask(onComplete);
  }, [navigation, cancelClose]);

  const onClosePlayer = useCallback(
    (allowGoBack = true, onComplete?: () => void) => {
      cancelClose();
      pending.current = { allowGoBack, onComplete };
      const { width, height } = latestShape.current;
      if (allowGoBack && (height >= width || !canTurnScreen())) return finishClose();
      void lockToPortrait();
      if (allowGoBack) pending.current.timer = setTimeout(finishClose, CLOSE_LIMIT_MS);
    },
    [cancelClose, finishClose, latestShape],
  );

  const lockToLandscapeCallback = useCallback(() => {
    void lockToLandscape();
    cancelClose();
  }, [cancelClose]);
  const lockToPortraitCallback = useCallback(() => {
    void lockToPortrait();
    cancelClose();
  }, [cancelClose]);

  useEffect(() => {
    const changes = Dimensions.addEventListener('change', ({ window }) => {
      if (pending.current?.allowGoBack && window.height >= window.width) finishClose();
      else setIsLandscape(isWide(window));
    });
    return () => changes.remove();
  }, [finishClose]);

  // Also for a player that was covered by another screen: that one may have turned the screen.
  useFocusEffect(
    useCallback(() => {
      if (!keepPortrait) lockToLandscapeCallback();
    }, [keepPortrait, lockToLandscapeCallback]),
  );
  useEffect(() => lockToPortraitCallback, [lockToPortraitCallback]);

  return { isLandscape, onClosePlayer, lockToLandscapeCallback, lockToPortraitCallback };
}
