import type { ComponentProvider } from 'react-native';
import { later } from '../../components';

/** A page has no native views that would host these trees, so it doesn't load them either. */
export const hostedRoots: Record<string, ComponentProvider> = {
  CollectionViewCell: () => later(() => import('./ResourceCardWrapper').then((file) => file.ResourceCardWrapper)),
  RNContainerBackground: () => later(() => import('./ContainerBackground').then((file) => file.ContainerBackground)),
  KsIconNative: () => later(() => import('./KsIconNative').then((file) => file.KsIconNative)),
  KsLottieNative: () => later(() => import('./KsLottieNative').then((file) => file.KsLottieNative)),
};
