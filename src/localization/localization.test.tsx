/*
 * These tests run the real store, slice and text lookup, and the fetching hook against a fake
 * service. Most go the same way: dispatch a language, a delivered table or an edition, then read
 * texts back through `getText` or a rendered paragraph. The store and the loaded language tables
 * live as long as the module, so state carries over from test to test and `beforeEach` resets just
 * part of it. The order counts too: the first test needs Tamil not to be loaded yet.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeService } from '../../test/fake-service';
import { StoreInitializer, setEnvironment, store } from '../store';
import {
  changeAppLanguage,
  changeLanguages,
  localizationSlice,
  reloadLocalization,
  updateAppStringsFromSever,
} from './slice';
import { english } from './tables/english';
import { getText, type TextPath, type TextValues, useText } from './text';
import { useFetchLocalization } from './use-fetch-localization';

StoreInitializer({ localization: localizationSlice.reducer }).init();

/**
 * Read afresh on each call, because a reducer that changes something returns a new state object
 * and a kept one would go stale.
 */
const state = () => store.getState().localization;

beforeEach(async () => {
  // Delivered tables are merged in by language, so an empty payload would clear nothing. A null
  // takes the place of the old table and, not being a group, makes the slice use the built-in
  // texts.
  store.dispatch(updateAppStringsFromSever({ en: null, ta: null, hi: null }));
  await store.dispatch(changeAppLanguage('en'));
});

// A Tamil table without a pass label gives an empty text instead of the English one. 'Cancel' is
// therefore what the Tamil table itself holds, and a value without a slot in the text is ignored.
it('shows a language whole once its texts are there, and what it lacks as empty', async () => {
  expect(state().strings).toBe(english);
  const change = store.dispatch(changeAppLanguage('ta'));
  // The change is still waiting for the Tamil table here. Had an earlier test loaded it, the
  // dispatch would have switched at once and this check would fail.
  expect([state().appLanguage, getText('common.back')]).toEqual(['en', '← BACK']);
  await change;
  expect([state().appLanguage, getText('common.back')]).toEqual(['ta', '← பின்செல்']);
  expect([getText('event.wexa.getYourPass'), getText('common.cancel')]).toEqual(['', 'Cancel']);
  expect(getText('login.qrDesc', ['wexaplus.example'])).toBe('Use your mobile camera app\n to scan the code');
});

// Telugu has to be loaded first, while English is at hand and takes effect at once. When Telugu
// arrives it finds itself overtaken and is dropped whole, so its content language 'ta' is not
// taken over either and the initial 'te' stays.
it('keeps to the latest of several changes', async () => {
  const toTelugu = store.dispatch(changeLanguages({ appLanguage: 'te', contentLanguage: 'ta' }));
  await store.dispatch(changeAppLanguage('en'));
  await toTelugu;
  expect(state()).toMatchObject({ appLanguage: 'en', contentLanguage: 'te', strings: english });
  await store.dispatch(reloadLocalization());
  expect(state().strings).toBe(english);
});

// Each row has a name, the English table as delivered, and texts expected by path. Groups merge
// key by key, so null for `search` leaves its texts alone, and a group can't replace the text
// 'All'. An empty string does count as a text and replaces it.
it.each<[string, unknown, Partial<Record<TextPath, string>>]>([
  ['one text', { search: { noResults: 'Nix' } }, { 'search.noResults': 'Nix', 'search.all': 'All', 'common.no': 'No' }],
  ['an empty text', { search: { all: '' } }, { 'search.all': '' }],
  ['a text that is new', { player: { dolby: 'Dolby' } }, { 'player.dolby': 'Dolby', 'player.live': 'LIVE' }],
  [
    'a value in place of a section',
    { search: null, home: 'x', common: [] },
    { 'search.all': 'All', 'common.no': 'No' },
  ],
  ['a section in place of a text', { search: { all: { a: 'b' } } }, { 'search.all': 'All' }],
  ['no table at all', 'Service unavailable', { 'search.all': 'All' }],
])('takes in what the service delivers: %s', (_, table, texts) => {
  // This earlier table must be gone after the next one. 'Movies' instead of 'Films' below proves
  // that a new table replaces the last one rather than adding to it.
  store.dispatch(updateAppStringsFromSever({ en: { search: { movies: 'Films' } } }));
  store.dispatch(updateAppStringsFromSever({ en: table }));
  for (const [path, text] of Object.entries(texts)) expect(getText(path as TextPath)).toBe(text);
  expect(getText('search.movies')).toBe('Movies');
  // Merging makes copies; the shared English table must not be written to, or 'Nix' from the first
  // row would show here.
  expect(english.search.noResults).toBe('No Results');
});

// Hindi has no loader, so the change takes effect without a wait. English stands in only while no
// usable table exists: once the service delivers a group, the texts start from an empty table, and
// 'common.no' comes out empty.
it('shows a language that only the service has, and English for one that nobody has', async () => {
  await store.dispatch(changeAppLanguage('hi'));
  expect(state().strings).toBe(english);
  store.dispatch(updateAppStringsFromSever({ hi: 'Service unavailable' }));
  expect(state().strings).toBe(english);
  store.dispatch(updateAppStringsFromSever({ hi: { common: { yes: 'हाँ' } } }));
  expect([getText('common.yes'), getText('common.no')]).toEqual(['हाँ', '']);
});

