import { memo } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { MovingView } from '../../platform/animation';
import {
  type ColorToken,
  getBorderRadiusStyle,
  getMarginStyle,
  type RadiusToken,
  type SpacingToken,
  type TokenShorthand,
  useTheme,
} from '../theme';

const FILL_MS = 500;

export interface KsProgressBarProps extends ViewProps {
  /** 0 to 100. */
  progress?: number;
  /** Names a record of the theme's progress bars. Its looks win over the properties of the same name. */
  styleKey?: string;
  height?: number;
  /** Without it the bar spans its parent. */
  width?: number;
  backgroundColor?: ColorToken;
  progressColor?: ColorToken;
  fillRadius?: RadiusToken;
  animatedProgressBar?: boolean;
  margin?: TokenShorthand<SpacingToken>;
  radius?: TokenShorthand<RadiusToken>;
  /** "absolute" pins the bar to a side of its parent. */
  position?: string;
  yPosition?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

function placeOf({ position, yPosition = 'top', width }: KsProgressBarProps): ViewStyle {
  if (position !== 'absolute') return { width: width ?? '100%' };
  return { position, [yPosition]: 0, ...(width === undefined ? { left: 0, right: 0 } : { width }) };
}

function ProgressBar(properties: KsProgressBarProps) {
  const theme = useTheme();
  const {
    progress = 0,
    styleKey,
    height = 4,
    width,
    backgroundColor = 'onSurface',
    progressColor = 'primary',
    fillRadius,
    animatedProgressBar = false,
    margin,
    radius = 'zero',
    position,
    yPosition,
    style,
    ...box
  } = properties;
  const record = styleKey ? theme.atoms.progressBar?.[styleKey] : undefined;

  const barRadius = record?.radius ?? radius;
  const radii = typeof barRadius === 'string' ? [barRadius] : barRadius;
  const ownFillRadius = record?.fillRadius ?? fillRadius;
  const fillRadiusToken = ownFillRadius && ownFillRadius !== 'zero' ? ownFillRadius : (radii[0] ?? 'zero');
  const fill: ViewStyle = {
    height: '100%',
    backgroundColor: theme.colors[record?.progressColor ?? progressColor],
  };
  const filled = Math.min(Math.max(progress, 0), 100);
  const fillWidth: ViewStyle['width'] = width === undefined ? `${filled}%` : (width * filled) / 100;

  return (
    <View
      {...box}
      style={[
        placeOf({ position, yPosition, width }),
        {
          height,
          // Browsers may let a box that cuts straight edges out of a card's round corner.
          overflow: radii.some((corner) => corner && corner !== 'zero') ? 'hidden' : 'visible',
          backgroundColor: theme.colors[record?.backgroundColor ?? backgroundColor],
        },
        getMarginStyle(record?.margin ?? margin, theme, false),
        getBorderRadiusStyle(radii, theme),
        style,
      ]}
    >
      {(record?.animatedProgressBar ?? animatedProgressBar) ? (
        <MovingView
          style={{
            ...fill,
            borderRadius: theme.radius[fillRadiusToken],
            width: fillWidth,
            // The first fill starts from an empty bar, later ones from where the bar is.
            animationName: EMPTY_AT_FIRST,
            animationDuration: FILL_MS,
            transitionProperty: 'width',
            transitionDuration: FILL_MS,
          }}
        />
      ) : (
        <View style={[fill, getBorderRadiusStyle(fillRadiusToken, theme), { width: fillWidth }]} />
      )}
    </View>
  );
}

const EMPTY_AT_FIRST = { from: { width: 0 } };

/** Drawn again only for new progress: cards redraw often, their bars seldom change. */
export const KsProgressBar = memo(ProgressBar, (before, after) => before.progress === after.progress);
