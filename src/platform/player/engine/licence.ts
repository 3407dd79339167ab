import type { NativePlayerConfig } from '../contract/configuration';
import { RefusedCall, send } from '../service/requests';
import { playerSession } from '../service/session';
import type { Shaka, ShakaPlayer } from './shaka';

const KEY_SYSTEM = 'org.w3.clearkey';

/** Before each further try. */
const PAUSES_MS = [1000, 2000, 4000];

const statusOf = (failure: unknown) => (failure instanceof RefusedCall ? failure.userInfo.httpStatusCode : undefined);
/** The service has said no. Any other answer was lost on the way, or a part of it, and may come at the next try. */
const isRefused = (failure: unknown) => Math.floor((statusOf(failure) ?? 0) / 100) === 4;

/** Asks for the keys of the film. A token that has run out is renewed once. */
const keyRequester = ({ drmLicenseURL = '', drmLicenseRefreshToken = '' }: NativePlayerConfig) => {
  let token = drmLicenseRefreshToken;
  const ask = (body: BodyInit) =>
    send(drmLicenseURL, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-License-Token': token },
      body,
    });
  const askWithGoodToken = async (body: BodyInit) => {
    try {
      return await ask(body);
    } catch (failure) {
      const refreshURL = playerSession.client?.licenseRefreshEndPointURL;
      if (statusOf(failure) !== 403 || !refreshURL) throw failure;
      const renewed = await playerSession.post(refreshURL, { licenseRefreshToken: token });
      token = String(renewed.licenseRefreshToken);
      return ask(body);
    }
  };
  return async (body: BodyInit) => {
    for (const pause of PAUSES_MS) {
      try {
        return await askWithGoodToken(body);
      } catch (failure) {
        if (isRefused(failure)) throw failure;
        await new Promise((done) => setTimeout(done, pause));
      }
    }
    return askWithGoodToken(body);
  };
};

/** Protected films get their keys through the player's session. The engine then finds the answer in place of the address. */
export const useLicence = (shaka: Shaka, player: ShakaPlayer, config: NativePlayerConfig) => {
  if (config.drmType !== 'CLEARKEY' || !config.drmLicenseURL) return;
  player.configure({ drm: { servers: { [KEY_SYSTEM]: config.drmLicenseURL } } });
  const requestKeys = keyRequester(config);
  player.getNetworkingEngine()?.registerRequestFilter(async (type, request) => {
    if (type !== shaka.net.NetworkingEngine.RequestType.LICENSE) return;
    const keys = await requestKeys(request.body as BodyInit);
    Object.assign(request, {
      uris: [`data:application/json,${encodeURIComponent(JSON.stringify(keys))}`],
      method: 'GET',
    });
  });
};
