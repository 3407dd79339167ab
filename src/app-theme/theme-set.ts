import type { GradientDef, ThemeStyles, ThemeTokens, TypographySet } from '../components';

/** The look of one edition on one kind of device. */
export interface ThemeSet {
  readonly tokens: ThemeTokens;
  readonly styles: ThemeStyles;
  /** By language. */
  readonly typography: Readonly<Record<string, TypographySet>>;
}

export type Gradients<Color extends string> = Readonly<Record<string, readonly GradientDef<Color>[]>>;

/**
 * Marks a name that a record carries although its set lacks it: it resolves to nothing, and the reader's own default
 * applies. Without the mark such a name doesn't compile.
 */
export type Dangling = never;
