import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { VoiceSession } from './voice-session';

const heard: string[] = [];
const notice = (name: string) => (text?: string) => void heard.push(text === undefined ? name : `${name}: ${text}`);

function listen() {
  const session = new VoiceSession(
    {
      onVoiceSearchResult: notice('result'),
      onPartialResultChange: () => undefined,
      onAudioDetectionError: notice('error'),
      onNoAudioDetected: notice('nothing'),
    },
    { noAudioTimeoutMs: 5000, silenceTimeoutMs: 2000 },
    ({ withError }) => {
      session.end();
      notice(withError ? 'failed' : 'ended')();
    },
  );
  return session;
}

beforeEach(() => {
  heard.length = 0;
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

type Handlers = Required<VoiceSession['handlers']>;
const partial =
  (...value: string[]) =>
  (to: Handlers) =>
    to.onSpeechPartialResults({ value });
const final =
  (...value: string[]) =>
  (to: Handlers) =>
    to.onSpeechResults({ value });
const error = (code?: string, message?: string) => (to: Handlers) => to.onSpeechError({ error: { code, message } });

it.each<[string, ((to: Handlers) => void)[], number, string[]]>([
  ['silence', [], 5000, ['nothing', 'failed']],
  ['words that stay the same', [partial('night', 'ferry')], 2000, ['result: night ferry', 'ended']],
  ['a pause after words', [partial('ferry'), (to) => to.onSpeechEnd()], 400, ['result: ferry', 'ended']],
  ['a phrase', [final('night ferry', 'right ferry')], 2000, ['result: night ferry', 'ended']],
  ['an empty phrase after words', [partial('ferry'), final('')], 2000, ['result: ferry', 'ended']],
  ['an empty phrase', [final('')], 0, ['nothing', 'failed']],
  ['no match', [error('ERROR_NO_MATCH')], 0, ['nothing', 'failed']],
  ['no speech', [error(undefined, 'No speech detected')], 0, ['nothing', 'failed']],
  ['an error after words', [partial(' ferry '), error('ERROR_NO_MATCH')], 0, ['result: ferry', 'ended']],
  ['another error', [error('network')], 0, ['error: Unknown error', 'failed']],
])('%s ends listening', (_, events, waitMs, expected) => {
  const { handlers } = listen();
  for (const event of events) event(handlers as Handlers);
  vi.advanceTimersByTime(waitMs);
  expect(heard).toEqual(expected);
  vi.advanceTimersByTime(60_000);
  expect(heard).toEqual(expected);
});

it('leaves the next session alone once it has ended', () => {
  const former = listen();
  partial('ferry')(former.handlers as Handlers);
  former.end();
  listen();
  vi.advanceTimersByTime(4999);
  former.handlers.onSpeechStart?.();
  expect(heard).toEqual([]);
});
