/*
 * Draws one container's resources as a grid in a host view, under an optional section header.
 * Items go out as plain records with entitlement, card style and the original data; events come
 * back with an identifier, which `resources` resolves to the full record. Focus is debounced
 * before it reaches the store and the caller, whereas a press goes straight out with entitlement
 * asked anew. Of the ref's two operations, one sends a command to the host view and the other goes
 * through `useVerticalPlace`.
 */
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import Reanimated from 'react-native-reanimated';
import { type ContainerRecord, type ResourceRecord, SEE_ALL_ID } from '../../../api';
import { device } from '../../../platform/device';
import { dispatchViewCommand, type NativeCatalogItem, nativeView } from '../../../platform/native';
import { setFocusedResource, useAppDispatch } from '../../../store';
import { debounce, useDimensions } from '../../../utils';
import { askEntitlement } from '../../events';
import { resolveCardStyleMap } from '../../functions';
import { getSeeAllTemplate } from '../../molecules/resource-card/card-look';
import { KsSectionHeader } from '../../molecules/section-header/KsSectionHeader';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { useLatest } from '../../shared/use-latest';
import { PREVIEW_HEIGHT } from './RNCatalogView';
import { getSeeAllTitle } from './rail-records';
import { useVerticalPlace } from './use-vertical-place';

/**
 * Milliseconds the focus must rest before it's reported: crossing three cards within 100 ms
 * reports only the last.
 */
const FOCUS_REST_MS = 100;
const COLUMNS = 3;
/**
 * Applies to iOS tablets only; other devices get three columns. A `columns` of 0 counts as not
 * given.
 */
const TABLET_COLUMNS = 5;
const GRID = ['grid'] as const;

export interface GridViewHandle {
  scrollToTop: () => void;
  handleTranslateY: (area?: string) => void;
}

export interface RNGridViewProps {
  data?: readonly ResourceRecord[];
  /** Says how the cards look. */
  container?: ContainerRecord;
  style?: StyleProp<ViewStyle>;
  onResourcePress?: (press: { resource: ResourceRecord }) => void;
  onFocusedResourceCard?: (
    resource: ResourceRecord,
    itemIndex: number,
    area: 'grid',
    container?: ContainerRecord,
  ) => void;
  cardSpacing?: number;
  columns?: number;
  catalogYPositonFraction?: number;
  topPadding?: number;
  margin?: number;
  cardFooterSpacing?: unknown;
  sectionHeaderTitle?: string;
  sectionHeaderTemplate?: string;
  ref?: Ref<GridViewHandle>;
}

/** A grid that the host draws, as `RNCatalogView` has it draw rails. */
export function RNGridView({
  data,
  container,
  style,
  onResourcePress,
  onFocusedResourceCard,
  cardSpacing = 14,
  columns,
  catalogYPositonFraction = 0.5,
  topPadding = 0,
  margin = cardSpacing,
  cardFooterSpacing,
  sectionHeaderTitle,
  sectionHeaderTemplate,
  ref,
}: RNGridViewProps) {
  const { screenType } = useDimensions();
  const { getString } = useLocalizedTexts();
  const seeAllText = getString('uiLibrary', 'seeAllTitle');
  const dispatch = useAppDispatch();

  const items = useMemo((): NativeCatalogItem[] => {
    // The card style comes from the container, so without one the grid stays empty even if there's
    // data.
    if (!container) return [];
    const cardStyle = resolveCardStyleMap(container.cardStyle, screenType);
    // The see-all entry takes its template from the container's decorators; other cards use the
    // resolved style's.
    return (data ?? []).map((resource) => ({
      id: resource.id,
      originalResource: resource.rawData,
      imageAspectRatio: container.imageAspectRatio,
      ...askEntitlement(resource),
      cardStyle: {
        ...cardStyle,
        cardTemplate:
          resource.id === SEE_ALL_ID ? getSeeAllTemplate(container.contentDecorators) : cardStyle?.cardTemplate,
        enableTouch: true,
        hasFocusBorder: true,
        decorators: GRID,
      },
      cardFooterSpacing,
      seeAllTitle: getSeeAllTitle(resource, seeAllText),
    }));
  }, [data, container, screenType, cardFooterSpacing, seeAllText]);
  // Keyed by identifier alone, as there's a single container. For duplicates the later record
  // wins.
  const resources = useMemo(() => new Map(data?.map((resource) => [resource.id, resource])), [data]);

  const latest = useLatest({ onFocusedResourceCard });
  // Another container makes a new reporter, because the container is passed on with each report.
  // The handler is read through `latest`, so a new one doesn't disturb a pending report.
  const reportFocus = useMemo(
    () =>
      debounce((resource: ResourceRecord, itemIndex: number) => {
        // Each card reported here goes to the store, while the catalog does this only for rails
        // with the preview decorator.
        dispatch(setFocusedResource(resource));
        latest.current.onFocusedResourceCard?.(resource, itemIndex, 'grid', container);
      }, FOCUS_REST_MS),
    [container, dispatch, latest],
  );
  // Cancels the old reporter's pending call when the reporter changes or the grid goes away, so no
  // focus is reported with a former container.
  useEffect(() => reportFocus.cancel, [reportFocus]);

  const grid = useRef<View>(null);
  const place = useVerticalPlace(catalogYPositonFraction);
  const { slideTo } = place;
  useImperativeHandle(
    ref,
    () => ({
      scrollToTop: () => {
        if (grid.current) dispatchViewCommand('RNGridView', grid.current, 'scrollToTop');
      },
      // The area makes no difference, as this grid has just one fraction to go to.
      handleTranslateY: () => slideTo(catalogYPositonFraction),
    }),
    [slideTo, catalogYPositonFraction],
  );

  const [NativeGrid] = useState(() => nativeView('RNGridView'));
  return (
    <Reanimated.View style={[styles.wrapper, place.style]}>
      {sectionHeaderTitle ? (
        <KsSectionHeader title={sectionHeaderTitle} sectionHeaderTemplate={sectionHeaderTemplate} />
      ) : null}
      {NativeGrid && (
        <NativeGrid
          ref={grid}
          data={items}
          style={style}
          cardSpacing={cardSpacing}
          columns={columns || (device.system === 'ios' && device.isTablet ? TABLET_COLUMNS : COLUMNS)}
          previewHeight={PREVIEW_HEIGHT}
          topPadding={topPadding}
          margin={margin}
          onFocused={({ nativeEvent: { resource, itemIndex } }) => {
            const found = resources.get(resource.id);
            if (found) reportFocus(found, itemIndex);
          }}
          onItemPress={({ nativeEvent: { item } }) => {
            // Entitlement is asked again at the press, as the answer in `items` dates from when
            // they were built.
            const found = resources.get(item.id);
            if (!found || !onResourcePress) return;
            onResourcePress({ resource: { ...found, isEntitled: askEntitlement(found).isEntitled } as ResourceRecord });
          }}
        />
      )}
    </Reanimated.View>
  );
}
RNGridView.displayName = 'RNGridView';

const styles = StyleSheet.create({ wrapper: { flex: 1 } });
