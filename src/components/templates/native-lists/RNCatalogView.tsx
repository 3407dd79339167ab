/*
 * Turns containers into plain rail records for a host view, and the identifiers in its events back
 * into the records they came from. `toNativeRails` builds what goes out; `places` and `find`
 * resolve what comes back, adding the viewer's entitlement from a cache that is replaced with the
 * data or the profile. Focus events take two paths: the rail's index decides at once whether to
 * ask for more, while the record is reported debounced to the store and the caller. The catalog's
 * vertical place is driven separately, through the ref.
 */
import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import Reanimated from 'react-native-reanimated';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { nativeView } from '../../../platform/native';
import { resetFocusedResource, setFocusedResource, store, useAppDispatch, useAppSelector } from '../../../store';
import { ContentDecoratorType } from '../../../types';
import { debounce, useDimensions, useUtils } from '../../../utils';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { useLatest } from '../../shared/use-latest';
import { type RailTitleStyle, useTheme } from '../../theme';
import { createEntitlementCache, placeKey } from './entitlement-cache';
import { getSubtitleStyle, getTitleStyle, toNativeRails } from './rail-records';
import { useVerticalPlace } from './use-vertical-place';

/** So many rails before the last one that has the focus more are asked for: a held key runs ahead. */
const RAILS_AHEAD = 5;
/** A fast run of the focus reports only where it ends. */
const FOCUS_REST_MS = 1;
const TELEVISION_PREVIEW_HEIGHT = 120;
/**
 * Zero off television; the grid passes the same height to its own host view.
 */
export const PREVIEW_HEIGHT = device.isTV ? TELEVISION_PREVIEW_HEIGHT : 0;

export interface CatalogViewHandle {
  /** The focus is in this area now, on a card of the container: the catalog makes room for what stands above it. */
  handleTranslateY: (area: string, container?: ContainerRecord, preventAnimation?: boolean) => void;
}

export interface RNCatalogViewProps {
  data?: readonly ContainerRecord[];
  onResourcePress?: (press: { resource: ResourceRecord; container?: ContainerRecord }) => void;
  onFocusedResourceCard?: (
    resource: ResourceRecord,
    containerIndex: number,
    area: 'catalog',
    container?: ContainerRecord,
  ) => void;
  /** The focus nears the last rail, or there are only a few. */
  onEndReached?: () => void;
  leftPadding?: number;
  cardSpacing?: number;
  titleToCarouselSpacing?: number;
  // Fractions of the catalog's height: below a hero, for ordinary rails, and without a hero or below a preview.
  defaultCatalogYPositionFraction?: number;
  largeContentYPositionFraction?: number;
  catalogYPositonFraction?: number;
  catalogOpacity?: Animated.Value;
  hasHeroBanner?: boolean;
  sectionTitleConfig?: RailTitleStyle;
  sectionSubtitleConfig?: RailTitleStyle;
  ref?: Ref<CatalogViewHandle>;
}

