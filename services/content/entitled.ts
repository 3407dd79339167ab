import { passes } from '../catalogue/passes';
import type { PassId } from '../catalogue/types';
import type { RawRecord } from './records';

/** Whether somebody with these passes may watch a title. */
export const isEntitled = (record: RawRecord, held: PassId[]) => {
  if (!record.pr) return true;
  const [asked] = (record.ent as { sp: string[] }[])[0].sp;
  return held.some((pass) => passes[pass].package === asked);
};
