import { localSettings } from '../../tools/settings.mts';
import type { Belongings } from './belongings';
import { runBundle } from './engine';
import { Finger } from './finger';
import { Film, type Host } from './focus/film';
import { Remote } from './focus/remote';
import { Keyboard } from './keyboard';
import { applicationModules, type Send, VIEW_CONFIGS } from './modules';
import { silent, systemModules } from './react-native';
import { Surface } from './surface';

type Work = (...details: unknown[]) => void;
type Callable = Record<string, Work>;

export interface Running {
  surface: Surface;
  /** On a phone. */
  finger: Finger;
  /** Of a television. */
  remote?: Remote;
  /** What a module of React Native's own says. */
  emit(event: string, payload?: unknown): void;
  send: Send;
  /** Draws a root component, as the system and native views do. */
  host: Host;
  end(): void;
}

/** Starts the application as the system does, by a link if there is one. */
export function launch(device: Belongings, link?: string): Running {
  const { system, crashes } = device;
  const [width, height] = device.size;
  let isOver = false;
  let roots = 0;
  /** What is called in the script from outside: an error that comes out ends the application. */
  const call = (work: () => void) => {
    if (isOver) return;
    try {
      work();
    } catch (error) {
      crashes.push(error);
    }
  };
  const callable = new Map<string, () => Callable>();
  const emit = (event: string, payload?: unknown) =>
    call(() => callable.get('RCTDeviceEventEmitter')?.().emit(event, payload));

  // A module of iOS sends only what was subscribed to through itself.
  const heard = new Set<string>();
  const send: Send = (module, event, payload) => {
    if (system === 'android' || heard.has(`${module} ${event}`)) emit(event, payload);
  };
  const subscribing = (module: string): Record<string, Work> => ({
    addListener: (event) => void heard.add(`${module} ${event}`),
    removeListeners() {},
  });
  /** What goes to a native module is plain data: a record with functions wouldn't arrive. */
  const crossing =
    (operation: Work): Work =>
    (...details) => {
      call(() => void structuredClone(details));
      return operation(...details);
    };

  const surface = new Surface(width, height, call);
  const keyboard = new Keyboard(surface, system, emit);
  const finger = new Finger(surface, keyboard, system);
  const host: Host = (name, initialProps) => {
    const root = 10 * roots++ + 1; // numbers that no view has
    call(() => callable.get('AppRegistry')?.().runApplication(name, { rootTag: root, initialProps, fabric: true }));
    return { root, close: () => call(() => (world.RN$stopSurface as Work)(root)) };
  };
  const film = new Film(device.tabs, host);
  const remote = device.isTV ? new Remote(system, surface, film, emit, send) : undefined;
  if (!remote) surface.watchers.push(keyboard, finger);
  const ofSystem = { ...systemModules({ ...device, width, height, link, surface, emit }), ...remote?.modules };
  const settings = { ...localSettings(device.services), ...device.settings };
  const own = applicationModules({ ...device, settings, film }, send);
  const moduleOf = (name: string) => {
    const module = own[name as keyof typeof own] as Record<string, Work> | undefined;
    if (!module) return ofSystem[name] ?? null;
    const events = subscribing(name);
    return new Proxy(module, {
      get: (_, operation: string) => events[operation] ?? (module[operation] && crossing(module[operation])),
    });
  };

  const later =
    (set: (work: Work, milliseconds?: number) => NodeJS.Timeout) =>
    (work: Work, milliseconds?: number, ...details: unknown[]) =>
      set(() => call(() => work(...details)), milliseconds);
  const world: Record<string, unknown> = {
    // the engine's
    console: { ...console, log() {} },
    setTimeout: later(setTimeout),
    setInterval: later(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (draw: Work) => setTimeout(() => call(() => draw(performance.now())), 16),
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    atob,
    btoa,
    // what React Native and the animation library find there
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, provide: () => Callable) => callable.set(name, provide),
    RN$handleException: (error: Error) => {
      if (error.name !== 'console.error') crashes.push(error); // a page that gave way to an error counts too
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => VIEW_CONFIGS,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    // tvOS shows no web pages
    __nativeComponentRegistry__hasComponent: (name: string) => !(remote && system === 'ios' && name === 'RNCWebView'),
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: new Proxy({}, { get: (_, name: string) => moduleOf(name) }),
    nativeFabricUIManager: surface.manager,
    nativePerformanceNow: () => performance.now(),
    __reanimatedModuleProxy: silent(),
  };
  runBundle(`out/test/${system}/main.jsbundle`, world);

  host('App', {});
  const end = () => {
    isOver = true;
  };
  return { surface, finger, remote, emit, send, host, end };
}
