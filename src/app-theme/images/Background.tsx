import { useId } from 'react';
import { Defs, RadialGradient, Rect, Stop, Svg } from '../../platform/vector';
import { drawingProps, type ImageProps } from './image-props';

const BLUE = '#2747F2';
const VIOLET = '#972880';
const CYAN = '#0778D6';

interface Light {
  /** The middle, and how far it reaches. */
  cx: string;
  cy: string;
  r: string;
  color: string;
  opacity: number;
}

/** Navy with soft lights. It fills whatever box it gets. */
const withLights = (lights: readonly Light[]) =>
  function NightSky(props: ImageProps) {
    // A browser looks an id up in the whole page, also on the hidden screens below this one, whose lights paint nothing.
    const own = useId();
    return (
      <Svg width="100%" height="100%" {...drawingProps(props)}>
        <Defs>
          {lights.map(({ color, opacity, ...circle }, index) => (
            <RadialGradient key={color} id={`${own}${index}`} {...circle}>
              <Stop offset="0" stopColor={color} stopOpacity={opacity} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </RadialGradient>
          ))}
        </Defs>
        <Rect width="100%" height="100%" fill="#080D2C" />
        {lights.map(({ color }, index) => (
          <Rect key={color} width="100%" height="100%" fill={`url(#${own}${index})`} />
        ))}
      </Svg>
    );
  };

export const Background = withLights([
  { cx: '12%', cy: '6%', r: '60%', color: BLUE, opacity: 0.42 },
  { cx: '94%', cy: '30%', r: '60%', color: VIOLET, opacity: 0.32 },
  { cx: '40%', cy: '104%', r: '60%', color: CYAN, opacity: 0.3 },
]);

/** Dark at its upper and lower ends, where the bars of the storefront have no edge then. */
export const StorefrontBackground = withLights([
  { cx: '4%', cy: '46%', r: '36%', color: BLUE, opacity: 0.34 },
  { cx: '98%', cy: '58%', r: '32%', color: VIOLET, opacity: 0.26 },
  { cx: '44%', cy: '70%', r: '24%', color: CYAN, opacity: 0.14 },
]);

/** Dark where the picture of a page's hero fades out: in a wide window that takes three fifths of the height. */
export const DetailsBackground = withLights([
  { cx: '0%', cy: '106%', r: '46%', color: BLUE, opacity: 0.36 },
  { cx: '100%', cy: '96%', r: '36%', color: VIOLET, opacity: 0.24 },
]);
