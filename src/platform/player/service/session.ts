import type { ClientSettings, PlatformSettings } from '../contract/authorization';
import { RefusedCall, type Reply, send } from './requests';

type TokenKind = 'platform' | 'viewer' | 'client';

const json = (body: object) => JSON.stringify(body);
const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The player's own session at the content platform: who plays, on which device. */
class PlayerSession {
  platform?: PlatformSettings;
  client?: ClientSettings;
  bookmarkURL?: string;
  /** Asks the application who is watching. */
  askViewerToken: () => Promise<string> = async () => '';

  private tokens: Partial<Record<TokenKind, Promise<string>>> = {};

  /** Everybody who needs a token while it's being fetched waits for the same one. */
  private token(kind: TokenKind, obtain: () => Promise<string>): Promise<string> {
    const held = this.tokens[kind];
    if (held) return held;
    const asked = obtain();
    this.tokens[kind] = asked;
    asked.catch(() => {
      if (this.tokens[kind] === asked) delete this.tokens[kind];
    });
    return asked;
  }

  private forget(...kinds: TokenKind[]) {
    for (const kind of kinds) delete this.tokens[kind];
  }

  platformToken = () => this.token('platform', () => this.askPlatformToken());

  /** By the application's credentials, unless somebody else lends the token. */
  askPlatformToken = async () => {
    const { endpointURL = '', clientID = '', clientSecret = '', headers } = this.platform ?? {};
    const form = {
      grant_type: 'client_credentials',
      client_id: clientID,
      client_secret: clientSecret,
      audience: 'vantel-service',
    };
    const reply = await send(endpointURL, { method: 'POST', headers, body: new URLSearchParams(form) });
    return text(reply.access_token);
  };

  viewerToken = () => this.token('viewer', () => this.askViewerToken());

  clientToken = () =>
    this.token('client', async () => {
      const { clientRegistrationEndpointURL = '', platformClient } = this.client ?? {};
      return text((await this.post(clientRegistrationEndpointURL, { platformClient }, false)).clientToken);
    });

  /** The viewer may be another one from now on. */
  forgetViewer() {
    this.forget('viewer', 'client');
  }

  private async headers(registered: boolean): Promise<Record<string, string>> {
    const headers: Record<string, string> = {
      'Content-Type': 'application/json',
      ...this.platform?.headers,
      Authorization: `Bearer ${await this.platformToken()}`,
    };
    if (!registered) return headers;
    headers['X-Authorization'] = await this.viewerToken();
    headers['X-Client-Token'] = await this.clientToken();
    return headers;
  }

  /** Sends a request in the viewer's name. Tokens that the service doesn't know any more are renewed once. */
  async request(method: string, url: string, body: object, registered = true, extra?: Record<string, string>) {
    const attempt = async () =>
      send(url, {
        method,
        headers: { ...(await this.headers(registered)), ...extra },
        body: json(body),
        keepalive: true, // what is said while the page closes arrives
      });
    try {
      return await attempt();
    } catch (failure) {
      if (!(failure instanceof RefusedCall) || failure.userInfo.httpStatusCode !== 401) throw failure;
      this.forget('platform', ...(registered ? (['viewer', 'client'] as const) : []));
      return attempt();
    }
  }

  post(url: string, body: object, registered = true, extra?: Record<string, string>): Promise<Reply> {
    return this.request('POST', url, body, registered, extra);
  }
}

export const playerSession = new PlayerSession();
