/** Sends a command to the player on its way. Whether it worked shows in the player's reports. */
export const sendOff = (answer: Promise<unknown> | undefined): void => {
  answer?.catch(() => undefined);
};
