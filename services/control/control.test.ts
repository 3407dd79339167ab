/*
 * Checks the control interface over real HTTP: ordered failures, the request log, settings, and
 * what pages of other origins may do. All tests share one server, and a reset runs before each;
 * the log test relies on it when it expects numbering from 1. The version route serves as the
 * ordinary request on which effects show.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';

let services: RunningServices;
beforeAll(async () => {
  services = await startServices({ quiet: true });
});
beforeEach(() => fetch(`${services.url}/_control/reset`, { method: 'POST' }));
afterAll(() => services.close());

const post = (path: string, body: unknown) =>
  fetch(services.url + path, { method: 'POST', body: JSON.stringify(body) });
const version = (query = '') => fetch(`${services.url}/store/version${query}`);

it('fails the requests of a switch as often as ordered, then answers as before', async () => {
  await post('/_control/fail', { path: '/store/*', status: 503, body: { reason: 'busy' }, count: 2 });
  const first = await version();
  expect([first.status, await first.json()]).toEqual([503, { reason: 'busy' }]);
  expect((await version()).status).toBe(503);
  expect((await version()).status).toBe(200);

  // The number 2 in match is met by the text "2" in the query, while page 1 passes. A dropped
  // connection gives no response at all, so fetch rejects.
  await post('/_control/fail', { path: '/store/version', match: { pageNumber: 2 }, drop: true });
  expect((await version('?pageNumber=1')).status).toBe(200);
  await expect(version('?pageNumber=2')).rejects.toThrow();
});

it('keeps what clients sent for reading, without its own control requests', async () => {
  await fetch(`${services.url}/store/version?client=a`, { headers: { 'X-Client-Id': 'abc' } });
  await fetch(`${services.url}/nothing/here`);
  const log = await (await fetch(`${services.url}/_control/requests`)).json();
  // Arrays must agree in length here, so this also shows that neither the reset nor the reading of
  // the log is recorded.
  expect(log).toMatchObject([
    {
      number: 1,
      method: 'GET',
      path: '/store/version',
      query: { client: 'a' },
      headers: { 'x-client-id': 'abc' },
      status: 200,
    },
    { number: 2, path: '/nothing/here', status: 404 },
  ]);
});

it('refuses unknown settings, broken bodies and a port that is taken', async () => {
  // The misspelt key is what makes this setting unknown; spelt right, the line would no longer
  // test that.
  expect((await post('/_control/settings', { newestVersoin: '2' })).status).toBe(400);
  // Sent with fetch directly, because post would turn the text into valid JSON.
  expect((await fetch(`${services.url}/_control/settings`, { method: 'POST', body: '{' })).status).toBe(400);
  expect((await post('/_control/settings', { clockOffsetMs: 1e15 })).status).toBe(400);
  expect((await post('/_control/settings', { newestVersion: '2.0.0' })).status).toBe(200);
  expect(await (await version()).json()).toEqual({ version: '2.0.0' });
  await expect(startServices({ port: services.port, quiet: true })).rejects.toThrow(/EADDRINUSE/);
});

it('is steered by pages of its own host alone', async () => {
  const reset = async (Origin: string) =>
    (await fetch(`${services.url}/_control/reset`, { method: 'POST', headers: { Origin } })).status;
  expect(await reset('http://localhost:5173')).toBe(204);
  // Browsers send the text "null" as the origin of sandboxed pages, for example; it has to be
  // refused like a foreign host.
  expect([await reset('https://news.example'), await reset('null')]).toEqual([403, 403]);
});

it('lets the client of another origin send its headers', async () => {
  // A browser sends such a request by itself before a cross-origin call with these headers, and
  // goes on only if the reply permits them.
  const preflight = await fetch(`${services.url}/store/version`, {
    method: 'OPTIONS',
    headers: {
      'Access-Control-Request-Method': 'PUT',
      'Access-Control-Request-Headers': 'authorization,x-authorization',
    },
  });
  expect(preflight.status).toBe(204);
  expect(preflight.headers.get('access-control-allow-headers')).toBe('authorization,x-authorization');
  expect(preflight.headers.get('access-control-allow-methods')).toContain('PUT');
});
