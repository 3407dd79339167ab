import { vi } from 'vitest';

/** A request as the service sees it. */
export interface SeenRequest {
  url: string;
  path: string;
  method: string;
  params: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

export interface FakeReply {
  status?: number;
  body?: unknown;
  /** The connection is lost after the first half of the reply. */
  isCutOff?: boolean;
}

export type Answer = (request: SeenRequest) => FakeReply | Promise<FakeReply>;

async function see(request: Request): Promise<SeenRequest> {
  const { pathname, searchParams } = new URL(request.url);
  const text = await request.text();
  const isJson = request.headers.get('content-type')?.includes('json');
  return {
    url: request.url,
    path: pathname,
    method: request.method,
    params: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
    body: isJson ? JSON.parse(text) : text,
  };
}

const cutOff = (text: string) =>
  new ReadableStream({
    start(stream) {
      stream.enqueue(new TextEncoder().encode(text.slice(0, text.length / 2)));
      stream.error(new TypeError('network error'));
    },
  });

/** Stands in for `fetch`. An `answer` that throws is a lost connection. */
export function fakeService(answer: Answer): { requests: SeenRequest[]; to: (path: string) => SeenRequest[] } {
  const requests: SeenRequest[] = [];
  vi.stubGlobal('fetch', async (request: Request) => {
    const seen = await see(request);
    requests.push(seen);
    const { status = 200, body = {}, isCutOff } = await answer(seen);
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    return new Response(isCutOff ? cutOff(text) : text, { status });
  });
  return { requests, to: (path) => requests.filter((request) => request.path === path) };
}
