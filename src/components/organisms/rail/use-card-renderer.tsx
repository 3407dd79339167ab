/*
 * Makes the function that a list calls to draw each card of a rail. What is the same for all
 * cards, such as styles, image kind and handlers, is worked out once per rail; only the state that
 * depends on the record or its index is found per card. The result keeps its identity until
 * something the cards show has changed, because a new one draws them all again. Event handlers
 * therefore look up the current props when they're called.
 */
import { useCallback, useMemo } from 'react';
import type { ListRenderItem, View } from 'react-native';
import { type ResourceRecord, SEE_ALL_ID } from '../../../api';
import { getImageAspectRatio, imageTypeFromString } from '../../../utils';
import { useEntitlementAnswers } from '../../events';
import { getSeeAllTemplate } from '../../molecules/resource-card/card-look';
import { createCardStyles } from '../../molecules/resource-card/card-styles';
import { KsResourceCard } from '../../molecules/resource-card/KsResourceCard';
import { cardStyleSelector } from '../../molecules/resource-card/registry';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { useLatest } from '../../shared/use-latest';
import type { RailProps } from './types';
import type { RailLook } from './use-rail-look';

/** What a rail itself wants to know of its cards, by their places. */
export interface CardObserver {
  onCardRef?: (index: number, card: View | null) => void;
  onCardFocus?: (index: number) => void;
}

/** They call what the rail was drawn with last, so that another function draws no card again. */
function useCardHandlers(props: RailProps, observer: CardObserver) {
  const latest = useLatest({ props, observer });
  const { renderResourceMeta } = props;
  // Only whether there is a handler counts below: going from none to one makes new handlers,
  // swapping one function for another doesn't.
  const hasPress = !!props.onPressResource;
  const hasRefs = !!observer.onCardRef;
  // Watching the layout of every card costs more than drawing it.
  const hasLayout = !!props.onLayoutCard;

  // `renderResourceMeta` is itself a dependency, unlike the event handlers: its result is part of
  // the picture, so another function has to draw the cards again.
  return useMemo(() => {
    const now = () => latest.current.props;
    const press: RailProps['onPressResource'] = (...details) => now().onPressResource?.(...details);
    // The index is fixed when the card is drawn, the container and its place are read when the
    // focus arrives. The rail's own observer hears of it after the caller's handler.
    const focusOf = (index: number) => (card: KsResourceCardProps) => {
      now().onFocused?.(card, now().containerIndex, now().data, index);
      latest.current.observer.onCardFocus?.(index);
    };
    const layoutOf =
      (index: number): KsResourceCardProps['onLayout'] =>
      (event, card) =>
        now().onLayoutCard?.(event, card, now().containerIndex, now().data, index);
    const refOf = (index: number) => (card: View | null) => latest.current.observer.onCardRef?.(index, card);
    const drawMeta = (key: string, card: KsResourceCardProps) => renderResourceMeta?.(key, card, undefined, now().data);
    return {
      press: hasPress ? press : undefined,
      focusOf,
      layoutOf: hasLayout ? layoutOf : undefined,
      refOf: hasRefs ? refOf : undefined,
      drawMeta: renderResourceMeta && drawMeta,
    };
  }, [latest, renderResourceMeta, hasPress, hasLayout, hasRefs]);
}

/** A ratio key names an image kind and a ratio ("0-16x9"); one without a dash names neither. */
function readRatioKey(key = '') {
  // Split at the first dash only: "0-16x9" gives the kind from "0" and the ratio "16x9". A missing
  // key counts as one without a dash.
  const dash = key.indexOf('-');
  if (dash < 0) return {};
  return { imageType: imageTypeFromString(key.slice(0, dash)), imageAspectRatio: key.slice(dash + 1) };
}

