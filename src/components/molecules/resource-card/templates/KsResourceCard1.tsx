/*
 * Draws the general card by handing a picture, its border and an optional overlay to CardPicture.
 * On a TV, and only if the style asks for animation, the result is wrapped in a view that grows
 * with focus; elsewhere the card is returned as it is. Focus thus acts in two separate ways,
 * through the border tokens and through the scale.
 */
import type { ReactNode } from 'react';
import { MovingView } from '../../../../platform/animation';
import { device } from '../../../../platform/device';
import { type BorderToken, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import { KsCardOverlay } from '../overlays/KsCardOverlay';
import type { CardTemplateProps } from '../types';
import { CardPicture } from './CardPicture';

/**
 * A card 200 wide is drawn 210 wide while focused; the transform leaves the layout around it
 * untouched.
 */
const FOCUSED_SCALE = 1.05;
const FOCUS_SCALE_MS = 200;

/** The general card: a picture under an overlay. */
export function KsResourceCard1(props: CardTemplateProps) {
  const { resourceWidth = 0, magnifiedResourceWidth = 0, isFocused = false } = props;
  const theme = useTheme();
  // A style computed beforehand takes precedence over the lookup in the theme.
  const style = props.preComputedStyle?.baseCardStyle ?? getCardTemplateStyle(theme, props.cardStyle.cardTemplate);
  const imageWidth = props.imageWidth ?? resourceWidth;
  // The whole card may be wider than its picture: an image of 200 with a magnified width of 210
  // gives a card of 210, and CardPicture then uses its outer box.
  const width = Math.max(imageWidth, props.magnifiedImageWidth ?? magnifiedResourceWidth);
  // Without this flag no border tokens are passed on. With it, a focused card that has no focused
  // width keeps the normal one, but its colour comes from focusedBorderColor alone.
  const hasOwnBorder = style.showCustomFocusBorder;

  const card = (
    <CardPicture
      card={props}
      style={style}
      width={width}
      imageWidth={imageWidth}
      borderWidth={
        hasOwnBorder ? (((isFocused && style.focusedBorderWidth) || style.borderWidth) as BorderToken) : undefined
      }
      borderColor={hasOwnBorder ? (isFocused ? style.focusedBorderColor : style.borderColor) : undefined}
    >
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
    </CardPicture>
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

/**
 * The scale is set in both states, so the transition runs when focus arrives and also when it
 * leaves.
 */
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
