import type { IncomingHttpHeaders } from 'node:http';

export interface ServiceRequest {
  method: string;
  path: string;
  /** Values of the ":name" segments, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The parsed JSON or form body; an empty record when there is none. */
  body: Record<string, unknown>;
  /** The body when it was a JSON list. */
  list?: unknown[];
  /** What a handler wants to tell the readers of the request log. */
  notes: Record<string, unknown>;
}

export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  /** A text or bytes go out as they are, everything else as JSON. */
  body?: unknown;
}

export type Handler = (request: ServiceRequest) => Reply | Promise<Reply>;

/** Method and path of each route, for example "GET /content/series/:id/bonus". */
export type Routes = Record<string, Handler>;

interface Route {
  method: string;
  segments: string[];
  handler: Handler;
}

const split = (path: string) => path.split('/').filter(Boolean);

const match = (pattern: string[], segments: string[]) => {
  if (pattern.length !== segments.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of pattern.entries()) {
    if (part.startsWith(':')) params[part.slice(1)] = segments[index];
    else if (part !== segments[index]) return undefined;
  }
  return params;
};

export type Lookup = { handler: Handler; params: Record<string, string> } | 'unknown path' | 'other method';

/** Finds the handler of a request. Routes listed first win, so fixed paths stand before those with parameters. */
export function createRouter(groups: Record<string, Routes>) {
  const routes: Route[] = Object.entries(groups).flatMap(([base, group]) =>
    Object.entries(group).map(([key, handler]) => {
      const [method, path] = key.split(' ');
      return { method, segments: split(base + path), handler };
    }),
  );
  return (asked: string, path: string): Lookup => {
    // Players ask for the head of an answer alone. The server leaves out its body.
    const method = asked === 'HEAD' ? 'GET' : asked;
    const segments = split(path).map(decodeURIComponent);
    let known = false;
    for (const route of routes) {
      const params = match(route.segments, segments);
      if (params && route.method === method) return { handler: route.handler, params };
      known ||= params !== undefined;
    }
    return known ? 'other method' : 'unknown path';
  };
}
