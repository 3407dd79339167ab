import type { ComponentType } from 'react';
import type { HostedRoots } from '../../platform/native';
import { ContainerBackground } from './ContainerBackground';
import { KsIconNative } from './KsIconNative';
import { KsLottieNative } from './KsLottieNative';
import { ResourceCardWrapper } from './ResourceCardWrapper';

/** The trees that native views host, by the names under which they ask for them. */
export const hostedRoots: { [Name in keyof HostedRoots]: () => ComponentType<HostedRoots[Name]> } = {
  CollectionViewCell: () => ResourceCardWrapper,
  RNContainerBackground: () => ContainerBackground,
  KsIconNative: () => KsIconNative,
  KsLottieNative: () => KsLottieNative,
};
