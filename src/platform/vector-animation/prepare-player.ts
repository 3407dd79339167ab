/** Devices have their player built in. */
export const preparePlayer = async (): Promise<void> => {};