/** Draws the cards of a rail, whose look and premium marks are found once for all of them. */
export function useCardRenderer(
  props: RailProps,
  look: RailLook,
  resourceWidth: number,
  observer: CardObserver,
): ListRenderItem<ResourceRecord> {
  const { data, gradientProps, didFinishPlayback = false, CustomRenderItem: Card = KsResourceCard } = props;
  const { containerType, containerLayout, contentDecorators } = data;
  const { cardStyle, baseCardStyle, preComputedStyle, interCardSpacing } = look;
  const handlers = useCardHandlers(props, observer);
  const statusOf = useEntitlementAnswers(data.id);

  // Depends on the identity of `cardStyle`: a new but equal object would draw every card again.
  // The shared `NO_CARD_STYLE` of the rail's look keeps it steady for containers without a style.
  const cardStyles = useMemo(
    () => createCardStyles({ ...cardStyle, decorators: contentDecorators }),
    [cardStyle, contentDecorators],
  );
  // The see-all tile keeps the rail's style except for the template, which follows the container's
  // decorators.
  const seeAllStyle = useMemo(
    () => ({ ...cardStyle, cardTemplate: getSeeAllTemplate(contentDecorators) }),
    [cardStyle, contentDecorators],
  );
  const CardComponent = baseCardStyle.cardStyle ? cardStyleSelector(baseCardStyle.cardStyle) : undefined;

  const image = readRatioKey(getImageAspectRatio(data));
  // Ratio and kind are chosen separately: a prop of "1x1" beside the key "0-16x9" gives 1x1 with
  // the kind from "0".
  const imageAspectRatio = props.imageAspectRatio || image.imageAspectRatio;
  const imageType = props.imageType || image.imageType;

  // Only the ids are dependencies, so a new object for the same record draws nothing again.
  const nowPlayingId = data.nowPlayingResource?.id;
  const upNextId = data.upNextItem?.id;
  // A rail without a `containerIndex` never takes the focus this way; it has to be exactly 0.
  const focusesFirst = !!props.enableFocusOnFirstItem && props.containerIndex === 0;

  return useCallback(
    ({ item, index }) => {
      // The see-all entry comes as a record with a reserved id. It gets neither the template's
      // component nor its precomputed style, which are meant for real records.
      const isSeeAll = item.id === SEE_ALL_ID;
      // Used twice, for the styles and as props, so that both agree. Without a playing or next
      // record the flags are false, whatever the item's id.
      const state = {
        isNowPlaying: !!nowPlayingId && nowPlayingId === item.id,
        isUpNext: !!upNextId && upNextId === item.id,
        didFinishPlayback,
        preComputedPremiumStatus: statusOf(item),
      };
      // The order of the spreads matters: state and the props below it win over fields of the same
      // name in the record.
      return (
        <Card
          {...item}
          {...state}
          cardIndex={index}
          cardStyle={isSeeAll ? seeAllStyle : cardStyles(index, item, state)}
          CardComponent={isSeeAll ? undefined : CardComponent}
          preComputedStyle={isSeeAll ? undefined : preComputedStyle}
          resourceWidth={resourceWidth}
          interCardSpacing={interCardSpacing}
          imageAspectRatio={imageAspectRatio}
          resourceImageType={imageType}
          containerType={containerType}
          containerLayout={containerLayout}
          gradientProps={gradientProps}
          hasTVPreferredFocus={focusesFirst && index === 0}
          onPress={handlers.press}
          onFocus={handlers.focusOf(index)}
          onLayout={handlers.layoutOf?.(index)}
          setRef={handlers.refOf?.(index)}
          renderResourceMeta={handlers.drawMeta}
        />
      );
    },
    [
      Card,
      CardComponent,
      cardStyles,
      containerLayout,
      containerType,
      didFinishPlayback,
      focusesFirst,
      gradientProps,
      handlers,
      imageAspectRatio,
      imageType,
      interCardSpacing,
      nowPlayingId,
      preComputedStyle,
      resourceWidth,
      seeAllStyle,
      statusOf,
      upNextId,
    ],
  );
}
