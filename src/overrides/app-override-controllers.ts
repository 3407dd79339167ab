import type { AppControllerConfig } from '../controller/app/types';

/** The controllers that this application puts in place of the common ones. */
export const getAppOverrideControllers = (): NonNullable<AppControllerConfig['appOverrideControllers']> => ({});
