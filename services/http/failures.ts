import { z } from 'zod/mini';
import type { ServiceRequest } from './router';

const switchSchema = z.strictObject({
  /** Path of the requests that fail; "*" stands for any text. */
  path: z.string(),
  method: z.optional(z.string()),
  /** Query or body members that a request must have, for example {"pageNumber": "2"}. */
  match: z.optional(z.record(z.string(), z.union([z.string(), z.number(), z.boolean()]))),
  /** Without a status the request is answered as usual, after the delay. */
  status: z.optional(z.int().check(z.minimum(200), z.maximum(599))),
  body: z.optional(z.unknown()),
  delayMs: z.optional(z.int().check(z.minimum(0), z.maximum(600_000))),
  /** Cuts the connection in place of an answer. */
  drop: z.optional(z.boolean()),
  /** How many requests fail; all of them when absent. */
  count: z.optional(z.int().check(z.minimum(1))),
});

export type FailureSwitch = z.infer<typeof switchSchema>;

const pathPattern = (path: string) =>
  new RegExp(
    `^${path
      .split('*')
      .map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  );

const has = (request: ServiceRequest, name: string, value: unknown) =>
  request.query.get(name) === String(value) || String(request.body[name]) === String(value);

/** The failures that tests have ordered, newest first. */
export class Failures {
  private switches: FailureSwitch[] = [];

  add(input: unknown): FailureSwitch {
    const added = switchSchema.parse(input);
    this.switches.unshift(added);
    return added;
  }

  list = () => this.switches;

  clear() {
    this.switches = [];
  }

  /** The switch that applies to a request, counted as used. */
  take(request: ServiceRequest): FailureSwitch | undefined {
    const found = this.switches.find(
      ({ path, method, match = {} }) =>
        pathPattern(path).test(request.path) &&
        (!method || method.toUpperCase() === request.method) &&
        Object.entries(match).every(([name, value]) => has(request, name, value)),
    );
    if (found?.count !== undefined) {
      found.count -= 1;
      if (found.count === 0) this.switches = this.switches.filter((entry) => entry !== found);
    }
    return found;
  }
}
