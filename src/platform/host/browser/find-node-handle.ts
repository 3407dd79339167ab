/** In the browser a mounted view is its own handle. */
export const findNodeHandle = (view: unknown) => view ?? null;
