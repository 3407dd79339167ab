import { passes } from '../catalogue/passes';
import { genres } from '../catalogue/terms';
import type { Text } from '../catalogue/types';
import type { Routes, ServiceRequest } from '../http/router';
import { bearer } from '../tokens';
import type { ContentParts } from './contentParts';
import { isEntitled, passAskedBy } from './entitled';
import { page } from './envelope';
import { type Audience, audienceOf } from './library';
import { localized } from './localized';
import type { Bookmark, Viewer } from './viewers';

const RAIL_ITEMS = 20;
const BECAUSE = /^because_you_watched_(\d+)$/;

const railTitles: Record<string, Text> = {
  continue_watching: { en: 'Continue Watching', ta: 'தொடர்ந்து பார்க்க', te: 'చూడటం కొనసాగించండి' },
  favorite: { en: 'My List', ta: 'எனது பட்டியல்', te: 'నా జాబితా' },
  user_passes: { en: 'My Passes', ta: 'எனது அனுமதிகள்', te: 'నా పాస్‌లు' },
};

/** The viewer's own data. Every request needs the platform's token and a content-access token of the profile. */
export function personalRoutes({ services, envelope, library }: ContentParts): Routes {
  const signedIn = ({ headers }: ServiceRequest) => {
    const { platformTokens, contentTokens, accounts, viewer } = services.state;
    if (!platformTokens.holder(bearer(headers.authorization))) throw envelope.error(401, 'No valid platform token');
    const holder = contentTokens.holder(headers['x-authorization']?.toString());
    if (!holder) throw envelope.error(401, 'No valid content-access token');
    return { ...holder, viewer: viewer(holder.contactID), passes: accounts.byId(holder.accountId)?.passes ?? [] };
  };

  const played = ({ itemId, episodeId }: Bookmark) => episodeId ?? itemId;

  const personalItem = (bookmark: Bookmark) => ({
    info: library.find(played(bookmark)),
    offset: bookmark.offset,
    ut: bookmark.ut,
    episodeId: bookmark.episodeId,
    seasonId: bookmark.seasonId,
  });

  const infos = (ids: string[]) => library.findAll(ids).map((info) => ({ info }));

  const personalRail = (tag: string, viewer: Viewer, held: string[], audience: Audience) => {
    const [, place] = tag.match(BECAUSE) ?? [];
    if (place) {
      const watched = [...new Set(viewer.bookmarks.map(({ itemId }) => itemId))][Number(place) - 1];
      const source = watched && library.find(watched);
      if (!source) return { tag, lon: [], data: [] };
      return { tag, lon: source.lon, data: infos(library.similar(watched, audience).map(({ id }) => id)) };
    }
    const items: Record<string, () => object[]> = {
      continue_watching: () => viewer.bookmarks.filter(({ offset }) => offset !== undefined).map(personalItem),
      favorite: () => infos(viewer.favourites),
      favorite_channel: () => infos(viewer.favourites.filter((id) => library.find(id)?.cty === 'livechannel')),
      user_passes: () => infos(held),
    };
    return { tag, lon: localized(railTitles[tag] ?? tag), data: items[tag]?.().slice(0, RAIL_ITEMS) ?? [] };
  };

  /** The episode to go on with: the one begun last, or the one after it when it was watched to its end. */
  const nextEpisode = (seriesId: string, viewer: Viewer) => {
    const last = viewer.bookmarks.find(({ itemId, episodeId }) => itemId === seriesId && episodeId);
    const parts = last?.episodeId && library.episode(last.episodeId);
    if (!parts) return { id: `${seriesId}-s1e1` };
    if (last.offset !== undefined) return { id: played(last), offset: last.offset };
    const following = [`${seriesId}-s${parts.season}e${parts.number + 1}`, `${seriesId}-s${parts.season + 1}e1`];
    return { id: following.find((id) => library.find(id)) ?? `${seriesId}-s1e1` };
  };

  return {
    'GET /user/bookmark/lookup/:id': (request) => {
      const { id } = request.params;
      const { viewer } = signedIn(request);
      // A series stands where its last episode was left.
      const found = viewer.bookmarkOf(id) ?? viewer.bookmarks.find(({ itemId }) => itemId === id);
      return found ? envelope.ok(found) : envelope.refusal(404, 'No bookmark');
    },
    'GET /user/bookmark/list': (request) => {
      const { bookmarks } = signedIn(request).viewer;
      const ordered = request.query.get('sortOrder') === 'asc' ? bookmarks.toReversed() : bookmarks;
      const { items, count } = page(ordered, request.query);
      return envelope.ok(items, { count });
    },
    'GET /user/bookmark/series/:id/episodes': (request) => {
      const found = signedIn(request).viewer.bookmarks.filter(
        ({ itemId, episodeId }) => itemId === request.params.id && episodeId,
      );
      return envelope.ok(found, { count: found.length });
    },
    'DELETE /user/bookmark/delete/:id': (request) => {
      signedIn(request).viewer.forget(request.params.id);
      return envelope.ok();
    },
    // The player's own request: `itemId` is what was played; without `offset` it was watched to its end.
    'PUT /user/bookmark/create': (request) => {
      const { viewer } = signedIn(request);
      const { itemId, offset } = request.body;
      if (typeof itemId !== 'string' || !library.find(itemId)) return envelope.refusal(404, 'No such title');
      viewer.watch(itemId, typeof offset === 'number' && offset >= 0 ? offset : undefined, services.now());
      return envelope.ok();
    },

    'GET /user/favorite/list': (request) => {
      const { items, count } = page(signedIn(request).viewer.favourites, request.query);
      return envelope.ok(
        items.map((itemId) => ({ itemId })),
        { count },
      );
    },
    'GET /user/favorite/lookup/:id': (request) => {
      const { id } = request.params;
      return envelope.ok(signedIn(request).viewer.favourites.includes(id) ? { itemId: id } : {});
    },
    'PUT /user/favorite/create': (request) => {
      const { viewer } = signedIn(request);
      const { itemId } = request.body;
      if (typeof itemId !== 'string' || !library.find(itemId)) return envelope.refusal(404, 'No such title');
      viewer.favourites = [itemId, ...viewer.favourites.filter((id) => id !== itemId)];
      return envelope.ok();
    },
    'DELETE /user/favorite/delete/:id': (request) => {
      const { viewer } = signedIn(request);
      viewer.favourites = viewer.favourites.filter((id) => id !== request.params.id);
      return envelope.ok();
    },

    'GET /catalog/user/content': (request) => {
      const { query } = request;
      const { viewer, contactID, passes: held } = signedIn(request);
      // A token of the former profile must not bring that profile's rails.
      if (query.get('profileId') !== contactID) throw envelope.error(403, 'The token belongs to another profile');
      const limit = Number(query.get('becauseYouWatchedLimit') ?? 0);
      const tags = (query.get('tags') ?? '')
        .split(',')
        .filter((tag) => tag && Number(tag.match(BECAUSE)?.[1] ?? 0) <= limit);
      const opened = held.map((pass) => passes[pass].opens);
      return envelope.ok(tags.map((tag) => personalRail(tag, viewer, opened, audienceOf(query))));
    },

    'GET /user/smartwatch/:type/:id': (request) => {
      const { viewer, passes: held } = signedIn(request);
      const { id } = request.params;
      const choice: { id: string; offset?: number } = library.series(id)
        ? nextEpisode(id, viewer)
        : { id, offset: viewer.bookmarkOf(id)?.offset };
      // What is on the air now can be seen there, too: from its start, or as it goes.
      const record = (!choice.offset && library.episodeOnAir(choice.id)) || library.find(choice.id);
      if (!record) return envelope.refusal(404, 'Nothing to play');
      const entitled = isEntitled(passAskedBy(record), held);
      const cta: Text = entitled ? (choice.offset ? 'Resume' : 'Watch now') : 'Subscribe';
      return envelope.ok([
        { ...record, offset: choice.offset, actionType: entitled ? 'play' : 'subscribe', cta: localized(cta) },
      ]);
    },

    'GET /user/search/list': (request) => {
      const { items, count } = page(signedIn(request).viewer.searches, request.query);
      return envelope.ok(items, { count });
    },
    'PUT /user/search/create': (request) => {
      const { viewer } = signedIn(request);
      const text = typeof request.body.text === 'string' ? request.body.text.trim() : '';
      if (!text) return envelope.refusal(400, 'No text');
      viewer.search(text);
      return envelope.ok();
    },
    'DELETE /user/search/delete': (request) => {
      signedIn(request).viewer.searches = [];
      return envelope.ok();
    },
    'DELETE /user/search/delete/:id': (request) => {
      const { viewer } = signedIn(request);
      viewer.searches = viewer.searches.filter(({ itemId }) => itemId !== request.params.id);
      return envelope.ok();
    },

    // Cohorts follow the first genre of the first title that was picked.
    'POST /user/cohort': (request) => {
      signedIn(request);
      const ids = Array.isArray(request.body.ids) ? request.body.ids.map(String) : [];
      const genre = ids.flatMap((id) => library.genresOf(id))[0];
      if (!genre) return envelope.refusal(400, 'No known titles');
      return envelope.ok({ cohort: `Cluster_${(Object.keys(genres).indexOf(genre) % 5) + 1}` });
    },
  };
}
