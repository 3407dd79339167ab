/*
 * Lays out a preview pane: a picture at the top right, plain strips to its left and below, and a
 * gradient, logo and metadata over it. The pane first measures itself, and everything else is
 * sized from that result. The record shown is local state, set by the resource property or
 * directly through the ref, and it passes to the picture, the logo and the metadata renderer. The
 * picture part works out an address, publishes it to the store and lets the cross-fade hook decide
 * which images are mounted.
 */
import { memo, type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { setPreviewImageUrl, useAppDispatch } from '../../../store';
import { AspectRatio, CatalogDeviceType, ContentSponsorTagType, ImageType } from '../../../types';
import {
  AspectRatioUtil,
  aspectRatioFromString,
  calculateHeight,
  getAspectRatioByImageType,
  getCustomSponsorImage,
  imageTypeFromString,
  useUtils,
} from '../../../utils';
import { KsImage } from '../../atoms/image/KsImage';
import {
  type CollectionLogoStyle,
  type ColorToken,
  type GradientToken,
  KsLinearGradients,
  useTheme,
} from '../../theme';
import { useCrossFade } from './use-cross-fade';

type Resource = Partial<ResourceRecord>;

export interface TVResourceInfoHandle {
  /** Shows another record, or none, without a new property. */
  onFocusedResource: (resource?: Resource) => void;
}

export interface KsTVResourceInfoViewProps {
  resource?: Resource;
  /** Width divided by height. */
  aspectRatio?: number;
  /** Shares of the width beside the drawer. */
  imagePreviewWidthFraction?: number;
  overlayGradientWidthFraction?: number;
  overlayGradientToken?: GradientToken;
  showPreviewImage?: boolean;
  /** "hero-card" changes pictures without waiting for the focus to rest. */
  context?: string;
  /**
   * metaTop is the picture's height times bottomContentOverlayYPosition: 400 and 0.5 give 200. A
   * product of 0, as with the default position, arrives as undefined.
   */
  renderResourceMeta?: (context: string, resource: Resource, metaTop?: number) => ReactNode;
  /** Share of the picture's height at which the texts begin. */
  bottomContentOverlayYPosition?: number;
  collapsedDrawerWidth?: number;
  containerBackgroundColorToken?: ColorToken;
  previewImageType?: string;
  collectionLogo?: CollectionLogoStyle & { readonly top?: number; readonly left?: number };
  showCollectionLogo?: boolean;
  /**
   * Reports the width beside the drawer, not the narrower width of the picture.
   */
  onHeroLayout?: (hero: { width: number; height: number }) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<TVResourceInfoHandle>;
}

const LOGO_HEIGHT = 150;

function TVResourceInfoView({
  resource,
  aspectRatio = AspectRatio._16by9,
  imagePreviewWidthFraction = 0.88,
  overlayGradientWidthFraction = 1,
  overlayGradientToken,
  showPreviewImage = true,
  context = 'catalog',
  renderResourceMeta,
  bottomContentOverlayYPosition = 0,
  collapsedDrawerWidth = 0,
  containerBackgroundColorToken,
  previewImageType,
  collectionLogo,
  showCollectionLogo = true,
  onHeroLayout,
  style,
  children,
  ref,
}: KsTVResourceInfoViewProps) {
  const { colors } = useTheme();
  const [shown, setShown] = useState(resource);
  // The id last taken over from the property, kept apart from the record shown because the ref can
  // change that one alone.
  const [givenId, setGivenId] = useState(resource?.id);
  // Setting state while rendering makes React start again before it draws the children, so the old
  // record isn't shown under a new property. Storing the id ends the repetition. While the id
  // stays the same, a record set through the ref survives a new render by the parent.
  if (resource?.id !== givenId) {
    setGivenId(resource?.id);
    setShown(resource);
  }
  // The state setter never changes, so the handle can be built once. Calling it without a record
  // clears the picture and the metadata.
  useImperativeHandle(ref, () => ({ onFocusedResource: setShown }), []);

  const [pane, setPane] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // Returning the known object for an unchanged size lets React skip the update.
    setPane((known) => (known.width === width && known.height === height ? known : { width, height }));
  };
  const usableWidth = pane.width - collapsedDrawerWidth;
  // A pane 1000 wide with a drawer of 100 leaves 900, and a fraction of 0.88 makes the picture 792
  // wide; the left strip takes the other 208. Before the first measurement both sizes are 0 and
  // only the empty pane is drawn.
  const imageWidth = pane.width > 0 ? usableWidth * imagePreviewWidthFraction : 0;
  const imageHeight = imageWidth > 0 ? calculateHeight(imageWidth, aspectRatio) : 0;
  // Waits for a real height, then reports again whenever the size or the callback changes.
  useEffect(() => {
    if (imageHeight > 0) onHeroLayout?.({ width: usableWidth, height: imageHeight });
  }, [onHeroLayout, usableWidth, imageHeight]);

  const background = containerBackgroundColorToken && colors[containerBackgroundColorToken];
  return (
    <View style={[styles.pane, style]} onLayout={measure}>
      {imageHeight > 0 ? (
        <>
          <View style={[styles.leftStrip, { width: pane.width - imageWidth, backgroundColor: background }]} />
          <View style={[styles.imageArea, { height: imageHeight }]}>
            <PreviewImage
              resource={shown}
              width={imageWidth}
              aspectRatio={aspectRatio}
              imageType={previewImageType}
              isHero={context === 'hero-card'}
              isShown={showPreviewImage}
            />
            {shown && showCollectionLogo ? <CollectionLogo resource={shown} place={collectionLogo} /> : null}
          </View>
          {overlayGradientToken ? (
            <KsLinearGradients
              gradientToken={overlayGradientToken}
              style={[styles.overlay, { width: usableWidth * overlayGradientWidthFraction, height: imageHeight }]}
            />
          ) : null}
          <View style={[styles.bottomStrip, { height: pane.height - imageHeight, backgroundColor: background }]} />
          {shown ? (
            <>
              <View style={[styles.metadata, { left: collapsedDrawerWidth }]}>
                {renderResourceMeta?.(context, shown, imageHeight * bottomContentOverlayYPosition || undefined)}
              </View>
              {children}
            </>
          ) : null}
        </>
      ) : null}
    </View>
  );
}

