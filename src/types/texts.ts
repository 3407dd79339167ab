export interface StringGroup {
  readonly [key: string]: string | StringGroup;
}

/** All texts of the user interface in one language, by section. */
export type StringTable = Readonly<Record<string, StringGroup>>;

/** The tables that the service delivered, by language. Nothing vouches for their form. */
export type ServerStrings = Readonly<Record<string, unknown>>;

export interface LocalizationState {
  /** The language of the user interface. */
  appLanguage: string;
  /** The preferred language of content. */
  contentLanguage: string;
  /** The edition that the built-in texts speak for. */
  customerKey?: string;
  strings: StringTable;
  serverStrings?: ServerStrings;
}
