import { setEnvironment, store } from '../../store';
import type { EnvironmentConfig } from '../../types';
import { envsMapping } from '../environments/environments';

/** What this build chooses when nothing is stored yet. */
export const firstChoice = { ...envsMapping.wexa.prod, customerKey: 'wexa' };

/** From now on, and at every later start, the application is this edition and talks to this deployment. */
export const chooseDeployment = (customerKey: string, deployment: EnvironmentConfig): void => {
  store.dispatch(setEnvironment({ ...deployment, customerKey }));
};
