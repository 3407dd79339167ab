import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '../components';
import { device } from '../platform/device';
import { type Permission, permissions } from '../platform/permissions';
import { speechRecognizer } from '../platform/speech';
import { type VoiceNotices, VoiceSession, type VoiceTimeouts } from './voice-session';

export interface VoiceOptions extends VoiceNotices, Partial<VoiceTimeouts> {
  /** The locale of the recogniser. */
  currentLanguage?: string;
  onPermissionBlocked?: () => void;
  onVoiceSearchCompleted?: () => void;
  onVoiceSearchCancelled?: () => void;
  /** After an error the viewer is still "listening", so that the page can offer another try. */
  keepAliveAfterError?: boolean;
}

const isAndroid = device.system === 'android';
const NEEDED: readonly Permission[] = isAndroid ? ['microphone'] : ['microphone', 'speech-recognition'];
const OPTIONS = isAndroid ? { partialResults: true, maxAlternatives: 5 } : undefined;
const isAppleTv = device.isTV && !isAndroid;

const ignoreFailure = () => undefined;

async function mayListen(): Promise<boolean> {
  try {
    const statuses = await permissions.check(NEEDED);
    const missing = NEEDED.filter((_, index) => statuses[index] !== 'granted');
    return !missing.length || (await permissions.request(missing)).every((status) => status === 'granted');
  } catch {
    return false;
  }
}

async function silenceRecognizer() {
  speechRecognizer.setHandlers({});
  await speechRecognizer.stop().catch(ignoreFailure);
  await speechRecognizer.destroy().catch(ignoreFailure);
}

/** Listens to the viewer, one time after the other. */
export function useVoice(options: VoiceOptions) {
  const latest = useLatest(options);
  const [isListening, setIsListening] = useState(false);
  const [isVoiceCompatible, setIsVoiceCompatible] = useState(!isAppleTv);
  /** Another start, an end and a closed page make what has begun before count for nothing. */
  const turn = useRef(0);
  const session = useRef<VoiceSession | undefined>(undefined);

  useEffect(() => {
    let isWanted = !isAppleTv;
    const tell = (isAvailable: boolean) => isWanted && setIsVoiceCompatible(isAvailable);
    if (isWanted) speechRecognizer.isAvailable().then(tell, () => tell(false));
    return () => {
      isWanted = false;
    };
  }, []);

  const finish = useCallback(
    async ({ cancelled = true, withError = false }) => {
      turn.current++;
      session.current?.end();
      session.current = undefined;
      await silenceRecognizer();
      if (cancelled) latest.current.onVoiceSearchCancelled?.();
      else latest.current.onVoiceSearchCompleted?.();
      const staysOpen = withError && !cancelled && latest.current.keepAliveAfterError;
      if (!staysOpen && !session.current) setIsListening(false);
    },
    [latest],
  );
  const stopVoiceSearch = useCallback((cancelled = true) => finish({ cancelled }), [finish]);

  const begin = useCallback(async () => {
    if (!isVoiceCompatible || session.current) return;
    const thisTurn = ++turn.current;
    const isCurrent = () => turn.current === thisTurn;
    const isAllowed = await mayListen();
    if (!isCurrent()) return;
    if (!isAllowed) {
      setIsListening(false); // still on when this is another try
      return latest.current.onPermissionBlocked?.();
    }

    const { currentLanguage, noAudioTimeoutMs = 5000, silenceTimeoutMs = 2000 } = latest.current;
    try {
      await speechRecognizer.start(currentLanguage, OPTIONS);
    } catch (error) {
      if (!isCurrent()) return;
      setIsListening(false);
      const message = typeof error === 'string' ? error : (error as Error | undefined)?.message;
      latest.current.onAudioDetectionError(message || 'Voice recognition failed');
      return;
    }
    if (!isCurrent()) return void speechRecognizer.destroy().catch(ignoreFailure);
    const started = new VoiceSession(latest.current, { noAudioTimeoutMs, silenceTimeoutMs }, ({ withError }) =>
      finish({ cancelled: false, withError }),
    );
    session.current = started;
    speechRecognizer.setHandlers(started.handlers);
    setIsListening(true);
  }, [isVoiceCompatible, latest, finish]);

  const beginning = useRef<Promise<void>>(undefined);
  const startVoiceSearch = useCallback(() => {
    beginning.current ??= begin().finally(() => {
      beginning.current = undefined;
    });
    return beginning.current;
  }, [begin]);

  const toggleVoiceSearch = useCallback(async () => {
    if (!isVoiceCompatible) return;
    if (session.current || isListening) await finish({});
    else await startVoiceSearch();
  }, [isVoiceCompatible, isListening, finish, startVoiceSearch]);

  useEffect(
    () => () => {
      turn.current++;
      if (!session.current) return;
      session.current.end();
      session.current = undefined;
      void silenceRecognizer();
    },
    [],
  );

  return { isListening, isVoiceCompatible, startVoiceSearch, toggleVoiceSearch, stopVoiceSearch };
}
