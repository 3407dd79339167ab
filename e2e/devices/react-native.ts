import type { Belongings } from './belongings';
import type { Surface, View } from './surface';

/** A device as React Native sees it. */
type Host = Pick<Belongings, 'system' | 'isTV' | 'storage' | 'opened' | 'spoken'> & {
  width: number;
  height: number;
  /** The link that has started the application. */
  link?: string;
  surface: Surface;
  emit(event: string, payload?: unknown): void;
};

/** Takes every call, and has nothing to say. */
export const silent = (known: object = {}) =>
  new Proxy(known as Record<string | symbol, unknown>, {
    get: (own, name) => own[name] ?? (name === 'then' || name === 'getConstants' ? undefined : () => undefined),
  });

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string };
  responseType: 'text' | 'base64' | 'blob';
}

/** What has come for the script, until it reads that. */
type Blobs = Map<string, Buffer>;

/** The requests of the script, by way of Node's own. */
const networking = ({ system, emit }: Host, blobs: Blobs) => {
  const running = new Map<number, AbortController>();
  let requests = 0;
  const send = async (id: number, { url, data, responseType, ...request }: Request) => {
    const abort = new AbortController();
    running.set(id, abort);
    const body = data?.base64 ? Buffer.from(data.base64, 'base64') : data?.string;
    try {
      const reply = await fetch(url, { ...request, body: body || undefined, signal: abort.signal });
      const bytes = Buffer.from(await reply.arrayBuffer());
      emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), reply.url]);
      if (responseType === 'blob') blobs.set(`reply-${id}`, bytes);
      const data =
        responseType === 'blob'
          ? { blobId: `reply-${id}`, offset: 0, size: bytes.length }
          : bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
      emit('didReceiveNetworkData', [id, data]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      if (!abort.signal.aborted) emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  };
  type Headers = [string, string][];
  return silent({
    abortRequest: (id: number) => running.get(id)?.abort(),
    sendRequest:
      system === 'ios'
        ? (request: Request, take: (id: number) => void) => {
            take(++requests);
            void send(requests, request);
          }
        : (method: string, url: string, id: number, headers: Headers, data: Request['data'], responseType: 'text') =>
            void send(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
  });
};

/** Items of the plain storage, under the names of its databases. */
const asyncStorage = (items: Map<string, string>) => ({
  getValues: async (base: string, keys: string[]) =>
    keys.map((key) => ({ key, value: items.get(`${base}/${key}`) ?? null })),
  setValues: async (base: string, values: { key: string; value: string }[]) => {
    for (const { key, value } of values) items.set(`${base}/${key}`, value);
    return values;
  },
  removeValues: async (base: string, keys: string[]) => {
    for (const key of keys) items.delete(`${base}/${key}`);
  },
  legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, items.get(key) ?? null]),
  legacy_multiSet: async (values: [string, string][]) => {
    for (const [key, value] of values) items.set(key, value);
  },
  legacy_multiRemove: async (keys: string[]) => {
    for (const key of keys) items.delete(key);
  },
});

/** The native side of React Native itself and of the libraries, as far as the application comes. */
export const systemModules = (host: Host): Record<string, object> => {
  const { system, isTV, width, height, surface, opened, spoken } = host;
  const screen = { width, height, scale: 2, fontScale: 1 };
  const pixels = { ...screen, width: width * 2, height: height * 2, densityDpi: 320 };
  const constants = (values: object) => ({ getConstants: () => values });
  const blobs: Blobs = new Map();
  const links = silent({
    getInitialURL: async () => host.link ?? null,
    canOpenURL: async () => true,
    openURL: async (url: string) => void opened.push(url),
  });
  const timesOut = (frames?: unknown[]) => (frames?.length ?? 3) * 16;
  const animations = silent({
    queueAndExecuteBatchedOperations: null,
    startAnimatingNode: (
      _id: number,
      _node: number,
      config: { frames?: unknown[]; iterations?: number; toValue?: number },
      end: Function,
    ) => {
      const result = { finished: true, value: config.toValue };
      if (config.iterations !== -1) setTimeout(() => end(result), timesOut(config.frames));
    },
  });
  return {
    PlatformConstants: constants(
      system === 'android'
        ? { Version: 34, Release: '14', uiMode: isTV ? 'tv' : 'normal', reactNativeVersion: {} }
        : { osVersion: '18.1', interfaceIdiom: isTV ? 'tv' : 'phone', reactNativeVersion: {} },
    ),
    DeviceInfo: constants({
      Dimensions: { window: screen, screen, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
    AppState: silent({ ...constants({ initialAppState: 'active' }), getCurrentAppState: () => {} }),
    SourceCode: constants({ scriptURL: 'file://main.jsbundle' }),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    StatusBarManager: silent(constants({ HEIGHT: 24 })),
    // Viewers take what the last button offers.
    AlertManager: {
      alertWithArgs: ({ buttons }: { buttons: object[] }, answer: (button: string) => void) =>
        answer(Object.keys(buttons.at(-1) ?? {})[0]),
    },
    Networking: networking(host, blobs),
    BlobModule: silent({ ...constants({}), release: (id: string) => void blobs.delete(id) }),
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => blobs.get(blobId)?.toString() ?? '' },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    ImageLoader: silent({
      getSize: async () => (system === 'ios' ? [320, 180] : { width: 320, height: 180 }),
      prefetchImage: async () => true,
    }),
    IntentAndroid: links,
    LinkingManager: links,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (act: (deadline: object) => void) =>
        setTimeout(() => act({ didTimeout: false, timeRemaining: () => 20 })),
      cancelIdleCallback: clearTimeout,
    },
    NativeDOMCxx: silent({
      isConnected: ({ tag }: View) => surface.views.some((view) => view.tag === tag),
      measure: surface.manager.measure,
      measureInWindow: surface.manager.measureInWindow,
      measureLayout: surface.manager.measureLayout,
      getBoundingClientRect: (view: View) => surface.manager.getBoundingClientRect(view),
    }),
    NativeReactNativeFeatureFlagsCxx: silent(),
    RNAsyncStorage: asyncStorage(host.storage),
    RNGestureHandlerModule: silent({ installUIRuntimeBindings: () => true }),
    KeyboardObserver: silent(),
    AccessibilityInfo: silent({ announceForAccessibility: (text: string) => void spoken.push(text) }),
    AccessibilityManager: silent({ announceForAccessibilityWithOptions: (text: string) => void spoken.push(text) }),
  };
};
