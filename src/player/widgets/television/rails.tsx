import type { ResourceRecord } from '../../../api';
import { useTheme } from '../../../components';
import type { ContainerIdName } from '../../../navigation';
import type { CardStyle } from '../../../types';
import { playerContext } from '../../context';
import { usePlayerStore } from '../../store/player-store';
import { PlayerRail } from './PlayerRail';

const PLAYLIST_RATIO = '0-16x9';

interface EpisodesListProps {
  episodes?: ResourceRecord[];
  nowPlayingResource?: ResourceRecord;
}

/** The episodes of the season that is playing. */
export function EpisodesList({ episodes, nowPlayingResource }: EpisodesListProps) {
  const cardStyle = useTheme().organisms.tvPlayerEpisodes?.cardStyle;
  const imageAspectRatio = playerContext.config?.playerAdditionalOptions?.episodesProps?.aspectRatio;
  if (!nowPlayingResource || !episodes || !cardStyle || !imageAspectRatio) return null;
  return (
    <PlayerRail
      resources={episodes}
      cardStyle={cardStyle as CardStyle}
      imageAspectRatio={imageAspectRatio}
      nowPlayingResource={nowPlayingResource}
      onPlay={(resource) => playerContext.config?.playerController?.onPlayResource(resource, 'up-next')}
    />
  );
}

interface PlayListProps {
  data?: ResourceRecord[];
  /** Where the list came from. */
  container?: ContainerIdName;
  upNextInPlayList?: ResourceRecord;
}

/** What plays one after the other. */
export function PlayList({ data, container, upNextInPlayList }: PlayListProps) {
  const { tvPlayerPlayList, tvPlayerEpisodes } = useTheme().organisms;
  // Some editions draw both lists in one way.
  const { cardStyle } = tvPlayerPlayList ?? tvPlayerEpisodes ?? {};
  const nowPlayingResource = usePlayerStore((state) => state.resource);
  if (!nowPlayingResource || !data || !cardStyle) return null;
  return (
    <PlayerRail
      resources={data}
      cardStyle={cardStyle as CardStyle}
      imageAspectRatio={PLAYLIST_RATIO}
      nowPlayingResource={nowPlayingResource}
      upNextItem={upNextInPlayList}
      onPlay={(resource) =>
        playerContext.config?.playerController?.onPlayResource(resource, 'up-next', false, container)
      }
    />
  );
}
