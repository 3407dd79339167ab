/*
 * Runs the page that a cast display shows. Each connection gets a wire in serve, over which the
 * sending device hands over its client settings and asks for a film; play has that film authorised
 * from here, builds a player for it and sends the player's news back over the same wire. The
 * connections share one player, so a new film from one of them replaces what another had started.
 */
import { BrowserPlayer } from '../browser-player';
import type { CastConfig, ClientSettings, PlaybackAuthorization } from '../contract/authorization';
import type { NativePlayerConfig } from '../contract/configuration';
import { contentAuthorizer } from '../modules/authorizers';
import { playerSession } from '../service/session';
import { followConnections, type PresentationConnection } from './presentation';
import { Wire } from './wire';

/** The page on a cast display: it plays what the connected devices send. */

let player: BrowserPlayer | undefined;

type Reporting = Pick<NativePlayerConfig, 'bookmarkConfig' | 'heartbeatConfig'>;

/**
 * Only the token of the beats is replaced by the one just granted; without settings from the
 * sender, heartbeatConfig stays undefined.
 */
const configOf = (
  granted: PlaybackAuthorization,
  { bookmarkConfig, heartbeatConfig }: Reporting,
): NativePlayerConfig => ({
  mediaURL: granted.contentURL,
  mediaType: granted.mediaType,
  drmType: granted.drmType,
  drmLicenseURL: granted.licenseURL,
  drmLicenseRefreshToken: granted.licenseRefreshToken,
  isSSAIEnabled: granted.isSSAIEnabled,
  mediaTailorSessionURL: granted.custom?.mtSessionUrl,
  adTagParameters: granted.custom?.adParams,
  streamId: granted.streamId,
  bookmarkConfig,
  enableHeartbeatService: granted.heartbeatFlag,
  heartbeatConfig: heartbeatConfig && { ...heartbeatConfig, heartbeatToken: granted.heartbeatToken ?? '' },
});

const play = async (
  wire: Wire,
  config: CastConfig,
  headers: Record<string, string> | undefined,
  reporting: Reporting,
) => {
  const { initialPlaybackPositionMs, startTime, endTime, ...asset } = config;
  const granted = await contentAuthorizer().authorizePlayback(
    { ...asset, liveStartTime: startTime, liveEndTime: endTime, deliveryType: 'STREAMING', quality: 'HIGH' },
    headers,
  );
  // Comes after the authorisation, so a refusal leaves the old film running, and before the new
  // player, so that two don't play at once.
  await player?.dispose();
  player = new BrowserPlayer(configOf(granted, reporting));
  // 0 counts as a position here; only a missing one skips the seek.
  if (initialPlaybackPositionMs !== undefined) await player.seek(initialPlaybackPositionMs);
  // Sent without waiting for the answer; a failed report is swallowed, as it would otherwise
  // become an unhandled rejection.
  const tell = (event: string, payload: object) => void wire.call('report', event, payload).catch(() => {});
  player.addListener({
    onStateChanged: (playbackState, bufferingState, seekingState) =>
      tell('castStateChange', { playbackState, bufferingState, seekingState }),
    onProgressUpdate: (currentPosition, duration) => tell('castProgressUpdate', { currentPosition, duration }),
    onError: (error) => tell('castError', error),
  });
  player.picture.showIn(document.body);
  await player.play();
};

const serve = (connection: PresentationConnection) => {
  const wire: Wire = new Wire(connection, {
    authorize: (settings: ClientSettings) => {
      playerSession.client = settings;
      // Tokens don't come with the settings: when one is wanted, the wire asks the device that
      // authorised last.
      playerSession.askPlatformToken = () => wire.call('platformToken');
      playerSession.askViewerToken = () => wire.call('viewerToken');
      playerSession.forgetViewer();
    },
    play: (config: CastConfig, headers: Record<string, string> | undefined, reporting: Reporting) =>
      play(wire, config, headers, reporting),
  });
  connection.addEventListener('terminate', () => void player?.dispose());
};

export const showDisplay = () => followConnections(serve);
