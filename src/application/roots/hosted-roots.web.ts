import type { ComponentType } from 'react';
import { later } from '../../components';
import type { HostedRoots } from '../../platform/native';

/** A page has no native views that would host these trees, so it doesn't load them either. */
export const hostedRoots: { [Name in keyof HostedRoots]: () => ComponentType<HostedRoots[Name]> } = {
  CollectionViewCell: () => later(() => import('./ResourceCardWrapper').then((file) => file.ResourceCardWrapper)),
  RNContainerBackground: () => later(() => import('./ContainerBackground').then((file) => file.ContainerBackground)),
  KsIconNative: () => later(() => import('./KsIconNative').then((file) => file.KsIconNative)),
  KsLottieNative: () => later(() => import('./KsLottieNative').then((file) => file.KsLottieNative)),
};
