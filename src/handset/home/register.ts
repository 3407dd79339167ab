import { registerScreens } from '../../application';

registerScreens({
  Home: () => import('./BottomTabs').then((file) => file.BottomTabs),
  More: () => import('../more/MorePage').then((file) => file.MorePage),
  Categories: () => import('../storefront/CategoriesScreen').then((file) => file.CategoriesScreen),
});
