/*
 * Exercises the playback session through the public analytics instance, with a fake native module
 * in place of the real one. The fake hands out session numbers counted from 1, so the expected
 * calls can name exact sessions. The session object is shared by the tests, while the fake is
 * rebuilt before each of them; the clean-up in between is what keeps them independent.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { NativeAnalytics } from '../../platform/analytics';
import { registerNativeModule } from '../../platform/native';
import type { ResourceRecord } from '../../types';
import { KsAnalyticsInstance } from '..';

const film = { id: 'film', contentType: 'movie', getTitle: () => 'A Film' } as unknown as ResourceRecord;
const { playerSession } = KsAnalyticsInstance;

let native: { [Name in keyof NativeAnalytics]: ReturnType<typeof vi.fn<NativeAnalytics[Name]>> };
beforeEach(() => {
  let last = 0;
  const names = ['startPlaybackSession', 'updatePlaybackMetadata', 'attachPlayer', 'stopPlaybackSession'] as const;
  native = {
    ...Object.fromEntries(names.map((name) => [name, vi.fn(async () => {})])),
    createPlaybackSession: vi.fn(async () => ++last),
    disposePlaybackSession: vi.fn(async () => {}),
    setCustomDimension: vi.fn(async () => {}),
    updateApplicationMetadata: vi.fn(async () => {}),
    endUserSession: vi.fn(async () => {}),
  } as unknown as typeof native;
  // Registered as a function, so the lookup yields the fake that the current test configures.
  registerNativeModule('KsZorAnalytics', () => native);
});
afterEach(async () => {
  // The sessions outlive a test unless they are closed here; a leftover 'film' would keep the next
  // test from creating its own.
  await playerSession.reset();
  KsAnalyticsInstance.cleanup();
});

it('shares one native session between callers who come together', async () => {
  // Both calls start before the first creation has settled, so the second must find the pending
  // promise of the first.
  await Promise.all([
    playerSession.updateMetadata('film', { playbackMode: 'vod' }, film),
    playerSession.startSession({ resource: film }),
  ]);
  expect(native.createPlaybackSession).toHaveBeenCalledOnce();
  await playerSession.attachPlayer('film', 7);
  await playerSession.attachPlayer('other', 8);
  // 'film' got session 1; 'other' was never opened and falls back to 0. The numeric player ids
  // arrive as text.
  expect(native.attachPlayer.mock.calls).toEqual([
    [1, '7'],
    [0, '8'],
  ]);
});

it("lets the edition's data replace its own about the content", async () => {
  await KsAnalyticsInstance.init({
    providers: {},
    sessionData: { appSessionID: '', engagementSessionID: '' },
    // Returns `content_id` but no `content_name`, so the expectation below shows one value
    // replaced and the other kept.
    buildPlaybackAnalyticsData: (_resource, language, mode) => ({ content_id: 'external', language, mode }),
  });
  await playerSession.startSession({ resource: film, livePlaybackMode: 'LIVE' });
  expect(native.startPlaybackSession.mock.calls[0][1]).toMatchObject({
    content: { content_id: 'external', content_name: 'A Film', language: 'en', mode: 'LIVE' },
    playbackSource: 'carousel',
    mediaType: 'vod',
  });
});

it('says what plays before it begins to measure', async () => {
  await KsAnalyticsInstance.init({
    providers: {},
    sessionData: { appSessionID: '', engagementSessionID: '' },
    getPlaybackDimensions: ({ id }) => ({ 12: id }),
  });
  // One list takes the calls of both mocks, because separate call records wouldn't show which came
  // first.
  const order: unknown[] = [];
  native.setCustomDimension.mockImplementation(async (dimensions) => void order.push(dimensions));
  native.startPlaybackSession.mockImplementation(async (session) => void order.push(session));
  await playerSession.startSession({ resource: film });
  await playerSession.startSession({ resource: { ...film, id: 'next' } as ResourceRecord });
  // Dimensions precede the session number for both films, including the second, which would
  // otherwise start under those of the first.
  expect(order).toEqual([{ 12: 'film' }, 1, { 12: 'next' }, 2]);
});

it('makes no session without a record, and forgets one that could not be made', async () => {
  // No record is given and none is open, so nothing is created; the next call has a record but no
  // id.
  await playerSession.updateMetadata('film', {});
  await playerSession.updateMetadata(undefined, {}, film);
  expect(native.createPlaybackSession).not.toHaveBeenCalled();

  native.createPlaybackSession.mockRejectedValueOnce(new Error('busy'));
  await expect(playerSession.updateMetadata('film', {}, film)).rejects.toThrow('busy');
  expect(playerSession.hasSession('film')).toBe(false);

  // Here creation succeeds and the start fails, which must forget the session just the same.
  native.startPlaybackSession.mockRejectedValueOnce(new Error('refused'));
  await expect(playerSession.startSession({ resource: film })).rejects.toThrow('refused');
  expect(playerSession.hasSession('film')).toBe(false);
});

it('ends sessions without ever failing', async () => {
  await playerSession.startSession({ resource: film });
  native.stopPlaybackSession.mockRejectedValueOnce(new Error('gone'));
  await playerSession.stopSession({ resourceId: 'film', error: { errorCode: '1', url: '/clip?token=abc' } });
  // Has no record id, so it makes no native call, and the list below holds a single entry.
  await playerSession.stopSession({});
  expect(native.stopPlaybackSession.mock.calls).toEqual([[1, { errorCode: '1', url: '/clip?token=' }]]);
  // Stopping kept the session known, even though the native call failed; that is why disposal can
  // still name session 1.
  await playerSession.disposeSession('film');
  expect(native.disposePlaybackSession).toHaveBeenCalledWith(1);
  expect(playerSession.hasSession('film')).toBe(false);
});
