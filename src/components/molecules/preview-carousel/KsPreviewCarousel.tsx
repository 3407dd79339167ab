/*
 * Shows resources as cards on a ring that turns when a card gets focus. The focus handler moves
 * the ring's front, and from that every card's place, offset, size and stacking are worked out
 * again; the cards are positioned absolutely and slide to their new offsets. The ring also
 * remembers the front before the last turn, which tells the cards that should slide from those
 * that should jump. Nothing is laid out until the width of the strip has been measured, since the
 * card width depends on it. While the strip has focus, a docked frame can stand at the front in
 * place of a border on the card itself.
 */
import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type FocusGuideMethods, StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { MovingView } from '../../../platform/animation';
import { FOCUS_FRAME_WIDTH, FocusGuide, focusFrame, turnsToFocus, useFocusWithin } from '../../../platform/focus';
import { LinearGradient } from '../../../platform/gradients';
import { AspectRatioUtil, useDimensions, useOnLayoutState } from '../../../utils';
import { type CardStyle, useResolvedCardStyleMap } from '../../functions';
import { calculateResourceWidth } from '../../organisms/rail/rail-measures';
import { moderateScale } from '../../shared/scale';
import { useTheme } from '../../theme';
import { createCardStyles } from '../resource-card/card-styles';
import { KsResourceCard } from '../resource-card/KsResourceCard';
import { placeOf, turnsTo } from './ring';
import type { KsPreviewCarouselProps, PreviewCarouselStyle } from './types';

const NO_STYLE: PreviewCarouselStyle = {};
const NO_CARD_STYLE: CardStyle = {};
const HEIGHT = 159;
const TURN_MS = 300;
/**
 * Used for the front card and for the docked frame, which have to shrink alike for the frame to
 * fit around the card.
 */
const FRONT_SCALE = 0.95;
const ASIDE_SCALE = 0.82;

