import { registerScreens } from '../../application';

registerScreens({ MyHub: () => import('./MyHubScreen').then((file) => file.MyHubScreen) });
