import { isSportsContent } from '../../../utils';
import type { CardRecord } from './types';

/** "Title: stage - description" of sports content, with what of it there is. */
export function getSportsTitle(record: CardRecord): string | undefined {
  if (!isSportsContent(record)) return undefined;
  const title = record.getEventTitle?.() || record.getTitle?.() || '';
  const rest = [record.competitionStage, record.getShortDescription?.()].filter(Boolean).join(' - ');
  return [title, rest].filter(Boolean).join(': ').trim() || undefined;
}
