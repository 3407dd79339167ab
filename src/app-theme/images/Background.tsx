import { useId } from 'react';
import { Defs, RadialGradient, Rect, Stop, Svg } from '../../platform/vector';
import { drawingProps, type ImageProps } from './image-props';

const GLOWS = [
  { id: 'glow-blue', cx: '12%', cy: '6%', color: '#2747F2', opacity: 0.42 },
  { id: 'glow-violet', cx: '94%', cy: '30%', color: '#972880', opacity: 0.32 },
  { id: 'glow-cyan', cx: '40%', cy: '104%', color: '#0778D6', opacity: 0.3 },
];

/** Navy with three soft lights. It fills whatever box it gets. */
export function Background(props: ImageProps) {
  // A browser looks an id up in the whole page, also on the hidden screens below this one, whose lights paint nothing.
  const own = useId();
  return (
    <Svg width="100%" height="100%" {...drawingProps(props)}>
      <Defs>
        {GLOWS.map(({ id, cx, cy, color, opacity }) => (
          <RadialGradient key={id} id={own + id} cx={cx} cy={cy} r="60%">
            <Stop offset="0" stopColor={color} stopOpacity={opacity} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      <Rect width="100%" height="100%" fill="#080D2C" />
      {GLOWS.map(({ id }) => (
        <Rect key={id} width="100%" height="100%" fill={`url(#${own}${id})`} />
      ))}
    </Svg>
  );
}
