/*
 * Lays out a television page and passes each change of focus on to its parts. The props are split
 * into a hero and rails; below the hero go the rails or a grid, and behind them a preview of the
 * focused record. Hero, rails and grid all report to one callback, follow, which drives the
 * preview, the hero and the movement of the cards through refs, without any state of this
 * component. The hero's layout goes to the hook that also gives the rails their opacity.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type FocusGuideMethods, StyleSheet, View } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import {
  type BrowseTemplateStyle,
  type CatalogViewHandle,
  type GridViewHandle,
  RNCatalogView,
  RNGridView,
  useDrawerStore,
  useLatest,
  useResolvedCardStyleMap,
  useTheme,
} from '../../components';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';
import { updateVideoPreviewProps, useAppDispatch } from '../../store';
import { AspectRatio, ContentDecoratorType } from '../../types';
import { getAspectRatioOrientation } from '../../utils';
import { type BrowsePreviewHandle, BrowseResourcePreview } from './BrowseResourcePreview';
import { HeroLayout, type HeroLayoutHandle } from './HeroLayout';
import type { FocusArea, TvBrowseTemplateProps } from './types';
import { useLateFocus } from './use-free-focus';
import { useHeroAndRails } from './use-hero-and-rails';
import { useRailsFade } from './use-rails-fade';

const SELECTION_FOCUS_MS = 300;
const RAILS_FOCUS_MS = 1000;
const GRID_TOP_PADDING = 10;
const GRID_SPACING = 14;
/** Cards before a grid's last one where more are asked for: two rows. */
const NEAR_END = 16;
const APPLE_GRID_COLUMNS = 5;
const GRID_COLUMNS = 3;
/** So many that a row of them is whole below the preview. */
const POSTER_COLUMNS = 8;
/**
 * The portrait check comes first, so portrait cards make 8 columns on iOS too; other cards make 5
 * there and 3 elsewhere.
 */
const getGridColumns = (aspectRatio?: string) => {
  if (getAspectRatioOrientation(aspectRatio) === 'portrait') return POSTER_COLUMNS;
  return device.system === 'ios' ? APPLE_GRID_COLUMNS : GRID_COLUMNS;
};

/** The texts about the card that has the focus stand above the cards, and need so much of the screen's height. */
const SHORTEST_GROUND = 0.48;
/**
 * One shared object, so that a memo depending on the template isn't recomputed at each render when
 * none is found.
 */
const NO_TEMPLATE: BrowseTemplateStyle = {};
/**
 * Takes the place of a hook that isn't given, so that the hook calls below are unconditional. A
 * page must give or omit such a hook for its whole life.
 */
const useNothing = () => {};

type Guide = View & FocusGuideMethods;

/** How the cards of a grid page look. */
const createGridContainer = (imageAspectRatio = '') =>
  ({
    id: 'grid-container',
    imageAspectRatio,
    cardStyle: { cardTemplate: 'cardTemplate1', enableTouch: true, hasFocusBorder: true },
    getTitle: () => 'Grid',
    contentDecorators: ['grid'] as readonly string[],
  }) as unknown as ContainerRecord;

