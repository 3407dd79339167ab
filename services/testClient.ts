import type { RunningServices } from './server';

type Json = Record<string, any>;

const credentials = { channelPartnerID: 'wexa-local', apiKey: 'local-key' };
const device = { serialNo: 'test-device', deviceName: 'Test', deviceType: 'androidmobile' };

/** What a client does with the running services, for tests. */
export const createClient = ({ url }: Pick<RunningServices, 'url'>) => {
  const send = async (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) => {
    const response = await fetch(path.startsWith('http') ? path : url + path, {
      method,
      headers: { ...(body ? { 'Content-Type': 'application/json' } : {}), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, text, body: (isJson && text ? JSON.parse(text) : {}) as Json };
  };

  /** An operation of the subscriber-management service; answers the one member of its reply. */
  const ums = async (name: string, message: Json = {}, accessToken?: string, key?: string): Promise<Json> => {
    const stem = name[0].toUpperCase() + name.slice(1);
    const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
    const { body } = await send(
      'POST',
      `/ums/wexa/${name}`,
      { [key ?? `${stem}RequestMessage`]: { ...message, ...credentials } },
      headers,
    );
    return Object.values(body)[0];
  };

  const control = (path: string, body: unknown) => send('POST', `/_control/${path}`, body);

  const codeFor = async (email: string) => {
    const sent = await ums('createOTP', { email });
    const { code } = (await send('GET', `/_control/otp/${email}`)).body;
    return { sent, code };
  };

  /** Signs in with a code; the reply's parameters come as a record. */
  const signIn = async (email: string, message: Json = {}) => {
    const { code } = await codeFor(email);
    const reply = await ums('confirmOTP', { email, otp: code, deviceDetails: device, ...message });
    const tokens = Object.fromEntries((reply.params ?? []).map((param: Json) => [param.paramName, param.paramValue]));
    return { reply, tokens };
  };

  const platformToken = async (): Promise<string> => {
    const form = {
      grant_type: 'client_credentials',
      client_id: 'wexa-local',
      client_secret: 'wexa-local',
      audience: 'vantel-service',
    };
    const response = await fetch(`${url}/oauth/token`, { method: 'POST', body: new URLSearchParams(form) });
    return (await response.json()).access_token;
  };

  /** The headers with which a profile's own data is asked for. */
  const profileHeaders = async (accessToken: string, contactID: string) => {
    const { ovatToken } = await ums('getEntitlements', { contactID }, accessToken);
    return { Authorization: `Bearer ${await platformToken()}`, 'X-Authorization': ovatToken as string };
  };

  /** A registered player of somebody who is signed in. Its device is named by the given identifier. */
  const createPlayer = async (profile: Record<string, string>, id: string) => {
    const platformClient = { id, type: 'androidmobile' };
    const { body } = await send('POST', '/player/register', { platformClient }, profile);
    const headers = { ...profile, 'X-Client-Token': body.clientToken };
    const post = (path: string, message: Json) =>
      send('POST', `/player/${path}`, { ...message, platformClient }, headers);
    const authorize = (mediaID: string, asset: Json = {}) =>
      post('authorize', { mediaID, mediaType: 'DASH', drmType: 'WIDEVINE', consumptionType: 'VOD', ...asset });
    return { post, authorize };
  };

  return { createPlayer, send, ums, control, codeFor, signIn, platformToken, profileHeaders };
};
