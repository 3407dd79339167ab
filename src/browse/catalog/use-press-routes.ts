/*
 * Gives the cards of a page two press handlers, which differ in whom they ask first. A press in a
 * rail goes to the page's own handler and, without one, to the controller in the browse config. A
 * press in a grid asks that controller first. Both look their handlers up at the moment of the
 * press, so a card may keep an old route and still reach the current handler.
 */
import { useMemo } from 'react';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { type KsResourceCardProps, useLatest } from '../../components';
import type { PressContext } from '../../navigation';
import type { NavigationTarget } from '../../types';
import { browseConfig } from '../browse-config';
import type { PressHandler } from './types';

/** Cards hand over their record together with their own properties. */
type PressedResource = ResourceRecord | KsResourceCardProps;

export interface PressRoutes {
  inRail: (container: ContainerRecord, resource: PressedResource, navigateTo?: NavigationTarget) => void;
  inGrid: (container: ContainerRecord, resource: PressedResource) => void;
}

/** Where the presses of a page go. The routes stay the same while the handlers behind them change. */
export function usePressRoutes(onPress: PressHandler | undefined, context: PressContext | undefined): PressRoutes {
  const latest = useLatest({ onPress, context });
  return useMemo(() => {
    const getDefault = () => browseConfig.current?.browseController.onResourcePress;
    const inRail: PressRoutes['inRail'] = (container, resource, navigateTo) => {
      const { onPress, context } = latest.current;
      const handle = onPress ?? getDefault();
      handle?.({ resource: resource as ResourceRecord, container, navigateTo, context });
    };
    const inGrid: PressRoutes['inGrid'] = (container, resource) => {
      const handle = getDefault();
      // The default gets the record alone; the page's handler, reached through the rail route,
      // also gets container and context.
      if (handle) handle({ resource: resource as ResourceRecord });
      else inRail(container, resource);
    };
    return { inRail, inGrid };
  }, [latest]);
}
