// A phone's line: HTTP/2 over TLS, compressed, with the delay and the width of a weak network. All connections share it.
import { createHash, X509Certificate } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { request as ask, type IncomingHttpHeaders } from 'node:http';
import { createSecureServer, type ServerHttp2Stream } from 'node:http2';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/**
 * Carries a browser's traffic to a plain HTTP server on this machine, and slows it on request.
 * Bytes go through a relay port to a TLS front that speaks HTTP/2, and from there as an ordinary
 * request to the plain server; the answer is gathered whole and returns the same way. Downward
 * bytes of all connections wait for one sending loop and so share its width, while upward bytes
 * are only delayed. The switch is read at each step, so open connections follow it too.
 */
const ROUND_TRIP_MS = 150;
/**
 * Kilobits a second are also bits a millisecond: a full piece of 2,800 bytes takes 22,400 / 1,600
 * = 14 ms.
 */
const KBITS_A_SECOND = 1600;
const PIECE_BYTES = 2800;
/** A sender has no more than this on its way. */
const WINDOW_BYTES = 60_000;

// Its key is no secret: it proves to a browser started for it that this machine is "localhost".
const pem = readFileSync(join(import.meta.dirname, 'localhost.pem'));
/**
 * The browser's flag compares a hash of the public key in this encoding, not of the certificate,
 * so a new certificate with the same key would still match.
 */
const ownKey = new X509Certificate(pem).publicKey.export({ type: 'spki', format: 'der' });
/** Lets a browser trust the line's certificate, and so keep what comes through it. */
export const TRUST = `--ignore-certificate-errors-spki-list=${createHash('sha256').update(ownKey).digest('base64')}`;

export interface Passed {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: string;
}

/**
 * What one connection still has to send down. `size` is the sum of the lengths in `pieces` and has
 * to change with them, for it decides when `from` rests.
 */
interface Queue {
  from: Socket;
  to: Socket;
  pieces: Buffer[];
  size: number;
}

export function layLine() {
  const queues: Queue[] = [];
  const passed: Passed[] = [];
  let isNarrow = false;
  let isSending = false;
  let turn = 0;

  const after = (ms: number, act: () => void) => (isNarrow ? setTimeout(act, ms) : act());
  const sendNext = () => {
    const waiting = queues.filter(({ pieces }) => pieces.length > 0);
    isSending = waiting.length > 0;
    if (!isSending) return;
    // Connections with something waiting take turns, a piece each, so a large download can't hold
    // up a small one.
    const queue = waiting[turn++ % waiting.length];
    const piece = queue.pieces.shift() as Buffer;
    queue.size -= piece.length;
    if (queue.size < WINDOW_BYTES / 2) queue.from.resume();
    after(ROUND_TRIP_MS / 2, () => queue.to.writable && queue.to.write(piece));
    // Only the width holds up the next piece. The delay above runs beside it, so several pieces
    // can be on their way at once.
    if (isNarrow) setTimeout(sendNext, (piece.length * 8) / KBITS_A_SECOND);
    else setImmediate(sendNext);
  };

  /** Leads to a port of this machine through the line. */
  const relay = createRelay((client, port) => {
    const target = connect(port, '127.0.0.1');
    const queue: Queue = { from: target, to: client, pieces: [], size: 0 };
    queues.push(queue);
    // Opening a connection costs a round trip. Data that comes 20 ms after the start waits 75 +
    // 130 = 205 ms; after the first 150 ms it's just 75.
    const greeted = isNarrow ? Date.now() + ROUND_TRIP_MS : 0;
    client.on('data', (data) => {
      const wait = ROUND_TRIP_MS / 2 + Math.max(0, greeted - Date.now());
      after(wait, () => target.writable && target.write(data));
    });
    target.on('data', (data: Buffer) => {
      for (let at = 0; at < data.length; at += PIECE_BYTES) queue.pieces.push(data.subarray(at, at + PIECE_BYTES));
      queue.size += data.length;
      // Reading stops above 60,000 waiting bytes and goes on below 30,000, so the socket doesn't
      // flip with each piece.
      if (queue.size > WINDOW_BYTES) target.pause();
      // A second loop beside a running one would double the width.
      if (!isSending) sendNext();
    });
    for (const socket of [client, target]) {
      socket.setNoDelay();
      socket.on('error', () => socket.destroy());
      socket.on('close', () => {
        client.destroy();
        target.destroy();
        // Both sockets close, so this runs twice. Without the check, the second run would splice
        // at -1 and drop another connection's queue.
        if (queues.includes(queue)) queues.splice(queues.indexOf(queue), 1);
      });
    }
  });

  return {
    /** A port that nobody has taken. */
    findPort: async () => {
      const server = createServer();
      const port = await listen(server);
      await new Promise((done) => server.close(done));
      return port;
    },
    /** What the pages have asked for since the line became narrow. */
    passed,
    setNarrow: (narrow: boolean) => {
      isNarrow = narrow;
      // Emptied in place, since callers hold this same array.
      if (narrow) passed.length = 0;
    },
    /** Puts a plain server behind the line, and answers with its address there. */
    publish: async (port: number) => {
      const front = createSecureServer({ key: pem, cert: pem });
      front.on('stream', (stream, { ':path': path = '/', ':method': method = 'GET', ...headers }) => {
        const own = Object.entries(headers).filter(([name]) => !name.startsWith(':')) as [string, string][];
        const parts: Buffer[] = [];
        stream.on('error', () => stream.destroy());
        stream.on('data', (part: Buffer) => parts.push(part));
        stream.on('end', () => {
          const body = Buffer.concat(parts);
          if (isNarrow)
            passed.push({ url: address + path, method, headers: Object.fromEntries(own), body: String(body) });
          const forwarded = { ...Object.fromEntries(own), host: 'localhost' };
          ask({ port, host: '127.0.0.1', method, path, headers: forwarded, agent: false }, (reply) => {
            const answer: Buffer[] = [];
            reply.on('data', (part: Buffer) => answer.push(part));
            reply.on('end', () => {
              const kept = path.startsWith('/assets/') ? { 'cache-control': 'max-age=31536000, immutable' } : {};
              respond(stream, reply.statusCode, { ...reply.headers, ...kept }, Buffer.concat(answer));
            });
          })
            .on('error', () => stream.destroy())
            .end(body);
        });
      });
      // The address names the relay's port, not the front's, or requests would bypass the narrow
      // part.
      const address = `https://localhost:${await relay(await listen(front))}`;
      return address;
    },
  };
}

const listen = (server: { listen: (port: number, host: string, done: () => void) => unknown; address(): unknown }) =>
  new Promise<number>((done) => {
    server.listen(0, '127.0.0.1', () => done((server.address() as AddressInfo).port));
  });

const createRelay = (onConnection: (client: Socket, port: number) => void) => (port: number) =>
  listen(createServer((client) => onConnection(client, port)));

function respond(stream: ServerHttp2Stream, status = 500, headers: IncomingHttpHeaders, body: Buffer) {
  if (stream.destroyed) return;
  // HTTP/2 forbids headers that describe a connection, and the old length would be wrong for a
  // zipped body.
  const { connection: ____, 'keep-alive': _, 'transfer-encoding': __, 'content-length': ___, ...kept } = headers;
  const isZipped =
    !kept['content-encoding'] && /text|json|script/.test(kept['content-type'] ?? '') && body.length > 500;
  if (isZipped) kept['content-encoding'] = 'gzip';
  stream.respond({ ':status': status, ...kept });
  stream.end(isZipped ? gzipSync(body) : body);
}
