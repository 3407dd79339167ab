import { randomUUID } from 'node:crypto';

export interface Bookmark {
  /** The film or clip, or the series of an episode. */
  itemId: string;
  episodeId?: string;
  seasonId?: string;
  /** Where to go on, in milliseconds; absent once the item was watched to its end. */
  offset?: number;
  ut: string;
}

export interface SearchEntry {
  itemId: string;
  text: string;
}

const EPISODE = /^((.+)-s\d+)e\d+$/;

/** What one profile has watched, marked and looked for; the latest first in each list. */
export class Viewer {
  bookmarks: Bookmark[] = [];
  favourites: string[] = [];
  searches: SearchEntry[] = [];

  watch(id: string, offset: number | undefined, now: number) {
    const [, seasonId, seriesId] = id.match(EPISODE) ?? [];
    const episode = seriesId && { episodeId: id, seasonId };
    this.bookmarks = this.bookmarks.filter((entry) => entry !== this.bookmarkOf(id));
    this.bookmarks.unshift({ itemId: seriesId ?? id, ...episode, offset, ut: new Date(now).toISOString() });
  }

  bookmarkOf = (id: string) => this.bookmarks.find((entry) => (entry.episodeId ?? entry.itemId) === id);

  /** With a series the bookmarks of its episodes go. */
  forget(id: string) {
    this.bookmarks = this.bookmarks.filter((entry) => entry.episodeId !== id && entry.itemId !== id);
  }

  search(text: string) {
    this.searches = this.searches.filter((entry) => entry.text.toLowerCase() !== text.toLowerCase());
    this.searches.unshift({ itemId: randomUUID(), text });
  }
}
