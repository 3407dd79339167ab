/*
 * Draws the television preview as an absolutely placed layer inside a clipped box, with the
 * owner's texts on a second layer above it. The preview fills the box and so cannot give it a
 * height. Its hero picture reports its measured height through a callback, which sets the box's
 * height on the next render. A template that hides the image gets the bare texts in the same box.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aspectRatioFromString, getAspectRatioFromKey } from '../../../../utils';
import { useDrawerStore } from '../../../shared/drawer-store';
import { useTheme } from '../../../theme';
import { KsTVResourceInfoView } from '../../tv-resource-info/KsTVResourceInfoView';
import { getCardTemplateStyle } from '../card-look';
import { getOverlayStyle } from '../overlays/overlay-style';
import type { CardTemplateProps } from '../types';
import { drawMetadata, MetadataLayer } from './MetadataLayer';

/**
 * Stands in for the picture and for the gradient alike, so both cover the same share of the width
 * when neither the template nor the overlay names one. A fraction of 0 is kept.
 */
const DEFAULT_WIDTH_FRACTION = 0.833;

/** The television's preview: a wide picture beside the drawer, as high as that picture. */
export function KsResourceCard3(props: CardTemplateProps) {
  const theme = useTheme();
  const style = getCardTemplateStyle(theme, props.cardStyle.cardTemplate);
  const overlay = getOverlayStyle(theme, style.cardOverlayTemplate);
  const collapsedDrawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  // Undefined until the hero has been laid out; with hideImage it stays so, and the texts alone
  // give the box its height.
  const [height, setHeight] = useState<number>();
  // Keeps its identity between renders, so the preview is not handed a new layout callback when
  // the height changes.
  const takeHeight = useCallback((hero: { height: number }) => setHeight(hero.height), []);

  const box = {
    width: props.resourceWidth,
    height,
    borderRadius: style.borderRadius && theme.radius[style.borderRadius],
  };
  // Must stay below the hooks above, which have to run in the same order on every render.
  if (style.hideImage) return <View style={[styles.box, box]}>{drawMetadata(props)}</View>;
  return (
    <View style={[styles.box, box]}>
      <KsTVResourceInfoView
        style={styles.preview}
        resource={props}
        overlayGradientToken={overlay.overlayGradient}
        imagePreviewWidthFraction={style.imageWidthFraction ?? DEFAULT_WIDTH_FRACTION}
        overlayGradientWidthFraction={overlay.overlayGradientWidthFraction ?? DEFAULT_WIDTH_FRACTION}
        aspectRatio={
          style.imageAspectRatio
            ? getAspectRatioFromKey(style.imageAspectRatio)
            : aspectRatioFromString(props.imageAspectRatio)
        }
        collapsedDrawerWidth={collapsedDrawerWidth}
        containerBackgroundColorToken={style.previewContainerBackgroundColorToken}
        previewImageType={style.imageType}
        onHeroLayout={takeHeight}
      />
      <MetadataLayer card={props} layer={10} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'relative', overflow: 'hidden' },
  preview: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
