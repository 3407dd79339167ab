import { constants, publicEncrypt, randomBytes, webcrypto } from 'node:crypto';
import type { NativeEvents, NativeModules, NativeViews } from '../../src/platform/native';
import type { Belongings } from './belongings';
import type { Film } from './focus/film';

export type Send = <Name extends keyof NativeEvents, Event extends keyof NativeEvents[Name] & string>(
  module: Name,
  event: Event,
  payload: NativeEvents[Name][Event],
) => void;

const { subtle } = webcrypto;
const bytes = (text: string) => Buffer.from(text, 'base64');
const text = (data: ArrayBuffer | Buffer) => Buffer.from(data as ArrayBuffer).toString('base64');
type Use = 'decrypt' | 'encrypt' | 'sign';
const keyOf = (key: string, algorithm: Parameters<typeof subtle.importKey>[2], use: Use) =>
  subtle.importKey('raw', bytes(key), algorithm, false, [use]);

const cryptography: NativeModules['Cryptography'] = {
  randomBytes: (length) => text(randomBytes(length)),
  aesGcmDecrypt: async (key, iv, data) =>
    text(await subtle.decrypt({ name: 'AES-GCM', iv: bytes(iv) }, await keyOf(key, 'AES-GCM', 'decrypt'), bytes(data))),
  aesCbcDecrypt: async (key, iv, data) =>
    text(await subtle.decrypt({ name: 'AES-CBC', iv: bytes(iv) }, await keyOf(key, 'AES-CBC', 'decrypt'), bytes(data))),
  aesCbcEncrypt: async (key, iv, data) =>
    text(await subtle.encrypt({ name: 'AES-CBC', iv: bytes(iv) }, await keyOf(key, 'AES-CBC', 'encrypt'), bytes(data))),
  hmacSha512: async (key, data) =>
    text(await subtle.sign('HMAC', await keyOf(key, { name: 'HMAC', hash: 'SHA-512' }, 'sign'), bytes(data))),
  rsaOaepEncrypt: async (key, data) =>
    text(publicEncrypt({ key, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' }, bytes(data))),
};

/** Answers every call, with nothing where it isn't told more. */
const willing = <Module extends object>(known: Partial<Module>) =>
  new Proxy(known as Module, {
    get: (own, name) => own[name as keyof Module] ?? (name === 'then' ? undefined : async () => null),
  });

/** Players that tell what they're told to tell. */
const players = (send: Send, played: Belongings['played']): NativeModules['KsZorPlayer'] => {
  const films: string[] = [];
  const report = (playerID: number, ...states: string[]) => {
    for (const [turn, state] of states.entries()) {
      const values = [state, state === 'LOADING' ? 'ACTIVE' : 'INACTIVE', 'INACTIVE'] as never;
      setTimeout(
        () => send('KsZorPlayer', 'KsZorPlayerReport', { playerID, callback: 'onStateChanged', values }),
        turn,
      );
    }
  };
  const start = async (player: number) => {
    played.push({ film: films[player - 1], player });
    report(player, 'LOADING', 'LOADED', 'STARTED');
  };
  return willing<NativeModules['KsZorPlayer']>({
    createPlayer: async ({ mediaURL }) => films.push(mediaURL),
    play: start,
    playInline: start,
    pause: async (playerID) => report(playerID, 'PAUSED'),
    getCurrentTimeInWindowMs: async () => 0,
    getCurrentWindowDurationMs: async () => 60_000,
    getAvailableTrackVariants: async () => [],
  });
};

type Device = Pick<Belongings, 'system' | 'secrets' | 'played' | 'opened' | 'tabs'> & {
  settings: Record<string, string>;
  film: Film;
};

/** The native modules of the application, for a device of the tests. */
export const applicationModules = (device: Device, send: Send): Partial<NativeModules> => {
  const { system, settings, secrets, played, opened, tabs, film } = device;
  const films = players(send, played);
  return {
    BuildValueStore: { getConstants: () => settings, getSecureValue: (key) => settings[key] ?? null },
    DeviceInformation: {
      getConstants: () => ({
        uniqueId: 'device-1',
        name: 'Test device',
        model: 'T1',
        appVersion: '1.0.0',
        buildNumber: '1',
        isTablet: false,
      }),
    },
    SecureKeyStore: {
      getItem: async (service, key) => secrets.get(`${service}/${key}`) ?? null,
      setItem: async (service, key, value) => void secrets.set(`${service}/${key}`, value),
      removeItem: async (service, key) => void secrets.delete(`${service}/${key}`),
    },
    Cryptography: cryptography,
    KsNativeUtilsModule: willing({}),
    KsZorAnalytics: willing<NativeModules['KsZorAnalytics']>({ initWithConfig: async () => true }),
    KsZorPlayer: films,
    KsZorPlatformAuthorizer: willing({}),
    KsZorContentAuthorizer: willing<NativeModules['KsZorContentAuthorizer']>({
      authorizePlayback: async ({ mediaID }) => ({ contentID: mediaID, contentURL: mediaID }),
    }),
    KsZorBookmarkService: willing({}),
    PlayerEventEmitter: willing({}),
    ...(system === 'android' && { InAppUpdates: { startUpdate: async (kind) => void opened.push(kind) } }),
    NativePlayerWrapper: willing<NativeModules['NativePlayerWrapper']>({
      play: async (player, isWhole) => {
        film.show(isWhole);
        await films.play(player);
      },
      stop: async () => film.show(false),
      setCustomComponent: async (name, _title, props) => void tabs.push({ name, props }),
    }),
  };
};

/** The application's native views, with the properties and events that the tests need. */
const VIEWS: { [Name in keyof NativeViews]: (keyof NativeViews[Name]['properties'] & string)[] } = {
  AirplayRouteButton: [],
  EPGProgramListView: ['data', 'onItemPress'],
  EPGView: ['props', 'onProgramPress'],
  KsInlinePlaybackView: ['playerID'],
  KsKeyboardTrigger: ['value', 'onTextChange'],
  KsKeyboardView: ['onTextChange', 'onBackPress'],
  KsPlayerMetaDataView: [],
  KsPlayerOverlayView: ['showOverlay'],
  KsZorAirplayView: [],
  KsZorBannerView: [],
  KsZorMediaRouteBtnView: [],
  KsZorPlaybackView: ['playerID'],
  MicrodramaView: [],
  RNCWebView: ['source'],
  RNCatalogView: ['data', 'cardSpacing', 'titleToCarouselSpacing', 'onFocused', 'onItemPress'],
  RNCatalogWrapperView: [],
  RNFocusableElement: ['isDefaultFocusableElement', 'onFocus', 'onPress'],
  RNFocusableWrapperView: ['onWrapperFocus', 'onWrapperBlur', 'onLastElementFocused'],
  RNGridView: ['data', 'columns', 'cardSpacing', 'margin', 'topPadding', 'onFocused', 'onItemPress'],
};

/** How the system describes these views to React Native. */
export const VIEW_CONFIGS = Object.fromEntries(
  Object.entries<string[]>(VIEWS).map(([name, properties]) => [
    name,
    {
      uiViewClassName: name,
      NativeProps: Object.fromEntries(properties.map((property) => [property, 'any'])),
      directEventTypes: Object.fromEntries(
        properties
          .filter((property) => property.startsWith('on'))
          .map((registrationName) => [registrationName.replace('on', 'top'), { registrationName }]),
      ),
    },
  ]),
);
