/** Devices have their loader built in. */
export const preparePictures = (): void => {};
