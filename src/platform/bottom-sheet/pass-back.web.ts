/** A dialog that answers false leaves the press to the page below it. */
export const passBack = (): boolean => false;
