/*
 * Starts the service once and asks it over HTTP, checking the form of the answers more than their
 * full content. Signing in comes first and yields the token and the profile headers that later
 * calls send. Three tables follow: paths of the content platform, named calls of the subscriber
 * management, and plain files. The cases share one running service and its state, so a case picked
 * out alone may fail.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type RunningServices, startServices } from './server';
import { createClient } from './testClient';

/**
 * Filled by the hook below, whereas the tables are built earlier, when the module loads. A row
 * can't hold any of these values; only the test functions may read them.
 */
let services: RunningServices;
let client: ReturnType<typeof createClient>;
let access: string;
let own: Record<string, string>;

// One start serves all cases, so what a case writes stays for the later ones. The profile headers
// need the access token, hence the order.
beforeAll(async () => {
  services = await startServices({ quiet: true });
  client = createClient(services);
  access = (await client.signIn('ana@example.com')).tokens.accessToken;
  own = await client.profileHeaders(access, 'ana');
});
afterAll(() => services.close());

const title = { id: expect.any(String), cty: expect.any(String), lon: expect.any(Array), ent: expect.any(Array) };
/**
 * Passes when at least one entry of a list has the given members; other entries and further
 * members don't matter, but an empty list fails. Calls can be nested, as in some({ c: some(rail)
 * }).
 */
const some = (item: object) => expect.arrayContaining([expect.objectContaining(item)]);
/**
 * Inside objectContaining the value of a named member is compared in full: "i" must be a list of
 * exactly one entry with just these two members, while the rail itself may have more.
 */
const rail = {
  id: expect.any(String),
  cd: expect.any(Array),
  i: [{ count: expect.any(Number), cu: expect.any(String) }],
};
const day = 'start=2027-01-01T00:00:00Z&end=2027-01-01T23:59:59Z';
/**
 * The lookup takes its question as one base64 value, so the inner "&" and "=" don't split the
 * outer query. These 30 bytes become 40 characters, which need no "=" at the end.
 */
const similar = Buffer.from('kind=similar&id=harbour-lights').toString('base64');

