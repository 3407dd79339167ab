/*
 * Joins the route groups of the content platform into one table. Each call makes one envelope and
 * one set of containers and hands them to the groups, so that these share both along with the
 * library.
 */
import type { Services } from '../context';
import type { Routes } from '../http/router';
import { accessRoutes } from './accessRoutes';
import { createContainers } from './containers';
import { createEnvelope } from './envelope';
import type { Library } from './library';
import { liveRoutes } from './liveRoutes';
import { personalRoutes } from './personalRoutes';
import { searchRoutes } from './searchRoutes';
import { storefrontRoutes } from './storefrontRoutes';
import { titleRoutes } from './titleRoutes';

/** The content platform: all of it under one base address. */
export function contentRoutes(services: Services, library: Library): Routes {
  const envelope = createEnvelope(services);
  const parts = { services, envelope, library, containers: createContainers(services, library) };
  // The later spread wins: if two groups had the same method and path, the earlier handler would
  // be replaced silently.
  return {
    ...accessRoutes(services, envelope),
    ...storefrontRoutes(parts),
    ...titleRoutes(parts),
    ...liveRoutes(parts),
    ...searchRoutes(parts),
    ...personalRoutes(parts),
  };
}
