// What it costs to build the records of a storefront reply, against parsing the text of that reply.
import { resolve } from 'node:path';
import { build, type Rollup } from 'vite';
import type { adaptCatalogResponse, RawCatalog } from '../src/api/model/catalog';
import type { RawContainer, RawResource } from '../src/types';

/**
 * One reply holds 20 × 20 = 400 titles, and each of the 200 rounds parses and builds all of them.
 */
const RAILS = 20;
const TITLES_PER_RAIL = 20;
const RUNS = 200;

/**
 * Repeats one value under three language codes, so 'New' becomes three entries that differ only in
 * lang. Once the reply is written as text and parsed, each entry has a value of its own, even
 * where n is an array.
 */
const inThreeLanguages = <Value>(n: Value) => ['en', 'ta', 'te'].map((lang) => ({ lang, n }));

/** A film with what the content platform usually sends along in a rail. */
const title = (rail: number, place: number): RawResource => ({
  id: `title-${rail}-${place}`,
  nu: `the-long-way-home-${rail}-${place}`,
  cty: place % 5 === 0 ? 'tvseries' : 'movie',
  st: 'published',
  ut: '2026-11-03T08:15:00.000Z',
  acl: ['en', 'ta', 'te'],
  appliesif: { reg: ['all'], dt: ['all'] },
  lon: inThreeLanguages(`The Long Way Home ${rail}.${place}`),
  lod: inThreeLanguages(
    'A lorry driver takes a stranger across the country, and neither says where the road should end.',
  ),
  losd: inThreeLanguages('Two strangers, one lorry, no destination.'),
  log: inThreeLanguages(['Drama', 'Adventure']),
  lodtg: inThreeLanguages(['New']),
  st_dt: '2026-10-01T00:00:00.000Z',
  ed_dt: '2030-10-01T00:00:00.000Z',
  lws: '2026-10-01T00:00:00.000Z',
  lwe: '2030-10-01T00:00:00.000Z',
  ia: ['0-16x9', '0-2x3', '0-1x1', '2-16x9', '11-16x9', '12-16x9'],
  rt: 6240,
  r: 2026,
  locs: [{ id: 'p1', lon: inThreeLanguages('Meera Anand'), ia: ['0-1x1'] }],
  lodr: [{ id: 'p2', lon: inThreeLanguages('Jonas Feld') }],
  vq: 'HD',
  rat: [{ v: 'PG' }],
  txt_lg: ['en', 'ta'],
  ent: [{ con: 'all', prd: 'standard', sp: ['urn:package:standard'] }],
  mar: [{ t: 'skipintro', m_st: 12, m_ed: 54 }],
  pn: 'Northlight',
  tids: [`trailer-${rail}-${place}`],
});

const rail = (index: number): RawContainer => ({
  id: `rail-${index}`,
  lon: inThreeLanguages(`Rail ${index}`),
  lo: 'carousel',
  s: 'medium',
  stl: 'regular',
  iar: '0-16x9',
  i: [{ count: 60, cu: `https://content.example/rails/${index}` }],
  cd: Array.from({ length: TITLES_PER_RAIL }, (_, place) => title(index, place)),
});

/**
 * One tab holds all the rails, and their titles are already filled in, so building the records
 * needs no further reply.
 */
const storefront = (): { header: { code: number }; data: RawCatalog } => ({
  header: { code: 0 },
  data: { id: 'home', t: [{ id: 'tab', c: Array.from({ length: RAILS }, (_, index) => rail(index)) }] },
});

/** The model as a production build has it: run from source, every function would carry the runner's own additions. */
async function loadModel(): Promise<{ adaptCatalogResponse: typeof adaptCatalogResponse }> {
  // Library mode answers with a list of outputs, one for each format. With iife alone, the first
  // is the only one. The application's own Vite configuration stays out through configFile.
  const entry = resolve(import.meta.dirname, '../src/api/model/catalog.ts');
  const outputs = await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, lib: { entry, formats: ['iife'], name: 'model' } },
  });
  const [chunk] = (outputs as Rollup.RollupOutput[])[0].output;
  // The iife build declares a variable with the name given above, `model`, and the added return
  // hands its exports out. The two names have to stay the same.
  return new Function(`${chunk.code}; return model;`)();
}

/**
 * Sorts the given list in place and takes the upper middle for an even count: of 200 values, index
 * 100, the 101st smallest.
 */
const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

export async function run(): Promise<{ name: string; value: number; floor: number; ratio: number; unit: string }[]> {
  const { adaptCatalogResponse } = await loadModel();
  // Written once, outside the timed part. Parsing it anew in each round gives the model fresh
  // objects, so nothing it might keep on or about an earlier reply can help the next round.
  const text = JSON.stringify(storefront());
  const parsing: number[] = [];
  const building: number[] = [];
  for (let round = 0; round < RUNS; round++) {
    const start = performance.now();
    const reply = JSON.parse(text);
    // This moment ends the parsing and starts the building, so both are timed on the same reply in
    // the same round.
    const parsed = performance.now();
    adaptCatalogResponse(reply, () => undefined);
    parsing.push(parsed - start);
    building.push(performance.now() - parsed);
  }
  // No round is thrown away as a warm-up. The median keeps the slow first ones from weighing on
  // the result.
  const value = median(building);
  const floor = median(parsing);
  return [{ name: `records of ${RAILS} × ${TITLES_PER_RAIL} titles`, value, floor, ratio: value / floor, unit: 'ms' }];
}