// In the order in which they are asked: what one case writes, a later one reads.
it.each<[string, unknown]>([
  ['GET /cp/device/location/lookup', { country: 'NZ' }],
  ['GET /cp/catalog/storefront/landingscreen?cPageNumber=1&cPageSize=5', { id: 'wexa', t: some({ c: some(rail) }) }],
  [
    'GET /cp/catalog/storefront/?tid=sport&sfid=wexa',
    { t: [{ id: 'sport', pagination: { start: 1, rows: expect.any(Number), count: expect.any(Number) } }] },
  ],
  ['GET /cp/catalog/collection/by-the-sea/containers', some(rail)],
  ['GET /cp/storefront/list?ids=island-league&mode=detail', [{ cty: 'competition', ty: 'Collection', c: some(rail) }]],
  ['GET /cp/rail/home-new?pageNumber=1&pageSize=24', some(title)],
  ['GET /cp/content/urn/resource/catalog/movie/the-last-night-ferry?ipr=true', { id: 'the-last-night-ferry' }],
  ['GET /cp/content/series/harbour-lights/seasons', some({ snum: 1, lon: expect.any(Array) })],
  ['GET /cp/content/webseries/small-hours-kitchen/webseasons', some({ snum: 1 })],
  ['GET /cp/content/series/harbour-lights/episodes?seasonId=harbour-lights-s2', some({ snum: 2, epnum: 1 })],
  ['GET /cp/content/webseries/small-hours-kitchen/webepisodes', some({ cty: 'webepisode' })],
  ['GET /cp/content/series/harbour-lights/bonus', some({ cty: 'tvbonus' })],
  ['GET /cp/content?ids=paper-comets,harbour-lights-s1e1&mode=detail', [{ cty: 'movie' }, { cty: 'tvepisode' }]],
  ['GET /cp/content/lookup?cty=newsclip&sortBy=newest', some({ cty: 'newsclip' })],
  ['GET /cp/content/upnext?id=harbour-lights&cty=tvepisode&snum=1&epnum=6', some({ snum: 2, epnum: 1 })],
  ['GET /cp/content/airing/live', some({ cty: 'airing', ch: expect.any(Object), pgm: expect.any(Object) })],
  ['GET /cp/content/liveevent/featured', some({ cty: 'liveevent' })],
  ['GET /cp/content/liveevent/replay', some({ cty: 'liveevent' })],
  ['GET /cp/content/notification/active?ntf_stg=launch', []],
  [`GET /cp/content/epg?${day}`, some({ cid: expect.any(String), airing: some({ sc_st_dt: expect.any(String) }) })],
  [`GET /cp/recommend/lookup?query=${similar}`, some(title)],
  ['GET /cp/recommendation/gateway/popular?pageSize=10', some(title)],
  ['GET /cp/recommendation/gateway/trending', some(title)],
  ['GET /cp/recommendation/gateway/morelikethis/harbour-lights', some(title)],
  ['GET /cp/content/search?term=ferry', some({ id: 'the-last-night-ferry' })],
  ['GET /cp/user/bookmark/lookup/the-last-night-ferry', { itemId: 'the-last-night-ferry', offset: expect.any(Number) }],
  ['PUT /cp/user/bookmark/create {"itemId":"paper-comets","offset":60000}', undefined],
  ['GET /cp/user/bookmark/list?pageSize=15', some({ itemId: 'paper-comets', offset: 60_000 })],
  ['GET /cp/user/bookmark/series/harbour-lights/episodes', some({ episodeId: 'harbour-lights-s1e2' })],
  ['DELETE /cp/user/bookmark/delete/paper-comets', undefined],
  ['PUT /cp/user/favorite/create {"itemId":"small-hours-kitchen"}', undefined],
  ['GET /cp/user/favorite/list', some({ itemId: 'small-hours-kitchen' })],
  ['GET /cp/user/favorite/lookup/small-hours-kitchen', { itemId: 'small-hours-kitchen' }],
  ['DELETE /cp/user/favorite/delete/small-hours-kitchen', undefined],
  ['GET /cp/user/favorite/lookup/small-hours-kitchen', {}],
  [
    'GET /cp/catalog/user/content?tags=continue_watching,because_you_watched_1&profileId=ana&becauseYouWatchedLimit=10',
    [{ data: some({ episodeId: 'harbour-lights-s1e2' }) }, { lon: [{ n: 'Seven Harbour Lights' }, {}, {}] }],
  ],
  ['GET /cp/user/smartwatch/tvseries/harbour-lights', [{ id: 'harbour-lights-s1e2', actionType: 'play' }]],
  ['PUT /cp/user/search/create {"text":"ferry"}', undefined],
  ['GET /cp/user/search/list', [{ text: 'ferry', itemId: expect.any(String) }]],
  ['DELETE /cp/user/search/delete', undefined],
  ['POST /cp/user/cohort {"ids":["harbour-lights"]}', { cohort: expect.stringMatching(/^Cluster_\d$/) }],
  ['POST /cp/platform/access/token {"deviceName":"web","deviceId":"1"}', { token: expect.any(String), expiry: 3600 }],
])('content platform: %s', async (request, data) => {
  // Splits a row into a method, a path without spaces, and the rest as JSON. A row without a body
  // gives an empty third part, which is sent as undefined and not parsed, since JSON.parse('')
  // would throw.
  const [, method, path, body] = request.match(/^(\w+) (\S+) ?(.*)$/) ?? [];
  // Only paths with "/user/" in them get the profile's headers, and that includes
  // /cp/catalog/user/content.
  const reply = await client.send(
    method,
    path,
    body ? JSON.parse(body) : undefined,
    path.includes('/user/') ? own : {},
  );
  expect(reply.body.header).toMatchObject({
    code: 0,
    system_time: expect.any(String),
    tracking_id: expect.any(String),
  });
  // A row with undefined wants an answer that lacks the member altogether. Otherwise toMatchObject
  // ignores further members of records but wants plain lists of equal length: the [] of the
  // notification row demands an empty list, and the continue_watching row exactly two entries.
  if (data === undefined) expect(reply.body).not.toHaveProperty('data');
  else expect(reply.body).toMatchObject({ data });
});

