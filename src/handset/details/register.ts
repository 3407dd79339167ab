/*
 * Registers the details page behind a dynamic import, run when needed.
 */
import { registerScreens } from '../../application';

registerScreens({ DetailsScreen: () => import('./DetailsScreen').then((file) => file.DetailsScreen) });
