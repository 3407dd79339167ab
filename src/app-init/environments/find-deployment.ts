import { EDITION_KEYS, FIRST_EDITION, getOwnEdition } from '../../utils';
import { envsMapping } from './environments';

/** What is kept of a choice. */
export interface DeploymentChoice {
  customerKey?: string;
  name?: string;
}

export const findFirstDeployment = () => {
  const customerKey = getOwnEdition() ?? FIRST_EDITION;
  return { ...envsMapping[customerKey].prod, customerKey };
};

/** What this build knows of the deployment chosen at an earlier start: nothing when the edition is gone. */
export const findDeployment = (choice: DeploymentChoice) => {
  const customerKey = getOwnEdition() ?? EDITION_KEYS.find((key) => key === choice.customerKey);
  if (!customerKey) return undefined;
  const stages = envsMapping[customerKey];
  const chosen = Object.values(stages).find(({ name }) => name === choice.name);
  return { ...(chosen ?? stages.prod), customerKey };
};
