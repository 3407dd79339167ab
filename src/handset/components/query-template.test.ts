import { expect, it } from 'vitest';
import { getResourceByQueryParams } from './query-template';

it.each<[template: string, parameters: Record<string, string>]>([
  ['?a=1&b=x%20y', { a: '1', b: 'x y' }],
  ['  a=1&b=2 ', { a: '1', b: '2' }],
  ['?a=1 ', { a: '1 ' }],
  ['filter=a=b&open&a%3D=1&open=no', { filter: 'a=b', open: 'no', 'a=': '1' }],
  ['rating=100%&cty=movie', { rating: '100%', cty: 'movie' }],
])('reads "%s"', (template, parameters) => expect(getResourceByQueryParams(template)).toEqual(parameters));
