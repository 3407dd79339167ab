import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { buildValues } from '../build-values';
import { browserAnalytics } from './browser-analytics';

const post = vi.fn(async (_address: string, _request: RequestInit) => new Response());
beforeEach(() => {
  document.body.innerHTML = '<script type="application/json" id="settings">{"ANALYTICS_EVENTS_URL":"/events"}</script>';
  vi.useFakeTimers();
  vi.stubGlobal('fetch', post);
  post.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const play = async () => {
  const analytics = browserAnalytics();
  await analytics.initWithConfig(
    { appToken: 'secret' },
    { device: { deviceId: 'd' }, user: { userType: 'anonymous' } },
  );
  const session = await analytics.createPlaybackSession();
  await analytics.updatePlaybackMetadata(session, { streamId: 's' });
  await analytics.startPlaybackSession(session, { mediaType: 'vod' });
  await analytics.disposePlaybackSession(session);
  await vi.advanceTimersByTimeAsync(5000);
};

it('posts each playback with its start and its end, and no application token', async () => {
  await play();
  const [[address, { body }]] = post.mock.calls;
  expect(address).toBe('/events');
  const common = {
    context: { device: { deviceId: 'd' } },
    attributes: { mediaType: 'vod', streamId: 's', session: 1 },
  };
  expect(JSON.parse(String(body))).toMatchObject([
    { event: 'playback_start', ...common },
    { event: 'playback_stop', ...common },
  ]);
  expect(body).not.toContain('secret');
});

it('tells the end of a playback in its own dimensions, although the next one has begun', async () => {
  const analytics = browserAnalytics();
  for (const id of ['one', 'two']) {
    const session = await analytics.createPlaybackSession();
    await analytics.setCustomDimension({ 12: id }, undefined, false);
    await analytics.startPlaybackSession(session, {});
  }
  await analytics.disposePlaybackSession(1);
  await vi.advanceTimersByTimeAsync(5000);
  const events: { event: string; attributes: object }[] = JSON.parse(String(post.mock.calls[0][1].body));
  expect(events).toMatchObject([
    { event: 'playback_start', attributes: { 12: 'one' } },
    { event: 'playback_start', attributes: { 12: 'two' } },
    { event: 'playback_stop', attributes: { 12: 'one' } },
  ]);
});

it('sends nothing where no address is set', async () => {
  vi.spyOn(buildValues, 'get').mockReturnValue(undefined);
  await play();
  expect(post).not.toHaveBeenCalled();
});
