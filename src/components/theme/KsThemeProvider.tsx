/*
 * Provides icons, vector images, image sources and the scaled theme to everything below it, and
 * tells the platform the focus colour. The scaled theme is kept in state with the inputs it was
 * built from and is rebuilt during render when one of them changes.
 */
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { setFocusColor } from '../../platform/focus';
import type { TagColorMap } from '../../types';
import { getCurrentDeviceTypeSync, useDimensions, useDimensionsStore } from '../../utils';
import {
  type IconMap,
  IconProvider,
  ImageSourceProvider,
  type ImageSources,
  type SvgMap,
  SvgProvider,
} from './registries';
import { type CustomerTheme, type ScaledTheme, ThemeScaleAdapter } from './scaled-theme';
import { ThemeProvider } from './theme-context';

/**
 * One shared object, so that the default keeps its identity from render to render.
 */
const NO_IMAGE_SOURCES: ImageSources = {};

export interface KsThemeProviderProps {
  theme: CustomerTheme;
  icons?: IconMap;
  svgs?: SvgMap;
  imageSources?: ImageSources;
  dynamicTagColors?: TagColorMap;
  children?: ReactNode;
}

export function KsThemeProvider({
  theme,
  icons,
  svgs,
  imageSources = NO_IMAGE_SOURCES,
  dynamicTagColors,
  children,
}: KsThemeProviderProps) {
  const scaledTheme = useScaledTheme(theme, dynamicTagColors);
  // The frame of the focus belongs to the host, which knows no theme.
  const { onFocus } = scaledTheme.colors;
  // Runs before the screen is painted, and again just when the colour changes.
  useLayoutEffect(() => setFocusColor(onFocus), [onFocus]);
  return (
    <SvgProvider svgs={svgs}>
      <IconProvider icons={icons}>
        <ImageSourceProvider images={imageSources}>
          <ThemeProvider value={scaledTheme}>{children}</ThemeProvider>
        </ImageSourceProvider>
      </IconProvider>
    </SvgProvider>
  );
}

/**
 * While the window has already become a tablet's but the dimension store still says handset, scaling would mix the two:
 * the last theme stays until both agree.
 */
function useScaledTheme(theme: CustomerTheme, dynamicTagColors: TagColorMap | undefined): ScaledTheme {
  const { scale, selectDeviceType } = useDimensions();
  const storedDeviceType = useDimensionsStore((state) => state.deviceType);
  const agreed = storedDeviceType === getCurrentDeviceTypeSync();

  // Compared by identity. `scale` and `selectDeviceType` must therefore stay the same between
  // renders, or `setCurrent` below would start one render after another.
  const inputs = [theme, scale, selectDeviceType, dynamicTagColors, agreed] as const;
  const build = () => new ThemeScaleAdapter(theme, scale, selectDeviceType, dynamicTagColors).getScaledTheme();
  // The first build happens even without agreement, as there is no earlier theme to keep.
  const [current, setCurrent] = useState(() => ({ inputs, scaled: build() }));
  if (inputs.every((input, index) => input === current.inputs[index])) return current.scaled;

  // The inputs are recorded even when the old theme stays, which ends the comparison for now.
  // `agreed` is one of them, so its turning true brings the postponed build.
  const next = { inputs, scaled: agreed ? build() : current.scaled };
  setCurrent(next);
  return next.scaled;
}
