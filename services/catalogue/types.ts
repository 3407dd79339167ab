import type { ContainerType, ContentDecoratorType, ResourceType } from '../../src/types';
import type { Genre, Warning } from './terms';

/** A text, or the same text in several languages. English is always there. */
export type Text = string | { en: string; ta?: string; te?: string };

/** What a viewer needs for titles that aren't free; see `passes.ts`. */
export type PassId = 'premium' | 'sport';

/** The scenes that the image service can draw. */
export type Motif =
  | 'balloons'
  | 'bear'
  | 'bridge'
  | 'court'
  | 'crowd'
  | 'desert'
  | 'doorway'
  | 'duck'
  | 'duo'
  | 'field'
  | 'forest'
  | 'garden'
  | 'globe'
  | 'goal'
  | 'island'
  | 'kolam'
  | 'lanes'
  | 'lighthouse'
  | 'moon'
  | 'mountains'
  | 'otter'
  | 'planet'
  | 'portrait'
  | 'rails'
  | 'road'
  | 'sails'
  | 'sea'
  | 'shapes'
  | 'ship'
  | 'skyline'
  | 'snow'
  | 'stadium'
  | 'stars'
  | 'storm'
  | 'street'
  | 'table'
  | 'tree'
  | 'underwater'
  | 'versus'
  | 'window';

/** What the image service draws a title's pictures from. */
export interface Look {
  /** Shadow, body and light of the scene. */
  colors: [dark: string, main: string, light: string];
  motif: Motif;
}

interface Shared {
  /** Also the title's name in addresses: lower-case words and hyphens. */
  id: string;
  title: Text;
  description: Text;
  /** One line for cards; the description's first sentence when absent. */
  summary?: Text;
  /** Absent for what has no pictures yet. */
  look?: Look;
  /** Absent for what is free. */
  pass?: PassId;
  /** A badge such as "New". */
  badge?: Text;
  /** The title has lettering of its own, drawn as a picture. */
  lettering?: boolean;
  /** Shown to kids profiles too; "preschool" also to the youngest. */
  kids?: 'kids' | 'preschool';
}

interface Watchable extends Shared {
  genres: Genre[];
  moods?: Text[];
  year: number;
  rating: 'G' | 'PG' | 'M' | '13' | '16' | '18';
  /** What the rating warns of. */
  warnings?: Warning[];
  cast?: string[];
  directors?: string[];
  producer?: string;
  uhd?: boolean;
  atmos?: boolean;
  /** 0 to 100; orders the popular and trending lists. */
  popularity: number;
}

export interface Sports {
  /** For example "Rugby". */
  sport: string;
  league?: string;
  /** For example "Semi-final". */
  stage?: string;
  /** Identifier of the competition's collection. */
  competition?: string;
}

export interface Movie extends Watchable {
  kind: 'movie';
  minutes: number;
  /** Identifier of a clip of the kind "trailer". */
  trailer?: string;
  /** Seconds at which it stops for advertisements. */
  adBreaks?: number[];
  /** Announced, to be watched in so many days. */
  availableInDays?: number;
}

export interface Episode {
  title: Text;
  description: Text;
  minutes: number;
}

export interface Series extends Watchable {
  kind: 'tvseries' | 'webseries';
  trailer?: string;
  /** In their order; the first is season 1. */
  seasons: { title?: Text; episodes: Episode[] }[];
  /** Identifiers of clips of the kind "tvbonus". */
  bonus?: string[];
}

/** Short single items. */
export interface Clip extends Watchable {
  kind: 'trailer' | 'tvbonus' | 'shortvideo' | 'newsclip' | 'sportclip' | 'sporthighlight' | 'sportshow';
  minutes: number;
  /** Published so many hours before the start of the program. */
  hoursAgo?: number;
  sports?: Sports;
  /** News clips: the section, for example "World". */
  section?: string;
}

