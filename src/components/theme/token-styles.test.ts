/*
 * Pins down the style helpers with one small theme table that the cases share and never change, so
 * their order doesn't matter. The expectations show which helpers round down, how short lists are
 * filled up, and what stands in for a token that is absent. `toEqual` passes over keys whose value
 * is undefined, so a result may carry such keys and still match.
 */
import { describe, expect, it } from 'vitest';
import {
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getOriginalGradientProps,
  getPaddingStyle,
  getSizeFromPercentage,
  getTextSize,
  getTotalHorizontalPaddingValue,
  getTypography,
} from './token-styles';

/**
 * Fractions such as 10.5 and 8.7 tell a rounded value from one passed on as it is. `body.large`
 * names a text-size token while `body.small` holds a number, which covers both ways to a font
 * size.
 */
const theme = {
  spacings: { zero: 0, xs: 10.5, sm: 12, md: 20, lg: 28 },
  radius: { zero: 0, sm: 6, md: 8.7 },
  borders: { zero: 0, xs: 1.5, sm: 2 },
  textSizes: { sm: 16 },
  colors: { primary: '#0778D6', selection1: '#ffffff0d' },
  typography: { body: { large: { fontFamily: 'Body', fontSize: 'sm' }, small: { fontFamily: 'Body', fontSize: 11 } } },
};

describe('spacing', () => {
  it('rounds a single token down and repeats missing sides of a list', () => {
    expect(getPaddingStyle('xs', theme)).toEqual({ padding: 10 });
    expect(getPaddingStyle(undefined, theme)).toEqual({ padding: 0 });
    // Right and bottom take top, and left takes right, so one entry fills four sides. Lists aren't
    // rounded: 10.5 stays 10.5.
    expect(getPaddingStyle(['xs'], theme)).toEqual({
      paddingTop: 10.5,
      paddingRight: 10.5,
      paddingBottom: 10.5,
      paddingLeft: 10.5,
    });
    expect(getPaddingStyle(['xs', 'sm', 'md'], theme)).toEqual({
      paddingTop: 10.5,
      paddingRight: 12,
      paddingBottom: 20,
      paddingLeft: 12,
    });
    // A null side is present, so no default replaces it and it counts as 0. Left then takes
    // right's null, not top's 10.5.
    expect(getPaddingStyle(['xs', null], theme)).toEqual({
      paddingTop: 10.5,
      paddingRight: 0,
      paddingBottom: 10.5,
      paddingLeft: 0,
    });
  });

  it("turns a margin list's bottom and left into offsets unless told otherwise", () => {
    expect(getMarginStyle(['xs', 'sm', 'md', 'lg'], theme)).toEqual({
      marginTop: 10.5,
      marginRight: 12,
      bottom: 20,
      left: 28,
    });
    expect(getMarginStyle(['xs', 'sm', 'md', 'lg'], theme, false)).toEqual({
      marginTop: 10.5,
      marginRight: 12,
      marginBottom: 20,
      marginLeft: 28,
    });
  });

  it('adds up the horizontal padding of lists only', () => {
    expect(getTotalHorizontalPaddingValue('xs', theme)).toBe(0);
    // Left is missing and repeats right: 12 + 12 = 24.
    expect(getTotalHorizontalPaddingValue(['zero', 'sm'], theme)).toBe(24);
    expect(getTotalHorizontalPaddingValue(['zero', 'sm', 'zero', 'lg'], theme)).toBe(40);
  });
});

it('gives corners their token, else the fallback', () => {
  expect(getBorderRadiusStyle('md', theme)).toEqual({ borderRadius: 8 });
  // A token worth 0 is falsy, so the fallback wins just as it does without a token.
  expect(getBorderRadiusStyle('zero', theme, 4)).toEqual({ borderRadius: 4 });
  expect(getBorderRadiusStyle(undefined, theme, 4)).toEqual({ borderRadius: 4 });
  // Unlike spacing lists, corners are rounded down: 8.7 becomes 8, and the missing fourth corner
  // repeats the second.
  expect(getBorderRadiusStyle(['sm', 'md', 'zero'], theme, 3)).toEqual({
    borderTopLeftRadius: 6,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 3,
    borderBottomLeftRadius: 8,
  });
});

it('gives border widths to lists only', () => {
  expect(getBorderWidthStyle('sm', theme)).toEqual({});
  expect(getBorderWidthStyle(['sm', 'xs'], theme)).toEqual({
    borderTopWidth: 2,
    borderRightWidth: 1.5,
    borderBottomWidth: 2,
    borderLeftWidth: 1.5,
  });
  expect(getBorderWidthStyle(['sm'], { borders: undefined })).toEqual({});
});

it('finds typography by group and size', () => {
  expect(getTypography('body.large', theme)?.fontFamily).toBe('Body');
  // @ts-expect-error only the first two parts count
  expect(getTypography('body.large.more', theme)?.fontFamily).toBe('Body');
  // @ts-expect-error a group alone names nothing
  expect(getTypography('body', theme)).toBeUndefined();
  expect(getTypography('title.large', theme)).toBeUndefined();
});

it('takes a text size from its own token, then from the typography', () => {
  // The text's own token gives 16 and hides the 11 of `body.small`.
  expect(getTextSize(theme, 'sm', 'body.small')).toBe(16);
  expect(getTextSize(theme, undefined, 'body.large')).toBe(16);
  expect(getTextSize(theme, undefined, 'body.small')).toBe(11);
  expect(getTextSize(theme)).toBeUndefined();
});

it('turns a gradient of tokens into one of colours', () => {
  // The hex pairs 07, 78 and D6 are 7, 120 and 214. A start without `y` gets 0.
  expect(getOriginalGradientProps({ colors: [{ c: 'primary', o: 0.3 }], start: { x: 0.5 } }, theme)).toEqual({
    colors: ['rgba(7, 120, 214, 0.3)'],
    useAngle: false,
    start: { x: 0.5, y: 0 },
  });
  // The stop's opacity, 1 by default, replaces the alpha digits of `selection1`; a colour the
  // theme lacks turns transparent.
  const stops = [{ c: 'selection1' }, { c: 'missing' }];
  expect(getOriginalGradientProps({ colors: stops, angle: 90, locations: [0, 1] }, theme)).toEqual({
    colors: ['rgba(255, 255, 255, 1)', 'rgba(0, 0, 0, 0)'],
    locations: [0, 1],
    angle: 90,
    useAngle: true,
  });
  expect(getOriginalGradientProps({ colors: stops, angle: 0 }, theme).useAngle).toBe(false);
  expect(getOriginalGradientProps({ colors: [] }, theme)).toEqual({ colors: [] });
});

// A percentage above 100 gives the whole total, while 0 is still in range and gives 0.
it.each([
  [20, 1920, 384],
  [150, 200, 200],
  [0, 200, 0],
])('%s per cent of %s is %s', (percentage, total, size) => {
  expect(getSizeFromPercentage(percentage, total)).toBe(size);
});