interface PreviewImageProps {
  resource?: Resource;
  width: number;
  aspectRatio: number;
  imageType?: string;
  isHero: boolean;
  isShown: boolean;
}

function PreviewImage({ resource, width, aspectRatio, imageType, isHero, isShown }: PreviewImageProps) {
  const { imageURIPath } = useUtils();
  const dispatch = useAppDispatch();
  const address = useMemo(() => {
    const wanted = imageTypeFromString(imageType);
    // The wanted type is used only if the record has an aspect ratio for it; an unknown name or a
    // missing image leads to the poster.
    const hasWanted = wanted !== undefined && getAspectRatioByImageType(resource, wanted);
    const type = hasWanted ? wanted : ImageType.Poster;
    const ratio = AspectRatioUtil.asString(aspectRatio);
    return imageURIPath(resource?.id, ratio, width, type, null, null, resource?.updatedTime);
  }, [imageURIPath, resource, width, aspectRatio, imageType]);

  const hasResource = !!resource?.id;
  // Runs even while the picture is hidden, so the store learns the address regardless of isShown.
  // Without a record nothing is dispatched and the last address stays.
  useEffect(() => {
    if (hasResource) dispatch(setPreviewImageUrl(address));
  }, [dispatch, hasResource, address]);

  // Must stand before the early return, since React needs the same hooks in every render.
  const { current, incoming, currentOpacity, incomingOpacity, onLoad } = useCrossFade(address, isHero);
  if (!isShown || !hasResource) return null;
  // The address is the key. When the incoming picture becomes the current one, React therefore
  // keeps its mounted view instead of creating and loading it anew.
  return (
    <>
      {current ? (
        <Animated.View key={current} style={[styles.image, { opacity: currentOpacity }]}>
          <KsImage source={current} width={width} aspectRatio={aspectRatio} />
        </Animated.View>
      ) : null}
      {incoming ? (
        <Animated.View key={incoming} style={[styles.image, { opacity: incomingOpacity }]}>
          <KsImage source={incoming} width={width} aspectRatio={aspectRatio} onLoad={onLoad} />
        </Animated.View>
      ) : null}
    </>
  );
}

interface CollectionLogoProps {
  resource: Resource;
  place: KsTVResourceInfoViewProps['collectionLogo'];
}

/** The logo of who pays for the record's collection. */
function CollectionLogo({ resource, place = {} }: CollectionLogoProps) {
  const { scale } = useTheme();
  const { imageURIPath } = useUtils();
  // Only the default height is scaled; one given by the caller is used as it is, unlike the
  // offsets below.
  const height = place.height ?? scale(LOGO_HEIGHT);
  const logo = getCustomSponsorImage(
    resource as ResourceRecord,
    imageURIPath,
    height,
    ContentSponsorTagType.Collection,
    [CatalogDeviceType.TV],
    ImageType.Logo,
  );
  if (!logo) return null;
  const { top, left, bottom = 0, right = 0 } = place;
  // Bottom and right fall back to 0, which puts the logo in the picture's lower right corner. Top
  // and left stay undefined unless given.
  const offsets = {
    top: top === undefined ? undefined : scale(top),
    left: left === undefined ? undefined : scale(left),
    bottom: scale(bottom),
    right: scale(right),
  };
  return (
    <View style={[styles.logo, offsets]}>
      <KsImage source={logo.uri} height={height} aspectRatio={aspectRatioFromString(logo.aspectRatio)} />
    </View>
  );
}

/**
 * Besides the record's id, only these properties cause a new drawing when the parent renders. A
 * change to another one, such as children or style, waits until something else redraws the view.
 * The metadata renderer is compared by identity, so an inline function defeats the memo.
 */
const DRAWN_FOR = [
  'showPreviewImage',
  'renderResourceMeta',
  'context',
  'imagePreviewWidthFraction',
  'collapsedDrawerWidth',
] as const satisfies readonly (keyof KsTVResourceInfoViewProps)[];

/** The television's preview of a record: a large picture that changes softly as the focus moves on. */
export const KsTVResourceInfoView = memo(
  TVResourceInfoView,
  (before, after) =>
    before.resource?.id === after.resource?.id && DRAWN_FOR.every((name) => Object.is(before[name], after[name])),
);

/**
 * The strips and the gradient let pointer events through to what lies beneath them.
 */
const styles = StyleSheet.create({
  pane: { flex: 1 },
  leftStrip: { position: 'absolute', top: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  imageArea: { alignItems: 'flex-end' },
  image: { position: 'absolute', top: 0, right: 0 },
  logo: { position: 'absolute' },
  overlay: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
  bottomStrip: { position: 'absolute', bottom: 0, left: 0, width: '100%', pointerEvents: 'none' },
  metadata: { position: 'absolute', top: 0, right: 0, bottom: 0, zIndex: 10 },
});
