import { View } from 'react-native';
import { useIsWide } from '../../application';
import { KsSelect, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import type { useSeasonsAndEpisodes } from '../../details';
import { useText } from '../../localization';
import { ItemList, ItemListShimmer } from './ItemList';
import { playItem } from './play-item';

interface Props {
  series: ReturnType<typeof useSeasonsAndEpisodes>;
  /** Another season is about to take the place of this one. */
  onChange: () => void;
}

/** The episodes of one season, and the choice among the seasons. */
export function Episodes({ series, onChange }: Props) {
  const text = useText();
  const styles = useStyles();
  const { sizes } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const isWide = useIsWide();
  const { seasonList = [], selectedSeasonId, episodes, isLoading, hasMore, loadMoreEpisodes } = series;
  const seasons = seasonList.map(({ id, seasonNumber, getTitle }) => ({
    value: id,
    displayTitle: seasonNumber ? text('details.season', [seasonNumber]) : getTitle(),
    isSelected: id === selectedSeasonId,
  }));
  return (
    <View style={styles.section}>
      {seasons.length > 1 && (
        <KsSelect
          options={seasons}
          title={text('uiLibrary.seasons')}
          styleKey={isWide ? 'selectStyle4' : 'selectStyle1'}
          bottomSheetStyleKey="bottomSheetStyle2"
          bottomSheetMaxHeightPercent={80}
          bottomInset={insets.bottom + (sizes.sm ?? 0)}
          onOptionPress={(id) => {
            onChange();
            series.fetchEpisodes(String(id));
          }}
        />
      )}
      {episodes.length === 0 && isLoading && <ItemListShimmer />}
      {/* Measured meanwhile, it draws at once: the page would be short for a moment, and lose its viewer's place. */}
      <ItemList
        items={episodes}
        hasMore={hasMore}
        isLoading={isLoading}
        onEndReached={loadMoreEpisodes}
        onPress={(episode) => playItem(episode)}
      />
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({ section: { gap: spacings.md } }));
