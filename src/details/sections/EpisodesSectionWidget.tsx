import type { ContainerRecord, ResourceRecord } from '../../api';
import {
  type CardStyle,
  KsEpisodesCarousel,
  type KsEpisodesCarouselProps,
  themedStyles,
  useLatest,
  withoutCardProps,
} from '../../components';
import type { ActionPresentation } from '../action-buttons';
import { DetailsSDKInstance } from '../details-sdk';
import { alertPropertiesInitialState, useDetailsStore } from '../details-store';
import type { TabSectionInput } from '../types';
import { openSimilar } from './open-similar';

interface Props
  extends Pick<KsEpisodesCarouselProps, 'seasonsList' | 'titleProps' | 'isTabbed' | 'enableFocusOnFirstItem'>,
    Pick<TabSectionInput, 'selectedSeason' | 'drawerWidth' | 'hasAccessToPlayVideo'> {
  episodesList?: ContainerRecord;
  /** Shown in place of the episodes. */
  recommendations?: ResourceRecord[];
  /** The selected record is a series or an episode. */
  hasEpisodesTab?: boolean;
  getActions?: TabSectionInput['getEpisodesAction'];
  /** In place of the list's own card style. */
  cardStyleMap?: CardStyle;
}

const useStyles = themedStyles(({ spacings }, drawerWidth?: number) => ({
  seasons: { paddingVertical: (spacings.xl ?? 0) + (spacings.xxs ?? 0), paddingLeft: drawerWidth },
  episodes: { paddingLeft: drawerWidth },
}));

const closeAlert = () => useDetailsStore.getState().setAlertProperties({ ...alertPropertiesInitialState });

function openAlert(presentation: ActionPresentation) {
  useDetailsStore.getState().setAlertProperties({
    show: true,
    ...presentation,
    onPrimaryButtonPress: closeAlert,
    onBackButtonPress: closeAlert,
    onSecondaryButtonPress: () => {
      closeAlert();
      useDetailsStore.getState().onSubscribePress?.();
    },
  });
}

/** The episodes of a season, or similar titles in their place. */
export function EpisodesSectionWidget(props: Props) {
  const { episodesList, recommendations, cardStyleMap, hasEpisodesTab, drawerWidth } = props;
  const styles = useStyles(drawerWidth);
  // The rail keeps the handler that it was first drawn with.
  const latest = useLatest(props);

  const press = (card: object) => {
    const resource = withoutCardProps(card);
    const { getActions, hasAccessToPlayVideo, recommendations: similar } = latest.current;
    const presentation = getActions?.(resource).presentation;
    if (presentation?.type === 'modal') return openAlert(presentation);
    if (similar?.length) return openSimilar(resource);
    const isPinRequired = hasAccessToPlayVideo && !hasAccessToPlayVideo(resource.rating);
    // The player finds out where the viewer has stopped: the list may have been drawn before that.
    const episode = { ...resource, progressOffset: undefined };
    DetailsSDKInstance.getPlayerController()?.onPlayResource(episode, 'start-watching', isPinRequired);
  };

  const isWithoutEpisodes = hasEpisodesTab && episodesList?.resources.length === 0;
  if (isWithoutEpisodes || recommendations?.length === 0) return null;
  return (
    <KsEpisodesCarousel
      episodesList={episodesList && cardStyleMap ? { ...episodesList, cardStyle: cardStyleMap } : episodesList}
      recommendations={recommendations}
      seasonsList={props.seasonsList}
      selectedSeason={props.selectedSeason}
      titleProps={props.titleProps}
      isTabbed={props.isTabbed}
      enableFocusOnFirstItem={props.enableFocusOnFirstItem}
      resourceSeperatorWidth="zero"
      seasonContainerStyle={styles.seasons}
      flatListContentContainerStyle={styles.episodes}
      onPressResource={press}
    />
  );
}
