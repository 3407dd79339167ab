import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { MovingView } from '../../../../platform/animation';
import { device } from '../../../../platform/device';
import { PlainView } from '../../../../platform/plain-view';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import {
  type BorderToken,
  type ColorToken,
  getBorderRadiusStyle,
  type RadiusToken,
  type TokenShorthand,
  themedStyles,
  useTheme,
} from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import { KsCardOverlay } from '../overlays/KsCardOverlay';
import type { CardTemplateProps } from '../types';
import { cardImageType } from './image-kind';

const FOCUSED_SCALE = 1.05;
const FOCUS_SCALE_MS = 200;

const useStyles = themedStyles(
  (
    theme,
    radius: TokenShorthand<RadiusToken> | undefined,
    overflow: ViewStyle['overflow'],
    borderWidthToken?: BorderToken,
    borderColorToken?: ColorToken,
  ) => {
    const corners = getBorderRadiusStyle(radius, theme);
    const borderWidth = (borderWidthToken && theme.borders?.[borderWidthToken]) || 0;
    const color = borderColorToken && theme.colors[borderColorToken];
    return {
      box: {
        position: 'relative',
        overflow,
        // The outer corner runs along the inner one.
        ...(Object.fromEntries(
          Object.entries(corners).map(([corner, value]) => [corner, (value ?? 0) + borderWidth]),
        ) as ViewStyle),
        ...(borderWidthToken && { borderWidth }),
        ...(color && { borderColor: color, backgroundColor: color }),
      },
    };
  },
);

/** The general card: a picture under an overlay. */
export function KsResourceCard1(props: CardTemplateProps) {
  const { resourceWidth = 0, magnifiedResourceWidth = 0, isFocused = false } = props;
  const theme = useTheme();
  const style = props.preComputedStyle?.baseCardStyle ?? getCardTemplateStyle(theme, props.cardStyle.cardTemplate);
  const imageWidth = props.imageWidth ?? resourceWidth;
  const width = Math.max(imageWidth, props.magnifiedImageWidth ?? magnifiedResourceWidth);
  const radius = style.imageBorderRadius ?? style.borderRadius;

  const border = style.showCustomFocusBorder
    ? {
        color: isFocused ? style.focusedBorderColor : style.borderColor,
        width: (isFocused && style.focusedBorderWidth) || style.borderWidth,
      }
    : undefined;
  const { box } = useStyles(
    radius,
    style.overflow ?? 'hidden',
    border?.width as BorderToken | undefined,
    border?.color,
  );

  const card = (
    <PlainView style={[box, { width }]}>
      <KsResourceImage
        id={props.id}
        resource={props}
        imageAspectRatio={props.imageAspectRatio}
        imageWidth={imageWidth}
        imageBorderRadius={radius}
        imageType={cardImageType(style, props)}
        showPlaceholder
        resourceUpdatedTime={props.updatedTime}
      />
      {style.cardOverlayTemplate ? (
        <KsCardOverlay
          resource={props}
          containerType={props.containerType}
          cardOverlayTemplate={style.cardOverlayTemplate}
          getUpNextTitle={props.getUpNextTitle}
          isNowPlaying={props.isNowPlaying}
          isUpNext={props.isUpNext}
          didFinishPlayback={props.didFinishPlayback}
          cardIndex={props.cardIndex}
          getTitle={props.getTitle}
          isFocused={isFocused}
          progressOffset={props.progressOffset}
          isFullyWatched={props.isFullyWatched}
          decorators={props.decorators}
          width={width}
        />
      ) : null}
    </PlainView>
  );
  // Only a remote control focuses cards.
  if (!style.animate || !device.isTV) return card;
  return (
    <FocusScale isFocused={isFocused} durationMs={style.animationDuration ?? FOCUS_SCALE_MS}>
      {card}
    </FocusScale>
  );
}

interface FocusScaleProps {
  isFocused: boolean;
  durationMs: number;
  children: ReactNode;
}

function FocusScale({ isFocused, durationMs, children }: FocusScaleProps) {
  return (
    <MovingView
      style={{
        transform: [{ scale: isFocused ? FOCUSED_SCALE : 1 }],
        transitionProperty: 'transform',
        transitionDuration: durationMs,
      }}
    >
      {children}
    </MovingView>
  );
}
