/*
 * Turns a page's containers into a hero and rails. The containers first go through
 * `useCurrentRails`, then the first may be split off as the hero, and rails with a `containerType`
 * may get the viewer's records. An override of the hero is applied last.
 */
import { useMemo } from 'react';
import type { ContainerRecord } from '../../api';
import { useAppSelector } from '../../store';
import { browseConfig } from '../browse-config';
import { useCurrentRails } from '../refresh/use-current-rails';
import type { TvBrowseTemplateProps } from './types';

/**
 * Shared, so that a page without data passes the same array on each render instead of a new one.
 */
const NONE: ContainerRecord[] = [];

interface HeroAndRails {
  hero?: ContainerRecord;
  rails?: readonly ContainerRecord[];
}

/** Splits a catalog into the banner above it and its rails, and puts the viewer's own records into personal ones. */
export function useHeroAndRails(props: TvBrowseTemplateProps): HeroAndRails {
  const { heroCardStyleMapping, heroContainerOverride, refreshContainersConfig, useFocusEffect } = props;
  // A grid's data are records, not containers, so a grid has no rails here and can get a hero only
  // from the override.
  const delivered = props.catalogType === 'grid' ? undefined : props.data;
  const containers = useCurrentRails({ containers: delivered ?? NONE, refreshContainersConfig, useFocusEffect });
  const personalRails = useAppSelector(({ personalization }) => personalization.data);
  const profileId = useAppSelector(({ user }) => user.selectedProfile?.contactID);

  // With a mapped style, [banner, a, b] gives the banner as hero and [a, b] as rails, while a lone
  // banner is both hero and rail. Without a style the containers come back untouched, personal
  // ones included. A rail keeps its own records when the personal answer has none.
  const own = useMemo((): HeroAndRails => {
    const first = containers.at(0);
    if (!first || !heroCardStyleMapping?.(first.contentDecorators?.[0])) return { rails: containers };
    const hero = first.containerLayout === 'banner' && first.resources?.length ? first : undefined;
    const rails = hero && containers.length > 1 ? containers.slice(1) : containers;
    if (!personalRails || !profileId) return { hero, rails };
    return {
      hero,
      rails: rails.map((rail) => {
        if (!rail.containerType) return rail;
        const request = { tag: rail.containerType };
        const answer = browseConfig.current?.getPersonalizationRails(request, personalRails, profileId);
        const resources = answer?.adaptedContainer?.resources;
        return resources?.length ? { ...rail, resources } : rail;
      }),
    };
  }, [containers, heroCardStyleMapping, personalRails, profileId]);

  // The override replaces the hero but doesn't alter the split: a banner already taken out of the
  // rails stays out.
  const hero = heroContainerOverride ?? own.hero;
  // a banner without records takes no room
  return { hero: hero?.resources?.length ? hero : undefined, rails: own.rails };
}
