import type { ReactNode } from 'react';
import { pageLooks, useEdition } from '../../app-theme';
import { useTheme } from '../../components';
import { Circle, Path, Rect, Svg } from '../../platform/vector';

interface Size {
  width: number;
  height: number;
}

/** The edition's colours. */
const usePalette = () => {
  const { colors } = useTheme();
  const { accent, background } = pageLooks[useEdition()];
  return { primary: colors.primary ?? accent, accent, background };
};

/** Lies a little lighter on the background. */
const PANEL = { fill: '#FFFFFF', fillOpacity: 0.1 };

interface MessageProps {
  x: number;
  y: number;
  color: string;
  background: string;
  children?: ReactNode;
}

/** One notification: a mark and two lines of text. */
const Message = ({ x, y, color, background, children }: MessageProps) => (
  <>
    <Rect x={x} y={y} width={150} height={40} rx={10} fill={background} />
    <Rect x={x} y={y} width={150} height={40} rx={10} {...PANEL} stroke="#FFFFFF" strokeOpacity={0.2} />
    <Rect x={x + 8} y={y + 8} width={24} height={24} rx={6} fill={color} />
    <Rect x={x + 42} y={y + 11} width={62} height={6} rx={3} fill="#FFFFFF" />
    <Rect x={x + 42} y={y + 23} width={92} height={5} rx={2.5} fill="#FFFFFF" fillOpacity={0.4} />
    {children}
  </>
);

/** A phone that has news. */
export const Notifications = ({ width, height }: Size) => {
  const { primary, accent, background } = usePalette();
  return (
    <Svg width={width} height={height} viewBox="0 0 300 180" fill="none">
      <Circle cx={150} cy={92} r={86} fill={primary} fillOpacity={0.14} />
      <Circle cx={150} cy={92} r={62} fill={primary} fillOpacity={0.16} />
      <Rect x={103} y={6} width={94} height={168} rx={16} fill={background} stroke="#FFFFFF" strokeWidth={3} />
      <Rect x={136} y={14} width={28} height={5} rx={2.5} fill="#FFFFFF" fillOpacity={0.5} />
      <Path
        d="M150 34a13 13 0 0 0-13 13v10l-5 8h36l-5-8V47a13 13 0 0 0-13-13Z"
        fill={accent}
        stroke={accent}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Path d="M144 69a6 6 0 0 0 12 0" fill={accent} />
      <Circle cx={163} cy={37} r={6.5} fill="#FF4D6D" stroke={background} strokeWidth={2.5} />
      <Message x={52} y={84} color={primary} background={background}>
        <Path d="M69 98l9 6-9 6Z" fill="#FFFFFF" />
      </Message>
      <Message x={98} y={130} color={accent} background={background}>
        <Path d="M118 143l2.2 4.6 5 .7-3.6 3.5.9 5-4.5-2.4-4.5 2.4.9-5-3.6-3.5 5-.7Z" fill={background} />
      </Message>
    </Svg>
  );
};

/** A phone whose advertisement has found who it's for. */
export const AdExperience = ({ width, height }: Size) => {
  const { primary, background } = usePalette();
  return (
    <Svg width={width} height={height} viewBox="0 0 152 203" fill="none">
      <Circle cx={76} cy={104} r={74} fill={primary} fillOpacity={0.16} />
      <Rect x={28} y={4} width={96} height={195} rx={16} fill={background} stroke="#FFFFFF" strokeWidth={3} />
      <Rect x={62} y={12} width={28} height={5} rx={2.5} fill="#FFFFFF" fillOpacity={0.5} />
      <Rect x={38} y={28} width={76} height={48} rx={7} {...PANEL} />
      <Path d="M70 43l14 9-14 9Z" fill="#FFFFFF" />
      <Rect x={14} y={88} width={124} height={58} rx={10} fill={primary} />
      <Circle cx={42} cy={117} r={17} fill="#FFFFFF" />
      <Path d="M34 117l6 6 11-12" stroke={primary} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
      <Rect x={70} y={104} width={52} height={8} rx={4} fill="#FFFFFF" />
      <Rect x={70} y={120} width={36} height={7} rx={3.5} fill="#FFFFFF" fillOpacity={0.6} />
      <Rect x={38} y={158} width={34} height={24} rx={5} {...PANEL} />
      <Rect x={80} y={158} width={34} height={24} rx={5} {...PANEL} />
    </Svg>
  );
};
