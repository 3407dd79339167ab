/*
 * Checks the path of a link in three steps: reading it into a screen with params, finding which
 * gates the viewer still has to pass, and keeping the content while a gate is open. The handlers
 * run against the real navigation SDK and store, with spies only on single methods, so state that
 * a test leaves there can reach the next one.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { navigationSDK } from '../../navigation';
import { resetUser, setSelectedProfile, setUserType, store } from '../../store';
import { UserType } from '../../types';
import { getWexaDeepLinkNavigationConfig } from './groups';
import { handleWexaDetailsOrPlayerDeepLink, wexaCustomDeepLinkHandler } from './handlers';

const read = (path: string) => handleWexaDetailsOrPlayerDeepLink(path, path.split('/'));

describe('where links lead', () => {
  it.each([
    ['movie/night-ferry', 'DetailsScreen', { resourceId: 'night-ferry', resourceType: 'movie' }],
    ['TVSeries/harbour', 'DetailsScreen', { resourceId: 'harbour', resourceType: 'tvseries' }],
    ['tvepisode/wx-1/more', 'Player', { resourceId: 'wx-1', resourceType: 'tvepisode' }],
    ['channel/wx-news', 'Player', { resourceId: 'wx-news', resourceType: 'channel' }],
    ['Competition/cup', 'DeepLinkCollection', { collectionNu: 'cup', deepLinkType: 'competition' }],
    ['sport/rowing', 'DeepLinkCollection', { collectionNu: 'rowing', deepLinkType: 'sport' }],
  ])('%s', async (path, screen, params) => {
    expect(await read(path)).toMatchObject({ screen, params });
  });

  // The first row has incomplete paths and unknown kinds, among them names that every object
  // inherits. The others pair mostly known kinds with names that aren't identifiers: dots, spaces,
  // query marks, escapes, markup, a line break and a name of 201 characters.
  const hostile = [
    ['', 'movie', 'movie/', 'sport/', 'help/contact', 'constructor/x', '__proto__/x'],
    ['movie/..', 'movie/.', 'sport/../admin', 'movie/a b', 'movie/a?b=c', 'movie/a#b', 'movie/%2e%2e', 'movie/a\\b'],
    ['movie/<script>', "movie/'or'1", 'movie/a\n', `movie/${'a'.repeat(201)}`, 'javascript:alert(1)/x'],
  ].flat();
  it.each(hostile)('%j leads nowhere', async (path) => {
    // The links that worked above have left a resource behind, so it is emptied first; otherwise
    // the last check would find that one.
    navigationSDK.setCurrentDeepLinkResource(undefined);
    expect(await read(path)).toBeUndefined();
    expect(navigationSDK.getCurrentDeepLinkResource()).toBeUndefined();
  });
});

describe('on the way', () => {
  afterEach(() => {
    vi.restoreAllMocks();
    store.dispatch(resetUser());
  });

  it('come the permissions of a first launch, the sign-in and the choice of a profile', () => {
    // Asks the gates afresh on each call, so it follows the changes to route and store below.
    const needed = () =>
      getWexaDeepLinkNavigationConfig()
        .DetailsGroup.gates?.filter((gate) => gate.isNeeded())
        .map(({ screen }) => screen);
    const current = vi.spyOn(navigationSDK, 'getCurrentRoute');
    // A permission counts only while its own screen is in front, which is why the tracking
    // permission isn't in the list.
    current.mockReturnValue({ name: 'PushNotificationPermission' });
    expect(needed()).toEqual(['PushNotificationPermission', 'LoginEmail', 'ProfileSelection']);
    current.mockReturnValue({ name: 'LoginEmail' });
    expect(needed()).toEqual(['LoginEmail', 'ProfileSelection']);
    store.dispatch(setUserType(UserType.Authenticated));
    expect(needed()).toEqual(['ProfileSelection']);
    store.dispatch(setSelectedProfile({ contactID: 'ana' }));
    expect(needed()).toEqual([]);
  });

  it('the content waits, and other targets do not', async () => {
    const setPending = vi.spyOn(navigationSDK, 'setPendingDeepLink');
    const target = await read('movie/night-ferry');
    if (!target) throw new Error('The link should lead somewhere.');
    expect(wexaCustomDeepLinkHandler({ ...target, nextScreen: 'ProfileSelection' })).toBe(true);
    expect(setPending).toHaveBeenCalledWith({ screen: 'DetailsScreen', params: target.params });
    // DetailsScreen is no gate, so the link can open directly and nothing has to be kept.
    expect(wexaCustomDeepLinkHandler({ ...target, nextScreen: 'DetailsScreen' })).toBe(false);
    expect(wexaCustomDeepLinkHandler({ group: 'SettingsGroup', screen: 'Settings', nextScreen: 'LoginEmail' })).toBe(
      false,
    );
    expect(setPending).toHaveBeenCalledTimes(1);
  });
});
