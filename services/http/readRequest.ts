/*
 * Reads a Node request into the record that handlers work with, and defines the error that stands
 * for a refused one. The address is checked before the body is read, and the content type decides
 * how the text is parsed.
 */
import type { IncomingMessage } from 'node:http';
import type { ServiceRequest } from './router';

const MAX_BODY_BYTES = 1_000_000;

/** A request that can't be answered; the client gets the status and the body. */
export class BadRequest extends Error {
  constructor(
    message: string,
    readonly status = 400,
    readonly body: unknown = { message },
  ) {
    super(message);
  }
}

async function readText(incoming: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of incoming) {
    size += chunk.length;
    // Checked before the chunk is kept; exactly 1,000,000 bytes still pass.
    if (size > MAX_BODY_BYTES) throw new BadRequest('The body is too large', 413);
    chunks.push(chunk);
  }
  // Joined before decoding, since a character of several bytes may be split between two chunks.
  return Buffer.concat(chunks).toString('utf8');
}

function parseBody(text: string, type: string): Pick<ServiceRequest, 'body' | 'list'> {
  if (!text) return { body: {} };
  if (type.startsWith('application/x-www-form-urlencoded'))
    return { body: Object.fromEntries(new URLSearchParams(text)) };
  let parsed: unknown;
  try {
    parsed = JSON.parse(text);
  } catch {
    throw new BadRequest('The body is no JSON text');
  }
  // The empty record lets handlers read members of body without a check.
  if (Array.isArray(parsed)) return { body: {}, list: parsed };
  if (typeof parsed !== 'object' || !parsed) throw new BadRequest('The body must be a record or a list');
  return { body: parsed as Record<string, unknown> };
}

export async function readRequest(incoming: IncomingMessage): Promise<ServiceRequest> {
  const url = new URL(incoming.url ?? '/', 'http://localhost');
  try {
    // The result isn't needed: this refuses bad escapes such as "%zz" here, before the router
    // decodes the segments.
    decodeURIComponent(url.pathname);
  } catch {
    throw new BadRequest('The address is badly encoded');
  }
  const text = await readText(incoming);
  return {
    method: incoming.method ?? 'GET',
    path: url.pathname,
    params: {},
    query: url.searchParams,
    headers: incoming.headers,
    ...parseBody(text, incoming.headers['content-type'] ?? ''),
    notes: {},
  };
}
