// A bare page with the browser's player, for what needs real media.
import { useEffect, useState } from 'react';
import { AppRegistry, View } from 'react-native';
import { moduleEvents, nativeView, requireNativeModule } from '../../src/platform/native';
import {
  createPlayer,
  fetchPlayer,
  type NativePlayer,
  type NativePlayerConfig,
  type PlatformAsset,
  type PlaybackViewProps,
  type PlayerListener,
} from '../../src/platform/player';

import { showDisplay } from '../../src/platform/player/cast/display';

const PlaybackView = nativeView('KsZorPlaybackView');

const reports: unknown[][] = [];
/** Writes down everything that a player reports. */
const listener = new Proxy({} as PlayerListener, {
  get:
    (_, name) =>
    (...values: unknown[]) =>
      reports.push([String(name), ...values]),
});

let show: (shown?: PlaybackViewProps) => void = () => {};

/** A player whose picture is on the page, in place of the one before. */
const open = async (config: NativePlayerConfig, prepare?: (player: NativePlayer) => Promise<unknown>) => {
  await stage.player?.dispose();
  reports.length = 0;
  const player = await createPlayer(config);
  player.addListener(listener);
  await prepare?.(player);
  show({ playerID: player.getNativeID() });
  Object.assign(stage, { player });
  return player;
};

let services = '';
const platformClient = { id: 'page', type: 'androidmobile' };
const signIn = async (url: string, token: string) => {
  services = url;
  const platform = requireNativeModule('KsZorPlatformAuthorizer');
  moduleEvents('KsZorPlatformAuthorizer').addListener('fetchUserAuthorizationToken', ({ userAuthCallbackID }) =>
    platform.completeUserAuthTokenFetch(userAuthCallbackID, token, null),
  );
  await platform.initWithConfig({
    clientID: 'wexa-local',
    clientSecret: 'wexa-local',
    endpointURL: `${url}/oauth/token`,
  });
  await requireNativeModule('KsZorContentAuthorizer').initWithConfig({
    clientRegistrationEndpointURL: `${url}/player/register`,
    contentAuthEndpointURL: `${url}/player/authorize`,
    licenseRefreshEndPointURL: `${url}/player/license`,
    platformClient,
  });
};
const authorize = async (asset: object): Promise<NativePlayerConfig> => {
  const granted = await requireNativeModule('KsZorContentAuthorizer').authorizePlayback({
    mediaType: 'DASH',
    ...asset,
  } as PlatformAsset);
  return {
    mediaURL: granted.contentURL,
    mediaType: granted.mediaType,
    drmType: granted.drmType,
    drmLicenseURL: granted.licenseURL,
    drmLicenseRefreshToken: granted.licenseRefreshToken,
    streamId: granted.streamId,
    keyframe: granted.keyframe,
    isSSAIEnabled: granted.isSSAIEnabled,
    mediaTailorSessionURL: granted.custom?.mtSessionUrl,
    adTagParameters: granted.custom?.adParams,
    enableHeartbeatService: granted.heartbeatFlag,
    heartbeatConfig: {
      heartbeatServiceEndpoint: `${services}/player/heartbeat`,
      streamConcurrencyServiceEndpoint: `${services}/player/concurrency`,
      contentId: String(granted.contentID),
      heartbeatToken: String(granted.heartbeatToken),
      heartbeatSyncIntervalMs: 1000,
      pgmEndTime: granted.pgmEndTime,
      platformClient,
    },
    bookmarkConfig: {
      bookmarkAssetID: String(granted.contentID),
      bookmarkSyncIntervalMs: 60_000,
      bookmarkDeleteThreshold: 95,
      bookmarkServiceEndpoint: `${services}/cp`,
    },
  };
};

const stage = {
  signIn,
  authorize,
  reports,
  open,
  fetchPlayer,
  moduleEvents,
  requireNativeModule,
  /** Without a player the view goes. */
  show: (shown?: PlaybackViewProps) => show(shown),
  player: undefined as unknown as NativePlayer,
  video: () => document.querySelector('video') as HTMLVideoElement,
};
declare global {
  interface Window {
    stage: typeof stage;
  }
}
window.stage = stage;

function Page() {
  const [shown, setShown] = useState<PlaybackViewProps | undefined>({ playerID: -1 });
  useEffect(() => {
    show = setShown;
  }, []);
  return <View style={{ flex: 1 }}>{PlaybackView && shown && <PlaybackView {...shown} style={{ flex: 1 }} />}</View>;
}

// A film that starts without anybody's press, as behind a link to the player. Its states go to the console, since asking
// the page for them would count as a press.
const film = new URLSearchParams(location.search).get('film');
const onStateChanged = (state: string) => console.log(state);
if (film)
  void open({ mediaURL: film }, async (player) => player.addListener({ onStateChanged })).then((player) =>
    player.play(),
  );

if (new URLSearchParams(location.search).has('display')) void showDisplay();

AppRegistry.registerComponent('Player', () => Page);
AppRegistry.runApplication('Player', { rootTag: document.getElementById('root') });
