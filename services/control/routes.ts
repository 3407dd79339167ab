import { z } from 'zod/mini';
import type { Library } from '../content/library';
import type { Services } from '../context';
import { BadRequest } from '../http/readRequest';
import type { Routes } from '../http/router';
import { settingsSchema } from '../settings';

const changes = z.partial(settingsSchema);

const YEAR_SECONDS = 365 * 86_400;
const distance = z.number().check(z.minimum(-YEAR_SECONDS), z.maximum(YEAR_SECONDS));
const eventMove = z.strictObject({ id: z.string(), startsInSeconds: distance, seconds: distance });
const accountChange = z.strictObject({ passes: z.array(z.enum(['premium', 'sport'])) });

/** Passes on what the function gives; input of the wrong form becomes an answer that names the member. */
function checked<T>(read: () => T): T {
  try {
    return read();
  } catch (error) {
    throw error instanceof z.core.$ZodError ? new BadRequest(z.prettifyError(error)) : error;
  }
}

/** The addresses by which tests and developers steer and watch the program. */
export const controlRoutes = (services: Services, library: Library, reset: () => void): Routes => {
  const accountOf = (email: string) => {
    const account = services.state.accounts.byEmail(email);
    if (!account) throw new BadRequest('No such account', 404);
    return account;
  };
  return {
    'POST /reset': () => {
      reset();
      return { status: 204 };
    },

    'GET /settings': () => ({ body: services.settings }),
    'POST /settings': ({ body }) => {
      services.settings = { ...services.settings, ...checked(() => changes.parse(body)) };
      return { body: services.settings };
    },

    // What a mailbox would hold.
    'GET /otp/:email': ({ params }) => {
      const code = services.state.codes.last(params.email.toLowerCase());
      if (!code) throw new BadRequest('No code was sent to this address', 404);
      return { body: { code } };
    },
    // What a viewer does on the page that a television's code leads to.
    'POST /activate': ({ body }) => {
      const { activations, accounts } = services.state;
      const waiting = [...activations.values()].find(({ code }) => code === body.code);
      const account = accounts.byEmail(String(body.email));
      if (!waiting || !account)
        throw new BadRequest('Give the "code" that a device shows and the "email" of an account', 404);
      waiting.accountId = account.id;
      return { status: 204 };
    },

    // Lets a live event begin and end when somebody can watch it.
    'POST /event': ({ body }) => {
      const { id, startsInSeconds, seconds } = checked(() => eventMove.parse(body));
      if (!library.event(id)) throw new BadRequest('No such live event', 404);
      // recordings are named by whole seconds
      const start = Math.round(services.now() / 1000 + startsInSeconds) * 1000;
      services.state.movedEvents.set(id, { start, length: seconds * 1000 });
      return { status: 204 };
    },

    // What the service knows of an account, and what a viewer does on the web site: buying or giving up a pass.
    'GET /account/:email': ({ params }) => ({ body: accountOf(params.email) }),
    'POST /account/:email': ({ params, body }) => {
      const account = accountOf(params.email);
      Object.assign(
        account,
        checked(() => accountChange.parse(body)),
      );
      return { body: account };
    },

    'GET /requests': ({ query }) => ({ body: services.requests.list(query.get('path') ?? '') }),
    'DELETE /requests': () => {
      services.requests.clear();
      return { status: 204 };
    },

    'GET /fail': () => ({ body: services.failures.list() }),
    'POST /fail': ({ body }) => ({ body: checked(() => services.failures.add(body)) }),
    'DELETE /fail': () => {
      services.failures.clear();
      return { status: 204 };
    },

    'GET /streams': () => ({ body: services.state.streams.open(services.settings.beatSeconds * 1000) }),

    'GET /ads': () => ({ body: services.state.adReports }),

    'GET /events': () => ({ body: services.state.events }),
    'POST /events': ({ body, list }) => {
      services.state.events.push(...(list ?? [body]));
      return { status: 204 };
    },
    'DELETE /events': () => {
      services.state.events = [];
      return { status: 204 };
    },
  };
};
