import { passes } from '../catalogue/passes';
import type { PassId } from '../catalogue/types';
import type { RawRecord } from './records';

/** The pass that a title's record asks for; undefined for what is free. */
export const passAskedBy = (record: RawRecord): PassId | undefined => {
  const [asked] = (record.ent as { sp: string[] }[])[0].sp;
  return (Object.keys(passes) as PassId[]).find((pass) => passes[pass].package === asked);
};

export const isEntitled = (asked: PassId | undefined, held: PassId[]) => !asked || held.includes(asked);
