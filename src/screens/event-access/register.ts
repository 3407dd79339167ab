import { registerScreens } from '../../application';

registerScreens({ EventAccess: () => import('./EventAccess').then((file) => file.EventAccess) });
