import { moduleEvents } from '../../native';
import type { CastConfig, PlatformClient } from '../contract/authorization';
import { latestPlayer } from '../players';
import { playerSession } from '../service/session';
import { type PresentationConnection, requestDisplay } from './presentation';
import { Wire } from './wire';

const STATES = ['NO_DEVICES_AVAILABLE', 'NOT_CONNECTED', 'CONNECTING', 'CONNECTED'] as const;
type State = (typeof STATES)[number];

const session = moduleEvents('KsZorCastAuthorizer');

/** The page's connection to another display. */
class CastSender {
  private readonly request = requestDisplay();
  private hasDisplays = false;
  private state: State = 'NO_DEVICES_AVAILABLE';
  private wire?: Wire;

  /** Done when it's known whether there's a display. */
  readonly found = this.follow();

  private async follow() {
    const availability = await this.request?.getAvailability().catch(() => undefined);
    if (!availability) return;
    const note = () => {
      this.hasDisplays = availability.value;
      if (!this.wire) this.to(this.idleState);
    };
    availability.addEventListener('change', note);
    note();
  }

  private get idleState(): State {
    return this.hasDisplays ? 'NOT_CONNECTED' : 'NO_DEVICES_AVAILABLE';
  }
  private to(state: State) {
    if (state === this.state) return;
    this.state = state;
    moduleEvents('Cast').emit('onCastStateChanged', { castState: STATES.indexOf(state) });
  }

  /** Lets the viewer choose a display, and connects. */
  connect = async () => {
    if (!this.request || this.wire) return;
    const connection = await this.request.start();
    this.to('CONNECTING');
    const begin = () => this.begin(connection);
    if (connection.state === 'connected') begin();
    else connection.addEventListener('connect', begin, { once: true });
    for (const end of ['close', 'terminate']) connection.addEventListener(end, this.end, { once: true });
  };

  private begin(connection: PresentationConnection) {
    this.wire = new Wire(connection, {
      platformToken: () => playerSession.platformToken(),
      viewerToken: () => playerSession.viewerToken(),
      report: session.emit,
    });
    this.to('CONNECTED');
    session.emit('castSessionStarted', { castDeviceID: connection.id });
  }

  private end = () => {
    const wasConnected = !!this.wire;
    this.wire = undefined;
    this.to(this.idleState);
    if (wasConnected) session.emit('castSessionEnded');
  };

  isConnected = () => !!this.wire;
  describe = () => ({ castState: STATES.indexOf(this.state), castStateDescription: this.state });
  /** The browser's own list finds the displays, and some only then. */
  canConnect = () => !!this.request;

  call(name: string, ...values: unknown[]) {
    if (!this.wire) throw new Error('No display is connected');
    return this.wire.call(name, ...values);
  }
}

let made: CastSender | undefined;
const sender = () => {
  made ??= new CastSender();
  return made;
};

/** Whether this browser can show films elsewhere at all. */
export const canCast = (): boolean => sender().canConnect();

/** The application's module for cast displays. The browser has controls of its own for what they show. */
export const castModule = () => ({
  getCastState: async () => {
    await sender().found;
    return sender().describe();
  },
  isChromeCastButtonAvailable: async () => canCast(),
  showCastDevicePicker: () => sender().connect(),
  isConnected: async () => sender().isConnected(),
});

interface UserData {
  castDeviceID: string;
  platformClient: PlatformClient;
}

/** The player library's module for what a display plays. */
export const castAuthorizer = () => {
  let isConfigured = false;
  return {
    isConfigured: async () => isConfigured,
    initWithConfig: async () => {
      isConfigured = true;
    },
    getCastState: async () => (sender().isConnected() ? 'Connected' : 'NotConnected'),
    attachListener: async () => {},
    detachListener: async () => {},
    /** The display watches in the viewer's name, as this device. */
    authorizeUserData: async ({ platformClient }: UserData) => {
      await sender().call('authorize', { ...playerSession.client, platformClient });
      session.emit('castSessionDeviceRegSuccess');
    },
    castMedia: async (config: CastConfig, headers?: Record<string, string>) => {
      // What plays here goes on there, with the same place to keep and the same beats.
      const local = latestPlayer()?.config;
      const { bookmarkConfig, heartbeatConfig } = local?.contentID === config.mediaID ? local : {};
      await sender().call('play', config, headers, { bookmarkConfig, heartbeatConfig });
    },
    showExpandedControls: async () => {},
  };
};
