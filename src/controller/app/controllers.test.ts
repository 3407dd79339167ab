/*
 * Checks where presses and play requests lead, using the real store and controllers with only
 * navigation and analytics replaced by spies. Each move is noted as a short string such as "push
 * Player r1", and each playback source is noted apart, so a test can compare both the outcome and
 * its order. The first group covers playing and the parental PIN, the second a press on a search
 * result, which needs the browse controller as its delegate.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { navigationSDK } from '../../navigation';
import { resetUser, setProfiles, store } from '../../store';
import { NavigationTarget } from '../../types';
import { appController } from './app-controller';
import { BrowseControllerImpl } from './browse-controller';
import {
  admitToPlayer,
  isAdmittedToPlayer,
  needsParentalPin,
  notePinGiven,
  setRatingsWithoutPin,
} from './parental-control';
import { PlayerControllerImpl } from './player-controller';
import { SearchControllerImpl } from './search-controller';

/**
 * The id is r1 unless `more` brings another, so a move that ends in r1 concerns this record.
 */
const record = (contentType: string, more = {}) => ({ id: 'r1', contentType, ...more }) as ResourceRecord;

/** Where a press has led, and what analytics holds for the reason. */
let moves: string[];
let sources: unknown[];
// Fresh arrays for each test, since the spies push into whatever these variables hold at the time
// of the call.
beforeEach(() => {
  moves = [];
  sources = [];
  const note =
    (kind: string) =>
    (name: string, params: { resource?: ResourceRecord } = {}) =>
      void moves.push([kind, name, params.resource?.id].filter(Boolean).join(' '));
  // The methods are overloaded by route; the test only notes their arguments.
  vi.spyOn(navigationSDK, 'navigate').mockImplementation(note('push') as never);
  vi.spyOn(navigationSDK, 'replace').mockImplementation(note('replace') as never);
  // The body has no await, so the source is noted during the call itself and can be checked right
  // after it, although the caller drops the promise.
  vi.spyOn(KsAnalyticsInstance, 'setAttributesGroup').mockImplementation(async (_name, group) => {
    sources.push((group as { source: string }).source);
  });
});
// Resetting the user also drops the profiles, and with them parental control. The ratings, the
// admitted id and the PIN flag live in module variables that this doesn't touch, so tests that
// depend on them set them first.
afterEach(() => {
  vi.restoreAllMocks();
  store.dispatch(resetUser());
});

