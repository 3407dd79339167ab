import dayjs from 'dayjs';
import { getCardMetadata, type KsResourceCardProps } from '../../components';
import type { TextPath } from '../../localization';
import { ResourceType } from '../../types';
import { isLiveEventInReplayWindow, isMovie, isNewClip, nonBlank } from '../../utils';

type SearchRecord = Omit<KsResourceCardProps, 'cardStyle'>;
type Text = (path: TextPath) => string;

const SEPARATOR = ' • ';
const joined = (parts: readonly unknown[], separator: string) =>
  nonBlank(parts.map((part) => String(part ?? ''))).join(separator);

/** The line under a result's title. Beside a few kinds of its own, search says what the cards say. */
export function getMetadata(record: SearchRecord, text: Text): string {
  if (record.contentType === ResourceType.Competition) return text('search.sportsCompetition');
  if (record.resContainerType !== 'Collection') {
    if (isMovie(record)) {
      const kinds = [record.getGenres?.()?.join(', '), record.getMoods?.()?.join(', ')];
      return joined([record.releaseYear, joined(kinds, ', ')], SEPARATOR);
    }
    if (isNewClip(record)) return record.programSubType ?? '';
    if (isLiveEventInReplayWindow(record)) {
      const day = record.eventStartDate && dayjs(record.eventStartDate).format('D MMM YYYY');
      return joined([text('uiLibrary.replay').toUpperCase(), day], SEPARATOR);
    }
  }
  return getCardMetadata(record, (key) => text(`uiLibrary.${key}` as TextPath)).metaData;
}
