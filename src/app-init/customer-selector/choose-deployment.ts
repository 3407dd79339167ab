import { resetEnvironment, setEnvironment, store } from '../../store';
import type { EnvironmentConfig } from '../../types';
import type { EditionKey } from '../../utils';
import { findDeployment, findFirstDeployment } from '../environments/find-deployment';

/** From now on, and at every later start, the application is this edition and talks to this deployment. */
export const chooseDeployment = (customerKey: EditionKey, deployment: EnvironmentConfig): void => {
  store.dispatch(setEnvironment({ ...deployment, customerKey }));
};

export const chooseFirstDeployment = (): void => {
  store.dispatch(setEnvironment(findFirstDeployment()));
};

/** Fills in what this build knows of the deployment chosen at an earlier start. Answers false if it knows nothing. */
export const recallDeployment = (): boolean => {
  const deployment = findDeployment(store.getState().environment);
  store.dispatch(deployment ? setEnvironment(deployment) : resetEnvironment());
  return deployment !== undefined;
};