describe('playing', () => {
  const player = new PlayerControllerImpl();
  // Parental control is read from the main profile alone, so one such profile is enough to turn it
  // on.
  const lockAccount = () => store.dispatch(setProfiles([{ contactID: 'main', main: true, parentalControl: true }]));

  // Each row gives the action, the first move and the sources noted. No profile is set here, so no
  // PIN gets in the way. Actions that follow a playback replace the player; an unknown one such as
  // "dance" returns before anything is noted.
  it.each([
    ['start-watching', 'push Player r1', []],
    ['continue-watching', 'push Player r1', ['continue watching']],
    ['up-next', 'replace Player r1', ['suggested next']],
    ['watch-trailer', 'replace Player r1', []],
    ['dance', undefined, []],
  ])('%s', (action, move, expectedSources) => {
    player.onPlayResource(record('movie'), action as 'up-next');
    expect(moves[0]).toBe(move);
    expect(sources).toEqual(expectedSources);
  });

  it('names the place of the press as the source, if there is one', () => {
    // Two sources are noted here: first the one of the action, then the one of the context in
    // `openPlayer`. The later one counts, hence the look at the last entry.
    player.onPlayResource(record('movie'), 'continue-watching', false, undefined, 'details');
    expect(sources.at(-1)).toBe('content details');
  });

  it('plays after the right PIN what was asked for, not what is selected', async () => {
    lockAccount();
    // One answer is taken per call: a wrong PIN, a right one, and a right one again.
    const answers = [{ success: false }, { success: true }, { success: true }];
    appController.umsController = { verifyParentalPIN: async () => answers.shift() } as never;
    player.onPlayResource(record('movie', { id: 'wanted' }), 'play-again', true);
    // The source stays empty because it is set inside the start that waits for the PIN, not when
    // the PIN is asked for.
    expect([moves, sources]).toEqual([['push ParentalPin'], []]);
    await appController.verifyParentalPIN('0000');
    // A wrong PIN leads nowhere and leaves the start waiting for the next try.
    expect(moves).toHaveLength(1);
    await appController.verifyParentalPIN('1234');
    await appController.verifyParentalPIN('1234');
    // The second right PIN adds no move, because the waiting start is cleared before it runs. The
    // player replaces the PIN's screen, so going back doesn't return to it.
    expect(moves).toEqual(['push ParentalPin', 'replace Player wanted']);
  });

  // The last column tells whether the PIN is needed once control is on. With G and PG exempt, "pg"
  // is upper-cased and passes, while "16" isn't in the list. An empty rating counts as none, and
  // then the kind of title decides. Channels and trailers are let through before their rating is
  // read.
  it.each([
    ['a film for children', record('movie', { rating: 'G' }), false],
    ['a film to watch with parents', record('movie', { rating: 'pg' }), false],
    ['a film for adults', record('movie', { rating: '16' }), true],
    ['a clip for adults', record('shortvideo', { rating: 'M' }), true],
    ['a film without a rating', record('movie'), true],
    ['a series without a rating', record('tvseries'), true],
    ['an episode without a rating', record('webepisode', { rating: '' }), true],
    ['an event without a rating', record('liveevent'), true],
    ['news', record('newsclip'), false],
    ['a trailer', record('trailer', { rating: 'R18' }), false],
    ['a channel, whatever it shows', record('livechannel', { programInfo: { rating: '16' } }), false],
    ['a programme for all', record('airing', { programInfo: { rating: 'PG', programType: 'movie' } }), false],
    ['a programme for adults', record('airing', { programInfo: { rating: '16' } }), true],
    ['a film on a channel, without a rating', record('airing', { programInfo: { programType: 'movie' } }), true],
  ])('%s: the PIN is needed with parental control only, and then by the rating', (_, title, isNeeded) => {
    setRatingsWithoutPin(['G', 'PG']);
    // Asked before the account is locked: without parental control even the title rated 16 passes.
    expect(needsParentalPin(title)).toBe(false);
    lockAccount();
    expect(needsParentalPin(title)).toBe(isNeeded);
    player.onPlayResource(title, 'start-watching');
    expect(moves).toEqual([isNeeded ? 'push ParentalPin' : 'push Player r1']);
  });

  it.each([true, false])(
    'lets what follows in without the PIN when it was given for the title before: %s',
    (isGiven) => {
      lockAccount();
      // Clears the admitted id left by an earlier test, which might also be r1.
      admitToPlayer(undefined);
      notePinGiven(isGiven);
      // Even with the PIN demanded, "up-next" skips the question and replaces the player. Whether
      // the PIN carries over shows only in the admitted id.
      player.onPlayResource(record('tvepisode'), 'up-next', true);
      expect(moves).toEqual(['replace Player r1']);
      // the player's own screen asks whoever isn't admitted
      expect(isAdmittedToPlayer('r1')).toBe(isGiven);
    },
  );

  // A film is played under its first trailer's id, t1, whereas a record that is itself a trailer
  // keeps its own, r1.
  it('plays the first trailer of a record', () => {
    player.onPlayTrailer(record('movie', { trailerIds: ['t1'] }));
    player.onPlayTrailer(record('trailer'));
    expect(moves).toEqual(['push Player t1', 'push Player r1']);
  });
});

describe('a press on a search result', () => {
  const search = new SearchControllerImpl();
  // Without a delegate every record would count as having a details page, and the "audio" case
  // would open one.
  search.setDelegateResourceDestinations(new BrowseControllerImpl());

  // "sport" counts as a collection by its content type, the last case by its container type; the
  // layout then picks the route. "audio" is in neither of the browse controller's lists, so it
  // moves nowhere.
  it.each<[string, string, object, string | undefined]>([
    ['a film', 'movie', {}, 'push DetailsScreen r1'],
    ['an episode', 'tvepisode', {}, 'push Player r1'],
    ['what has no page', 'audio', {}, undefined],
    ['a sport', 'sport', { collectionLayout: 'grid' }, 'push CollectionsGrid r1'],
    [
      'a collection',
      'none',
      { resContainerType: 'Collection', collectionLayout: 'storefront' },
      'push StorefrontCollection r1',
    ],
  ])('opens %s', (_name, contentType, more, move) => {
    search.onResourcePress({ resource: record(contentType, more) });
    expect(moves[0]).toBe(move);
  });

  it('opens the page of a series that was to be played', () => {
    search.onResourcePress({ resource: record('tvseries'), navigateTo: NavigationTarget.Player });
    search.onResourcePress({ resource: record('movie'), navigateTo: NavigationTarget.Player });
    // Turned on between two equal presses, so that the same unrated film first plays and then asks
    // for the PIN.
    store.dispatch(setProfiles([{ contactID: 'main', main: true, parentalControl: true }]));
    search.onResourcePress({ resource: record('movie'), navigateTo: NavigationTarget.Player });
    expect(moves).toEqual(['push DetailsScreen r1', 'push Player r1', 'push ParentalPin']);
  });
});
