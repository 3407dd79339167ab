/**
 * The contract between speech recognition and its callers: handlers are set once for all sessions
 * and hear what a session reports, while `start`, `stop` and `destroy` steer it. Each handler and
 * option may be absent.
 */
export interface SpeechHandlers {
  onSpeechStart?: () => void;
  onSpeechEnd?: () => void;
  onSpeechResults?: (event: { value?: string[] }) => void;
  onSpeechPartialResults?: (event: { value?: string[] }) => void;
  onSpeechError?: (event: { error?: { code?: string; message?: string } }) => void;
}
export interface SpeechOptions {
  partialResults?: boolean;
  maxAlternatives?: number;
}
export interface SpeechRecognizer {
  isAvailable(): Promise<boolean>;
  /** In place of all handlers before; an empty record removes them. */
  setHandlers(handlers: SpeechHandlers): void;
  start(locale: string | undefined, options?: SpeechOptions): Promise<void>;
  stop(): Promise<void>;
  destroy(): Promise<void>;
}
