/*
 * Registers the tabs and the categories page, each behind a dynamic import.
 */
import { registerScreens } from '../../application';

registerScreens({
  Home: () => import('./BottomTabs').then((file) => file.BottomTabs),
  Categories: () => import('../storefront/CategoriesScreen').then((file) => file.CategoriesScreen),
});
