import type { Motif } from '../../catalogue/types';
import type { Painter } from '../painter';
import { bear, duck, otter } from './animals';
import { doorway, skyline, street, window } from './city';
import { balloons, bridge, desert, field, forest, garden, mountains, rails, road, snow, tree } from './land';
import { crowd, duo, portrait, starlit } from './people';
import { kolam, shapes } from './shapes';
import { globe, moon, planet } from './space';
import { court, goal, stadium } from './sport';
import { table } from './table';
import { versus } from './versus';
import { island, lanes, lighthouse, sails, sea, ship, storm, underwater } from './water';

/** What can be painted. Every scene is built around the painter's subject, so it holds in every format. */
export const scenes: Record<Motif, (painter: Painter, title: string) => void> = {
  balloons,
  bear,
  bridge,
  court,
  crowd,
  desert,
  doorway,
  duck,
  duo,
  field,
  forest,
  garden,
  globe,
  goal,
  island,
  kolam,
  lanes,
  lighthouse,
  moon,
  mountains,
  otter,
  planet,
  portrait,
  rails,
  road,
  sails,
  sea,
  shapes,
  ship,
  skyline,
  snow,
  stadium,
  stars: starlit,
  storm,
  street,
  table,
  tree,
  underwater,
  versus,
  window,
};
