import { expect, it } from 'vitest';
import type { CardStyleParams } from '../../api';
import type { ContentDecoratorType } from '../../types';
import { getBrelCardStyle, getVYCardStyle, getZirvoCardStyle } from './card-styles';
import { getHomeConfig } from './catalog-config';
import { getWEXACardStyle } from './wexa-card-style';

const rail = (params: Partial<CardStyleParams>, ...contentDecorators: ContentDecoratorType[]): CardStyleParams => ({
  aspectRatio: '0-16x9',
  containerIndex: 2,
  contentDecorators,
  ...params,
});
const hero = { containerLayout: 'banner', containerIndex: 0 };

/** Template, cards across and container style on a phone, a tablet and a television. */
const looks = (params: CardStyleParams) =>
  (['Small', 'Medium', 'Large'] as const).map((screen) => {
    const style = getWEXACardStyle(params)[screen];
    return [style?.cardTemplate, style?.noOfCardsVisible, style?.containerTemplate?.replace('ContainerStyle', '')];
  });

it.each([
  [
    'a featured hero, whatever else decorates it',
    rail(hero, 'featured_hero_banner', 'sponsored_rail'),
    ['heroCardTemplate', 1, 'default'],
    ['heroCardTemplate', 1.028, 'default'],
    ['cardTemplate3', 1, 'default'],
  ],
  [
    'any other hero',
    rail(hero),
    ['heroCardTemplate', 1, 'hero'],
    ['heroCardTemplate', 1.028, 'hero'],
    ['cardTemplate2', 1.057, 'default'],
  ],
  [
    'a banner further down',
    rail({ containerLayout: 'banner' }),
    ['cardTemplate1', 1, 'default'],
    ['cardTemplate1', 1, 'default'],
    ['cardTemplate1', 1, 'default'],
  ],
  [
    'ranked live airings',
    rail({ containerType: 'ongoing_airing' }, 'rank_rail'),
    ['liveAiringCardTemplate', 1.5, 'default'],
    ['liveAiringCardTemplate', 3.1, 'default'],
    ['numberCardTemplate', 5.8, undefined],
  ],
  [
    'posters with titles',
    rail({ aspectRatio: '0-2x3' }, 'poster_title_rail'),
    ['defaultPosterTitleCardTemplate', 3.1, 'default'],
    ['defaultPosterTitleCardTemplate', 4.1, 'default'],
    ['cardTemplate1', 6.8, 'default'],
  ],
  [
    'durations, which only televisions show',
    rail({}, 'duration_rail'),
    ['cardTemplate1', 2.05, 'default'],
    ['cardTemplate1', 3.16, 'default'],
    ['cardDecoratorStyle1', 5.8, undefined],
  ],
  [
    'replays, which are never taken from the tables',
    rail({}, 'replay_highlights_rail'),
    ['cardDecoratorStyle1', 2.05, 'default'],
    ['cardDecoratorStyle1', 3.16, 'default'],
    ['cardDecoratorStyle1', 5.8, undefined],
  ],
  [
    'a sponsored rail of large cards',
    rail({ containerCardStyle: 'large' }, 'sponsored_rail'),
    ['cardTemplate1', 1.48, 'sponsored'],
    ['cardTemplate1', 3.17, 'sponsored'],
    ['cardTemplate1', 4.6, 'sponsored'],
  ],
  [
    'round collections',
    rail({ styleType: 'rounded', resourceContainerType: 'Collection' }, 'rounded_rail'),
    ['collectionsCardTemplate', 2.2, 'default'],
    ['collectionsCardTemplate', 3.16, 'default'],
    ['cardTemplate6', 8, 'default'],
  ],
  [
    'landscape collections, and a size that nobody knows',
    rail({ resourceContainerType: 'Collection', containerCardStyle: 'toString' }),
    ['cardTemplate1', 3.13, 'default'],
    ['cardTemplate1', 4.17, 'default'],
    ['cardTemplate1', 5.8, 'default'],
  ],
])('wexa draws %s', (_name, params, phone, tablet, television) => {
  expect(looks(params)).toEqual([phone, tablet, television]);
});

it.each([
  ['the hero', rail(hero), 'cardTemplate1 3', 'cardStyle4 3', 'cardStyle4 3'],
  ['another banner', rail({ containerLayout: 'banner' }), 'cardTemplate1 3.2', 'cardStyle4 3.2', 'cardStyle1 7.5'],
  [
    'films to go on with',
    rail({ containerType: 'continue_watching' }),
    'cardTemplate3 5.3',
    'cardStyle3 8',
    'cardStyle3 8',
  ],
  ['collections', rail({ resourceContainerType: 'Collection' }), 'cardTemplate1 7', 'cardStyle7 9', 'cardStyle7 7.5'],
  ['a round rail', rail({ styleType: 'rounded' }), 'cardTemplate2 7', 'cardStyle2 9', 'cardStyle2 7.5'],
  ['a regular rail', rail({ styleType: 'regular' }), 'cardTemplate1 7', 'cardStyle1 5.6', 'cardStyle1 7.5'],
])('the other editions draw %s', (_name, params, ...expected) => {
  const styles = [getZirvoCardStyle, getVYCardStyle, getBrelCardStyle].map((getCardStyle) => getCardStyle(params));
  expect(styles.map(({ cardTemplate, noOfCardsVisible }) => `${cardTemplate} ${noOfCardsVisible}`)).toEqual(expected);
});

it.each([
  ['zirvo', rail(hero), { Small: 1, Medium: 1.028, Large: 3, 'Extra-Large': 3 }],
  ['vy', rail({}), { Small: 2.05, Medium: 3.16, Large: 9, 'Extra-Large': 9 }],
  ['brel', rail({ aspectRatio: '0-2x3' }, 'rank_rail'), { Small: 2.1, Medium: 3.4, Large: 7.5, 'Extra-Large': 7.5 }],
])('the home page of %s has cards that can be seen on a phone', (edition, params, counts) => {
  const styles = Object.entries(getHomeConfig(edition).getCardStyle(params) ?? {});
  expect(Object.fromEntries(styles.map(([screen, { noOfCardsVisible }]) => [screen, noOfCardsVisible]))).toEqual(
    counts,
  );
  expect(new Set(styles.map(([, { cardTemplate, hasFocusBorder }]) => `${cardTemplate} ${hasFocusBorder}`)).size).toBe(
    1,
  );
});
