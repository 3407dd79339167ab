import { registerScreens } from '../handset';
import { device } from '../platform/device';

// The screens of a television take the places of the others. Everywhere else this table is all that's loaded of them.
if (device.isTV) {
  registerScreens({
    Categories: () => import('./screens/categories/CategoriesScreen').then((file) => file.CategoriesScreen),
    MyHub: () => import('./screens/my-list/MyListScreen').then((file) => file.MyListScreen),
    DetailsScreen: () => import('./screens/details/DetailsScreen').then((file) => file.DetailsScreen),
    Search: () => import('./screens/search/SearchScreen').then((file) => file.SearchScreen),
    Player: () => import('./screens/player/PlayerScreen').then((file) => file.PlayerScreen),
  });
}
