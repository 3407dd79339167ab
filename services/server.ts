import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { adRoutes } from './ads/routes';
import { configRoutes } from './config/routes';
import { issuePlatformToken } from './content/accessRoutes';
import { createLibrary } from './content/library';
import { contentRoutes } from './content/routes';
import type { Services } from './context';
import { controlRoutes } from './control/routes';
import { Failures } from './http/failures';
import { createListener } from './http/listener';
import { RequestLog } from './http/requestLog';
import { createRouter } from './http/router';
import { imageRoutes } from './images/routes';
import { mediaRoutes } from './media/routes';
import { pageRoutes } from './pages';
import { playerRoutes } from './player/routes';
import { startSettings } from './settings';
import { createState } from './state';
import { umsRoutes } from './ums/routes';

export interface ServicesOptions {
  /** 0, the default, takes a free port. */
  port?: number;
  /** Answer the launch configuration in plain text from the start. */
  plainConfig?: boolean;
  /** The address that clients use when it isn't this machine's own, for example from a device in the same network. */
  publicUrl?: string;
  /** Print nothing. */
  quiet?: boolean;
}

export interface RunningServices {
  url: string;
  port: number;
  close(): Promise<void>;
}

/** Starts the local services with fresh state. */
export async function startServices(options: ServicesOptions = {}): Promise<RunningServices> {
  const { port: wantedPort = 0, plainConfig, publicUrl, quiet } = options;
  // Clients close connections that nobody needs. From here that could meet a request that is just on its way.
  const server = createServer({ keepAliveTimeout: 0 });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    // Only this machine may connect, unless clients elsewhere were given an address.
    server.listen({ port: wantedPort, host: publicUrl ? undefined : '127.0.0.1' }, resolve);
  });
  const { port } = server.address() as AddressInfo;

  const services = {
    url: (publicUrl ?? `http://localhost:${port}`).replace(/\/$/, ''),
    requests: new RequestLog(),
    failures: new Failures(),
    now: () => Date.now() + services.settings.clockOffsetMs,
    print: (line) => {
      if (!quiet) console.log(line);
    },
  } as Services;
  // The start is the first reset, so that both give the same.
  const reset = () => {
    services.settings = startSettings(plainConfig);
    services.state = createState(services.now);
    services.startedAt = Date.now();
    services.requests.clear();
    services.failures.clear();
  };
  reset();

  const library = createLibrary(services);
  server.on(
    'request',
    createListener({
      lookup: createRouter({
        '/_control': controlRoutes(services, library, reset),
        '/config': configRoutes(services),
        '/oauth': { 'POST /token': ({ body }) => issuePlatformToken(services, body) },
        '/cp': contentRoutes(services, library),
        '/ums': umsRoutes(services),
        '/img': imageRoutes(library, services),
        '/media': mediaRoutes(services),
        '/ads': adRoutes(services, library),
        '/player': playerRoutes(services, library),
        '': pageRoutes(services),
        '/store': { 'GET /version': () => ({ body: { version: services.settings.newestVersion } }) },
      }),
      log: services.requests,
      failures: services.failures,
      now: services.now,
      url: services.url,
      print: services.print,
    }),
  );

  return {
    url: services.url,
    port,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
