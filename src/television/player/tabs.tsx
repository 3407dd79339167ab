import type { EpgChannel, ResourceRecord } from '../../api';
import { KsTabbedProgramGuide, useTheme } from '../../components';
import { PlayerSDKInstance, PlayerWidgets, usePlayerStore } from '../../player';
import { useAppSelector } from '../../store';
import { getAdaptedChannel } from '../../utils';
import type { ClipList } from './player-inputs';

export function EpisodesTab() {
  const playing = usePlayerStore((state) => state.resource);
  const episodes = usePlayerStore((state) => state.customInfoTabData) as ResourceRecord[] | undefined;
  return episodes && <PlayerWidgets.EpisodeList episodes={episodes} nowPlayingResource={playing} />;
}

export function ClipsTab() {
  const list = usePlayerStore((state) => state.customInfoTabData) as ClipList | undefined;
  return list && <PlayerWidgets.PlayList data={list.clips} container={list.container} upNextInPlayList={list.next} />;
}

const play = (program: ResourceRecord) => PlayerSDKInstance.getPlayerController()?.onPlayResource(program, 'up-next');

/** What a channel shows from now on. */
export function ChannelTab({ id }: { id: string }) {
  const { sizes } = useTheme();
  const channel = useAppSelector((state) => getAdaptedChannel(id, state.epg.liveData as EpgChannel[]));
  if (!channel) return null;
  return (
    <KsTabbedProgramGuide
      data={channel.programs}
      horizontalGap={sizes.md}
      numberOfCardsVisible={3.2}
      showFocusBorder
      autoScrollToLiveProgram
      onPlayResource={play}
    />
  );
}
