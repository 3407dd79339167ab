import { beforeEach, describe, expect, it, vi } from 'vitest';
import { offerModule } from '../../../test/native';
import { adaptResource, type ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import { moduleEvents } from '../../platform/native';
import type { PlaybackAuthorization } from '../../platform/player';
import { storage } from '../../platform/storage';
import { setUserType, store } from '../../store';
import { UserType } from '../../types';
import { PlayerSDKInstance } from '../player-sdk';
import { playerStore } from '../store/player-store';
import { STORAGE_KEY_AUDIO_TRACK, STORAGE_KEY_TEXT_TRACK } from '../tracks/kept-tracks';
import type { PlayerSDKConfig } from '../types';
import { resourceToCastConfig } from './cast-config';
import { parsePlayerNetworkStack } from './native-config';
import { getInitialPlaybackTime, resourceToPlatformAsset } from './playback-request';

const record = (fields: Partial<ResourceRecord>) =>
  ({ ...adaptResource({ id: 'film', cty: 'movie' } as never), ...fields }) as ResourceRecord;
const film = record({ progressOffset: 90_000 });
const times = { scheduledStartDateRaw: '10:00', scheduledEndDateRaw: '11:00' };
const channel = record({ id: 'news', contentType: 'channel', ...times });
const airing = record({ id: 'evening', contentType: 'airing', channelId: 'news', ...times });
const event = record({ id: 'final', contentType: 'liveevent', ...times });

const on = (system: 'android' | 'ios') => vi.spyOn(device, 'system', 'get').mockReturnValue(system);
const platform = { initWithConfig: vi.fn(), ensureAuthorization: vi.fn(), completeUserAuthTokenFetch: vi.fn() };
const content = {
  initWithConfig: vi.fn(),
  ensureClientRegistration: vi.fn(),
  invalidateClientToken: vi.fn(),
  authorizePlayback: vi.fn(),
};
const bookmarks = { initializeBookmarkService: vi.fn() };
offerModule('KsZorPlatformAuthorizer', platform);
offerModule('KsZorContentAuthorizer', content);
offerModule('KsZorBookmarkService', bookmarks);

const config = {
  bookmarkURL: 'https://bookmarks',
  imageResizeURL: 'https://images',
  bookmarkSupportedContentTypes: ['movie', 'tvepisode'],
  enableEpisodeBookmark: true,
  turnOffSubtitleByDefault: true,
} as unknown as PlayerSDKConfig;
const delegateOf = (token: string) => ({ fetchUserAuthorizationToken: async () => token });
/** The token with which the platform's services are asked next. */
const askedToken = async () => {
  moduleEvents('KsZorPlatformAuthorizer').emit('fetchUserAuthorizationToken', { userAuthCallbackID: 'id' });
  await vi.waitFor(() => expect(platform.completeUserAuthTokenFetch).toHaveBeenCalled());
  return platform.completeUserAuthTokenFetch.mock.lastCall?.[1];
};

beforeEach(() => {
  vi.restoreAllMocks();
  for (const operation of Object.values({ ...platform, ...content, ...bookmarks })) {
    operation.mockReset().mockResolvedValue(undefined);
  }
  playerStore.setState(playerStore.getInitialState(), true);
  PlayerSDKInstance.init(config);
  localStorage.clear();
});

describe('setting up the services', () => {
  it('waits at the start of a visit, but not when somebody is about to watch', async () => {
    platform.ensureAuthorization.mockRejectedValueOnce(new Error('offline'));
    const configuring = PlayerSDKInstance.configurePlayer(delegateOf('ana'), true);
    await import('./configure-player');
    await vi.dynamicImportSettled();
    expect(playerStore.getState().playerState).toBe('CONFIGURING');
    expect(platform.initWithConfig).not.toHaveBeenCalled();
    PlayerSDKInstance.prepare();
    await configuring;
    expect(platform.initWithConfig).toHaveBeenCalledOnce();
  });

  it('is tried again after a failure, and done once', async () => {
    const states: unknown[] = [];
    playerStore.subscribe(({ playerState }) => states.at(-1) !== playerState && states.push(playerState));
    platform.ensureAuthorization.mockRejectedValueOnce(new Error('offline'));
    expect(await PlayerSDKInstance.configurePlayer(delegateOf('ana'))).toBeUndefined();
    expect(states).toEqual(['CONFIGURING', 'ERROR']);
    expect(content.initWithConfig).not.toHaveBeenCalled();

    content.ensureClientRegistration.mockRejectedValueOnce(new Error('later'));
    const first = PlayerSDKInstance.configurePlayer(delegateOf('ana'));
    const second = PlayerSDKInstance.configurePlayer(delegateOf('ben'));
    expect(await first).toMatchObject({ playerState: 'CONFIGURED' });
    await second;
    expect(states).toEqual(['CONFIGURING', 'ERROR', 'CONFIGURING', 'CONFIGURED']);
    expect(content.initWithConfig).toHaveBeenCalledOnce();
    expect(await askedToken()).toBe('ben');
  });

  it('gives a new viewer their own rights even when the old client token stays', async () => {
    content.invalidateClientToken.mockRejectedValueOnce(new Error('offline'));
    await PlayerSDKInstance.configurePlayer(delegateOf('cleo')).catch(() => undefined);
    expect(await askedToken()).toBe('cleo');
    expect(playerStore.getState().playerState).not.toBe('ERROR');
  });
});

describe('what the platform is asked for', () => {
  it.each([
    ['android', film, undefined, 90_000],
    ['ios', film, undefined, 90],
    ['android', channel, 'LIVE', undefined],
    ['android', channel, 'RESTART', 1],
    ['android', record({}), undefined, 0],
  ] as const)('begins on %s at the right place: %#', (system, resource, mode, expected) => {
    on(system);
    expect(getInitialPlaybackTime(resource, mode)).toBe(expected);
  });

  it.each([
    [film, undefined, { mediaID: 'film', catalogType: 'movie', consumptionType: 'VOD' }],
    [channel, undefined, { mediaID: 'news', consumptionType: 'LIVE', playbackMode: 'LIVE' }],
    [
      airing,
      'CATCHUP',
      {
        mediaID: 'news',
        catalogType: 'channel',
        playbackMode: 'CATCHUP',
        liveStartTime: '10:00',
        liveEndTime: '11:00',
      },
    ],
    [event, 'RESTART', { mediaID: 'final', catalogType: 'liveevent', playbackMode: 'RESTART' }],
  ] as const)('names content and mode: %#', async (resource, mode, expected) => {
    const asset = await resourceToPlatformAsset(resource, 'STREAMING', mode, async () => ({ npa: '1', rdid: '' }));
    expect(asset).toMatchObject({ ...expected, mediaType: 'DASH', drmType: 'WIDEVINE', urlParameters: { npa: '1' } });
    expect(asset).not.toHaveProperty('urlParameters.rdid');
    if (resource !== airing) expect(asset).not.toHaveProperty('liveStartTime');
    on('ios');
    expect(await resourceToPlatformAsset(resource, 'STREAMING')).toMatchObject({
      mediaType: 'HLS',
      drmType: 'FAIRPLAY',
    });
  });

  it('hands a receiver the place that the viewer has reached, in milliseconds everywhere', async () => {
    on('ios');
    expect(await resourceToCastConfig(film)).toMatchObject({ initialPlaybackPositionMs: 90_000, mediaType: 'DASH' });
    playerStore.setState({ playbackState: 'PAUSED', currentPosition: 60_000 });
    expect(await resourceToCastConfig(film)).toMatchObject({ initialPlaybackPositionMs: 60_000 });
    // the place in a live window is no place to begin at, unless the viewer has gone back
    expect((await resourceToCastConfig(channel, 'LIVE')).initialPlaybackPositionMs).toBeUndefined();
    playerStore.setState({ liveEventChannelClosed: true });
    expect(await resourceToCastConfig(event, 'LIVE')).toMatchObject({ playbackMode: 'CATCHUP' });
  });
});

describe('what the player is told', () => {
  const authorization: PlaybackAuthorization = {
    contentURL: 'https://film.mpd',
    heartbeatFlag: true,
    heartbeatToken: 'beat',
    keyframe: { name: 'keyframes', width: 160, columns: 10 },
  };
  const configFor = (resource: ResourceRecord, answer: Partial<PlaybackAuthorization> = {}) => {
    content.authorizePlayback.mockResolvedValue({ ...authorization, ...answer });
    return PlayerSDKInstance.platformAssetToPlayerConfig({ resource, playerContainerViewId: 7 });
  };

  it('keeps places for signed-in viewers only, an episode under its series', async () => {
    const episode = record({
      id: 'one',
      contentType: 'tvepisode',
      seriesInfo: { seriesId: 'series', seasonId: 'first' } as ResourceRecord['seriesInfo'],
      markers: [{ type: 'postplay', startTime: 1320, endTime: 1400 }],
    });
    store.dispatch(setUserType(UserType.Anonymous));
    expect((await configFor(episode)).bookmarkConfig).toBeUndefined();
    store.dispatch(setUserType(UserType.Authenticated));
    expect((await configFor(episode)).bookmarkConfig).toMatchObject({
      bookmarkAssetID: 'series',
      episodeId: 'one',
      mode: 'EPISODE',
      thresholdPlaybackPositionMs: 1_320_000,
      bookmarkSyncIntervalMs: 120_000,
    });
    expect((await configFor(channel)).bookmarkConfig).toBeUndefined();
  });

  it('asks an inserting server for advertisements, and beats only with a token', async () => {
    PlayerSDKInstance.setConfig({
      mediatailorReportingModeConfig: { mode: 'client', configID: 'c' },
      enableMediaTailorDebugLog: true,
    });
    const plain = await configFor(film, { heartbeatToken: '' });
    expect(plain).toMatchObject({ mtSessionConfiguration: {}, enableHeartbeatService: true });
    expect(plain.heartbeatConfig).toBeUndefined();
    expect(plain.keyframe?.name).toBe('https://images/image/film/keyframes?width=1600');
    expect((await configFor(film, { ssaiAdProvider: 'mediatailor' })).mtSessionConfiguration).toEqual({
      logMode: 'DEBUG',
      reportingMode: { mode: 'client', configID: 'c', playerViewID: 7 },
    });
  });

  it('asks anew what the viewer has once a film was refused for want of a pass', async () => {
    const refusal = { errorCode: 0x20106, errorDescription: 'Refused', httpStatusCode: 403 };
    const internalError = { errorCode: 40050150, errorDescription: 'A pass is needed' };
    content.authorizePlayback.mockRejectedValueOnce({ userInfo: { ...refusal, internalError } });
    const request = { resource: film, playerContainerViewId: 7 };
    await expect(PlayerSDKInstance.platformAssetToPlayerConfig(request)).rejects.toMatchObject({ internalError });
    expect(content.invalidateClientToken).toHaveBeenCalledOnce();
  });

  it('begins with the sound and the subtitles that were chosen last', async () => {
    expect(await configFor(film)).toMatchObject({
      preferredSubtitleLanguage: 'OFF',
      preferredAudioLanguage: undefined,
    });
    await storage.setItem(STORAGE_KEY_TEXT_TRACK, JSON.stringify({ languageCode: 'ta' }));
    await storage.setItem(STORAGE_KEY_AUDIO_TRACK, JSON.stringify({ languageCode: 'en', role: ['main'] }));
    expect(await configFor(film)).toMatchObject({
      preferredSubtitleLanguage: 'ta',
      preferredAudioLanguage: { languageCode: 'en', roles: ['main'] },
    });
    await storage.setItem(STORAGE_KEY_AUDIO_TRACK, '{');
    expect((await configFor(film)).preferredSubtitleLanguage).toBeUndefined();
  });

  it.each([
    [2, 'CRONET_GPS'],
    [9, 'BUILT_IN'],
    ['OK_HTTP', 'OK_HTTP'],
    ['2', 'BUILT_IN'],
    [undefined, 'BUILT_IN'],
  ])('takes %s for the network stack %s', (value, stack) => expect(parsePlayerNetworkStack(value)).toBe(stack));
});
