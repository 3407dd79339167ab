import { StyleSheet, View } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import { KsList, useTheme } from '../../../components';
import { adaptEpisodesList } from '../../../details';
import type { CardStyle } from '../../../types';
import { resetPlayerState } from '../../store/player-store';
import { playerManager } from '../../television/player-manager';
import { getRailSides } from './rail-sides';

interface Props {
  resources: ResourceRecord[];
  cardStyle: ContainerRecord['cardStyle'];
  imageAspectRatio: string;
  nowPlayingResource: ResourceRecord;
  upNextItem?: ResourceRecord;
  /** Starts another item, once the current one has stopped. */
  onPlay: (resource: ResourceRecord) => void;
}

/** A row of cards inside the television's player. */
export function PlayerRail({ onPlay, cardStyle, ...rail }: Props) {
  const { scale } = useTheme();
  const press = async ({ id }: { id?: string }) => {
    const picked = rail.resources.find((resource) => resource.id === id);
    if (!picked || id === rail.nowPlayingResource.id) return;
    await playerManager.stop();
    resetPlayerState();
    onPlay(picked);
  };
  // Some editions say nothing of the focus, which has to be seen all the same.
  const data = { ...adaptEpisodesList(rail.resources, { hasFocusBorder: true, ...cardStyle } as CardStyle), ...rail };
  return (
    <View style={styles.container}>
      <KsList data={data} hideSectionHeader listHorizontalPaddingOffset={getRailSides(scale)} onPressResource={press} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, width: '100%', height: '100%', justifyContent: 'center' } });
