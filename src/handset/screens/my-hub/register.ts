import { registerScreens } from '../../navigator/screens';

registerScreens({ MyHub: () => import('./MyHubScreen').then((file) => file.MyHubScreen) });
