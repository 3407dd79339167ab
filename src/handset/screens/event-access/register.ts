import { registerScreens } from '../../navigator/screens';

registerScreens({ EventAccess: () => import('./EventAccess').then((file) => file.EventAccess) });
