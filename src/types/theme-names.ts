/** The names that style records may use, one union of texts for each kind of token. */
export interface TokenNames {
  color: string;
  textSize: string;
  border: string;
  spacing: string;
  size: string;
  iconSize: string;
  radius: string;
  gradient: string;
  typography: string;
}

/** The names of every theme set. The room that holds the sets enters them here, as it alone knows them. */
// biome-ignore lint/suspicious/noEmptyInterface: its members come with the sets
export interface ThemeSets {}

/** Every token name that at least one theme set has. */
export type AnyNames = { [Kind in keyof TokenNames]: ThemeSets[keyof ThemeSets][Kind] };
