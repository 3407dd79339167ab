import type { Services } from '../context';
import type { Containers } from './containers';
import type { Envelope } from './envelope';
import type { Library } from './library';

/** What the groups of content addresses work with. */
export interface ContentParts {
  services: Services;
  envelope: Envelope;
  library: Library;
  containers: Containers;
}
