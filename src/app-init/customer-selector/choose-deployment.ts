import { setEnvironment, store } from '../../store';
import type { EnvironmentConfig } from '../../types';
import type { EditionKey } from '../../utils';

/** From now on, and at every later start, the application is this edition and talks to this deployment. */
export const chooseDeployment = (customerKey: EditionKey, deployment: EnvironmentConfig): void => {
  store.dispatch(setEnvironment({ ...deployment, customerKey }));
};
