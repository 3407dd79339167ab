/*
 * Draws a banner as three layers in one clipped box: the picture, an optional gradient and the
 * metadata texts. The box takes its width from the props and its shape from the card style. Of the
 * overlay style only the gradient is used here, as the texts come from MetadataLayer.
 */
import { StyleSheet, View } from 'react-native';
import { getAspectRatioFromKey } from '../../../../utils';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import { KsLinearGradients, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import { getOverlayStyle } from '../overlays/overlay-style';
import type { CardTemplateProps } from '../types';
import { cardImageType } from './image-kind';
import { MetadataLayer } from './MetadataLayer';

/** The banner: a picture of a fixed shape with the owner's texts over a gradient. */
export function KsResourceCard2(props: CardTemplateProps) {
  const { resourceWidth = 0, magnifiedResourceWidth = 0 } = props;
  const theme = useTheme();
  const style = props.preComputedStyle?.baseCardStyle ?? getCardTemplateStyle(theme, props.cardStyle.cardTemplate);
  // A missing template yields an empty style, so this needs no check and simply leaves the
  // gradient out.
  const { overlayGradient } = getOverlayStyle(theme, style.cardOverlayTemplate);
  // The larger width counts, and the aspect ratio derives the height from it: at 16:9, a width of
  // 320 gives 180. Without a radius or ratio in the style the key stays undefined and has no
  // effect.
  return (
    <View
      style={[
        styles.box,
        {
          width: Math.max(magnifiedResourceWidth, resourceWidth),
          borderRadius: style.borderRadius && theme.radius[style.borderRadius],
          aspectRatio: style.cardAspectRatio && getAspectRatioFromKey(style.cardAspectRatio),
          // or the frame's gradient shines through until the picture is there
          backgroundColor: theme.colors.background,
        },
      ]}
    >
      <KsResourceImage
        id={props.id}
        resource={props}
        imageAspectRatio={props.imageAspectRatio}
        imageWidth={props.imageWidth}
        borderRadius={props.borderRadius}
        imageBorderRadius={props.imageBorderRadius}
        imageType={cardImageType(style, props)}
        showPlaceholder
        resourceUpdatedTime={props.updatedTime}
      />
      {overlayGradient ? <KsLinearGradients gradientToken={overlayGradient} style={styles.gradient} /> : null}
      <MetadataLayer card={props} layer={2} />
    </View>
  );
}

/**
 * Clipping in the box is what rounds the picture and the gradient along with its corners.
 */
const styles = StyleSheet.create({
  box: { position: 'relative', overflow: 'hidden' },
  gradient: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 1 },
});
