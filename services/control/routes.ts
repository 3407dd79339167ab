import { z } from 'zod/mini';
import type { Services } from '../context';
import { BadRequest } from '../http/readRequest';
import type { Routes } from '../http/router';
import { settingsSchema } from '../settings';

const changes = z.partial(settingsSchema);

/** Passes on what the function gives; input of the wrong form becomes an answer that names the member. */
function checked<T>(read: () => T): T {
  try {
    return read();
  } catch (error) {
    throw error instanceof z.core.$ZodError ? new BadRequest(z.prettifyError(error)) : error;
  }
}

/** The addresses by which tests and developers steer and watch the program. */
export const controlRoutes = (services: Services, reset: () => void): Routes => ({
  'POST /reset': () => {
    reset();
    return { status: 204 };
  },

  'GET /settings': () => ({ body: services.settings }),
  'POST /settings': ({ body }) => {
    services.settings = { ...services.settings, ...checked(() => changes.parse(body)) };
    return { body: services.settings };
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

  'GET /events': () => ({ body: services.events }),
  'POST /events': ({ body, list }) => {
    services.events.push(...(list ?? [body]));
    return { status: 204 };
  },
  'DELETE /events': () => {
    services.events = [];
    return { status: 204 };
  },
});
