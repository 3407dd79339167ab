import { type RawResource, ResourceClass } from '../src/api';

const en = <Value>(n: Value) => [{ lang: 'en', n }];

interface Texts {
  title?: string;
  description?: string;
  stage?: string;
  genres?: string[];
  moods?: string[];
  tags?: string[];
  displayTags?: string[];
}

/** A content record as lists spread it into a card. */
export const cardRecord = (raw: RawResource = {}, texts: Texts = {}) => ({
  ...ResourceClass.fromRawData({
    id: 'title',
    cty: 'movie',
    lon: en(texts.title ?? 'Paper Comets'),
    losd: texts.description ? en(texts.description) : undefined,
    comp_stg: texts.stage,
    log: texts.genres && en(texts.genres),
    lom: texts.moods && en(texts.moods),
    lotg: texts.tags && en(texts.tags),
    lodtg: texts.displayTags && en(texts.displayTags),
    ...raw,
  }),
});
