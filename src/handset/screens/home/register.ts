import { registerScreens } from '../../navigator/screens';

registerScreens({
  Home: () => import('./BottomTabs').then((file) => file.BottomTabs),
  Categories: () => import('../storefront/CategoriesScreen').then((file) => file.CategoriesScreen),
});
