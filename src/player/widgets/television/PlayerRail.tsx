import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { KsList, Text, useTheme } from '../../../components';
import { adaptEpisodesList } from '../../../details';
import { useCurrentPlayingDetails } from '../../../store';
import type { CardStyle } from '../../../types';
import { resetPlayerState } from '../../store/player-store';
import { playerManager } from '../../television/player-manager';
import { getRailSides, PLAYER_SIDE } from './rail-sides';

interface Props {
  resources: ResourceRecord[];
  cardStyle: CardStyle;
  imageAspectRatio: string;
  nowPlayingResource: ResourceRecord;
  upNextItem?: ResourceRecord;
  /** Starts another item, once the current one has stopped. */
  onPlay: (resource: ResourceRecord) => void;
}

/** A row of cards inside the television's player. */
export function PlayerRail({ onPlay, cardStyle, ...rail }: Props) {
  const { molecules, scale } = useTheme();
  const [focused, setFocused] = useState(rail.nowPlayingResource);
  const hasNames = !!molecules.cards?.[cardStyle.cardTemplate ?? '']?.cardFooterTemplate;
  const focus = ({ id }: { id?: string }) => {
    const resource = rail.resources.find((one) => one.id === id);
    if (resource) setFocused(resource);
  };
  const press = async ({ id }: { id?: string }) => {
    const picked = rail.resources.find((resource) => resource.id === id);
    if (!picked || id === rail.nowPlayingResource.id) return;
    await playerManager.stop();
    resetPlayerState();
    // Its place is looked up anew: it may have been left just before this list was drawn.
    onPlay({ ...picked, progressOffset: undefined });
  };
  // Some editions say nothing of the focus, which has to be seen all the same.
  const data = { ...adaptEpisodesList(rail.resources, { hasFocusBorder: true, ...cardStyle }), ...rail };
  return (
    <View style={styles.container}>
      <KsList
        data={data}
        hideSectionHeader
        listHorizontalPaddingOffset={getRailSides(scale)}
        onFocused={focus}
        onPressResource={press}
      />
      {!hasNames && <Caption resource={focused} />}
    </View>
  );
}

/** For the editions whose cards are pictures alone: episodes often have the same. */
function Caption({ resource }: { resource: ResourceRecord }) {
  const { scale } = useTheme();
  const { title, result } = useCurrentPlayingDetails({ resource });
  return (
    <Text
      typographyToken="title.large"
      textColorToken="onPrimary"
      numberOfLines={1}
      style={{ paddingHorizontal: scale(PLAYER_SIDE), paddingTop: scale(12) }}
    >
      {result || title}
    </Text>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, width: '100%', height: '100%', justifyContent: 'center' } });
