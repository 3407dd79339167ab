import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import {
  KsList,
  type KsResourceCardProps,
  themedStyles,
  useIcons,
  useKsSafeAreaInsets,
  useLatest,
  useTheme,
  withoutCardProps,
} from '../../../components';
import { useText } from '../../../localization';
import { PlayerWidgets, useHandleEpisodeOverlay } from '../../../player';
import { PlayerSeasonsSelector, type SeasonOption } from './PlayerSeasonsSelector';

interface Props {
  episodes: ContainerRecord;
  seasons: readonly SeasonOption[];
  /** What the season picker says. */
  selectedSeason: string;
  onSelectSeason: (seasonId: string) => void;
  onSelectEpisode: (episode: ResourceRecord) => void;
  onEndReached: () => void;
  CustomResourceCard: ComponentType<KsResourceCardProps>;
}

/** The way back to the film, the season picker, and the season's episodes in a row below them. */
export function PlayerEpisodesList(props: Props) {
  const { episodes, seasons, selectedSeason, onSelectSeason, CustomResourceCard } = props;
  const text = useText();
  const icons = useIcons();
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles(insets.left, insets.right);
  const { handleEpisodeOverlay } = useHandleEpisodeOverlay();
  // The rail keeps the handlers that it was last drawn with.
  const latest = useLatest(props);
  return (
    <View
      style={[
        styles.list,
        { paddingTop: insets.top + (spacings.xs ?? 0), paddingBottom: insets.bottom + (spacings.sm ?? 0) },
      ]}
    >
      <View style={styles.header}>
        <PlayerWidgets.BackButton
          defaultIcon={icons.back}
          buttonStyle="playerControlIconButton"
          iconSize={selectDeviceType({ Small: 'sm' }, 'xs')}
          padding={['sm', 'sm', 'sm', 'sm']}
          overrideOnPress
          accessibilityLabel={text('player.goBack')}
          onPress={() => handleEpisodeOverlay({ showOverlay: false })}
        />
        {seasons.length > 0 && (
          <PlayerSeasonsSelector options={seasons} selectedOption={selectedSeason} onOptionPress={onSelectSeason} />
        )}
      </View>
      <KsList
        data={episodes}
        hideSectionHeader
        listHorizontalPaddingOffset={[insets.left + (spacings.msm ?? 0), insets.right + (spacings.xxxl ?? 0)]}
        CustomRenderItem={CustomResourceCard}
        onPressResource={(card) => latest.current.onSelectEpisode(withoutCardProps(card))}
        onEndReached={() => latest.current.onEndReached()}
        onEndReachedThreshold={0.5}
      />
    </View>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }, leftInset: number, rightInset: number) => ({
  list: {
    flex: 1,
    gap: spacings.sm,
    justifyContent: selectDeviceType({ Small: 'flex-start' } as const, 'flex-end'),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: leftInset,
    paddingRight: rightInset + (spacings.msm ?? 0),
  },
}));
