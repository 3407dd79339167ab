/*
 * Turns an incoming HTTP message into an answer. Cross-origin headers are set first, then the
 * request is read and goes one of two ways. Control calls are checked for their origin and handled
 * directly; the others are entered in the log, pass the ordered failures and only then reach their
 * handler. Errors become replies on the way, and 'dropped' travels back in place of a reply when
 * the connection is to be cut.
 */
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import type { Failures } from './failures';
import { BadRequest, readRequest } from './readRequest';
import type { RequestLog } from './requestLog';
import type { Lookup, Reply, ServiceRequest } from './router';

interface Parts {
  lookup: (method: string, path: string) => Lookup;
  log: RequestLog;
  failures: Failures;
  now: () => number;
  /** The address that clients use. */
  url: string;
  print: (line: string) => void;
}

/** Every origin may ask, with whatever headers it announces: the client runs on other ports and on devices. */
const corsHeaders = (incoming: IncomingMessage) => ({
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Allow-Headers': incoming.headers['access-control-request-headers'] ?? '*',
  'Access-Control-Expose-Headers': '*',
  'Access-Control-Max-Age': '600',
  'Cross-Origin-Resource-Policy': 'cross-origin',
});

/** A shorter text travels no faster when it's compressed. */
const COMPRESSED_FROM = 1000;

const send = (response: ServerResponse, { status = 200, headers, body }: Reply, canUnzip: boolean) => {
  const raw = typeof body === 'string' || ArrayBuffer.isView(body);
  const content = body === undefined || raw ? (body as string | undefined) : JSON.stringify(body);
  // Only text is zipped, never bytes. When the client accepts gzip, 999 characters go out plain
  // and 1000 zipped.
  const isZipped = canUnzip && typeof content === 'string' && content.length >= COMPRESSED_FROM;
  response.writeHead(status, {
    'Content-Type': raw ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
    Vary: 'Accept-Encoding',
    ...(isZipped && { 'Content-Encoding': 'gzip' }),
    ...headers,
  });
  response.end(isZipped ? gzipSync(content) : content);
};

// Calls by which tests steer and watch the program neither fail on order nor fill the log they read.
const isControl = (path: string) => path.startsWith('/_control');

export function createListener({ lookup, log, failures, now, url, print }: Parts): RequestListener {
  // A BadRequest is an expected answer and isn't printed. Anything else is printed, with its stack
  // if it has one, while the client gets only a general message.
  const errorReply = (error: unknown): Reply => {
    if (error instanceof BadRequest) return { status: error.status, body: error.body };
    print(error instanceof Error ? (error.stack ?? error.message) : String(error));
    return { status: 500, body: { message: 'The local services failed, see their log' } };
  };

  const answer = async (request: ServiceRequest): Promise<Reply> => {
    const found = lookup(request.method, request.path);
    if (found === 'unknown path') return { status: 404, body: { message: `Nothing is served at ${request.path}` } };
    if (found === 'other method') return { status: 405, body: { message: `No ${request.method} here` } };
    request.params = found.params;
    try {
      // The await keeps a rejected handler inside this try. Without it the error would skip the
      // remaining steps of answerClient, and the log entry would never get a status.
      return await found.handler(request);
    } catch (error) {
      return errorReply(error);
    }
  };

  const answerOrFail = async (request: ServiceRequest): Promise<Reply | 'dropped'> => {
    const failure = failures.take(request);
    // The wait comes before the choice, so it also delays a cut connection or an ordered answer. A
    // switch with a delayMs of 500 and nothing else waits half a second and then goes on to the
    // real handler.
    if (failure?.delayMs) await new Promise((resolve) => setTimeout(resolve, failure.delayMs));
    if (failure?.drop) return 'dropped';
    // A body without a status counts too; send then uses 200.
    if (failure && (failure.status || 'body' in failure)) return { status: failure.status, body: failure.body };
    return answer(request);
  };

  const answerClient = async (request: ServiceRequest): Promise<Reply | 'dropped'> => {
    const entry = log.add(request, now());
    const reply = await answerOrFail(request);
    // The log holds this same object, so its readers see the status once the answer is known.
    entry.status = reply === 'dropped' ? reply : (reply.status ?? 200);
    // A film's pieces come every few seconds; among them nobody would find a line that matters.
    const isRoutine = request.path.startsWith('/media/') && reply !== 'dropped' && (reply.status ?? 200) < 400;
    if (!isRoutine) print(`${request.method} ${request.path} ${entry.status}`);
    return reply;
  };

  /** Any page that is open in a developer's browser can send requests. Only those of our own hosts may steer. */
  const hosts = ['localhost', '127.0.0.1', '[::1]', new URL(url).hostname];
  const answerControl = async (request: ServiceRequest): Promise<Reply> => {
    const { origin } = request.headers;
    // Requests without an Origin header pass. Only the host name counts, not the port; an origin
    // that can't be parsed, such as "null", gets 403.
    const isOurs = !origin || (URL.canParse(origin) && hosts.includes(new URL(origin).hostname));
    return isOurs ? answer(request) : { status: 403, body: { message: `Not for pages of ${origin}` } };
  };

  return async (incoming, response) => {
    for (const [name, value] of Object.entries(corsHeaders(incoming))) response.setHeader(name, value);
    if (incoming.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    // The catch turns what fails while reading, such as a body that's too large, into a reply;
    // such a request has no log entry.
    const reply = await readRequest(incoming)
      .then((request) => (isControl(request.path) ? answerControl(request) : answerClient(request)))
      .catch(errorReply);
    if (reply === 'dropped') incoming.socket.destroy();
    else if (!response.destroyed) send(response, reply, /\bgzip\b/.test(String(incoming.headers['accept-encoding'])));
  };
}
