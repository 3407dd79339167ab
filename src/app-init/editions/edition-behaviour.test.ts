/*
 * Checks how the editions differ, mostly through EnvironmentUtils and partly through the functions
 * behind the details page. The cases share state outside themselves: the device and system in the
 * page's address, the player store, the Redux store and the registered native modules. A case sets
 * what it needs before it calls, because the functions under test look at that state when called,
 * and afterEach puts the address, the playback mode and the user back.
 */
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { localizationSlice } from '../../localization';
import { registerNativeModule } from '../../platform/native';
import { playerStore } from '../../player';
import { resetUser, StoreInitializer, store, updateAppConfig } from '../../store';
import { UserType } from '../../types';
import { EnvironmentUtils } from '../environments/environment-utils';
import { getZirvoCardStyle } from './card-styles';
import { getHomeConfig } from './catalog-config';
import { getDetailsActionButtonsWexa, getDetailsActionButtonsZirvo } from './details/action-buttons';
import { getPrimaryButtonTextWexa, getPrimaryButtonTextZirvo } from './details/button-texts';
import { getEpisodeActions, getTabsList } from './details/tabs';

const record = (fields: object) =>
  ({ id: 'id', getTitle: () => 'Title', getGenres: () => ['Drama'], ...fields }) as unknown as ResourceRecord;
/**
 * The spread is shallow, so passing seriesInfo in fields would replace the whole object, numbers
 * and title together.
 */
const episode = (seasonNumber: number, episodeNumber: number, fields = {}) =>
  record({
    contentType: 'tvepisode',
    seriesInfo: { seasonNumber, episodeNumber, getSeriesTitle: () => 'Series' },
    ...fields,
  });
/**
 * A programInfo in fields replaces the default one whole. The picture cases below use this, and
 * their programme therefore has no getTitle.
 */
const channel = (fields = {}) =>
  record({
    contentType: 'channel',
    channelInfo: { id: 'ch', callSign: 'CALL', getTitle: () => 'Channel' },
    programInfo: { getTitle: () => 'Programme' },
    ...fields,
  });
/**
 * Shared by many cases, so a variant is spread into a new object and this one is never changed.
 */
const film = record({ contentType: 'movie', externalId: 'ext', getProductionHouse: () => ['House'] });
/**
 * Changes the query without loading the page. Code under test has to read the device and system
 * after this call to see them.
 */
const on = (device: string, system: string) => history.replaceState(null, '', `/?device=${device}&system=${system}`);

beforeAll(() => StoreInitializer({ localization: localizationSlice.reducer }).init());
// Without this the 'CATCHUP' mode of the cast case and the devices of the table cases would reach
// later ones. Nothing here takes back a registered native module, so a case that depends on one
// registers its own.
afterEach(() => {
  on('phone', 'android');
  playerStore.setState({ livePlaybackMode: undefined });
  store.dispatch(resetUser());
});

describe('an edition', () => {
  it.each([
    ['wexa', 'https://ums/', 'https://ums/wexa', { dt: 'androidmobile', chrt: 'Cluster_1' }, true],
    ['vy', 'https://ums//', 'https://ums', { dt: 'androidmobile', pf: 'Regular', reg: 'my' }, false],
    ['zirvo', 'https://ums', 'https://ums/zirvo', { dt: 'androidmobile', acl: 'te' }, false],
    ['brel', 'https://ums', 'https://ums/zirvo', { dt: 'androidmobile', acl: 'te' }, false],
    ['constructor', 'https://ums', 'https://ums/zirvo', { dt: 'androidmobile', acl: 'te' }, false],
  ])('%s has its address, its policy and its own advertisements', (key, UmsURL, address, policy, hasAds) => {
    // Has to come before the policy is made: the wexa row expects this value back as chrt.
    store.dispatch(updateAppConfig({ configs: { defaultCohortValue: 'Cluster_1' } }));
    const utils = new EnvironmentUtils(key);
    expect(utils.getUmsEndpoint({ UmsURL })).toBe(address);
    expect(utils.getDefaultPolicy()()).toEqual(policy);
    // True needs both the policy and the parameters, but false is already met when one of them is
    // missing.
    expect(Boolean(utils.getAdPolicy() && utils.getInitialUrlParameters())).toBe(hasAds);
  });

  // 'ZIRVO' gets zirvo's cards whether the case of a key is ignored or the key falls back, so this
  // row doesn't settle which.
  it.each([undefined, 'constructor', 'ZIRVO'])('%s has the cards of the edition whose behaviour it has', (key) => {
    const rail = { aspectRatio: '0-16x9', containerIndex: 1 };
    expect(getHomeConfig(key).getCardStyle(rail)).toHaveProperty('Large', getZirvoCardStyle(rail));
  });

  it('cannot start without subscriber management', () => {
    // The call is wrapped in a function so that expect can catch the error. A missing UmsURL must
    // stop the start and not become part of an address.
    expect(() => new EnvironmentUtils('wexa').getUmsEndpoint({})).toThrow();
  });

  // Only TELUGU and TAMIL count: both make Gold, one beside ENGLISH counts as if alone, and
  // ENGLISH by itself gives no category.
  it.each([
    ['TELUGU,TAMIL', 'Gold'],
    ['TELUGU', 'Telugu'],
    ['TAMIL,ENGLISH', 'Tamil'],
    ['ENGLISH', undefined],
  ])('counts the subscribers of %s as %s', (catalogue, category) => {
    expect(new EnvironmentUtils('wexa').getUserCategories()(catalogue)).toBe(category);
  });
});

