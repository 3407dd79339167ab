import { getApiDeviceType, getAppStoreType, withinTimeLimit } from '../../utils';
import { encryptSessionKeyForHeader, generateSessionKeyHex } from './session-key';

/** How a request asks for an encrypted answer. */
export interface SecureHandshakeConfig {
  enabled: boolean;
  /** The service's public key, or the address where it's found. */
  rsaPublicKeyPem?: string;
  rsaPublicKeyUrl?: string;
  contentEncryption?: string;
}

interface LaunchQuestion {
  /** Base address of the service. */
  appConfigUrl: string;
  device?: string;
  client?: string;
}

/** All that decides the answer of the configuration service. */
export interface LaunchRequest extends LaunchQuestion {
  secureHandshake: SecureHandshakeConfig;
}

type Failure =
  | { status: number; data: unknown }
  | { status: 'FETCH_ERROR' | 'TIMEOUT_ERROR'; error: string }
  | { status: 'PARSING_ERROR'; originalStatus: number; data: string; error: string };

export interface LaunchReply {
  data?: unknown;
  error?: Failure;
  /** Opens an encrypted answer. */
  sessionKey?: string;
  /** Why the service was asked for a plain one. */
  handshakeFailure?: unknown;
}

const TIME_LIMIT_MS = 30_000;
const appConfigEndpoints = { APP_CONFIG: { url: '/launch/config', method: 'get' } } as const;

const readText = async (url: string, ownHeaders?: Record<string, string>) => {
  const headers = { 'X-Device-Type': getApiDeviceType(), 'X-App-Store-Type': getAppStoreType(), ...ownHeaders };
  const reply = await fetch(new Request(url, { headers }));
  return { isAccepted: reply.ok, status: reply.status, text: await reply.text() };
};

async function findPublicKey({ rsaPublicKeyPem, rsaPublicKeyUrl }: SecureHandshakeConfig): Promise<string> {
  if (rsaPublicKeyPem) return rsaPublicKeyPem;
  if (!rsaPublicKeyUrl) throw new Error('Secure handshake is enabled but no RSA public key source was configured');
  const reply = await withinTimeLimit(readText(rsaPublicKeyUrl), TIME_LIMIT_MS).catch(() => undefined);
  if (!reply?.isAccepted) throw new Error('Failed to fetch RSA public key from config service');
  if (!reply.text.includes('-----BEGIN PUBLIC KEY-----')) {
    throw new Error('RSA public key payload is not a valid PEM document');
  }
  return reply.text;
}

interface Handshake {
  sessionKey?: string;
  /** The session key as the service can read it. */
  header?: string;
  handshakeFailure?: unknown;
}

/** A handshake that fails is left out: a service that allows it then answers in plain text. */
async function shakeHands(config: SecureHandshakeConfig): Promise<Handshake> {
  const handshake: Handshake = {};
  if (!config.enabled) return handshake;
  try {
    const publicKey = await findPublicKey(config);
    handshake.sessionKey = generateSessionKeyHex(config.contentEncryption);
    handshake.header = await encryptSessionKeyForHeader(handshake.sessionKey, publicKey);
  } catch (failure) {
    handshake.handshakeFailure = failure;
  }
  return handshake;
}

const addressOf = ({ appConfigUrl, device, client }: LaunchRequest) => {
  const given = Object.entries({ device, client }).filter((entry): entry is [string, string] => entry[1] !== undefined);
  return `${appConfigUrl}${appConfigEndpoints.APP_CONFIG.url}?${new URLSearchParams(given)}`;
};

async function askService(url: string, header?: string): Promise<Pick<LaunchReply, 'data' | 'error'>> {
  let reply: Awaited<ReturnType<typeof readText>> | undefined;
  try {
    reply = await withinTimeLimit(readText(url, header ? { 'X-Session-Key': header } : undefined), TIME_LIMIT_MS);
  } catch (error) {
    return { error: { status: 'FETCH_ERROR', error: String(error) } };
  }
  if (!reply) return { error: { status: 'TIMEOUT_ERROR', error: 'The configuration service has no answer' } };
  const { isAccepted, status, text } = reply;
  try {
    const data: unknown = JSON.parse(text || 'null');
    return isAccepted ? { data } : { error: { status, data } };
  } catch (error) {
    // The page of a proxy or gateway: its status still tells what happened.
    if (!isAccepted) return { error: { status, data: undefined } };
    return { error: { status: 'PARSING_ERROR', originalStatus: status, data: text, error: String(error) } };
  }
}

async function send(request: LaunchRequest, handshake = shakeHands(request.secureHandshake)): Promise<LaunchReply> {
  const { header, ...reply } = await handshake;
  return { ...reply, ...(await askService(addressOf(request), header)) };
}

const nameOf = (request: LaunchRequest) => JSON.stringify([addressOf(request), request.secureHandshake]);
let early: { name: string; reply: Promise<LaunchReply> } | undefined;
let isAwaited = false;

/**
 * Sends a request that the application will make as soon as it's there. The service's key is fetched while the question is
 * still being found out.
 */
export const askEarly = (secureHandshake: SecureHandshakeConfig, question: Promise<LaunchQuestion>): void => {
  const handshake = shakeHands(secureHandshake);
  void question.then((found) => {
    if (isAwaited) return; // found out too late: the application has asked by itself
    const request = { ...found, secureHandshake };
    early = { name: nameOf(request), reply: send(request, handshake) };
  });
};

/** Asks for the configuration, unless the same request is on its way already. Never rejects. */
export const askForConfiguration = async (request: LaunchRequest): Promise<LaunchReply> => {
  const sent = early;
  early = undefined;
  isAwaited = true;
  return sent?.name === nameOf(request) ? sent.reply : send(request);
};
