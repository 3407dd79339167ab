import { type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { FocusGuideMethods, LayoutChangeEvent, ListRenderItem, View } from 'react-native';
import { type ResourceRecord, SEE_ALL_ID } from '../../../api';
import { device } from '../../../platform/device';
import { DeviceType } from '../../../types';
import { getImageAspectRatio, imageTypeFromString, useDimensionsStore } from '../../../utils';
import { useEntitlementAnswers } from '../../events';
import { type CardStyle, useResolvedCardStyleMap } from '../../functions';
import {
  getCardTemplateStyle,
  getPreComputedCardStyle,
  getSeeAllTemplate,
} from '../../molecules/resource-card/card-look';
import { createCardStyles } from '../../molecules/resource-card/card-styles';
import { KsResourceCard } from '../../molecules/resource-card/KsResourceCard';
import { cardStyleSelector } from '../../molecules/resource-card/registry';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { useLatest } from '../../shared/use-latest';
import { type ScaledTheme, useTheme } from '../../theme';
import { getPaginationDotConfig } from './pagination-dot-config';
import { calculateResourceWidth, getContentPadding, getUsableWidth } from './rail-measures';
import type { RailHandle, RailProps } from './types';

const NO_CARD_STYLE: CardStyle = {};

/** All rails leave room for the frame of a focused card, as the storefront's do. */
const getFrameGap = ({ spacings, templates }: ScaledTheme) =>
  spacings[templates.browse?.catalogTemplate1?.cardSpacing ?? 'sm'] ?? 0;

/** A ratio key names an image kind and a ratio ("0-16x9"); one without a dash names neither. */
function readRatioKey(key = '') {
  const dash = key.indexOf('-');
  if (dash < 0) return {};
  return { imageType: imageTypeFromString(key.slice(0, dash)), imageAspectRatio: key.slice(dash + 1) };
}

/**
 * What rails and banner rails share: their measures, the see-all entry, and the drawing of their cards, whose look and
 * premium marks are found once for the whole rail.
 */
export function useResourceListHelper(
  props: RailProps,
  ref?: Ref<RailHandle>,
  onCardRef?: (index: number, card: View | null) => void,
  onCardFocus?: (index: number) => void,
  enableOpacityHeroBanner = false,
) {
  const { data, listWidth, listHorizontalPaddingOffset: insets, containerIndex, CustomRenderItem } = props;
  const { enableSeeAllCardAsTile = true, enableFocusOnFirstItem, didFinishPlayback = false, gradientProps } = props;
  const { containerType, containerLayout, contentDecorators, resources } = data;

  const theme = useTheme();
  const isTablet = useDimensionsStore((state) => state.deviceType === DeviceType.Tablet);
  const cardStyle = useResolvedCardStyleMap(data.cardStyle) ?? NO_CARD_STYLE;
  const { cardTemplate = '', noOfCardsVisible: cardsVisible = 1 } = cardStyle;
  const baseCardStyle = getCardTemplateStyle(theme, cardTemplate);
  const preComputedStyle = getPreComputedCardStyle(theme, cardTemplate);

  const separatorToken = cardStyle.resourceSeparatorWidth || props.resSeparatorWidth;
  const separator = Math.max(
    (separatorToken && theme.spacings[separatorToken]) || theme.spacings.xxxs || 0,
    preComputedStyle.hasFocusFrame && containerLayout !== 'banner' ? getFrameGap(theme) : 0,
  );

  const [measuredWidth, setMeasuredWidth] = useState(0);
  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A page that another one covers has no size. Its cards stay, or they'd take the focus when they come back.
    setMeasuredWidth((known) => layout.width || known);
  }, []);
  const outerWidth = listWidth || measuredWidth;
  const addsSeparator = enableOpacityHeroBanner && (!listWidth || isTablet);
  const width = outerWidth && getUsableWidth({ width: outerWidth, insets, containerLayout, separator, addsSeparator });
  const resourceWidth = calculateResourceWidth(width, cardsVisible, separator);

  const [left, right] = insets ?? [];
  const snaps = props.enableSnapToInterval;
  const listHorizontalPaddingStyle = useMemo(
    () =>
      getContentPadding({
        insets: left === undefined ? undefined : [left, right ?? 0],
        containerLayout,
        separator,
        cardsVisible,
        resourceWidth,
        snaps,
      }),
    [left, right, containerLayout, separator, cardsVisible, resourceWidth, snaps],
  );

  const hasSeeAll = data.hasSeeAll && !device.isTV;
  const seeAllResourceData = hasSeeAll ? resources?.at(-1) : undefined;
  const modifiedContainerData = useMemo(
    () => (hasSeeAll && !enableSeeAllCardAsTile ? { ...data, resources: resources.slice(0, -1) } : data),
    [data, resources, hasSeeAll, enableSeeAllCardAsTile],
  );

  const listFocusRef = useRef<View & FocusGuideMethods>(null);
  useImperativeHandle(ref, () => ({ requestTVFocus: () => listFocusRef.current?.requestTVFocus?.() }), []);

  const latest = useLatest({ props, onCardRef, onCardFocus });
  const press = useCallback<NonNullable<RailProps['onPressResource']>>(
    (...details) => latest.current.props.onPressResource?.(...details),
    [latest],
  );
  const onPress = props.onPressResource && press;

  const ratioKey = getImageAspectRatio(data);
  const image = useMemo(() => readRatioKey(ratioKey), [ratioKey]);
  const imageAspectRatio = props.imageAspectRatio || image.imageAspectRatio;
  const resourceImageType = props.imageType || image.imageType;
  const interCardSpacing = baseCardStyle.interCardSpacing && theme.spacings[baseCardStyle.interCardSpacing];
  const nowPlayingId = data.nowPlayingResource?.id;
  const upNextId = data.upNextItem?.id;
  const { renderResourceMeta } = props;
  const hasCardRefs = !!onCardRef;

  const answers = useEntitlementAnswers(data.id);
  const shared = useMemo(
    () => ({
      cardStyles: createCardStyles({ ...cardStyle, decorators: contentDecorators }),
      seeAllStyle: { ...cardStyle, cardTemplate: getSeeAllTemplate(contentDecorators) },
    }),
    [cardStyle, contentDecorators],
  );
  const drawMeta = useMemo(
    () =>
      renderResourceMeta &&
      ((key: string, card: KsResourceCardProps) => renderResourceMeta(key, card, undefined, latest.current.props.data)),
    [renderResourceMeta, latest],
  );

  const renderItem = useCallback<ListRenderItem<ResourceRecord>>(
    ({ item, index }) => {
      const isSeeAll = item.id === SEE_ALL_ID;
      const Card = CustomRenderItem ?? KsResourceCard;
      const state = {
        isNowPlaying: !!nowPlayingId && nowPlayingId === item.id,
        isUpNext: !!upNextId && upNextId === item.id,
        didFinishPlayback,
        preComputedPremiumStatus: answers(item),
      };
      return (
        <Card
          {...item}
          cardIndex={index}
          onPress={onPress}
          cardStyle={isSeeAll ? shared.seeAllStyle : shared.cardStyles(index, item, state)}
          resourceWidth={resourceWidth}
          imageAspectRatio={imageAspectRatio}
          resourceImageType={resourceImageType}
          containerType={containerType}
          containerLayout={containerLayout}
          onFocus={(card) => {
            const { props: now, onCardFocus: reportFocus } = latest.current;
            now.onFocused?.(card, now.containerIndex, now.data, index);
            reportFocus?.(index);
          }}
          onLayout={
            // Watching the layout of every card costs more than drawing it.
            latest.current.props.onLayoutCard &&
            ((event, card) => {
              const { props: now } = latest.current;
              now.onLayoutCard?.(event, card, now.containerIndex, now.data, index);
            })
          }
          renderResourceMeta={drawMeta}
          gradientProps={gradientProps}
          {...state}
          hasTVPreferredFocus={!!enableFocusOnFirstItem && index === 0 && containerIndex === 0}
          interCardSpacing={interCardSpacing}
          setRef={hasCardRefs ? (card) => latest.current.onCardRef?.(index, card) : undefined}
          CardComponent={isSeeAll || !baseCardStyle.cardStyle ? undefined : cardStyleSelector(baseCardStyle.cardStyle)}
          preComputedStyle={isSeeAll ? undefined : preComputedStyle}
        />
      );
    },
    [
      answers,
      baseCardStyle,
      containerIndex,
      containerLayout,
      containerType,
      CustomRenderItem,
      didFinishPlayback,
      drawMeta,
      enableFocusOnFirstItem,
      gradientProps,
      hasCardRefs,
      imageAspectRatio,
      interCardSpacing,
      latest,
      nowPlayingId,
      onPress,
      preComputedStyle,
      resourceImageType,
      resourceWidth,
      shared,
      upNextId,
    ],
  );

  return {
    data,
    onContainerLayout: listWidth ? undefined : measure,
    resourceWidth,
    renderItem,
    resourceSeparatorWidth: separator,
    /** The room that each card takes beside its own width. */
    interCardSpacing: interCardSpacing || 0,
    listHorizontalPaddingStyle,
    listFocusRef,
    baseCardStyle,
    paginationDotConfig: getPaginationDotConfig(theme, cardTemplate),
    seeAllResourceData,
    modifiedContainerData,
    width,
    /** Resolved for the current screen. */
    cardStyle,
  };
}

export type ResourceList = ReturnType<typeof useResourceListHelper>;