/** A catalog for the remote control: a hero, rails or a grid, and behind them the record that has the focus. */
export function TvBrowseTemplate(props: TvBrowseTemplateProps) {
  const { templateId, previewEnable = true, previewAspectRatio = AspectRatio._16by9, tag, onResourcePress } = props;
  const { heroCardStyleMapping, onHeroVisibilityChange, renderResourceMeta, gridAspectRatio } = props;
  const { useFocusEffect = useNothing, usePersonalization = useNothing } = props;
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const template = theme.templates.browse?.[templateId ?? ''] ?? NO_TEMPLATE;
  // Without a templateId only this one falls back to 'catalogTemplate1', for the spacings and
  // section titles. An id that the theme doesn't know gives NO_TEMPLATE for both.
  const spacingTemplate = theme.templates.browse?.[templateId ?? 'catalogTemplate1'] ?? NO_TEMPLATE;
  const { previewWidthFraction = 0.88 } = template;
  // A template that puts the cards at 0.3 of the height gets 0.48, while the default of 0.75
  // stays.
  const yBelowPreview = Math.max(template.catalogYPositionFraction ?? 0.75, SHORTEST_GROUND);
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth) ?? 0;
  const drawerSelection = useDrawerStore((state) => state.drawerSelectionState);
  const leftOffset = tag === 'collections' ? 0 : drawerWidth;

  usePersonalization(props.userPersonalizationProps);
  useFocusEffect(
    useCallback(() => {
      dispatch(updateVideoPreviewProps({ previewWidthFraction }));
    }, [dispatch, previewWidthFraction]),
  );

  const { hero, rails } = useHeroAndRails(props);
  const hasHero = !!hero;
  const heroTemplate = useResolvedCardStyleMap(hero?.cardStyle)?.cardTemplate ?? '';
  // The name of a border width, not the width itself. It's looked up in theme.borders and added to
  // the hero's left padding, where an unknown name counts as 0.
  const heroBorder = theme.molecules.cards?.[heroTemplate]?.borderWidth ?? 'zero';
  const borders: Readonly<Record<string, number | undefined>> = theme.borders ?? {};
  const gridContainer = useMemo(() => createGridContainer(gridAspectRatio), [gridAspectRatio]);

  // Zero until the first layout; a later layout of zero width leaves the last known width in
  // place.
  const [width, setWidth] = useState(0);
  const previewWidth = previewEnable ? width * previewWidthFraction : 0;
  // The preview is mounted only if its height comes out above zero, so not before the first layout
  // and not with previewEnable off. A page 1920 wide at 0.88 gives a preview 1689.6 wide.
  const hasPreview = previewWidth / previewAspectRatio > 0;

  const { catalogOpacity, followHero } = useRailsFade(hasHero);
  const page = useRef<Guide>(null);
  const railsGuide = useRef<Guide>(null);
  useLateFocus(() => page.current?.requestTVFocus?.(), SELECTION_FOCUS_MS, drawerSelection);
  // Does nothing on a page with a hero. The guide is mounted only around rails, so on a grid page
  // the ref is empty and the call is skipped.
  useLateFocus(() => !hasHero && railsGuide.current?.requestTVFocus?.(), RAILS_FOCUS_MS, hero);

  const hadHero = useLatest(hasHero);
  // Reports on mount and for a new callback. Reading hadHero keeps a change of hasHero from
  // reporting by itself; later reports come from follow.
  useEffect(() => onHeroVisibilityChange?.(hadHero.current), [onHeroVisibilityChange, hadHero]);

  const preview = useRef<BrowsePreviewHandle>(null);
  const heroLayout = useRef<HeroLayoutHandle>(null);
  const catalog = useRef<CatalogViewHandle>(null);
  const grid = useRef<GridViewHandle>(null);
  // Undefined at first, so the very first focus counts as a change of area.
  const lastArea = useRef<FocusArea>(undefined);
  const latest = useLatest(props);
  const follow = useCallback(
    (
      resource: Partial<ResourceRecord>,
      index: number | undefined,
      reported: FocusArea,
      container?: ContainerRecord,
    ) => {
      const { catalogType, data, preventCatalogAnimationCallback, onHeroVisibilityChange: report } = latest.current;
      // With 40 records, index 24 is the first to ask for more (24 + 16 = 40), and each focus from
      // there on asks again, so onEndReached must bear repeated calls. Rails get onEndReached as a
      // prop instead.
      if (catalogType === 'grid' && (index ?? 0) + NEAR_END >= (data?.length ?? 0)) latest.current.onEndReached?.();
      const has = (decorator: ContentDecoratorType) => !!container?.contentDecorators?.includes(decorator);
      // The container's decorator outranks the area that was reported, and the result goes to
      // every part below.
      const area = has(ContentDecoratorType.CategoryTitleRail) ? 'catalog-category' : reported;
      const isStill = preventCatalogAnimationCallback?.(resource) ?? false;
      const isPreviewed = catalogType === 'grid' || has(ContentDecoratorType.PreviewSelectedRail);
      // The hero reports without a container, so on a page of rails the preview gets undefined in
      // place of the banner's record.
      preview.current?.onFocusResource(area, isPreviewed ? resource : undefined, container, isStill);
      // Moving from card to card within one area must neither toggle the hero nor report its
      // visibility again.
      if (area !== lastArea.current) {
        heroLayout.current?.toggleHeroCardVisibility(area);
        lastArea.current = area;
        report?.(area === 'hero-card');
      }
      // At most one of grid and catalog is mounted, so the other call does nothing. Unlike the
      // hero's toggle, this runs for every focus, even within an area.
      grid.current?.handleTranslateY(area);
      catalog.current?.handleTranslateY(area, container, isStill);
    },
    [latest],
  );

  // Editions without a look for these titles have one for those above other rails.
  const sectionTitleConfig = useMemo(
    () =>
      spacingTemplate.sectionTitleConfig ?? {
        typographyToken: theme.molecules.sectionHeaders?.sectionHeaderTemplate1?.typography,
      },
    [spacingTemplate, theme],
  );
  // No token means 'sm', and a token that the theme lacks means no space.
  const spacing = (token = 'sm') => (theme.spacings as Readonly<Record<string, number | undefined>>)[token] ?? 0;
  // Called as a function and not used as a component: a component type created anew in each render
  // would make React mount the rails afresh every time.
  const drawRails = () => (
    <RNCatalogView
      ref={catalog}
      data={rails}
      onResourcePress={onResourcePress}
      onFocusedResourceCard={follow}
      onEndReached={props.onEndReached}
      leftPadding={leftOffset}
      defaultCatalogYPositionFraction={template.defaultCatalogYPostionFraction ?? 0.85}
      catalogYPositonFraction={yBelowPreview}
      largeContentYPositionFraction={template.largeContentYPostionFraction ?? 0.4}
      cardSpacing={spacing(spacingTemplate.cardSpacing)}
      titleToCarouselSpacing={spacing(spacingTemplate.titleToCarouselSpacing)}
      sectionTitleConfig={sectionTitleConfig}
      sectionSubtitleConfig={spacingTemplate.sectionSubtitleConfig}
      catalogOpacity={catalogOpacity}
      hasHeroBanner={hasHero}
    />
  );
  return (
    <FocusGuide ref={page} autoFocus style={styles.fill}>
      {props.headerComponent}
      {hasPreview && (
        <BrowseResourcePreview
          ref={preview}
          template={template}
          catalogType={props.catalogType ?? 'default'}
          collapsedDrawerWidth={leftOffset}
          renderResourceMeta={renderResourceMeta}
          showCollectionLogo={props.showCollectionLogo}
        />
      )}
      <View
        style={[styles.fill, hasHero ? props.topPositionStyle : props.heroBannerTop]}
        onLayout={({ nativeEvent: { layout } }) => setWidth((known) => layout.width || known)}
      >
        {hero && (
          <HeroLayout
            ref={heroLayout}
            previewContainer={hero}
            container={hero}
            heroStyle={heroCardStyleMapping?.(hero.contentDecorators?.[0])}
            imagePreviewWidthFraction={previewWidthFraction}
            leftPadding={leftOffset + (borders[heroBorder as string] ?? 0)}
            overlayGradientToken={template.gradientOverlay}
            autoPlay={props.autoPlay}
            autoPlayInterval={props.autoPlayInterval}
            showHeroResourcePreview={props.showHeroResourcePreview}
            renderResourceMeta={renderResourceMeta}
            focusTriggerOffset={props.heroFocusTriggerOffset}
            onFocus={follow}
            onPress={onResourcePress}
            onLayout={({ nativeEvent }) => followHero(nativeEvent.layout)}
          />
        )}
        {props.catalogType === 'grid' ? (
          !!props.data?.length && (
            <RNGridView
              ref={grid}
              data={props.data}
              container={gridContainer}
              topPadding={GRID_TOP_PADDING}
              cardSpacing={GRID_SPACING}
              columns={getGridColumns(gridAspectRatio)}
              catalogYPositonFraction={yBelowPreview}
              style={styles.fill}
              onResourcePress={onResourcePress}
              onFocusedResourceCard={follow}
            />
          )
        ) : hasHero ? (
          drawRails()
        ) : (
          <FocusGuide ref={railsGuide} style={styles.fill}>
            {drawRails()}
          </FocusGuide>
        )}
      </View>
    </FocusGuide>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
