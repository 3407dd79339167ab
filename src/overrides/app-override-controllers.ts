import type { AppControllerConfig } from '../controller';
import { AppBrowseController } from './browse/app-browse-controller';

/** The controllers that this application puts in place of the common ones. */
export const getAppOverrideControllers = (): NonNullable<AppControllerConfig['appOverrideControllers']> => ({
  browse: new AppBrowseController(),
});
