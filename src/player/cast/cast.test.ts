import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { adaptResource, type ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import { moduleEvents, registerNativeModule } from '../../platform/native';
import type { CastConfig, NativePlayer } from '../../platform/player';
import { utilsConfigure } from '../../utils';
import { playerStore } from '../store/player-store';
import { constructCastImageUrl } from './cast-image';
import { initChromeCastSession } from './cast-session';
import { triggerCastMedia } from './trigger-cast-media';
import { useChromeCasting } from './use-chrome-casting';

const film = adaptResource({ id: 'film', cty: 'movie' } as never) as ResourceRecord;
const castConfig = { mediaID: 'film' } as CastConfig;
const receiver = {
  isConfigured: vi.fn(),
  initWithConfig: vi.fn(),
  getCastState: vi.fn(),
  attachListener: vi.fn(),
  detachListener: vi.fn(),
  authorizeUserData: vi.fn(),
  castMedia: vi.fn(),
  showExpandedControls: vi.fn(),
};
const castControls = { startCastControlActivity: vi.fn() };
registerNativeModule('KsZorCastAuthorizer', () => receiver);
registerNativeModule('Cast', () => castControls);

let events: [name: string, ...payload: unknown[]][];
let player: NativePlayer;
const settle = (ms = 0) => vi.advanceTimersByTimeAsync(ms);
const flags = () => {
  const { isCastSessionActive, isCastSessionEnded, hasOngoingCastPlayback } = playerStore.getState();
  return { isCastSessionActive, isCastSessionEnded, hasOngoingCastPlayback };
};
async function connect() {
  moduleEvents('KsZorCastAuthorizer').emit('castSessionStarted', { castDeviceID: 'living room' });
  await settle();
}

beforeEach(async () => {
  vi.useFakeTimers();
  for (const operation of Object.values(receiver)) operation.mockReset().mockResolvedValue(undefined);
  castControls.startCastControlActivity.mockReset().mockResolvedValue(undefined);
  playerStore.setState(playerStore.getInitialState(), true);
  events = [];
  const emitter = configurePlayer({
    getCastVideoAnalyticsParameters: async () => ({ title: 'Ferry', season: '', episode: undefined }),
  });
  for (const name of ['CastPlaybackInitiated', 'CastPlaybackDisconnected']) {
    emitter.on(name, (...payload) => events.push([name, ...payload]));
  }
  player = fakePlayer();
  givePlayer(film, player);
  await initChromeCastSession();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('a cast session', () => {
  it('counts once the receiver knows the viewer, and ends even when nobody lets go of it', async () => {
    expect(receiver.initWithConfig).toHaveBeenCalledOnce();
    expect(flags().isCastSessionActive).toBe(false);
    await connect();
    expect(receiver.authorizeUserData).toHaveBeenCalledWith({
      castDeviceID: 'living room',
      platformClient: { id: device.uniqueId, type: 'androidmobile' },
    });
    expect(flags().isCastSessionActive).toBe(true);

    receiver.detachListener.mockRejectedValue(new Error('gone'));
    moduleEvents('KsZorCastAuthorizer').emit('castSessionEnded');
    await settle();
    expect(flags()).toEqual({ isCastSessionActive: false, isCastSessionEnded: true, hasOngoingCastPlayback: false });
    expect(events).toEqual([['CastPlaybackDisconnected']]);
  });

  it('is found when it has begun before the application, and listened to once', async () => {
    receiver.getCastState.mockResolvedValue('Connected');
    await initChromeCastSession();
    expect(flags().isCastSessionActive).toBe(true);
    await connect();
    expect(receiver.attachListener).toHaveBeenCalledOnce();
  });

  it("isn't revived by a start that ends late", async () => {
    let authorize: () => void = () => {};
    receiver.authorizeUserData.mockReturnValue(
      new Promise<void>((resolve) => {
        authorize = resolve;
      }),
    );
    await connect();
    moduleEvents('KsZorCastAuthorizer').emit('castSessionEnded');
    await settle();
    authorize();
    await settle();
    expect(flags().isCastSessionActive).toBe(false);
  });
});

describe('what is sent to the receiver', () => {
  it('needs a session', async () => {
    expect(await triggerCastMedia({ castConfig }, film)).toBe(false);
    await connect();
    expect(await triggerCastMedia({}, film)).toBe(false);
    expect(receiver.castMedia).not.toHaveBeenCalled();
  });

  it.each([
    ['android', castControls.startCastControlActivity],
    ['ios', receiver.showExpandedControls],
  ] as const)(
    'carries the reports that the application adds, and opens the controls on %s',
    async (system, controls) => {
      vi.spyOn(device, 'system', 'get').mockReturnValue(system);
      await connect();
      const request = { castConfig, castVideoAnalyticsData: { title: 'older', viewer: 'ana' } };
      const answer = triggerCastMedia(request, film);
      await settle(999);
      expect(receiver.castMedia.mock.calls).toEqual([
        [castConfig, undefined, undefined, undefined, { title: 'Ferry', viewer: 'ana' }],
      ]);
      expect(events).toEqual([['CastPlaybackInitiated', request, true]]);
      expect(controls).not.toHaveBeenCalled();
      await settle(1);
      expect(await answer).toBe(true);
      expect(controls).toHaveBeenCalledOnce();
      expect(flags().hasOngoingCastPlayback).toBe(true);
    },
  );

  it('shows a picture that the application chooses, or the poster', () => {
    utilsConfigure({ imageResizerEndpoint: 'https://images.test', imagePath: 'p' });
    expect(constructCastImageUrl(film)).toBe('https://images.test/p/film/0-2x3?width=600');
    configurePlayer({ getCastImageProps: () => ({ imageId: 'other', aspectRatio: '16x9', width: 720 }) });
    expect(constructCastImageUrl(film)).toBe('https://images.test/p/other/0-16x9?width=720');
    configurePlayer({ getCastImageProps: () => ({ imageUrl: 'https://elsewhere.test/a.png' }) });
    expect(constructCastImageUrl(film)).toBe('https://elsewhere.test/a.png');
  });
});

describe('the film on the screen', () => {
  const playHere = vi.fn();
  beforeEach(() => {
    playHere.mockClear();
    renderHook(() => useChromeCasting(playHere));
    playerStore.setState({ resource: film, playbackState: 'STARTED' });
  });
  const progress = () => playerStore.setState({ currentPosition: Math.random() });

  it('goes to the receiver once, and comes back when the session ends', async () => {
    await connect();
    progress();
    progress();
    await settle(1000);
    progress();
    await settle(1000);
    expect(receiver.castMedia).toHaveBeenCalledOnce();
    expect(player.pause).toHaveBeenCalledOnce();
    expect(playHere).not.toHaveBeenCalled();

    const next = { ...film, id: 'next' };
    playerStore.setState({ resource: next });
    await settle(1000);
    expect(receiver.castMedia).toHaveBeenCalledTimes(2);

    playerStore.setState({ resource: film });
    moduleEvents('KsZorCastAuthorizer').emit('castSessionEnded');
    await settle();
    expect(playHere).toHaveBeenCalledExactlyOnceWith(film);
  });

  it('goes on here when the receiver refuses it, and is left alone when the session ends', async () => {
    receiver.castMedia.mockRejectedValue(new Error('refused'));
    await connect();
    progress();
    await settle(1000);
    expect(player.pause).toHaveBeenCalledOnce();
    expect(playHere).toHaveBeenCalledExactlyOnceWith(film);
    progress();
    await settle(1000);
    expect(receiver.castMedia).toHaveBeenCalledOnce();
    moduleEvents('KsZorCastAuthorizer').emit('castSessionEnded');
    await settle();
    expect(playHere).toHaveBeenCalledOnce();
  });
});