describe('wexa', () => {
  const wexa = new EnvironmentUtils('wexa');

  it.each([
    ['phone', 'ios', { endpoint: 'ios', 'endpoint-group': 'mobile', endpoint_detail: 'iphone', idtype: 'idfa' }],
    ['phone', 'android', { endpoint: 'android', 'endpoint-group': 'mobile', endpoint_detail: 'phone', idtype: 'aaid' }],
    ['tablet', 'ios', { endpoint: 'ios', 'endpoint-group': 'tablet', endpoint_detail: 'ipad' }],
    ['tv', 'android', { endpoint: 'appletv', 'endpoint-group': 'bigscreen', endpoint_detail: 'appletv' }],
  ])('tells the ad service about a %s of %s', async (device, system, expected) => {
    // Asking would be answered with '1', yet the limited values are expected, so having this
    // module isn't enough to count as permission.
    registerNativeModule('ATTrackingModule', () => ({ requestPermission: async () => '1' }));
    on(device, system);
    const limited = { npa: '1', is_lat: '1', rdid: '', vpa: 'click' };
    expect(await wexa.getInitialUrlParameters()?.(film)).toMatchObject({ ...limited, ...expected });
    // The parameters for a cast leave out the endpoint, which describes the device that sends it.
    expect(await wexa.getChromeCastInitialUrlParameters()?.(film)).not.toHaveProperty('endpoint');
  });

  it('tells the ad service who is watching only where iOS has permission, and never prompts for it', async () => {
    on('phone', 'ios');
    // One spy serves as requestPermission of both modules, so a prompt through either fails the
    // last check.
    const prompt = vi.fn();
    registerNativeModule('ATTrackingModule', () => ({ requestPermission: prompt, getADIDOrIDFA: async () => 'ad' }));
    // Only status 1 lets the identifier through: it turns npa to '0' and fills rdid with 'ad',
    // while 0 leaves rdid empty even though the module could supply one.
    for (const [status, expected] of [
      [0, { npa: '1', rdid: '' }],
      [1, { npa: '0', rdid: 'ad' }],
    ] as const) {
      // Registered again in each round, so that the second status takes the place of the first.
      registerNativeModule('ATTModule', () => ({ getStatus: async () => status, requestPermission: prompt }));
      expect(await wexa.getInitialUrlParameters()?.(film)).toMatchObject(expected);
      expect(await wexa.getChromeCastInitialUrlParameters()?.(film)).toMatchObject(expected);
    }
    expect(prompt).not.toHaveBeenCalled();
  });

  // For live content the rows go from the programme's own picture to the linked title and then to
  // the channel, each with less to draw on than the one before. A film has no such fallback:
  // without a wide poster it gives undefined.
  it.each([
    ['a film with a wide poster', { ...film, supportedImageAspectRatios: ['0-16x9'] }, { imageType: 0, width: 720 }],
    ['a film without one', film, undefined],
    [
      "a programme's own picture",
      channel({ programInfo: { externalImageAssets: [{ w: 16, h: 9, u: 'http://picture' }] } }),
      { imageUrl: 'http://picture' },
    ],
    ['a linked title', channel({ programInfo: { linkedIdentifier: 'linked' } }), { imageType: 0, imageId: 'linked' }],
    ['a channel', channel(), { imageType: 3, imageId: 'ch' }],
  ])('casts the picture of %s', (_name, resource, expected) => {
    const props = wexa.getCastImageProps()?.(resource as ResourceRecord);
    // toMatchObject needs an object to compare with, so the row that expects nothing takes the
    // other branch.
    if (expected) expect(props).toMatchObject(expected);
    else expect(props).toBeUndefined();
  });

  it('names what is cast', async () => {
    const describeCast = wexa.getCastVideoAnalyticsParameters();
    // Season 0 must come out as '0' and not be lost as a falsy number. Playback analytics, in the
    // next case, want an empty string for the same episode.
    expect(await describeCast?.(episode(0, 3))).toMatchObject({
      seasonNumber: '0',
      episodeNumber: '3',
      title: 'Title',
    });
    // Set after describeCast was obtained, so the mode has to be read at each call for the channel
    // to become 'DVR'.
    playerStore.setState({ livePlaybackMode: 'CATCHUP' });
    expect(await describeCast?.(channel())).toMatchObject({
      callSign: 'CALL',
      title: 'Channel',
      programName: 'Programme',
      video_stream_type: 'DVR',
      member_id: undefined,
    });
    expect(await describeCast?.(film)).toMatchObject({
      content_package: 'House',
      externalId: 'ext',
      callSign: undefined,
    });
  });

  it('names what is played', () => {
    const describePlayback = wexa.getPlaybackAnalyticsDataBuilder();
    expect(describePlayback?.(episode(0, 3))).toMatchObject({
      season_number: '',
      series_name: 'Series',
      program_name: 'Series',
      episode_name: 'Title',
      playback_type: 'VOD',
    });
    // Here 'DVR' comes from the 'restart' argument, since afterEach has cleared the mode in the
    // player store. The genre is empty although the record's getGenres answers 'Drama'.
    expect(describePlayback?.(channel(), 'en', 'restart')).toMatchObject({
      content_id: 'CALL',
      content_name: 'Programme',
      genre: '',
      playback_type: 'DVR',
    });
    expect(describePlayback?.(film)).toMatchObject({ content_id: 'ext', genre: 'Drama', packageName: 'House' });
  });

  // An Android phone reports by itself unless asServer is true, and only then is the configID
  // kept. On the iOS television the server reports even when asServer is false.
  it.each([
    ['phone', 'android', undefined, { mode: 'client', configID: 'zoom' }],
    ['phone', 'android', true, { mode: 'server' }],
    ['tv', 'ios', false, { mode: 'server' }],
  ])('reports advertisements on a %s of %s', (device, system, asServer, expected) => {
    on(device, system);
    expect(wexa.getMediaTailorReportingModeConfig('zoom', asServer)).toEqual(expected);
  });
});

