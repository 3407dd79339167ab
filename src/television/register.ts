import { later } from '../components';
import { useDetailsStore } from '../details';
import { registerScreens } from '../handset';
import { device } from '../platform/device';
import { LIST_CELL, registerPageComponent } from '../platform/native';
import { PlayerWidgets } from '../player';

// The screens of a television take the places of the others. Everywhere else this table is all that's loaded of them.
if (device.isTV) {
  registerPageComponent(
    LIST_CELL,
    later(() => import('./cells').then((file) => file.ResourceCell)),
  );
  useDetailsStore.setState({ previewPlayerWidget: PlayerWidgets.PreviewPlayer });
  registerScreens({
    Home: () => import('./screens/home/HomeShell').then((file) => file.HomeShell),
    Categories: () => import('./screens/categories/CategoriesScreen').then((file) => file.CategoriesScreen),
    StorefrontCollection: () => import('./screens/collections/CollectionScreen').then((file) => file.CollectionScreen),
    Collections: () => import('./screens/collections/CollectionScreen').then((file) => file.CollectionScreen),
    CollectionsGrid: () => import('./screens/collections/CollectionScreen').then((file) => file.CollectionGridScreen),
    DeepLinkCollection: () =>
      import('./screens/collections/DeepLinkCollectionScreen').then((file) => file.DeepLinkCollectionScreen),
    MyHub: () => import('./screens/my-list/MyListScreen').then((file) => file.MyListScreen),
    DetailsScreen: () => import('./screens/details/DetailsScreen').then((file) => file.DetailsScreen),
    Search: () => import('./screens/search/SearchScreen').then((file) => file.SearchScreen),
    Player: () => import('./screens/player/PlayerScreen').then((file) => file.PlayerScreen),
  });
}
