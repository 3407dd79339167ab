import type { EpgChannel, ResourceRecord } from '../../api';
import { KsTabbedProgramGuide, useTheme } from '../../components';
import { registerPageComponent } from '../../platform/native';
import { PlayerSDKInstance, PlayerWidgets, usePlayerStore } from '../../player';
import { useAppSelector } from '../../store';
import { getAdaptedChannel } from '../../utils';

// What the player's panel draws by name.
export const EPISODES_TAB = 'EpisodeList';
const CHANNEL_TAB = 'KsTabbedProgramGuide';

function EpisodesTab({ data }: { data: ResourceRecord[] }) {
  const playing = usePlayerStore((state) => state.resource);
  return <PlayerWidgets.EpisodeList episodes={data} nowPlayingResource={playing} />;
}

const play = (program: ResourceRecord) => PlayerSDKInstance.getPlayerController()?.onPlayResource(program, 'up-next');

/** What a channel shows from now on. */
function ChannelTab({ id }: { id: string }) {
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

registerPageComponent(EPISODES_TAB, EpisodesTab);
registerPageComponent(CHANNEL_TAB, ChannelTab);
