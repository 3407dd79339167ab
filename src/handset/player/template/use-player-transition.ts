import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { canTurnScreen } from '../../../application';
import { useLatest } from '../../../components';

export const PlayerTransitionState = Object.freeze({
  Idle: 'idle',
  EnteringFullscreen: 'enteringFullscreen',
  ExitingFullscreen: 'exitingFullscreen',
  Closing: 'closing',
  Orientation: 'orientation',
} as const);
export type PlayerTransitionState = (typeof PlayerTransitionState)[keyof typeof PlayerTransitionState];

const { Idle, EnteringFullscreen, ExitingFullscreen, Closing, Orientation } = PlayerTransitionState;

/** The longest that a transition covers an embedded player. */
const EMBEDDED_LIMIT_MS = 1000;
/** A screen that hasn't turned by then won't: the film shows in what there is. */
const TURN_LIMIT_MS = 3000;

interface Options {
  /** The player is part of an upright screen, and fills it only when the viewer wants that. */
  isEmbedded: boolean;
  isLandscape: boolean;
  /** An embedded player has become small again. */
  onExited: () => void;
}

/** What the player is changing to. Meanwhile a loader covers it. */
export function usePlayerTransition({ isEmbedded, isLandscape, onExited }: Options) {
  const { width, height } = useWindowDimensions();
  const [step, setStep] = useState<PlayerTransitionState>(Idle);
  const [hasWaited, setHasWaited] = useState(false);
  const exited = useLatest(onExited);

  const turns = canTurnScreen();
  const isTurned =
    !turns || (step === EnteringFullscreen && width > height) || (step === ExitingFullscreen && height >= width);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another size of the window may be on the way to the last one
  useEffect(() => {
    if (!isEmbedded || step === Idle) return;
    const settle = () => {
      if (step === ExitingFullscreen) exited.current();
      setStep(Idle);
    };
    const timer = setTimeout(settle, isTurned ? 0 : EMBEDDED_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isEmbedded, step, isTurned, width, height, exited]);

  const isTurning = turns && !isEmbedded && step === Idle && !isLandscape && !hasWaited;
  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => setHasWaited(true), TURN_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isTurning]);
  if (isLandscape && hasWaited) setHasWaited(false);

  return { transition: isTurning ? Orientation : step, startTransition: setStep, isClosing: step === Closing };
}