// Each row has the name of a call, its message, the members expected in the answer and, in two
// rows, a key for the message. Order matters here too: "ben" is updated before the deletion, and
// demo-living-room is listed before it's removed. The rows share one access token, so logOutUser
// stands last.
it.each<[string, object, object, string?]>([
  ['searchAccountV2', { email: 'tom@example.com' }, { responseCode: '1' }],
  [
    'getOAuthAccessTokenv2',
    { email: 'tom@example.com', contactPassword: 'harbour-42', deviceMessage: { serialNo: 'a' } },
    { accessToken: expect.any(String), refreshToken: expect.any(String), expiresIn: 3600 },
  ],
  ['createUser', { email: 'new@example.com', customerPassword: 'x' }, { accessToken: expect.any(String) }],
  [
    'createOTP',
    { email: 'nobody@example.com' },
    { currentOTPCount: 1, maxOTPCount: 5, status: 'SUCCESS', isUserExist: false },
  ],
  [
    'generateDeviceActivationCode',
    { deviceDetails: { serialNo: 'tv' } },
    { activationCode: expect.stringMatching(/^\d{6}$/) },
  ],
  ['getContact', {}, { contactMessage: some({ main: true, contactType: 'Regular', paramMsg: expect.any(Array) }) }],
  ['getAccountProfile', {}, { accountId: expect.any(String), email: 'ana@example.com' }],
  ['addContact', { firstName: 'Zoe', contactType: 'Kids' }, { contactID: expect.any(String) }],
  ['updateProfile', { contactID: 'ben', firstName: 'Benno' }, { responseCode: '1' }],
  ['deleteContact', { contactId: 'ben' }, { responseCode: '1' }],
  ['setContactTermsConditionsV1', { params: [] }, { responseCode: '1' }, 'SetContactTermsConditionsRequestMessage'],
  [
    'getEntitlements',
    { contactID: 'ana' },
    {
      ovatToken: expect.any(String),
      ovatTokenExpiry: '3600',
      AccountServiceMessage: some({ ovpSKU: 'urn:package:premium', status: 'Active' }),
    },
  ],
  [
    'getActiveSubscriptions',
    {},
    { AccountServiceMessage: some({ productAttributes: some({ attributeName: 'identifier' }) }) },
  ],
  [
    'getProducts',
    { dmaID: '001' },
    { responseCode: '1', productsResponseMessage: some({ productCode: expect.any(String) }) },
  ],
  ['getAccountDevices', {}, { AccountDeviceDetails: some({ serialNo: 'test-device', isSessionDevice: true }) }],
  ['getLoggedInDevices', {}, { AccountDeviceDetails: some({ serialNo: 'demo-living-room' }) }],
  ['removeDeviceForAccount', { serialNo: 'demo-living-room' }, { responseCode: '1' }, 'RemoveDeviceReqMessage'],
  ['validateParentalControlPIN', { parentalControlPin: '1234' }, { status: 'SUCCESS' }],
  ['logOutUser', {}, { responseCode: '1' }],
])('subscriber management: %s', async (name, message, expected, key) => {
  expect(await client.ums(name, message, access, key)).toMatchObject(expected);
});

// The second element is only a part of the content type: "image/" lets any image format pass. The
// language "xx" must give 404 and still be answered as JSON.
it.each([
  ['/strings/en.json', 'application/json', 200],
  ['/strings/xx.json', 'application/json', 404],
  ['/tags.json', 'application/json', 200],
  ['/avatars.json', 'application/json', 200],
  ['/img/image/harbour-lights/0-2x3?width=200', 'image/', 200],
  ['/web/help', 'text/html', 200],
])('files: %s', async (path, type, status) => {
  const response = await fetch(services.url + path);
  // Comparing both as one list shows status and content type together when a case fails.
  expect([response.status, response.headers.get('content-type')]).toEqual([status, expect.stringContaining(type)]);
});
