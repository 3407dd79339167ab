import { View } from 'react-native';
import { getPageSide } from '../../application';
import { KsIconButton, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { Pressable } from '../../platform/focus';
import type { RecentSearchEntry } from '../../search';
import { getColumnWidth } from '../../utils';
import { RecentSearchIcon } from './search-icons';

const MOST_SHOWN = 3;

interface HistoryCardProps {
  search: string;
  onPress: () => void;
  onDelete: () => void;
}

function HistoryCard({ search, onPress, onDelete }: HistoryCardProps) {
  const text = useText();
  const { iconSizes } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={onPress} style={styles.entry}>
        <View style={styles.icon}>
          <RecentSearchIcon width={iconSizes.xs} height={iconSizes.xs} />
        </View>
        <Text
          typographyToken="body.medium"
          textColorToken="text4"
          textSizeToken="sm"
          numberOfLines={1}
          style={styles.text}
        >
          {search}
        </Text>
      </Pressable>
      <KsIconButton
        iconName="ic_close"
        size="sm"
        accessibilityLabel={text('names.remove', [search])}
        style={styles.dimmed}
        onPress={onDelete}
      />
    </View>
  );
}

interface HistoryProps {
  recentSearches: readonly RecentSearchEntry[];
  onSearchSelect: (entry: RecentSearchEntry) => void;
  onRemoveSearch: (entry: RecentSearchEntry) => void;
  onClearAll: () => void;
}

/** What the viewer has searched for lately. */
export function History({ recentSearches, onSearchSelect, onRemoveSearch, onClearAll }: HistoryProps) {
  const text = useText();
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text typographyToken="headline.medium" textColorToken="text1" textSizeToken="sm">
          {text('search.recentSearches')}
        </Text>
        <Pressable role="button" onPress={onClearAll}>
          <Text typographyToken="label.medium" textColorToken="text1" textSizeToken="sm">
            {text('search.clearSearches')}
          </Text>
        </Pressable>
      </View>
      {recentSearches.slice(0, MOST_SHOWN).map((entry) => (
        <HistoryCard
          key={entry.itemId ?? entry.text}
          search={entry.text ?? ''}
          onPress={() => onSearchSelect(entry)}
          onDelete={() => onRemoveSearch(entry)}
        />
      ))}
      <View style={styles.divider} />
    </View>
  );
}

const DIM = 0.4;

const useStyles = themedStyles((theme) => {
  const { colors, iconSizes, scale, spacings } = theme;
  return {
    block: {
      maxWidth: getColumnWidth(scale),
      gap: scale(8),
      paddingHorizontal: getPageSide(theme),
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.sm },
    icon: { width: iconSizes.sm, height: iconSizes.sm, alignItems: 'center', justifyContent: 'center', opacity: DIM },
    text: { flexShrink: 1 },
    dimmed: { opacity: DIM ** 0.5 }, // is laid on the button and on its icon
    divider: { height: 1, marginTop: spacings.xs, backgroundColor: colors.whiteAlpha10 },
  };
});
