import type { ResourceRecord } from '../../../api';
import { registerPageComponent } from '../../../platform/native';
import { PlayerWidgets, usePlayerStore } from '../../../player';

// What the player's panel draws by name.
export const EPISODES_TAB = 'EpisodeList';

function EpisodesTab({ data }: { data: ResourceRecord[] }) {
  const playing = usePlayerStore((state) => state.resource);
  return <PlayerWidgets.EpisodeList episodes={data} nowPlayingResource={playing} />;
}

registerPageComponent(EPISODES_TAB, EpisodesTab);
