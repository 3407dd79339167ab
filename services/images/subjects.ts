/*
 * Works out what the pictures of an identifier show: name, colours, kind and lettering. The lookup
 * tables over the catalogue are built once, when the module loads, and createSubjects adds a
 * library's lookups for episodes and programmes on air. An identifier is tried as a title,
 * collection, channel, sponsored rail, episode and airing, in that order, and the first match
 * decides, even if it has no look and so gives nothing. Names that begin with person- or avatar-
 * come last and need no entry anywhere.
 */
import { catalogue } from '../catalogue';
import type { Genre } from '../catalogue/terms';
import type { Look, Rail, Title } from '../catalogue/types';
import type { Library } from '../content/library';
import { english } from '../content/localized';
import type { FaceName } from './lettering/lettering';
import { hash } from './random';

export interface Subject {
  /** Two pictures with the same identifier and look show the same scene. */
  id: string;
  title: string;
  look: Look;
  /** Posters of a title carry its name; scenes go without, unless their name is asked for. */
  kind: 'title' | 'scene' | 'channel' | 'avatar';
  face: FaceName;
  /** The episode, below the name of its series. */
  part?: string;
  /** Who presents it. */
  maker?: string;
  isCollection?: boolean;
  /** Applications write the name over the whole picture. */
  isWrittenOver?: boolean;
  /** For viewers without its pass a golden triangle covers the upper left corner. */
  hasCorner?: boolean;
}

/**
 * The order of the rows counts, not that of a title's genres: with drama and crime it gets the
 * faces of crime, which stands further up.
 */
const facesByGenre: [Genre, FaceName[]][] = [
  ['sport', ['racing']],
  ['animation', ['toy', 'friendly']],
  ['scifi', ['future']],
  ['romance', ['letter', 'classic', 'glamour']],
  ['fantasy', ['classic', 'prestige', 'letter']],
  ['thriller', ['monument', 'tall', 'prestige']],
  ['crime', ['glamour', 'monument', 'tall']],
  ['comedy', ['friendly', 'glamour', 'toy']],
  ['documentary', ['prestige', 'tall', 'classic']],
  ['food', ['glamour']],
  ['music', ['glamour', 'toy']],
  ['family', ['toy', 'classic', 'friendly']],
  ['drama', ['classic', 'prestige', 'monument']],
];

/**
 * The hash of the identifier picks among the faces of the genre. Without a genre from the table,
 * plain is the whole choice.
 */
const faceOf = (id: string, genres: readonly Genre[] = []): FaceName => {
  const choice = facesByGenre.find(([genre]) => genres.includes(genre))?.[1] ?? ['plain'];
  return choice[hash(id) % choice.length];
};

// News and highlights show a moment; their name stands below the picture.
const UNTITLED: Title['kind'][] = ['newsclip', 'sporthighlight'];

/**
 * Colours for portraits of people. The hash is taken modulo the number of rows, so another row
 * would recolour people who are already shown.
 */
const skins: Look['colors'][] = [
  ['#14213d', '#5f7fa8', '#f6e7cb'],
  ['#2a1420', '#a35d6a', '#ffe2cf'],
  ['#10261f', '#4f8a72', '#f1edc9'],
  ['#24163a', '#7f6bb0', '#ffdfe9'],
  ['#2b1a0d', '#b9793f', '#ffeccb'],
];

const fields: Look['colors'][] = [
  ['#0b3a8f', '#2f7bf2', '#6fd3ff'],
  ['#8a1253', '#ee3d7f', '#ffb067'],
  ['#0a5a4b', '#12b28c', '#b9f27c'],
  ['#4a1fa8', '#8b5cf6', '#f0a6ff'],
  ['#9a3412', '#f97316', '#ffd84d'],
];

const rails = [...Object.values(catalogue.storefronts).flatMap(({ tabs }) => tabs), ...catalogue.collections].flatMap(
  (page): Rail[] => page.rails,
);
/**
 * The key is the identifier of the rail, not of its sponsor. If two rails share one, the later
 * sponsor stays.
 */
const sponsors = new Map(rails.flatMap(({ id, sponsor }) => (sponsor ? [[id, sponsor] as const] : [])));
const titles = new Map(catalogue.titles.map((title) => [title.id, title]));
const collections = new Map(catalogue.collections.map((collection) => [collection.id, collection]));
const channels = new Map(catalogue.channels.map((channel) => [channel.id, channel]));

/** Tells what an identifier's pictures show; nothing for what has none. */
export const createSubjects =
  ({ airing, episode }: Library) =>
  (id: string): Subject | undefined => {
    // Without a look there is no subject, which is why the callers below test the result before
    // they add to it.
    const scene = (name: string, look: Look | undefined, of = id): Subject | undefined =>
      look && { id: of, title: name, look, kind: 'scene', face: 'plain' };

    const title = titles.get(id);
    if (title) {
      // A trailer shares the identifier and name of what it advertises: "harbour-trailer" with
      // "Harbour: Trailer" becomes "harbour" with "Harbour". The face is hashed from the shortened
      // identifier too.
      const shown = scene(english(title.title).replace(/: Trailer$/, ''), title.look, id.replace(/-trailer$/, ''));
      if (!shown || UNTITLED.includes(title.kind)) return shown;
      return { ...shown, kind: 'title', face: faceOf(shown.id, title.genres), maker: title.producer };
    }
    const collection = collections.get(id);
    if (collection) {
      const shown = scene(english(collection.title), collection.look);
      if (shown && collection.kind === 'competition') return { ...shown, kind: 'title', face: 'racing' };
      const isWrittenOver = collection.kind === 'category' || collection.kind === 'sport';
      return shown && { ...shown, isCollection: true, isWrittenOver };
    }
    const channel = channels.get(id);
    if (channel) return { id, title: english(channel.title), look: channel.look, kind: 'channel', face: 'monument' };
    const sponsor = sponsors.get(id);
    if (sponsor) return { id, title: sponsor.name, look: sponsor.look, kind: 'scene', face: 'letter' };

    const part = episode(id);
    if (part) {
      const { series } = part;
      // The picture keeps the episode's own identifier, but look and face come from the series, so
      // its episodes share their lettering.
      const shown = scene(english(series.title), series.look);
      return (
        shown && { ...shown, kind: 'title', face: faceOf(series.id, series.genres), part: english(part.episode.title) }
      );
    }
    const on = airing(id);
    if (on) {
      const { programme, channel } = on;
      const title = programme.shows ? titles.get(programme.shows) : undefined;
      // A programme that shows a title of the catalogue takes over its identifier, so repeats on
      // several channels count as one subject. Its own look goes first, then the title's, then the
      // channel's.
      const shown = scene(
        english(programme.title),
        programme.look ?? title?.look ?? channel.look,
        title?.id ?? programme.title.toString(),
      );
      return shown && { ...shown, kind: 'title', face: faceOf(shown.id, programme.genres) };
    }
    // "avatar-fox" gives the group "avatar" and the name "fox". Without a match both are
    // undefined, and the last line returns nothing.
    const [, group, name] = id.match(/^(person|avatar)-(.+)$/) ?? [];
    if (group === 'avatar')
      return {
        id,
        title: name,
        look: { colors: fields[hash(id) % fields.length], motif: 'shapes' },
        kind: 'avatar',
        face: 'plain',
      };
    return group ? scene(name, { colors: skins[hash(id) % skins.length], motif: 'portrait' }) : undefined;
  };
