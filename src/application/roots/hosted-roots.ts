import type { ComponentProvider } from 'react-native';
import { ContainerBackground } from './ContainerBackground';
import { KsIconNative } from './KsIconNative';
import { KsLottieNative } from './KsLottieNative';
import { ResourceCardWrapper } from './ResourceCardWrapper';

/** The trees that native views host, by the names under which they ask for them. */
export const hostedRoots: Record<string, ComponentProvider> = {
  CollectionViewCell: () => ResourceCardWrapper,
  RNContainerBackground: () => ContainerBackground,
  KsIconNative: () => KsIconNative,
  KsLottieNative: () => KsLottieNative,
};
