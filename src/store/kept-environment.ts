import { secureStorage } from '../platform/secure-storage';
import type { EnvironmentState } from '../types';

/** Where the choice of edition and deployment outlives a start. */
export const ENVIRONMENT_ITEM = { service: 'environmentKeychain', name: 'environment' } as const;

/** The choice of an earlier start, for those who can't wait until the store is there. */
export async function readKeptEnvironment(): Promise<Pick<EnvironmentState, 'customerKey' | 'name'>> {
  try {
    const text = await secureStorage(ENVIRONMENT_ITEM.service).getItem(ENVIRONMENT_ITEM.name);
    return JSON.parse(text ?? '{}').state ?? {};
  } catch {
    return {};
  }
}
