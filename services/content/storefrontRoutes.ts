/*
 * Serves storefronts with their tabs, collections, and the full lists behind rails. A request is
 * first resolved to a storefront, a collection or a rail; the rails of the first two are then
 * turned into containers, to which the query is passed on. Tabs come in two forms, a head alone or
 * a head with a page of containers. An unknown single collection or rail ends in a 404.
 */
import { catalogue } from '../catalogue';
import type { Collection, Storefront, Tab } from '../catalogue/types';
import type { Routes } from '../http/router';
import { findRail, personalKinds } from './containers';
import type { ContentParts } from './contentParts';
import { page } from './envelope';
import { type Audience, audienceOf } from './library';
import { localized } from './localized';
import { UPDATED } from './records';

/**
 * The page of rails has parameter names of its own, so it moves independently of pages asked for
 * under the default names.
 */
const CONTAINER_PAGE = ['cPageNumber', 'cPageSize'];

export function storefrontRoutes({ services, envelope, library, containers }: ContentParts): Routes {
  const tabHead = ({ id, title, rails }: Tab) => ({
    id,
    nu: id,
    lon: localized(title),
    st_dt: UPDATED,
    c_src_ty_list: personalKinds(rails),
  });

  const tabPage = (tab: Tab, query: URLSearchParams) => {
    const { items, number, size, count } = page(tab.rails, query, CONTAINER_PAGE);
    return {
      ...tabHead(tab),
      c: items.map((rail) => containers(rail, query)),
      pagination: { start: number, rows: size, count },
    };
  };

  const storefrontOf = (query: URLSearchParams, audience: Audience): Storefront => {
    const { regular, kids, archive } = catalogue.storefronts;
    // This setting wins over both the requested identifier and the audience.
    if (services.settings.storefront === 'archive') return archive;
    // An unknown or missing sfid falls back to the audience, and any audience but the regular one
    // gets the kids storefront.
    const asked = [regular, kids].find(({ id }) => id === query.get('sfid'));
    return asked ?? (audience === 'regular' ? regular : kids);
  };

  /** The asked tab, or all tabs with the first one's rails: the others fetch theirs when they are opened. */
  const storefront = (query: URLSearchParams) => {
    const { id, title, tabs } = storefrontOf(query, audienceOf(query));
    const tabId = query.get('tid');
    const asked = tabId ? tabs.filter((tab) => tab.id === tabId) : tabs;
    // The index counts within the asked tabs, so a tab chosen by tid stands at 0 and comes with
    // its containers. An unknown tid gives an empty list, not an error.
    const t = asked.map((tab, index) => (index === 0 ? tabPage(tab, query) : tabHead(tab)));
    return envelope.ok({ id, key: id, lon: localized(title), st: 'published', ty: 'storefront', ut: UPDATED, t });
  };

  const collectionPage = (collection: Collection, query: URLSearchParams) => ({
    ...library.records.collection(collection),
    c: collection.rails.map((rail) => containers(rail, query)),
    lo: 'carousel',
    s: 'regular',
    stl: 'regular',
    bgc: collection.background,
  });

  return {
    'GET /catalog/storefront/landingscreen': ({ query }) => storefront(query),
    'GET /catalog/storefront': ({ query }) => storefront(query),

    'GET /catalog/collection/:id/containers': ({ params, query }) => {
      const collection = library.collection(params.id);
      if (!collection) throw envelope.error(404, 'No such collection');
      const { items, count } = page(collection.rails, query);
      return envelope.ok(
        items.map((rail) => containers(rail, query)),
        { count, _meta: { c_src_ty_list: personalKinds(collection.rails) } },
      );
    },

    'GET /storefront/list': ({ query }) => {
      // Unknown identifiers drop out without an error, and the rest keep the order in which they
      // were asked for.
      const found = (query.get('ids') ?? '').split(',').flatMap((id) => library.collection(id) ?? []);
      return envelope.ok(
        found.map((collection) => collectionPage(collection, query)),
        { count: found.length },
      );
    },

    // The full list behind a rail: its address comes with the rail.
    'GET /rail/:id': ({ params, query }) => {
      const found = findRail(params.id);
      if (!found) throw envelope.error(404, 'No such rail');
      const asked = audienceOf(query);
      // A rail marked for kids narrows a regular request to the kids audience; other audiences
      // stay as they are.
      const audience = found.kids && asked === 'regular' ? 'kids' : asked;
      const { items, count } = page(library.railItems(found.rail, audience), query);
      return envelope.ok(items, { count });
    },
  };
}