describe('the details of a title', () => {
  const user = () => store.getState().user;
  // Read from the store at each call. Without a status the list of entitlements is empty; with one
  // it holds a single entry.
  const subscriber = (status?: string) => ({
    ...user(),
    userAccount: { subscriptionStatus: 'Active', subscribedCatalogue: ['TELUGU'] },
    userEntitlements: status ? [{ status }] : [],
  });
  const entitled = () => true;
  const notEntitled = () => false;

  it('have tabs by kind', () => {
    const ids = (resource: ResourceRecord) => getTabsList({ resource }).map(({ id }) => id);
    expect(ids(film)).toEqual(['CAST_CREW', 'RECOMMENDATIONS']);
    expect(ids(episode(1, 1))).toEqual(['EPISODES', 'CAST_CREW', 'RECOMMENDATIONS']);
  });

  it.each([
    ['zirvo', ['EPISODES', 'CAST_CREW', 'RECOMMENDATIONS']],
    ['wexa', ['EPISODES', 'RECOMMENDATIONS']],
  ])('have in %s a body for the tabs %s', (edition, tabs) => {
    const getTabSection = new EnvironmentUtils(edition).getTabSection();
    // Calling the function only creates an element and draws nothing, so a body counts as there
    // when the result isn't null.
    const hasBody = (selectedTabId: string) => getTabSection({ selectedTabId, resource: film, seasonsList: [] });
    expect(['EPISODES', 'CAST_CREW', 'RECOMMENDATIONS', 'OTHER'].filter(hasBody)).toEqual(tabs);
  });

  it('say whose viewers watched the wexa recommendations, and wait for them', () => {
    // Looks at the props of the element without rendering it. The input has no recommendations, so
    // the empty list expected below is the one wexa puts in while they are unknown.
    const propsOf = (resource: ResourceRecord) =>
      new EnvironmentUtils('wexa').getTabSection()({
        selectedTabId: 'RECOMMENDATIONS',
        resource,
        seasonsList: [],
      })?.props;
    expect(propsOf(episode(1, 1))).toMatchObject({
      titleProps: { text: 'People who watched Series also watched' },
      recommendations: [],
    });
    expect(propsOf(film)).toMatchObject({ titleProps: { text: 'People who watched Title also watched' } });
  });

  it('offer a premium episode in a dialog', () => {
    // Access is passed as a function, as getEpisodeActions asks for it. Only a premium episode
    // without access gives 'modal'.
    const type = (isPremium: boolean, access: boolean) =>
      getEpisodeActions(episode(1, 1, { isPremium }), () => access).presentation.type;
    expect([type(true, false), type(true, true), type(false, false)]).toEqual(['modal', 'screen', 'screen']);
  });

  // Rows hold functions for the user because the table is built before beforeAll has set up the
  // store. An active subscriber without the title is asked to upgrade, but one whose entitlement
  // is 'Final Bill' to subscribe. A free preview comes before progress for a viewer without a
  // subscription and makes no difference for a subscriber with progress.
  it.each([
    ['upgrade', film, subscriber, notEntitled, {}],
    ['subscribe', film, () => subscriber('Final Bill'), notEntitled, {}],
    ['subscribe', film, user, notEntitled, {}],
    ['free-preview', film, user, entitled, { isFreePreview: true, showProgress: true }],
    ['start-watching', film, user, entitled, {}],
    ['continue-watching', episode(1, 3), subscriber, entitled, { isFreePreview: true, showProgress: true }],
    ['continue-watching', episode(1, 3), user, entitled, { showProgress: true }],
  ])('lead a zirvo viewer to "%s"', (action, resource, getUser, getisContentEntitledValue, input) => {
    const button = getPrimaryButtonTextZirvo({
      resource,
      user: getUser(),
      contentLanguage: 'te',
      getisContentEntitledValue,
      showProgress: false,
      ...input,
    });
    expect(button.action).toBe(action);
    // Asks for the ending in the last row alone: the other episode row has isFreePreview in its
    // input, and the remaining rows are films.
    expect(button.text.endsWith('S1:E3')).toBe(resource !== film && !('isFreePreview' in input));
  });

  it('name the wexa buttons', () => {
    const text = (resource: ResourceRecord, showProgress: boolean) =>
      getPrimaryButtonTextWexa({ resource, showProgress }).text;
    const [match, magazine] = ['liveevent', 'sportshow'].map(
      (contentType) => ({ ...film, contentType }) as ResourceRecord,
    );
    // The episode of season 0 gets the same 'PLAY MOVIE' wording as a film, not 'PLAY S0 E5'.
    expect([
      text(episode(2, 5), false),
      text(episode(0, 5), false),
      text(film, true),
      text(match, false),
      text(magazine, false),
    ]).toEqual(['PLAY S2 E5', 'PLAY MOVIE', 'RESUME MOVIE', 'WATCH LIVE', 'WATCH NOW']);
  });

  // With 20 percent watched both start with 'continue-watching'; the episode has one more button,
  // for its episodes, before the recommendations.
  it.each([
    [film, ['continue-watching', 'open-recommendations', 'add-to-watchlist']],
    [episode(1, 1), ['continue-watching', 'open-episodes', 'open-recommendations', 'add-to-watchlist']],
  ])('lead a television of wexa to the sections that a title has', (resource, actions) => {
    const viewer = { user: user(), getisContentEntitledValue: entitled };
    expect(getDetailsActionButtonsWexa({ resource, percent: 20 }, viewer).map(({ action }) => action)).toEqual(actions);
  });

  // The film has a trailer in both rows, but at 20 percent 'play-again' is offered and the trailer
  // isn't. The anonymous viewer gets no 'add-to-watchlist'.
  it.each([
    ['play-again', UserType.Authenticated, 20, ['continue-watching', 'play-again', 'add-to-watchlist']],
    ['watch-trailer', UserType.Anonymous, 0, ['start-watching', 'watch-trailer']],
  ])('offer "%s" on a television of zirvo, and a list to viewers who have one', (_, userType, percent, actions) => {
    const viewer = { user: { ...user(), userType }, getisContentEntitledValue: entitled };
    const resource = { ...film, trailerIds: ['trailer'] } as ResourceRecord;
    expect(getDetailsActionButtonsZirvo({ resource, percent }, viewer).map(({ action }) => action)).toEqual(actions);
  });
});
