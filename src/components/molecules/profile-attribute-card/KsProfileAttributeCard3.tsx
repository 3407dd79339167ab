/*
 * Supplies the lines of a text entry, while `EntryCard` handles focus, the keyboard and the
 * cutting of the value.
 */
import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme';
import { EntryCard } from './EntryCard';
import type { EntryCardProps } from './types';

/** A television text entry under its title. An error underlines the value until the card has focus and tells it. */
export function KsProfileAttributeCard3(card: EntryCardProps) {
  const { colors } = useTheme();
  // With an error and the value 'Ada', the card underlines 'Ada' while unfocused and prints the
  // error once focused. An empty value leaves nothing to underline, so the error is printed
  // without focus too.
  const { title, error, numberOfLines = 1 } = card;
  return (
    <EntryCard
      {...card}
      renderTexts={({ record, isFocused, shown }) => (
        <>
          <Text {...record.titleStyle} {...card.customTitleStyleConfiguration}>
            {title}
          </Text>
          <Text
            {...record.subtitleStyle}
            {...card.customSubtitleStyleConfiguration}
            numberOfLines={numberOfLines}
            style={!!error && !isFocused && { textDecorationLine: 'underline', textDecorationColor: colors.error }}
          >
            {shown}
          </Text>
          {error && (isFocused || !shown) ? (
            <Text {...record.errorStyle} {...card.customErrorStyleConfiguration}>
              {error}
            </Text>
          ) : null}
        </>
      )}
    />
  );
}
