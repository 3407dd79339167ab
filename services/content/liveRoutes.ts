import type { Routes } from '../http/router';
import type { ContentParts } from './contentParts';

const DAY_MS = 86_400_000;
const MAX_DAYS = 14;

export function liveRoutes({ services, envelope, library }: ContentParts): Routes {
  const answer = (items: unknown[]) => envelope.ok(items, { count: items.length });
  return {
    'GET /content/airing/live': () => answer(library.onAir()),
    'GET /content/liveevent/featured': () => answer(library.liveEvents(['live', 'upcoming'])),
    'GET /content/liveevent/replay': () => answer(library.liveEvents(['replay'])),

    'GET /content/epg': ({ query }) => {
      const from = query.has('start') ? Date.parse(query.get('start') ?? '') : services.now();
      const to = query.has('end') ? Date.parse(query.get('end') ?? '') : from + DAY_MS;
      if (!(to > from && to - from <= MAX_DAYS * DAY_MS)) throw envelope.error(400, 'Give start and end as dates');
      return answer(library.guide(from, to));
    },
  };
}
