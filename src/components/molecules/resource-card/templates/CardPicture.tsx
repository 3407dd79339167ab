/*
 * Draws a record's picture together with the overlay passed as children, in one of two structures.
 * Where the overlay lies wholly on the picture and no border or extra width is asked for, the
 * children go inside the image component and no further view is made. Otherwise picture and
 * children become siblings in a box that carries the width, the clipping, the border and the outer
 * corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { PlainView } from '../../../../platform/plain-view';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import {
  type BorderToken,
  type CardTemplate,
  type ColorToken,
  getBorderRadiusStyle,
  memoByTheme,
  type RadiusToken,
  type TokenShorthand,
  useTheme,
} from '../../../theme';
import { isLaidOver } from '../overlays/overlay-style';
import type { CardTemplateProps } from '../types';
import { cardImageType } from './image-kind';

interface CardPictureProps {
  card: CardTemplateProps;
  style: CardTemplate;
  /** Of picture and overlay. */
  width: number;
  /**
   * Of the picture alone; defaults to the full width.
   */
  imageWidth?: number;
  borderWidth?: BorderToken;
  borderColor?: ColorToken;
  /** The overlay. */
  children: ReactNode;
}

/**
 * Each input is an argument of its own, as the result is remembered for them.
 */
const getBoxStyles = memoByTheme(
  (
    theme,
    width: number,
    overflow: ViewStyle['overflow'],
    radius?: TokenShorthand<RadiusToken>,
    borderWidthToken?: BorderToken,
    borderColorToken?: ColorToken,
  ) => {
    // With an inner radius of 8 and a border of 2 the outer corner gets 10. A width token unknown
    // to the theme counts as 0 and leaves the corners as they are.
    const corners = getBorderRadiusStyle(radius, theme);
    const borderWidth = (borderWidthToken && theme.borders?.[borderWidthToken]) || 0;
    const color = borderColorToken && theme.colors[borderColorToken];
    return StyleSheet.create({
      box: {
        position: 'relative',
        width,
        overflow,
        // The outer corner runs along the inner one.
        ...(Object.fromEntries(
          Object.entries(corners).map(([corner, value]) => [corner, (value ?? 0) + borderWidth]),
        ) as ViewStyle),
        ...(borderWidthToken && { borderWidth }),
        ...(color && { borderColor: color, backgroundColor: color }),
      },
    });
  },
);

/** A record's picture under its overlay, which needs no box of its own where all of it lies on the picture. */
export function CardPicture({
  card,
  style,
  width,
  imageWidth = width,
  borderWidth,
  borderColor,
  children,
}: CardPictureProps) {
  const overflow = style.overflow ?? 'hidden';
  const radius = style.imageBorderRadius ?? style.borderRadius;
  const theme = useTheme();
  const { box } = getBoxStyles(theme, width, overflow, radius, borderWidth, borderColor);
  // Each condition rules out something that needs the outer box: a picture narrower than the
  // whole, content that may spill over, a border, or an overlay part that stands below the
  // picture.
  const isOneBox =
    width === imageWidth &&
    overflow === 'hidden' &&
    !borderWidth &&
    !borderColor &&
    isLaidOver(theme, style.cardOverlayTemplate);
  // The children are placed here or in the box below, never in both.
  const picture = (
    <KsResourceImage
      id={card.id}
      resource={card}
      imageAspectRatio={card.imageAspectRatio}
      imageWidth={imageWidth}
      imageBorderRadius={radius}
      imageType={cardImageType(style, card)}
      showPlaceholder
      resourceUpdatedTime={card.updatedTime}
    >
      {isOneBox ? children : null}
    </KsResourceImage>
  );
  if (isOneBox) return picture;
  return (
    <PlainView style={box}>
      {picture}
      {children}
    </PlainView>
  );
}