/** Rails that the host draws. It gets plain records and answers with identifiers. */
export function RNCatalogView({
  data,
  leftPadding,
  cardSpacing = 14,
  titleToCarouselSpacing = 10,
  defaultCatalogYPositionFraction = 0.85,
  largeContentYPositionFraction = 0.75,
  catalogYPositonFraction = 0.5,
  catalogOpacity,
  hasHeroBanner = false,
  sectionTitleConfig,
  sectionSubtitleConfig,
  onResourcePress,
  onFocusedResourceCard,
  onEndReached,
  ref,
}: RNCatalogViewProps) {
  const theme = useTheme();
  const { screenType } = useDimensions();
  const { width: windowWidth } = useWindowDimensions();
  const { imageURIPath } = useUtils();
  const { getString } = useLocalizedTexts();
  const seeAllText = getString('uiLibrary', 'seeAllTitle');
  const dispatch = useAppDispatch();
  // Single fields are selected, so that other changes to the profile don't rebuild the rails.
  const contactID = useAppSelector(({ user }) => user.selectedProfile?.contactID);
  const firstName = useAppSelector(({ user }) => user.selectedProfile?.firstName);
  const personalRails = useAppSelector(({ personalization }) => personalization.data);

  // New data or another viewer starts an empty cache. As `getStatus` is among the inputs of
  // `rails`, the rails are then rebuilt too.
  const getStatus = useMemo(() => createEntitlementCache(data, contactID), [data, contactID]);
  const rails = useMemo(
    () =>
      toNativeRails(data ?? [], {
        theme,
        screenType,
        leftPadding,
        titleStyle: getTitleStyle(theme, sectionTitleConfig),
        subtitleStyle: getSubtitleStyle(theme, sectionSubtitleConfig),
        profile: { contactID, firstName },
        personalRails,
        imageURIPath,
        windowWidth,
        seeAllText,
        getStatus,
      }),
    [
      data,
      theme,
      screenType,
      leftPadding,
      sectionTitleConfig,
      sectionSubtitleConfig,
      contactID,
      firstName,
      personalRails,
      imageURIPath,
      windowWidth,
      seeAllText,
      getStatus,
    ],
  );
  // A resource in two rails has two entries, since the key includes the container. Twice in the
  // same rail, it has one, and the later record wins.
  const places = useMemo(
    () =>
      new Map(
        data?.flatMap((container) =>
          (container.resources ?? []).map((resource) => [placeKey(resource.id, container.id), { resource, container }]),
        ),
      ),
    [data],
  );
  /** What the host speaks of, with what the viewer may see of it; nothing when it isn't here any more. */
  const find = (resourceId: string, containerId: string) => {
    const place = places.get(placeKey(resourceId, containerId));
    if (!place) return undefined;
    const { isEntitled } = getStatus(place.resource, place.container);
    return { resource: { ...place.resource, isEntitled } as ResourceRecord, container: place.container };
  };

  // The debounced reporter below is made once, so it reads the current handlers from here rather
  // than keeping those of the first drawing.
  const latest = useLatest({ onFocusedResourceCard, onEndReached });
  const [focusedRail, setFocusedRail] = useState(0);
  // With 8 rails, focus on rail 2 gives 7 and asks for nothing; rail 3 gives 8 and does. Five
  // rails or fewer count as near the end from the start.
  const isNearEnd = focusedRail + RAILS_AHEAD >= rails.length;
  // With each further page anew: it may have brought nothing to show.
  useEffect(() => {
    // Moving on among the last rails asks for nothing more: it takes a change of `isNearEnd` or
    // `data` to run this again.
    if (isNearEnd && data) latest.current.onEndReached?.();
  }, [isNearEnd, data, latest]);
  // Held in state so that redrawing keeps the one timer, and a pending report can still be
  // replaced or cancelled.
  const [reportFocus] = useState(() =>
    debounce((resource: ResourceRecord, containerIndex: number, container: ContainerRecord) => {
      // A rail with the preview decorator publishes its focused record to the store. Any other
      // rail clears it, but dispatches only if there is something to clear.
      const isPreviewed = container.contentDecorators?.includes(ContentDecoratorType.PreviewSelectedRail);
      if (isPreviewed) dispatch(setFocusedResource(resource));
      else if (store.getState().resources.focusedResource) dispatch(resetFocusedResource());
      latest.current.onFocusedResourceCard?.(resource, containerIndex, 'catalog', container);
    }, FOCUS_REST_MS),
  );
  // Drops a pending report when the catalog goes away.
  useEffect(() => reportFocus.cancel, [reportFocus]);

  const place = useVerticalPlace(hasHeroBanner ? defaultCatalogYPositionFraction : catalogYPositonFraction);
  const { slideTo, slideLater, jumpTo } = place;
  useImperativeHandle(
    ref,
    () => ({
      // With the default fractions a hero card slides to 0.85, whatever the container. Otherwise a
      // container without the preview decorator, or none at all, jumps to 0.75, and one with it
      // goes to 0.5 through `slideLater`. `preventAnimation` suppresses both slides but not the
      // jump, so a hero card with it set is judged by its container.
      handleTranslateY: (area, container, preventAnimation = false) => {
        if (area === 'hero-card' && !preventAnimation) slideTo(defaultCatalogYPositionFraction);
        else if (!container?.contentDecorators?.includes(ContentDecoratorType.PreviewSelectedRail)) {
          jumpTo(largeContentYPositionFraction);
        } else if (!preventAnimation) slideLater(catalogYPositonFraction);
      },
    }),
    [
      slideTo,
      slideLater,
      jumpTo,
      defaultCatalogYPositionFraction,
      largeContentYPositionFraction,
      catalogYPositonFraction,
    ],
  );

  // Looked up once for each mounted catalog. If there's none, the empty wrapper is still drawn.
  const [NativeCatalog] = useState(() => nativeView('RNCatalogView'));
  return (
    <Reanimated.View style={[styles.wrapper, place.style]}>
      <Animated.View style={[styles.fill, { opacity: catalogOpacity ?? 1 }]}>
        {NativeCatalog && (
          <NativeCatalog
            data={rails}
            style={styles.fill}
            cardSpacing={cardSpacing}
            titleToCarouselSpacing={titleToCarouselSpacing}
            previewHeight={PREVIEW_HEIGHT}
            isBelowHero={hasHeroBanner && place.fraction === defaultCatalogYPositionFraction}
            onFocused={({ nativeEvent: { resource, containerIndex, containerId } }) => {
              // Comes before the lookup, so that paging goes on even if the record can't be found.
              setFocusedRail(containerIndex);
              const found = find(resource.id, containerId);
              if (found) reportFocus(found.resource, containerIndex, found.container);
            }}
            // The focus may have gone on to a banner meanwhile, which counts then.
            onBlur={reportFocus.cancel}
            onItemPress={({ nativeEvent: { movie, section } }) => {
              // Presses are passed on at once, with entitlement filled in by `find`; unknown
              // identifiers are dropped.
              const found = find(movie.id, section.id);
              if (found) onResourcePress?.(found);
            }}
          />
        )}
      </Animated.View>
    </Reanimated.View>
  );
}
RNCatalogView.displayName = 'RNCatalogView';

const styles = StyleSheet.create({
  wrapper: { position: 'absolute', left: 0, width: '100%', height: '100%', zIndex: 20, pointerEvents: 'box-none' },
  fill: { flex: 1 },
});