/** An endless strip whose focused card always turns to the front. */
export function KsPreviewCarousel({
  container,
  containerIndex = 0,
  onResourceFocus,
  onResourcePress,
  resSeparatorWidth = 'xxxs',
  carouselStyle = NO_STYLE,
  trapFocusLeft = false,
  gradientProps,
  ref,
}: KsPreviewCarouselProps) {
  const { colors, spacings } = useTheme();
  const { scale } = useDimensions();
  const { noOfCardVisible = 3, enableDockedFocusView = true } = carouselStyle;
  const { size, onLayout } = useOnLayoutState();
  const separator = spacings[resSeparatorWidth] ?? 0;
  // Zero until the first layout; the strip with its cards is drawn only once this is above zero.
  const cardWidth = size?.width ? calculateResourceWidth(size.width, noOfCardVisible, separator) : 0;
  const height = scale(HEIGHT);
  // Drops a leading number and its dash: "2-16x9" becomes "16x9", and a plain "16x9" stays as it
  // is.
  const ratio = container?.imageAspectRatio?.replace(/^\d+-/, '');
  // Needed for the docked frame only; the cards get the width and the ratio.
  const cardHeight = cardWidth / AspectRatioUtil.fromString(ratio ?? '16x9');

  const guide = useRef<View & FocusGuideMethods>(null);
  // The guide is looked up at the time of the call, so the handle never has to be made again.
  useImperativeHandle(ref, () => ({ requestTVFocus: () => guide.current?.requestTVFocus() }), []);

  const cardStyle = useResolvedCardStyleMap(container?.cardStyle) ?? NO_CARD_STYLE;
  // The docked frame stands in for the focus border of the cards, which would otherwise be drawn
  // as well. Memoised so that a turn of the ring doesn't build the styles anew.
  const cardStyles = useMemo(
    () => createCardStyles(enableDockedFocusView ? { ...cardStyle, hasFocusBorder: false } : cardStyle),
    [cardStyle, enableDockedFocusView],
  );
  // Decides whether the docked frame is drawn; the ring keeps its front when the focus leaves.
  const [hasFocus, setHasFocus] = useState(false);
  const within = useFocusWithin(
    () => setHasFocus(true),
    () => setHasFocus(false),
  );
  const resources = container?.resources ?? [];
  // Counted in cards, without end in both directions.
  const [ring, setRing] = useState({ front: 0, before: 0 });
  // Turns the ring by the steps from the present front to this card and keeps the old front for
  // the next drawing. The updater form counts from the latest front even if several focus events
  // come before a drawing. A container index of null silences the report to the caller, while a
  // missing one counts as 0.
  const bringToFront = (resource: ResourceRecord, index: number) => {
    setRing(({ front }) => ({ front: front + turnsTo(index, front, resources.length), before: front }));
    if (containerIndex !== null) onResourceFocus?.(resource, containerIndex);
  };

  // True again after a full turn, because it asks for the place of the first card and not for a
  // front of zero.
  const isAtStart = placeOf(0, ring.front, resources.length) === 0;
  const edge = { borderRadius: moderateScale(6) };
  return (
    <View
      style={[
        styles.box,
        { width: 3 * moderateScale(174), marginTop: moderateScale(25) },
        carouselStyle.carouselWrapperStyle,
      ]}
    >
      {container ? (
        <>
          <LinearGradient
            pointerEvents="none"
            colors={[colors.primary3, colors.gradient7_var1, colors.gradient1_var1].map(String)}
            locations={[0, 0.5, 1]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.edge, edge, { left: 0, top: 0 }]}
          />
          <LinearGradient
            pointerEvents="none"
            colors={[colors.gradient1_var1, colors.gradient7_var1, colors.primary3].map(String)}
            locations={[0, 0.5, 0.95]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.edge, edge, { top: moderateScale(15), right: moderateScale(18) }]}
          />
          <FocusGuide {...within} autoFocus trapFocusLeft={trapFocusLeft} ref={guide} onLayout={onLayout}>
            {cardWidth > 0 ? (
              <View {...turnsToFocus} style={[styles.strip, { height }]}>
                {enableDockedFocusView && hasFocus ? (
                  <View
                    pointerEvents="none"
                    style={[
                      styles.dock,
                      focusFrame,
                      {
                        left: cardWidth - separator,
                        width: cardWidth,
                        height: cardHeight,
                        transform: [{ scale: FRONT_SCALE }],
                      },
                    ]}
                  />
                ) : null}
                <View
                  style={[
                    styles.cards,
                    carouselStyle.carouselCustomStyles,
                    carouselStyle.carouselContentContainerStyle,
                  ]}
                >
                  {resources.map((resource, index) => {
                    // Zero is the front, negative places stand to its left. With a card width of
                    // 200 and a separator of 4, places -1, 0 and 1 start at 0, 196 and 392; the
                    // docked frame uses the same 196 and has to change along with this sum.
                    const place = placeOf(index, ring.front, resources.length);
                    // When the front goes from 0 to 1, a card moving from place 1 to 0 has shifted
                    // by 1, as the ring has, and slides. One that goes from place -1 to 3 has
                    // shifted by 4 and is put there at once.
                    const placeBefore = placeOf(index, ring.before, resources.length);
                    // A card that leaves at one end comes back at the other without crossing the strip.
                    const turns = Math.abs(place - placeBefore) === Math.abs(ring.front - ring.before);
                    // The index in the key keeps apart two resources with the same id. It doesn't
                    // change with a turn, so a card stays mounted, and keeps its focus, while it
                    // moves.
                    return (
                      <MovingView
                        key={`${resource.id}-${index}`}
                        style={{
                          position: 'absolute',
                          left: (place + 1) * (cardWidth - separator),
                          width: cardWidth,
                          zIndex: place === 0 ? 1 : 0,
                          transform: [{ scale: place === 0 ? FRONT_SCALE : ASIDE_SCALE }],
                          transitionProperty: ['left', 'transform'],
                          transitionDuration: turns ? TURN_MS : 0,
                        }}
                      >
                        {/* What stands before the first card is the way out to the menu. */}
                        <FocusGuide focusable={!(isAtStart && place < 0)}>
                          <KsResourceCard
                            {...resource}
                            cardStyle={cardStyles(index, resource)}
                            resourceWidth={cardWidth}
                            imageAspectRatio={ratio}
                            containerType={container.containerType}
                            containerLayout={container.containerLayout}
                            gradientProps={gradientProps}
                            onFocus={() => bringToFront(resource, index)}
                            onPress={onResourcePress}
                            hasTVPreferredFocus={index === 0}
                          />
                        </FocusGuide>
                      </MovingView>
                    );
                  })}
                </View>
              </View>
            ) : null}
          </FocusGuide>
        </>
      ) : null}
    </View>
  );
}

/**
 * The strip cuts off what sticks out, so the cards and the docked frame are both moved down by the
 * width of the frame to leave room for its upper edge. Their tops have to stay equal. The
 * gradients lie above both, and let touches through to the cards.
 */
const styles = StyleSheet.create({
  box: { position: 'relative' },
  edge: { position: 'absolute', zIndex: 100, width: '20%', height: '82%', bottom: 0, overflow: 'hidden' },
  strip: { width: '96%', overflow: 'hidden' },
  dock: { position: 'absolute', top: FOCUS_FRAME_WIDTH, zIndex: 1, borderRadius: 12 },
  cards: { width: '100%', height: '100%', top: FOCUS_FRAME_WIDTH },
});
