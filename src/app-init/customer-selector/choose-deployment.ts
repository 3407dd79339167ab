import { getOwnEdition } from '../../app-theme';
import { resetEnvironment, setEnvironment, store } from '../../store';
import type { EnvironmentConfig } from '../../types';
import { EDITION_KEYS, type EditionKey, FIRST_EDITION } from '../../utils';
import { envsMapping } from '../environments/environments';

/** From now on, and at every later start, the application is this edition and talks to this deployment. */
export const chooseDeployment = (customerKey: EditionKey, deployment: EnvironmentConfig): void => {
  store.dispatch(setEnvironment({ ...deployment, customerKey }));
};

export const chooseFirstDeployment = (): void => {
  const edition = getOwnEdition() ?? FIRST_EDITION;
  chooseDeployment(edition, envsMapping[edition].prod);
};

/** Fills in what this build knows of the deployment chosen at an earlier start. Answers false if it knows nothing. */
export const recallDeployment = (): boolean => {
  const { customerKey, name } = store.getState().environment;
  const edition = getOwnEdition() ?? EDITION_KEYS.find((key) => key === customerKey);
  if (!edition) {
    store.dispatch(resetEnvironment());
    return false;
  }
  const stages = envsMapping[edition];
  chooseDeployment(edition, Object.values(stages).find((deployment) => deployment.name === name) ?? stages.prod);
  return true;
};
