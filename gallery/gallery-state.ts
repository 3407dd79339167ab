import { createContext, useContext } from 'react';

export const GalleryStateContext = createContext<string | undefined>(undefined);

/** The `state` of the address: what a page draws its components in ("focused", "disabled" …). */
export const useGalleryState = () => useContext(GalleryStateContext);
