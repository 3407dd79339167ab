/*
 * Draws a bordered tile whose frame and picture change width together when the focus comes or
 * goes. The outer view holds the full card width and the aspect ratio in both states, so the
 * neighbours in the list do not shift. Width changes run as a transition on two nested views, and
 * the picture receives the same duration for its own resizing. The overlay lies inside the frame
 * and is cropped with it.
 */
import { View } from 'react-native';
import { MovingView } from '../../../../platform/animation';
import { ImageType } from '../../../../types';
import { aspectRatioFromString } from '../../../../utils';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import { type SizeToken, themedStyles, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import type { CardTemplateProps } from '../types';
import { cardImageType } from './image-kind';
import { TemplateOverlay } from './TemplateOverlay';

/**
 * Share of the card's width that the frame takes without focus.
 */
const RESTING_FRACTION = 0.95;
const RESIZE_MS = 300;

/**
 * Depends on the focus as well as on the template, since the border may differ between the two
 * states.
 */
const useStyles = themedStyles((theme, cardTemplate: string | undefined, isFocused: boolean) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  // A template without a focused value keeps its resting border under focus.
  const borderWidth = (isFocused && style.focusedBorderWidth) || style.borderWidth;
  const borderColor = (isFocused && style.focusedBorderColor) || style.borderColor;
  return {
    outer: { position: 'relative', alignItems: 'center', justifyContent: 'center' },
    frame: {
      position: 'relative',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: 'transparent',
      borderRadius: style.borderRadius && theme.radius[style.borderRadius],
      ...(style.borderWidth && { borderWidth: theme.sizes[borderWidth as SizeToken] }),
      ...(style.borderColor && borderColor && { borderColor: theme.colors[borderColor] }),
    },
    image: { alignSelf: 'center', overflow: 'hidden', margin: theme.spacings[style.marginAroundCard ?? 'zero'] },
  };
});

/** The framed tile, which grows to the card's full width while it has the focus. */
export function KsResourceCard4(props: CardTemplateProps) {
  const { resourceWidth = 0, isFocused = false, cardStyle } = props;
  const theme = useTheme();
  const style = getCardTemplateStyle(theme, cardStyle.cardTemplate);
  const styles = useStyles(cardStyle.cardTemplate, isFocused);

  const borderWidth = theme.sizes[(style.borderWidth ?? 'zero') as SizeToken] ?? 0;
  // Border and margin lie on both sides of the picture, hence twice each. A border of 2 and a
  // margin of 4 give 12.
  const inset = 2 * borderWidth + 2 * (theme.spacings[style.marginAroundCard ?? 'zero'] ?? 0);
  // With a card of 200 and an inset of 12, the frame rests at 190 around a picture of 178, and
  // under focus takes 200 around 188.
  const frameWidth = resourceWidth * (isFocused ? 1 : RESTING_FRACTION);
  const imageWidth = frameWidth - inset;
  // A duration of 0 in the template is kept and makes the change immediate.
  const resizeMs = style.animationDuration ?? RESIZE_MS;
  // Shared by frame and picture: with different timings the gap between them would vary while they
  // move.
  const resizing = { transitionProperty: 'width', transitionDuration: resizeMs } as const;

  return (
    <View style={[styles.outer, { width: resourceWidth, aspectRatio: aspectRatioFromString(props.imageAspectRatio) }]}>
      <MovingView style={[styles.frame, { width: frameWidth }, resizing]}>
        <MovingView style={[styles.image, { width: imageWidth }, resizing]}>
          <KsResourceImage
            id={props.id}
            resource={props}
            imageAspectRatio={props.imageAspectRatio}
            imageWidth={imageWidth}
            borderRadius={props.borderRadius}
            imageBorderRadius={props.imageBorderRadius}
            imageType={cardImageType(style, props, ImageType.Logo)}
            showPlaceholder
            animateResize={style.animate}
            animationDuration={resizeMs}
            resourceUpdatedTime={props.updatedTime}
          />
        </MovingView>
        <TemplateOverlay card={props} cardOverlayTemplate={style.cardOverlayTemplate} />
      </MovingView>
    </View>
  );
}
