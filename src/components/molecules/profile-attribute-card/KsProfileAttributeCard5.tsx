/*
 * Supplies the lines of a text entry that reads as its own placeholder while empty.
 */
import { Text } from '../../atoms/Text';
import { EntryCard } from './EntryCard';
import type { EntryCardProps } from './types';

/** A television text entry whose title stands in for a missing value. */
export function KsProfileAttributeCard5(card: EntryCardProps) {
  // `maxCharacters` does two jobs: `EntryCard` cuts the shown value by it, and it's passed as
  // `maxLength` after the spread, so it replaces a `maxLength` from the caller. With no value, the
  // title's own line is left out.
  const { title, error, numberOfLines = 1, maxCharacters } = card;
  return (
    <EntryCard
      {...card}
      maxLength={maxCharacters}
      renderTexts={({ record, shown }) => (
        <>
          {shown ? (
            <Text {...record.titleStyle} {...card.customTitleStyleConfiguration}>
              {title}
            </Text>
          ) : null}
          <Text {...record.subtitleStyle} {...card.customSubtitleStyleConfiguration} numberOfLines={numberOfLines}>
            {shown || title}
          </Text>
          {error || !shown ? (
            <Text {...record.errorStyle} {...card.customErrorStyleConfiguration}>
              {error}
            </Text>
          ) : null}
        </>
      )}
    />
  );
}
