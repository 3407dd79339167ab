import { registerScreens } from '../../navigator/screens';

registerScreens({ DetailsScreen: () => import('./DetailsScreen').then((file) => file.DetailsScreen) });
