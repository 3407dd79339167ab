/*
 * Hands icons, vector images and image sources down the tree as maps keyed by name, each through
 * its own React context. A provider stores its map as it is, and the matching hook returns it or
 * throws, so components don't have to handle an absent map.
 */
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Paints in the `color` of its style. */
export type IconDrawing = ComponentType<{
  width?: number | string;
  height?: number | string;
  style?: StyleProp<ViewStyle & { color?: string }>;
}>;
export type IconMap = Readonly<Record<string, IconDrawing>>;

export type SvgDrawing = ComponentType<any>;
export type SvgMap = Readonly<Record<string, SvgDrawing>>;

export type ImageSources = Readonly<Record<string, unknown>>;

/**
 * The undefined default is what lets `useIcons` notice that no provider stands above it.
 */
const IconContext = createContext<IconMap | undefined>(undefined);
const SvgContext = createContext<SvgMap | undefined>(undefined);
const ImageSourceContext = createContext<ImageSources | undefined>(undefined);

function provided<T>(value: T | undefined, reader: string, provider: string): T {
  // A provider rendered without its map ends here too, even inside an outer provider that has one.
  // An empty map passes.
  if (!value) throw new Error(`${reader} must be used within an ${provider}`);
  return value;
}

export function IconProvider({ icons, children }: { icons?: IconMap; children?: ReactNode }) {
  return <IconContext.Provider value={icons}>{children}</IconContext.Provider>;
}
export const useIcons = () => provided(useContext(IconContext), 'useIcons', 'IconProvider');

export function SvgProvider({ svgs, children }: { svgs?: SvgMap; children?: ReactNode }) {
  return <SvgContext.Provider value={svgs}>{children}</SvgContext.Provider>;
}
export const useSvgs = () => provided(useContext(SvgContext), 'useSvgs', 'SvgProvider');

export function ImageSourceProvider({ images, children }: { images?: ImageSources; children?: ReactNode }) {
  return <ImageSourceContext.Provider value={images}>{children}</ImageSourceContext.Provider>;
}
export const useImageSource = () => provided(useContext(ImageSourceContext), 'useImageSource', 'ImageSourceProvider');
