import { registerPart, registerScreens } from '../application';
import { later } from '../components';
import { useDetailsStore } from '../details';
import { device } from '../platform/device';
import { LIST_CELL, registerPageComponent } from '../platform/native';
import { PlayerWidgets } from '../player';
import { CHANNEL_TAB, CLIPS_TAB, EPISODES_TAB } from './player/tab-names';

// The screens of a television take the places of the others. Everywhere else this table is all that's loaded of them.
if (device.isTV) {
  registerPageComponent(
    LIST_CELL,
    later(() => import('./cells').then((file) => file.ResourceCell)),
  );
  registerPart(
    EPISODES_TAB,
    later(() => import('./player/tabs').then((file) => file.EpisodesTab)),
  );
  registerPart(
    CLIPS_TAB,
    later(() => import('./player/tabs').then((file) => file.ClipsTab)),
  );
  registerPart(
    CHANNEL_TAB,
    later(() => import('./player/tabs').then((file) => file.ChannelTab)),
  );
  useDetailsStore.setState({ previewPlayerWidget: PlayerWidgets.PreviewPlayer });
  registerScreens({
    Home: () => import('./home/HomeShell').then((file) => file.HomeShell),
    Categories: () => import('./categories/CategoriesScreen').then((file) => file.CategoriesScreen),
    StorefrontCollection: () => import('./collections/CollectionScreen').then((file) => file.CollectionScreen),
    Collections: () => import('./collections/CollectionScreen').then((file) => file.CollectionScreen),
    CollectionsGrid: () => import('./collections/CollectionScreen').then((file) => file.CollectionGridScreen),
    DeepLinkCollection: () =>
      import('./collections/DeepLinkCollectionScreen').then((file) => file.DeepLinkCollectionScreen),
    MyHub: () => import('./my-list/MyListScreen').then((file) => file.MyListScreen),
    DetailsScreen: () => import('./details/DetailsScreen').then((file) => file.DetailsScreen),
    Search: () => import('./search/SearchScreen').then((file) => file.SearchScreen),
    Player: () => import('./player/PlayerScreen').then((file) => file.PlayerScreen),
  });
}
