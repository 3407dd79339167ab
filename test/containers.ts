import { adaptContainer, type ContainerRecord, type RawContainer, type RawResource } from '../src/api';
import type { CardStyle } from '../src/components';

const film = (id: string): RawResource => ({
  id,
  cty: 'movie',
  lon: [{ lang: 'en', n: `Film ${id}` }],
  ia: ['0-16x9'],
});

/** A rail of films as the content platform would send it, in the given card style. */
export const containerOf = (
  ids: readonly string[],
  cardStyle: CardStyle = { cardTemplate: 'cardTemplate1', noOfCardsVisible: 3 },
  raw: Partial<RawContainer> = {},
): ContainerRecord =>
  adaptContainer(
    { id: 'rail', lon: [{ lang: 'en', n: 'New films' }], lo: 'carousel', cd: ids.map(film), ...raw },
    () => cardStyle,
    0,
  );
