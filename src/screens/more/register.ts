import { registerScreens } from '../../application';

registerScreens({ More: () => import('./MorePage').then((file) => file.MorePage) });
