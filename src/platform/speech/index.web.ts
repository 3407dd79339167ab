import type { SpeechHandlers, SpeechRecognizer } from './types';

export type * from './types';

interface Heard {
  isFinal: boolean;
  length: number;
  [index: number]: { transcript: string };
}
/** The part of the browser's recogniser that is used here; its types aren't in the standard library yet. */
interface BrowserRecognition extends EventTarget {
  lang: string;
  interimResults: boolean;
  maxAlternatives: number;
  start(): void;
  stop(): void;
  abort(): void;
}
type RecognitionClass = new () => BrowserRecognition;
const recognitionClass = () => {
  const host = window as { SpeechRecognition?: RecognitionClass; webkitSpeechRecognition?: RecognitionClass };
  return host.SpeechRecognition ?? host.webkitSpeechRecognition;
};

let handlers: SpeechHandlers = {};
let running: BrowserRecognition | undefined;
/** Settles the start of the running session, should it still be waited for. */
let cancelStart = () => {};

const abortRunning = () => {
  const recognition = running;
  running = undefined;
  recognition?.abort();
  cancelStart();
};

const onResult = (event: Event) => {
  const { results, resultIndex } = event as Event & { results: ArrayLike<Heard>; resultIndex: number };
  const heard = results[resultIndex];
  const value = Array.from(heard, ({ transcript }) => transcript);
  // while the viewer speaks, the alternatives are guesses at the same words: the first is the likeliest
  if (heard.isFinal) handlers.onSpeechResults?.({ value });
  else handlers.onSpeechPartialResults?.({ value: value.slice(0, 1) });
};
const onError = (event: Event) => {
  const { error = '', message } = event as Event & { error?: string; message?: string };
  const code = error === 'no-speech' ? 'ERROR_NO_MATCH' : error;
  handlers.onSpeechError?.({ error: { code, message: message || error.replace('-', ' ') } });
};

export const speechRecognizer: SpeechRecognizer = {
  isAvailable: async () => recognitionClass() !== undefined,
  setHandlers: (next) => {
    handlers = next;
  },
  start: (locale, { partialResults = false, maxAlternatives = 1 } = {}) =>
    new Promise((resolve, reject) => {
      const Recognition = recognitionClass();
      if (!Recognition) throw new Error('This browser has no speech recognition');
      abortRunning();
      const recognition = new Recognition();
      running = recognition;
      cancelStart = () => reject(new Error('aborted'));
      if (locale) recognition.lang = locale;
      recognition.interimResults = partialResults;
      recognition.maxAlternatives = maxAlternatives;
      let started = false;
      recognition.addEventListener('start', () => {
        started = true;
        resolve();
      });
      recognition.addEventListener('speechstart', () => handlers.onSpeechStart?.());
      recognition.addEventListener('speechend', () => handlers.onSpeechEnd?.());
      recognition.addEventListener('result', onResult);
      recognition.addEventListener('error', (event) => {
        if (running !== recognition) return; // it was stopped on purpose
        if (started) onError(event);
        else reject(new Error((event as Event & { error?: string }).error));
      });
      recognition.start();
    }),
  stop: async () => running?.stop(),
  destroy: async () => abortRunning(),
};
