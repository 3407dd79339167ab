/*
 * Shows the details of the focused record in a layer that fades in and out. The page drives it
 * through the ref: a change of focus hands over the record and then decides whether the layer is
 * visible. Hiding only makes the layer transparent, so the info view stays mounted and can take a
 * record meanwhile.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { type BrowseTemplateStyle, KsTVResourceInfoView, type TVResourceInfoHandle } from '../../components';
import { MovingView } from '../../platform/animation';
import { setPreviewImageUrl, store, useAppDispatch, useAppSelector } from '../../store';
import { ContentDecoratorType } from '../../types';
import { getAspectRatioFromKey } from '../../utils';
import type { FocusArea, RenderResourceMeta } from './types';

const FADE_MS = 300;
/** The focus rests before its record appears. */
const SHOW_DELAY_MS = 300;

export interface BrowsePreviewHandle {
  onFocusResource: (
    area: FocusArea,
    resource?: Partial<ResourceRecord>,
    container?: ContainerRecord,
    preventAnimation?: boolean,
  ) => void;
}

interface Props {
  template: BrowseTemplateStyle;
  catalogType: 'default' | 'grid';
  collapsedDrawerWidth: number;
  renderResourceMeta?: RenderResourceMeta;
  showCollectionLogo?: boolean;
  ref?: Ref<BrowsePreviewHandle>;
}

/** The record that has the focus, large behind the page. */
export function BrowseResourcePreview({ template, catalogType, ref, ...info }: Props) {
  const dispatch = useAppDispatch();
  const isBannerActive = useAppSelector(({ playerPreview }) => playerPreview.isBannerActive);
  const infoView = useRef<TVResourceInfoHandle>(null);
  const [area, setArea] = useState<FocusArea>('catalog');
  // Starts hidden only with a heroCardStyle; the first focus that may animate decides anew.
  const [isShown, setIsShown] = useState(!template.heroCardStyle);

  useImperativeHandle(
    ref,
    () => ({
      onFocusResource: (nextArea, resource, container, preventAnimation) => {
        setArea(nextArea);
        infoView.current?.onFocusedResource(resource);
        // The info view has its record by now; only the visibility and the preview image stay as
        // they were.
        if (preventAnimation) return;
        const isPreviewed = container?.contentDecorators?.includes(ContentDecoratorType.PreviewSelectedRail);
        // A grid shows the layer for every card. Elsewhere the container needs the
        // PreviewSelectedRail decorator and the area must not be the hero: such a rail gives true,
        // while 'hero-card' or a missing container gives false.
        const shows = catalogType === 'grid' || (nextArea !== 'hero-card' && !!isPreviewed);
        setIsShown(shows);
        // Read from the store at the moment of the focus, so the component needn't render for each
        // new image. An address that's already empty causes no action.
        if (!shows && store.getState().playerPreview.previewImageUrl) dispatch(setPreviewImageUrl(''));
      },
    }),
    [catalogType, dispatch],
  );

  return (
    <MovingView
      style={[
        styles.panel,
        {
          opacity: isShown ? 1 : 0,
          transitionProperty: 'opacity',
          transitionDuration: FADE_MS,
          transitionDelay: isShown ? SHOW_DELAY_MS : 0,
        },
      ]}
    >
      <KsTVResourceInfoView
        {...info}
        ref={infoView}
        context={area}
        aspectRatio={getAspectRatioFromKey(template.previewAspectRatio ?? '16:9')}
        bottomContentOverlayYPosition={template.catalogYPositionFraction ?? 0.75}
        imagePreviewWidthFraction={template.previewWidthFraction ?? 0.88}
        showPreviewImage={isBannerActive}
        overlayGradientToken={template.gradientOverlay}
        overlayGradientWidthFraction={template.gradientOverlayWidthFraction}
        containerBackgroundColorToken={template.previewContainerBackgroundColorToken}
        previewImageType={template.previewImageType}
        collectionLogo={template.collectionLogo}
      />
    </MovingView>
  );
}

/**
 * Covers the whole parent, so pointer events have to pass through it to the cards.
 */
const styles = StyleSheet.create({ panel: { ...StyleSheet.absoluteFill, flex: 1, pointerEvents: 'none' } });
