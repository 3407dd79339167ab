import { registerScreens } from '../../application';

registerScreens({
  CollectionsGrid: () => import('./CollectionGridScreen').then((file) => file.CollectionGridScreen),
  Collections: () => import('./CollectionGridScreen').then((file) => file.CollectionGridScreen),
  StorefrontCollection: () => import('./StorefrontCollection').then((file) => file.StorefrontCollection),
  DeepLinkCollection: () => import('./DeepLinkCollectionScreen').then((file) => file.DeepLinkCollectionScreen),
});