/**
 * An event that is shown once, live. Its times count from the start of the program, so that the same events are
 * always over, running and to come.
 */
export interface LiveEvent extends Watchable {
  kind: 'liveevent';
  startsInMinutes: number;
  minutes: number;
  /** For how long after its end it can be watched again; 0 for not at all. */
  replayMinutes: number;
  /** It goes on after its scheduled end, for so long. */
  overrunMinutes?: number;
  sports?: Sports;
}

export type Title = Movie | Series | Clip | LiveEvent;

/** A programme of a channel. The programmes of a channel follow one another and begin again after the last. */
export interface Programme {
  title: Text;
  description: Text;
  minutes: number;
  genres: Genre[];
  /** Season and episode of a series programme. */
  episode?: { season: number; number: number; title: Text };
  /** Asked for in place of the channel's own pass. */
  pass?: PassId;
  /** Identifier of the catalogue title that the programme shows, if there is one. */
  shows?: string;
  look?: Look;
}

export interface Channel {
  id: string;
  title: Text;
  description: Text;
  callSign: string;
  look: Look;
  pass?: PassId;
  /** For how many hours past programmes can be watched; absent for a channel without catch-up. */
  catchUpHours?: number;
  /** The first programme ends so many minutes after the start of the program; by default it begins on the half hour. */
  firstEndsInMinutes?: number;
  programmes: Programme[];
}

/** Chooses titles by what they are. Every member given must hold. */
export interface Selection {
  kinds?: ResourceType[];
  genres?: Genre[];
  /** Competition or sport, by its collection's identifier or its name. */
  sport?: string;
  pass?: PassId;
  order?: 'popular' | 'newest' | 'title';
  /** Only so many of them. */
  first?: number;
}

/** Rails that the program fills itself: from the viewer's own data, or from what is on now. */
type RailSource = Exclude<ContainerType, 'regular'> | `because_you_watched_${1 | 2 | 3}`;

export interface Rail {
  id: string;
  /** "~profile~" stands for the viewer's first name. */
  title: Text;
  description?: Text;
  /** Identifiers of titles, collections or channels in their order, a choice, or what the program fills in. */
  items: string[] | Selection | RailSource;
  /** Rails of live events: only those of this sport or competition. */
  sport?: string;
  decorators?: ContentDecoratorType[];
  layout?: 'carousel' | 'banner' | 'grid';
  shape?: 'rounded';
  size?: 'xlarge' | 'large' | 'medium' | 'small' | 'xsmall';
  /** Image kind and ratio, for example "0-2x3"; "0-16x9" when absent. */
  ratio?: string;
  /** Other ratios by device. */
  deviceRatios?: Partial<Record<'mobile' | 'tablet' | 'tv', string>>;
  /** How many items come with the rail; the rest is behind its see-all link. 10 when absent. */
  delivered?: number;
  /** The text of the tile that leads to the full list. */
  seeAll?: Text;
  /** Where that tile leads in place of the full list: "tab/news", or "category/", "sport/" … with a collection's name. */
  seeAllTo?: `${'tab' | Collection['kind']}/${string}`;
  sponsor?: { name: string; label: Text; look: Look };
}

/** A page of rails, opened from a card: a theme, a category, a sport or a competition. */
export interface Collection extends Shared {
  kind: 'collection' | 'category' | 'sport' | 'competition';
  /** A page of rails, or one grid that shows the first rail. */
  layout: 'storefront' | 'grid';
  background?: string;
  rails: Rail[];
  /** Competitions behind a pass: what it brings, for those who don't hold it. */
  offer?: Text;
  /** Competitions: days from today on which they begin and end. */
  days?: { from: number; to: number };
  sports?: Sports;
}

export interface Tab {
  /** Also its name in addresses. "categories" and "myhub" stand in the application's bottom bar. */
  id: string;
  title: Text;
  rails: Rail[];
}

export interface Storefront {
  id: string;
  title: Text;
  tabs: Tab[];
}
