/*
 * Turns a customer's unscaled theme into the one that components read for the current screen. The
 * adapter does all the work in its constructor: colours, gradients and component styles pass
 * through by reference, while spacings, radii, borders, text and icon sizes and line heights go
 * through the given `scale` function. On television, text sizes also get a lower limit.
 */
import { device } from '../../platform/device';
import type { TagColorMap } from '../../types';
import type { ThemeStyles } from './styles';
import type {
  BorderToken,
  ColorToken,
  GradientDef,
  GradientToken,
  IconSizeToken,
  RadiusToken,
  Shadow,
  SizeToken,
  SpacingToken,
  TextSizeToken,
  ThemeTokens,
  TypographyEntry,
  TypographySet,
} from './tokens';

/**
 * Partial, so a lookup by token can give undefined and callers need a fallback.
 */
type Group<Token extends string, Value> = Readonly<Partial<Record<Token, Value>>>;

export type Scale = (size: number, factor?: number) => number;

/** Picks the value for the current screen class ("Small", "Medium", "Large", "Extra-Large"), else the fallback. */
export type SelectDeviceType = <T>(values: Readonly<Partial<Record<string, T | null>>>, fallback: T) => T;

/** The unscaled theme of one customer, device key and language. */
export interface CustomerTheme extends ThemeTokens, ThemeStyles {
  readonly typography?: TypographySet;
}

/** The theme as components read it: lengths fit the current screen, everything else is as the theme set has it. */
export interface ScaledTheme extends ThemeStyles {
  readonly colors: Group<ColorToken, string>;
  readonly dynamicTagColors?: TagColorMap;
  readonly spacings: Group<SpacingToken, number>;
  readonly radius: Group<RadiusToken, number>;
  /**
   * Stays undefined when the theme set has none, which `touchBorderWidth` tells apart from a group
   * that lacks one token.
   */
  readonly borders?: Group<BorderToken, number>;
  readonly textSizes: Group<TextSizeToken, number>;
  readonly iconSizes: Group<IconSizeToken, number>;
  readonly typography?: TypographySet;
  readonly shadows: Group<string, Shadow>;
  readonly gradients: Group<GradientToken, readonly GradientDef[]>;
  /** Not scaled. */
  readonly sizes: Group<SizeToken, number>;
  readonly scale: Scale;
  readonly selectDeviceType: SelectDeviceType;
}

/** What can be read from the other side of the room. */
const SMALLEST_TELEVISION_TEXT = 20;

/** Builds the scaled theme of one screen, once. */
export class ThemeScaleAdapter {
  readonly scaledTheme: ScaledTheme;

  constructor(
    readonly originalTheme: CustomerTheme,
    readonly scale: Scale,
    readonly selectDeviceType: SelectDeviceType,
    readonly dynamicTagColors?: TagColorMap,
  ) {
    // Parameter properties are assigned before this line runs, so the method can already read
    // `originalTheme` and `scale`.
    this.scaledTheme = this.createScaledTheme();
  }

  getScaledTheme(): ScaledTheme {
    // The same object on each call, so its identity can serve as a cache key.
    return this.scaledTheme;
  }

  createScaledTheme(): ScaledTheme {
    // The groups named here are not scaled. The rest lands in `scaled`, from which the result
    // takes its groups one by one: a new group reaches components only if it is added to the
    // result as well.
    const { colors, shadows, gradients, sizes, atoms, molecules, organisms, templates, ...scaled } = this.originalTheme;
    return {
      colors,
      shadows,
      gradients,
      sizes,
      atoms,
      molecules,
      organisms,
      templates,
      dynamicTagColors: this.dynamicTagColors,
      spacings: this.scaleObject(scaled.spacings),
      radius: this.scaleObject(scaled.radius),
      borders: scaled.borders && this.scaleObject(scaled.borders),
      textSizes: this.scaleTextSizes(scaled.textSizes),
      iconSizes: this.scaleObject(scaled.iconSizes),
      typography: scaled.typography && this.scaleTypography(scaled.typography),
      scale: this.scale,
      selectDeviceType: this.selectDeviceType,
    };
  }

  scaleObject<T extends Readonly<Record<string, number>>>(group: T): { [K in keyof T]: number } {
    const scaled: Record<string, number> = {};
    // Fills a new object, so the customer's theme keeps its unscaled values and can serve another
    // screen.
    for (const token of Object.keys(group)) scaled[token] = this.scale(group[token]);
    return scaled as { [K in keyof T]: number };
  }

  scaleTextSizes(textSizes: CustomerTheme['textSizes']): Group<TextSizeToken, number> {
    const sizes = this.scaleObject(textSizes);
    if (!device.isTV) return sizes;
    const smallest = this.scale(SMALLEST_TELEVISION_TEXT);
    // Both sides of the comparison are already scaled. With a scale that halves, the limit is 10:
    // a size of 16 becomes 8 and is raised to 10, while 30 becomes 15 and stays.
    return Object.fromEntries(Object.entries(sizes).map(([token, size]) => [token, Math.max(size, smallest)]));
  }

  scaleTypography(typography: TypographySet): TypographySet {
    const scaled: Record<string, Record<string, TypographyEntry>> = {};
    for (const [group, sizes] of Object.entries(typography)) {
      scaled[group] = {};
      for (const [size, entry] of Object.entries(sizes)) {
        // Only these five fields survive, so a field added to the entries has to be listed here
        // too. Of them only `lineHeight` is scaled, and an absent one stays undefined instead of
        // being passed to `scale`.
        const { fontFamily, fontSize, fontWeight, lineHeight, letterSpacing } = entry;
        scaled[group][size] = {
          fontFamily,
          fontSize,
          fontWeight,
          lineHeight: lineHeight === undefined ? undefined : this.scale(lineHeight),
          letterSpacing,
        };
      }
    }
    return scaled;
  }
}
