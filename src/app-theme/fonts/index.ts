import type { EditionKey } from '../../utils';

/** Devices carry the faces in the application itself. */
export const declareFonts = async (_edition: EditionKey): Promise<void> => {};
