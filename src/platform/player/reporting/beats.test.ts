import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { NativePlayerConfig } from '../contract/configuration';
import { playerSession } from '../service/session';
import { sendBeats } from './beats';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('says where the viewer is as soon as that can be told, and then at each beat', async () => {
  const post = vi.spyOn(playerSession, 'post').mockResolvedValue({ nextBeatMs: 60_000 });
  const config = { enableHeartbeatService: true, heartbeatConfig: { heartbeatToken: 'token' } } as NativePlayerConfig;
  let positionMs: number | undefined;
  const stop = sendBeats(config, { positionMs: () => positionMs, hear: vi.fn(), end: vi.fn() });
  await vi.advanceTimersByTimeAsync(5000);
  positionMs = 290_000;
  await vi.advanceTimersByTimeAsync(1000);
  positionMs = 350_000;
  await vi.advanceTimersByTimeAsync(60_000);
  stop();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(post.mock.calls.map(([, body]) => (body as { positionMs: number }).positionMs)).toEqual([290_000, 350_000]);
});
