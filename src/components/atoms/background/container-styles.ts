/*
 * Maps the style names found in theme records to background components. A missing or unregistered
 * name gets the default box, so callers can render the result without a check.
 */
import type { ComponentType } from 'react';
import { KsContainerBackground1 } from './KsContainerBackground1';
import { KsDefaultContainerBackground } from './KsDefaultContainerBackground';
import type { ResolvedRailBackgroundProps } from './types';

export const containerStyleRecord: Readonly<Record<string, ComponentType<ResolvedRailBackgroundProps>>> = {
  containerStyle1: KsDefaultContainerBackground,
  containerStyle2: KsContainerBackground1,
};

export const containerStyleSelector = (key?: string) =>
  (key && containerStyleRecord[key]) || KsDefaultContainerBackground;
