/*
 * Runs a small guide style through the whole conversion and checks that tokens come out as values
 * of the theme. The theme gives each token group different numbers, so a lookup in the wrong group
 * would show.
 */
import { expect, it } from 'vitest';
import type { ScaledTheme } from '../theme';
import { transformEpgStyleToGridConfig } from './guide-style';

/**
 * Holds just what this conversion reads, hence the cast through unknown.
 */
const theme = {
  colors: { primary: 'blue' },
  radius: { xs: 0 },
  textSizes: { sm: 14, md: 18 },
  spacings: { sm: 12, xs: 10 },
  borders: { sm: 2 },
  sizes: { xs: 8 },
  typography: { title: { small: { fontFamily: 'Sans', fontSize: 'md', fontWeight: '500', lineHeight: 20 } } },
  // Doubling makes it visible which values are scaled: height 64 becomes 128, while imageWidth
  // stays 115.
  scale: (size: number) => size * 2,
} as unknown as ScaledTheme;

it('gives the guide a look without tokens', () => {
  const liveProgramIcon = { type: 'lottie', lottie: '{}' } as const;
  // Title and time share a typography, so the differences checked below come from the title's own
  // tokens.
  const programCardStyle = { titleTypography: 'title.small', timeTypography: 'title.small' } as const;
  const config = transformEpgStyleToGridConfig(
    {
      height: 64,
      horizontalGap: 'sm',
      channelsStripeStyle: {
        channelCardStyle: { aspectRatio: '85:64', borderRadius: 'xs', imageWidth: 115, padding: ['xs', 'sm'] },
        selectedChannelIndicatorStyle: { backgroundColor: 'primary', borderRadius: 'xxl', width: 'sm' },
      },
      programStripeStyle: {
        programCardStyle: { ...programCardStyle, titleTextSizeToken: 'sm', titleLineHeightToken: 0 },
        timeIndicatorStyle: { headSize: 'xs' },
      },
    },
    theme,
    { channelHeaderText: 'Channels', noProgramText: 'Nothing' },
    { liveProgramIcon },
  );
  const { channelsStripeStyle, programStripeStyle } = config;
  // The gap is 2, from borders.sm, and not 12, from spacings.sm.
  expect(config).toMatchObject({ height: 128, horizontalGap: 2, noProgramText: 'Nothing' });
  // A radius of 0 is a real value and must be kept, unlike one the theme doesn't have.
  expect(channelsStripeStyle.channelCardStyle).toMatchObject({
    aspectRatio: '85x64',
    borderRadius: 0,
    imageWidth: 115,
    padding: [10, 12],
  });
  // the theme has no such radius, and the view may have one of its own
  expect(Object.keys(channelsStripeStyle.selectedChannelIndicatorStyle)).not.toContain('borderRadius');
  // The title's own size token gives 14 in place of the typography's 18, and its line height of 0
  // counts as set. The time has no tokens of its own and takes 18 and 20 from the typography.
  expect(programStripeStyle.programCardStyle).toMatchObject({
    titleFontSize: 14,
    titleLineHeight: 0,
    timeFontSize: 18,
    timeLineHeight: 20,
    timeFontFamily: 'Sans',
    liveProgramIcon,
  });
  expect(programStripeStyle.timeIndicatorStyle.headSize).toBe(8);
  expect(programStripeStyle.headerCardStyle.channelHeaderText).toBe('Channels');
});
