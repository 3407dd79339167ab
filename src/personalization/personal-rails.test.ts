import { beforeEach, describe, expect, it } from 'vitest';
import type { ContainerRecord, ResourceRecord } from '../api';
import { setSelectedProfile, store } from '../store';
import type { PersonalizationRecord } from '../types';
import { getPersonalizationContainer, getPersonalizationRails } from './personal-rails';
import { usePersonalizationStore } from './personalization-store';

const [ferry, regatta] = ['ferry', 'regatta'].map((id) => ({ id }) as ResourceRecord);
const look = (title: string, cardTemplate: string) => ({ title, cardStyle: { cardTemplate } });
const record = (title: string, resources = [ferry, regatta]): PersonalizationRecord => ({
  resources,
  getTitle: () => title,
});
const page = (title: string, fields: Partial<ContainerRecord> = {}) =>
  ({ id: 'of-page', getTitle: () => title, hasSeeAll: true, resources: [], ...fields }) as unknown as ContainerRecord;

const adapt = (tag: string, stored: PersonalizationRecord | undefined, defaultContainer?: ContainerRecord) =>
  getPersonalizationRails({ tag, defaultContainer }, { ana: stored ? { [tag]: stored } : {} }, 'ana').adaptedContainer;

beforeEach(() => {
  usePersonalizationStore.setState({
    containerProps: {
      continueWatching: look('Continue Watching', 'wide'),
      favorites: look('Most Favorite', 'tall'),
      becauseYouWatched: look('Because You Watched', 'tall'),
      userPasses: look('My Passes', 'pass'),
    },
  });
  store.dispatch(setSelectedProfile({ contactID: 'ana', firstName: 'Ana $& Co' }));
});

describe('a personal rail', () => {
  it.each([
    ['continue_watching', 'Carry on', 'Still watching', 'Carry on'],
    ['continue_watching', undefined, 'Still watching', 'Still watching'],
    ['favorite', 'The list of ~profile~', 'My List', 'The list of Ana $& Co'],
    ['favorite', undefined, 'My List', 'My List'],
    ['because_you_watched_2', 'Because you watched', 'Harbour Lights', 'Because you watched Harbour Lights'],
    ['user_passes', 'My Passes', 'My Passes', 'My Passes'],
    ['recommended', 'For ~profile~', '(not ~profile~)', 'For Ana $& Co (not ~profile~)'],
  ])('%s is titled by the page and by its own record', (tag, ofPage, own, title) => {
    const container = adapt(tag, record(own), ofPage === undefined ? undefined : page(ofPage));
    expect(container?.getTitle()).toBe(title);
  });

  it("has the look of its kind where the page doesn't say otherwise", () => {
    expect(adapt('continue_watching_or_favorite', record(''))).toMatchObject({
      cardStyle: { cardTemplate: 'wide' },
      imageAspectRatio: '0-16x9',
      layout: 'carousel',
    });
    expect(adapt('because_you_watched_1', record(''))).toMatchObject({
      id: 'because_you_watched_1',
      imageAspectRatio: '0-2x3',
    });
    const ownLook = { cardStyle: { cardTemplate: 'big' }, imageAspectRatio: '0-1x1' };
    expect(adapt('favorite', record(''), page('', ownLook))).toMatchObject({ id: 'of-page', ...ownLook });
  });

  it('keeps its last title as a title: only an entry for the full list is a link', () => {
    expect(adapt('favorite', record(''), page(''))).toMatchObject({ hasSeeAll: false, resources: [ferry, regatta] });
    const seeAll = { id: 'viewAll' } as ResourceRecord;
    expect(adapt('favorite', record('', [ferry, seeAll]), page(''))).toMatchObject({ hasSeeAll: true });
  });

  it("isn't there before its records are, nor without a profile", () => {
    expect(adapt('favorite', undefined, page('My List'))).toBeUndefined();
    expect(getPersonalizationRails({ tag: 'favorite' }, {}, undefined).adaptedContainer).toBeUndefined();
    expect(adapt('favorite', record('', []))).toMatchObject({ resources: [] });
  });
});

it('gives the container of a rail without its records', () => {
  expect(getPersonalizationContainer('user_passes')).toMatchObject({ cardStyle: { cardTemplate: 'pass' } });
  expect(getPersonalizationContainer('favorite')?.getTitle()).toBe('Most Favorite');
  const regular = page('Films');
  expect(getPersonalizationContainer('regular', regular)).toBe(regular);
});
