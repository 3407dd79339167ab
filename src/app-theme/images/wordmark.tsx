import { Path, Svg } from '../../platform/vector';
import { drawingProps, type ImageProps } from './image-props';

interface Stroke {
  readonly d: string;
  readonly color: string;
}

/** Lettering drawn as even strokes, in a box 72 high. */
export function wordmark(letters: readonly Stroke[], boxWidth: number, defaultHeight: number) {
  return ({ width, height, ...rest }: ImageProps) => (
    <Svg
      {...drawingProps(rest)}
      width={width ?? (boxWidth / 72) * Number(height ?? defaultHeight)}
      height={height ?? defaultHeight}
      viewBox={`0 0 ${boxWidth} 72`}
    >
      {letters.map(({ d, color }) => (
        <Path key={d} d={d} stroke={color} strokeWidth={11} fill="none" strokeLinecap="round" strokeLinejoin="round" />
      ))}
    </Svg>
  );
}
