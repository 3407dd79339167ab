import { type ReactNode, useSyncExternalStore } from 'react';
import type { Persistence } from './persistence';

/** Draws nothing until the stored state is back. */
export const PersistenceGate = ({ persistence, children }: { persistence: Persistence; children: ReactNode }) =>
  useSyncExternalStore(persistence.subscribe, persistence.isRestored) ? children : null;
