import { registerScreens } from '../../navigator/screens';

registerScreens({ Search: () => import('./SearchScreen').then((file) => file.SearchScreen) });
