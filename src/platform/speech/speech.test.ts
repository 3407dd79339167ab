/*
 * Checks that a speech session which is ended before the browser starts it rejects its waiting
 * caller, and that a later session can still start.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { speechRecognizer } from './index.web';

/** Starts when the browser allows it, which the test decides. */
class Recognition extends EventTarget {
  static last: Recognition;
  start() {
    // Set while `speechRecognizer.start` is still running, so a test can dispatch to it right
    // after the call.
    Recognition.last = this;
  }
  abort() {}
}
afterEach(() => vi.unstubAllGlobals());

it.each([
  ['is destroyed', () => speechRecognizer.destroy()],
  ['gives way to another one', () => speechRecognizer.start('en').catch(() => undefined)],
])('ends the wait for a session that %s before it has started', async (_, interfere) => {
  vi.stubGlobal('SpeechRecognition', Recognition);
  const early = speechRecognizer.start('en');
  void interfere();
  await expect(early).rejects.toThrow('aborted');

  const next = speechRecognizer.start('en');
  Recognition.last.dispatchEvent(new Event('start'));
  await next;
  await speechRecognizer.destroy();
});
