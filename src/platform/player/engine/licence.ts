import type { NativePlayerConfig } from '../contract/configuration';
import { RefusedCall, send } from '../service/requests';
import { playerSession } from '../service/session';
import type { Shaka, ShakaPlayer } from './shaka';

const KEY_SYSTEM = 'org.w3.clearkey';

/** Asks for the keys of the film. A token that has run out is renewed once. */
const keyRequester = ({ drmLicenseURL = '', drmLicenseRefreshToken = '' }: NativePlayerConfig) => {
  let token = drmLicenseRefreshToken;
  const ask = (body: BodyInit) =>
    send(drmLicenseURL, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-License-Token': token },
      body,
    });
  return async (body: BodyInit) => {
    try {
      return await ask(body);
    } catch (failure) {
      const refreshURL = playerSession.client?.licenseRefreshEndPointURL;
      if (!(failure instanceof RefusedCall) || failure.userInfo.httpStatusCode !== 403 || !refreshURL) throw failure;
      const renewed = await playerSession.post(refreshURL, { licenseRefreshToken: token });
      token = String(renewed.licenseRefreshToken);
      return ask(body);
    }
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
