/*
 * Decides between a grid, a shimmer and an empty message. Resources that are there win over
 * everything else, so the waiting flag matters only while the list is empty.
 */
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { CardGrid, CardGridShimmer } from '../../application';
import { useKsSafeAreaInsets, useTheme } from '../../components';
import { EmptyListComponent } from './EmptyListComponent';

const PLACEHOLDER_ROWS = 9;

interface Props {
  resources?: readonly ResourceRecord[];
  /** Nobody can tell yet whether there's anything. */
  isAwaited: boolean;
  emptyListTitle: string;
  emptyListDescription: string;
  onPress: (resource: ResourceRecord) => void;
}

/** What belongs to the viewer, as a grid; what is there stays while something newer is on its way. */
export function HubGrid({ resources = [], isAwaited, emptyListTitle, emptyListDescription, onPress }: Props) {
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  // The same side space goes to the shimmer and to the grid, so the cards don't shift sideways
  // when they replace the placeholders.
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40) ?? 0;
  if (resources.length === 0) {
    // The message appears only once the answer is known; before that, an empty list may merely be
    // early.
    if (!isAwaited) return <EmptyListComponent title={emptyListTitle} description={emptyListDescription} />;
    return (
      <View style={{ flex: 1, overflow: 'hidden', paddingTop: spacings.xxs }}>
        <CardGridShimmer rows={PLACEHOLDER_ROWS} side={side} />
      </View>
    );
  }
  // A bottom inset of 0 falls back to the small spacing, so the last row doesn't touch the edge.
  return (
    <CardGrid
      data={resources}
      listHorizontalPaddingOffset={[side, side]}
      contentContainerStyle={{ paddingTop: spacings.xxs, paddingBottom: insets.bottom || spacings.xs }}
      onResourcePress={onPress}
    />
  );
}
