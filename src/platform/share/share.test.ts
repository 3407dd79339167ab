/*
 * Checks that sharing in a browser resolves when the sheet rejects with `AbortError`, and passes
 * on another failure such as `NotAllowedError`.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { share } from './index.web';

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['AbortError', true],
  ['NotAllowedError', false],
])('with %s from the sheet is fine: %s', async (name, isFine) => {
  vi.stubGlobal('navigator', { share: () => Promise.reject(new DOMException('', name)) });
  const sharing = share({ url: 'https://wexa.test/film' });
  await (isFine ? expect(sharing).resolves.toBeUndefined() : expect(sharing).rejects.toThrow());
});
