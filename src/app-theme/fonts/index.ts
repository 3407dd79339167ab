/** Devices carry the faces in the application itself. */
export const declareFonts = async (_editionKey: string): Promise<void> => {};
