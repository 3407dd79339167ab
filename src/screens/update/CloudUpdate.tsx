import { pageLooks, useEdition } from '../../app-theme';
import { Path, Svg } from '../../platform/vector';

/** A new version on its way down. */
export const CloudUpdate = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 70 68" fill="none">
    <Path
      d="M20 50h-3A14 14 0 0 1 15.4 22 20 20 0 0 1 54 24.4 13 13 0 0 1 53 50h-3"
      stroke="#FFFFFF"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M35 34v28M25 53l10 10 10-10"
      stroke={pageLooks[useEdition()].accent}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
