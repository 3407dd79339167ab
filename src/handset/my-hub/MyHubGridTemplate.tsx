/*
 * Fills the hub's grid with one personalization rail, picked by its tag, and handles presses on
 * its cards. `MyList` and `ContinueWatching` are the same template with another tag and other
 * texts. A press is reported to analytics and then passed to the browse controller together with
 * the rail it came from.
 */
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { useGetPersonalizationRails } from '../../personalization';
import { ContainerType, PersonalizationTag } from '../../types';
import { HubGrid } from './HubGrid';

/**
 * The two texts are seen only when the rail turns out to have no resources.
 */
interface Props {
  tag: PersonalizationTag;
  emptyListTitle: string;
  emptyListDescription: string;
  isPersonalizationLoading: boolean;
  /** Whether a placeholder may stand for the list; it does while loading unless told otherwise. */
  showPersonalizationShimmer?: boolean;
}

/** One of the profile's own rails as a grid. */
export function MyHubGridTemplate({
  tag,
  emptyListTitle,
  emptyListDescription,
  isPersonalizationLoading,
  showPersonalizationShimmer = isPersonalizationLoading,
}: Props) {
  // Undefined while there is no such rail; the grid then treats the resources as an empty list.
  const { adaptedContainer: rail } = useGetPersonalizationRails({ tag });
  const press = (resource: ResourceRecord) => {
    // The resource is set before the event is reported. Neither call is awaited, so opening the
    // resource doesn't depend on how long they take.
    void KsAnalyticsInstance.setAttributesGroup('resource', resource);
    void KsAnalyticsInstance.reportEvent('WATCHLIST_ITEM_CLICK');
    // Each tag other than `ContinueWatching` counts as a favourite, so a new tag needs its own
    // case here.
    const containerType =
      tag === PersonalizationTag.ContinueWatching ? ContainerType.CONTINUE_WATCHING : ContainerType.FAVORITE;
    // The type is added to a copy, which leaves the rail itself unchanged. Without a rail,
    // `containerP` is undefined. Both lists use the context `watchlist`, so the container type is
    // what tells them apart.
    appController
      .getBrowseController()
      .onResourcePress({ resource, context: 'watchlist', containerP: rail && { ...rail, containerType } });
  };
  return (
    <HubGrid
      resources={rail?.resources}
      isAwaited={isPersonalizationLoading || showPersonalizationShimmer}
      emptyListTitle={emptyListTitle}
      emptyListDescription={emptyListDescription}
      onPress={press}
    />
  );
}

/**
 * Shared by both lists below, which pass the values on as they are.
 */
interface ListProps {
  isLoading: boolean;
  showPersonalizationShimmer?: boolean;
}

export function MyList({ isLoading, showPersonalizationShimmer }: ListProps) {
  const text = useText();
  return (
    <MyHubGridTemplate
      tag={PersonalizationTag.Favorite}
      emptyListTitle={text('myHub.myList.emptyListTitle')}
      emptyListDescription={text('myHub.myList.emptyListDescription')}
      isPersonalizationLoading={isLoading}
      showPersonalizationShimmer={showPersonalizationShimmer}
    />
  );
}

export function ContinueWatching({ isLoading, showPersonalizationShimmer }: ListProps) {
  const text = useText();
  return (
    <MyHubGridTemplate
      tag={PersonalizationTag.ContinueWatching}
      emptyListTitle={text('myHub.continueWatching.emptyListTitle')}
      emptyListDescription={text('myHub.continueWatching.emptyListDescription')}
      isPersonalizationLoading={isLoading}
      showPersonalizationShimmer={showPersonalizationShimmer}
    />
  );
}
