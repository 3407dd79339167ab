/*
 * Draws a row of dots that marks a place in a scrolled row by width, colour and opacity. The dots
 * share one animated offset, and each derives its look from its distance to it, so scrolling moves
 * them without a new render. A given current index takes over instead and sets plain styles.
 * Whenever the row gets shorter or loses its width, an effect puts the shared offset back to zero,
 * also for whoever passed it in.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  getBorderRadiusStyle,
  KsContainer,
  type ScaledTheme,
  type SpacingToken,
  type TokenShorthand,
  useTheme,
} from '../../theme';
import type { PaginationDotConfig } from './pagination-dot-config';

const DIMMED = 0.3;

export interface PaginationDotsProps {
  dotsCount: number;
  dotConfig: PaginationDotConfig;
  /** The row's scroll position, which the dots follow unless `currentIndex` is given. */
  scrollOffset?: Animated.Value;
  /** The distance over which the row passes all of its cards. */
  scrollWidth?: number;
  /**
   * From 0. While it's given the scroll offset is neither read nor reset.
   */
  currentIndex?: number;
  padding?: TokenShorthand<SpacingToken>;
  margin?: TokenShorthand<SpacingToken>;
  /** Over the cards in place of below them. */
  dotsOverlayed?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows which of a rail's cards stands at the start. */
export function PaginationDots({
  dotsCount,
  dotConfig,
  scrollOffset,
  scrollWidth = 0,
  currentIndex,
  padding,
  margin,
  dotsOverlayed,
  containerStyle,
}: PaginationDotsProps) {
  const { spacings } = useTheme();
  // Hooks can't be conditional, so this exists even beside a given offset. Without one it stays at
  // 0 and the first dot is the active one.
  const [noOffset] = useState(() => new Animated.Value(0));
  const offset = scrollOffset ?? noOffset;

  const lastSeen = useRef({ dotsCount: 0, scrollWidth: 0 });
  useEffect(() => {
    const last = lastSeen.current;
    // Stored before the early return, so that the next comparison is with the latest row even
    // after a time under `currentIndex`.
    lastSeen.current = { dotsCount, scrollWidth };
    if (currentIndex !== undefined) return;
    // A shorter row starts anew.
    const hasFewerDots = dotsCount < last.dotsCount;
    // Only the change to no width counts: on the first run both widths can be 0, and nothing has
    // been lost.
    const lostWidth = scrollWidth !== last.scrollWidth && scrollWidth <= 0;
    if (hasFewerDots || lostWidth) offset.setValue(0);
  }, [dotsCount, scrollWidth, currentIndex, offset]);

  const gap = spacings[dotConfig.itemSeperatorSize ?? 'xxs'];
  return (
    <KsContainer
      enableTouch={false}
      padding={padding}
      margin={margin}
      style={[styles.box, dotsOverlayed && styles.overlayed, containerStyle]}
    >
      <ScrollView
        horizontal
        scrollEnabled={false} // what scrolls can have the focus on a television
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={{ gap }}
      >
        {Array.from({ length: dotsCount }, (_, index) => (
          <Dot
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place.
            key={index}
            index={index}
            config={dotConfig}
            step={scrollWidth / dotsCount}
            offset={offset}
            currentIndex={currentIndex}
          />
        ))}
      </ScrollView>
    </KsContainer>
  );
}

interface DotProps {
  index: number;
  config: PaginationDotConfig;
  /** The scroll distance from one card to the next. */
  step: number;
  offset: Animated.Value;
  currentIndex?: number;
}

/**
 * Resolves tokens and fills gaps, so that the interpolation gets plain numbers. An empty config
 * gives `sm` wide dots, an active one of `lg`, all in the primary colour and the inactive ones at
 * 0.3.
 */
const dotLook = (theme: ScaledTheme, config: PaginationDotConfig) => {
  const color = (config.color && theme.colors[config.color]) ?? theme.colors.primary ?? 'transparent';
  // With two colours the dots differ by them, with one by their opacity.
  const inactive = config.color && config.inactiveColor && theme.colors[config.inactiveColor];
  return {
    width: config.width ?? theme.spacings.sm ?? 0,
    activeWidth: config.activeWidth ?? theme.spacings.lg ?? 0,
    color,
    inactiveColor: inactive ?? color,
    dimmed: config.color && config.inactiveColor ? 1 : DIMMED,
  };
};

function Dot({ index, config, step, offset, currentIndex }: DotProps) {
  const theme = useTheme();
  const { width, activeWidth, color, inactiveColor, dimmed } = dotLook(theme, config);
  const halfSize = (theme.sizes.xxxs ?? 0) / 2;
  const shape = { height: config.height ?? halfSize, ...getBorderRadiusStyle(config.radius, theme, halfSize) };

  // Without a positive step the stops of all dots would coincide or run backwards. The negated
  // test catches NaN as well. The dots then stand still, with the first one active unless an index
  // says otherwise.
  if (currentIndex !== undefined || !(step > 0)) {
    const isActive = index === (currentIndex ?? 0);
    const look = isActive
      ? { width: activeWidth, backgroundColor: color }
      : { width, backgroundColor: inactiveColor, opacity: dimmed };
    return <Animated.View style={[shape, look]} />;
  }
  // With a step of 100, dot 2 has its centre at 200. At offset 150 dots 1 and 2 are both halfway:
  // between widths 8 and 24 each is 16 wide. Clamping holds the dots farther away at their
  // inactive look.
  const centre = step * index;
  const follow = <Value extends string | number>(aside: Value, atCentre: Value) =>
    offset.interpolate({
      inputRange: [centre - step, centre, centre + step],
      outputRange: [aside, atCentre, aside] as string[] | number[],
      extrapolate: 'clamp',
    });
  // The native driver can't animate width, so the offset has to be driven from JavaScript, as
  // `setValue` does.
  return (
    <Animated.View
      style={[
        shape,
        {
          width: follow(width, activeWidth),
          backgroundColor: inactiveColor === color ? color : follow(inactiveColor, color),
          opacity: dimmed === 1 ? 1 : follow(dimmed, 1),
        },
      ]}
    />
  );
}

/**
 * A ScrollView grows by default; `flexGrow: 0` holds it to its dots so that the box can centre
 * them.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  overlayed: { position: 'absolute', left: 0, right: 0, bottom: 10 },
  row: { flexGrow: 0 },
});
