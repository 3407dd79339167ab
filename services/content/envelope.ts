import { randomUUID } from 'node:crypto';
import type { Services } from '../context';
import { BadRequest } from '../http/readRequest';
import type { Reply } from '../http/router';

const header = (services: Services, code: number, message: string, count?: number) => ({
  code,
  message,
  source: 'local-services',
  system_time: new Date(services.now()).toISOString(),
  tracking_id: randomUUID(),
  count,
});

/** How the content platform answers: a header and the data; `beside` stands next to them. */
export function createEnvelope(services: Services) {
  return {
    ok: (data?: unknown, beside: Record<string, unknown> & { count?: number } = {}): Reply => {
      const { count, ...rest } = beside;
      return { body: { header: header(services, 0, 'OK', count), data, ...rest } };
    },
    /** An answer that arrives but reports a failure. */
    refusal: (code: number, message: string): Reply => ({ body: { header: header(services, code, message) } }),
    /** Ends a request with a status of its own. */
    error: (status: number, message: string) =>
      new BadRequest(message, status, { header: header(services, status, message) }),
  };
}

export type Envelope = ReturnType<typeof createEnvelope>;

const wholeNumber = (text: string | null, fallback: number) => {
  const number = Number(text ?? fallback);
  return Number.isInteger(number) && number >= 0 ? number : fallback;
};

/** One page of a list by `pageNumber` (from 1) and `pageSize`, and the length of the whole list. */
export function page<Item>(items: Item[], query: URLSearchParams, names = ['pageNumber', 'pageSize']) {
  const number = Math.max(1, wholeNumber(query.get(names[0]), 1));
  const size = wholeNumber(query.get(names[1]), 50);
  return { items: items.slice((number - 1) * size, number * size), number, size, count: items.length };
}