// The edition's name goes into the built-in table before the delivered texts are laid over it,
// which is why 'All of WEXA+' survives under 'vy'.
it('speaks in the name of the edition, and leaves alone what the service says', () => {
  store.dispatch(updateAppStringsFromSever({ en: { search: { all: 'All of WEXA+' } } }));
  const texts = () =>
    (['signup.advertising', 'login.loginMethodSelectorTitle', 'search.all'] as const).map((path) => getText(path));
  store.dispatch(setEnvironment({ customerKey: 'vy' }));
  expect(texts()).toEqual(['VY can contact me about new or interesting things.', 'Welcome to VY', 'All of WEXA+']);
  expect(getText('geoRestriction.description1')).toBe('If you are in Malaysia, please');
  // Texts are worked out from the built-in table again, so no 'VY' is left over. It also sets the
  // edition for the tests below, as an environment without a customer key leaves the old one in
  // place.
  store.dispatch(setEnvironment({ customerKey: 'wexa' }));
  expect(texts()[1]).toBe('Welcome to WEXA+');
});

// Lists fill numbered slots and objects named ones; a slot without a value stays visible, as
// '{query}' does. The name '$& {name}' must come out literally, neither read as a replacement
// pattern nor filled a second time. Some keys contain a dot themselves, codes differ by case, and
// inherited members such as `toString` are no texts.
it.each<[TextPath, TextValues | undefined, string]>([
  ['uiLibrary.playSeasonEpisode', [2, 5], 'PLAY S2 E5'],
  ['details.daysLeftToView', { t: 3 }, '3 days left to view'],
  [
    'profile.deleteMessageAlt2',
    { name: '$& {name}' },
    "Deleting $& {name}'s profile will permanently delete $& {name}'s listed shows, recommendations\nand watch history. You won't be able to get this back again.",
  ],
  ['search.noResultsOnCategorySubtitles', { category: 'News' }, 'There were no results for “{query}” in News'],
  ['details.referal.shareVia', undefined, 'Share via'],
  ['playbackError.title.40060105', undefined, 'Stream limit reached for this event'],
  [
    'playbackError.41020E',
    undefined,
    "It seems like you're offline. Please check your internet connection and try to reconnect.",
  ],
  ['playbackError.41020e', undefined, 'Please check your internet connection and try again.'],
  ['playbackError.toString', undefined, ''],
  ['playbackError.title.1', undefined, ''],
])('reads %s', (path, values, text) => {
  expect(getText(path, values)).toBe(text);
});

const Host = ({ url }: { url?: string }) => {
  useFetchLocalization({ localizationURL: url });
  return <p>{useText()('common.retry')}</p>;
};
/**
 * Rerendering with the same component types updates the mounted `Host` instead of mounting a new
 * one, so the hook sees its address change.
 */
const draw = (url?: string) => (
  <Provider store={store}>
    <Host url={url} />
  </Provider>
);

it('lays the texts of all supported languages over the built-in ones, as far as they arrive', async () => {
  store.dispatch(setEnvironment({ supportedLanguages: ['en', 'ta', 'te', 'hi'] }));
  // Only English is usable: Tamil has a readable body but status 404, Telugu isn't JSON, and
  // Hindi, absent here, fails as a broken connection.
  const answers: Record<string, object> = {
    '/en.json': { body: { common: { retry: 'Once more' } } },
    '/ta.json': { status: 404, body: { common: { retry: 'x' } } },
    '/te.json': { body: 'not JSON' },
  };
  const service = fakeService(({ path }) => {
    if (!answers[path]) throw new Error('no connection');
    return answers[path];
  });
  const { rerender } = render(draw());
  expect(service.requests).toEqual([]);
  rerender(draw('https://texts.example/%.json'));
  expect(await screen.findByText('Once more')).toBeTruthy();
  // The language code takes the place of '%', and one language's failure doesn't keep the others
  // from being asked for.
  expect(service.requests.map(({ path }) => path)).toEqual(['/en.json', '/ta.json', '/te.json', '/hi.json']);
  expect(service.requests[0].headers).toMatchObject({
    accept: 'application/json',
    'x-device-type': expect.any(String),
  });
  // Tamil still has the null from `beforeEach`, so the body of the 404 was not stored.
  expect(state().serverStrings).toMatchObject({ en: { common: { retry: 'Once more' } }, ta: null });
});

// A cut-off answer is worth another try, but a complete one that holds a web page is not. With one
// language, the two requests are the lost one and the one that brought the page, though a whole
// minute passes after it.
it('asks again for texts that got lost, and not for those in whose place there is a page', async () => {
  vi.useFakeTimers();
  store.dispatch(setEnvironment({ supportedLanguages: ['en'] }));
  let isLost = true;
  const { requests } = fakeService(() => ({ body: '<!doctype html>', isCutOff: isLost }));
  render(draw('https://texts.example/%.json'));
  await act(() => vi.advanceTimersByTimeAsync(1000));
  isLost = false;
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  // Comes before the check, since a failing check would otherwise leave the fake clock running for
  // later tests.
  vi.useRealTimers();
  expect(requests).toHaveLength(2);
});

it('drops the texts of an address that has changed meanwhile', async () => {
  store.dispatch(setEnvironment({ supportedLanguages: [] }));
  let answerOld: (answer: object) => void = () => {};
  // The executor runs at once, so `answerOld` is the real resolver before any request is made.
  const oldAnswer = new Promise<object>((resolve) => {
    answerOld = resolve;
  });
  const { requests } = fakeService(({ path }) =>
    path === '/old' ? oldAnswer : { body: { common: { retry: 'New' } } },
  );
  const { rerender } = render(draw('https://texts.example/old'));
  // The old request must be under way before the address changes, or there would be no late answer
  // to drop.
  await waitFor(() => expect(requests).toHaveLength(1));
  rerender(draw('https://texts.example/new'));
  expect(await screen.findByText('New')).toBeTruthy();
  await act(async () => {
    answerOld({ body: { common: { retry: 'Old' } } });
    await new Promise(setImmediate); // lets the answer be read to its end
  });
  expect(screen.getByText('New')).toBeTruthy();
});
