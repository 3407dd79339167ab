import { type ContainerRecord, SEE_ALL_ID } from '../api';
import type { PersonalizationRecord, PersonalizationState } from '../types';
import { PersonalizationTag } from '../types';
import { fillProfileName } from './fill-profile-name';
import { usePersonalizationStore } from './personalization-store';
import type { PersonalizationContainerProps, PersonalRailProps } from './types';

export interface PersonalRailRequest {
  /** A rail tag: "continue_watching", "favorite", "because_you_watched_1" or any other kind of personal container. */
  tag: string;
  /** The page's own container for the rail. */
  defaultContainer?: ContainerRecord;
}

export interface PersonalRailResult {
  adaptedContainer?: ContainerRecord;
  isLoading: boolean;
  isError: boolean;
}

interface RailFamily {
  /** What the tags of the family contain. */
  tag: string;
  look: keyof PersonalizationContainerProps;
  imageAspectRatio: string;
  /** The family's rails are told apart by their tags. */
  isNamedByTag?: boolean;
}

const CONTINUE_WATCHING: RailFamily = {
  tag: PersonalizationTag.ContinueWatching,
  look: 'continueWatching',
  imageAspectRatio: '0-16x9',
};
const FAVORITES: RailFamily = { tag: PersonalizationTag.Favorite, look: 'favorites', imageAspectRatio: '0-2x3' };
const BECAUSE_YOU_WATCHED: RailFamily = {
  tag: 'because_you_watched',
  look: 'becauseYouWatched',
  imageAspectRatio: '0-2x3',
  isNamedByTag: true,
};
const USER_PASSES: RailFamily = {
  tag: PersonalizationTag.UserPasses,
  look: 'userPasses',
  imageAspectRatio: '0-16x9',
};

const familyOf = (tag: string, families: RailFamily[]) => families.find((family) => tag.includes(family.tag));

function getFamilyContainer(family: RailFamily, tag: string, look: PersonalRailProps | undefined) {
  return {
    id: look?.id ?? (family.isNamedByTag ? tag : undefined),
    layout: 'carousel',
    style: 'regular',
    imageAspectRatio: look?.imageAspectRatio ?? family.imageAspectRatio,
    cardStyle: look?.cardStyle,
  };
}

/** Draws the viewer's own records in the page's container, whose own fields hold over those of the rail's family. */
export function buildPersonalContainer(
  { tag, defaultContainer }: PersonalRailRequest,
  record: PersonalizationRecord | undefined,
  containerProps: PersonalizationContainerProps | undefined,
): ContainerRecord | undefined {
  const resources = record?.resources;
  if (!resources) return undefined;

  // "Because you watched" and "Harbour Lights"; a title that both give stands there once
  const joinTitles = (language?: string) => {
    const titles = [defaultContainer?.getTitle?.(language), record.getTitle?.(language)];
    return [...new Set(titles.map((title) => title?.trim()))].filter(Boolean).join(' ');
  };
  const family = familyOf(tag, [CONTINUE_WATCHING, FAVORITES, BECAUSE_YOU_WATCHED]);
  const own = {
    resources,
    // The page's container tells of items that the service holds back; here the last one is a title like the others.
    hasSeeAll: resources.at(-1)?.id === SEE_ALL_ID,
  };
  const hasOwnTitle = !family || family === BECAUSE_YOU_WATCHED;
  const getTitle = (!hasOwnTitle && defaultContainer?.getTitle) || joinTitles;
  return {
    ...(family && getFamilyContainer(family, tag, containerProps?.[family.look])),
    ...defaultContainer,
    getTitle: (language?: string) => fillProfileName(getTitle(language)),
    ...own,
  } as ContainerRecord;
}

/** The personal rail of a profile as a container that rails can draw; none before its records have arrived. */
export function getPersonalizationRails(
  request: PersonalRailRequest,
  data: PersonalizationState['data'],
  profileId: string | undefined,
): PersonalRailResult {
  const record = profileId ? data[profileId]?.[request.tag] : undefined;
  const { containerProps } = usePersonalizationStore.getState();
  return {
    adaptedContainer: buildPersonalContainer(request, record, containerProps),
    isLoading: false,
    isError: false,
  };
}

/** The container of a personal rail without its records. */
export function getPersonalizationContainer(tag: string, defaultContainer?: ContainerRecord) {
  const family = familyOf(tag, [CONTINUE_WATCHING, FAVORITES, BECAUSE_YOU_WATCHED, USER_PASSES]);
  if (!family) return defaultContainer;
  const look = usePersonalizationStore.getState().containerProps?.[family.look];
  return {
    getTitle: () => look?.title ?? '',
    ...getFamilyContainer(family, tag, look),
    ...defaultContainer,
  } as ContainerRecord;
}
