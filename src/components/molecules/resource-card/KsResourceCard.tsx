/*
 * Turns a content record and a template name into a framed picture with optional premium marks and
 * footers. The outer component settles the premium status, either given by the list or asked for
 * through a hook, and hands it to Card. Card looks up the template's resolved look, derives
 * direction and widths from it and from the focus, and puts the template component into a
 * CardFrame. That frame is returned bare when nothing surrounds it, and otherwise goes into boxes
 * that hold the footers. Callbacks read the record through a ref, so they can stay stable between
 * draws.
 */
import { memo, useCallback, useEffect, useState } from 'react';
import { jsx } from 'react/jsx-runtime';
import { Animated, View } from 'react-native';
import { device } from '../../../platform/device';
import { type ResourceEntitlementStatus, useResourcePremium } from '../../events';
import { useLatest } from '../../shared/use-latest';
import { useTheme } from '../../theme';
import { CardFrame } from './CardFrame';
import { CardFooterBox, OuterBox } from './card-boxes';
import { isInRow } from './card-layout';
import { getPreComputedCardStyle, hasRing } from './card-look';
import { KsResourceFooter } from './footers/KsResourceFooter';
import { PremiumOverlay } from './premium/PremiumOverlay';
import { cardStyleSelector } from './registry';
import type { KsResourceCardProps } from './types';

/** What a card is drawn again for. Lists rely on it: new but equal records cost nothing. */
const DRAWN_FOR = [
  'id',
  'resourceWidth',
  'cardStyle',
  'getSubTitle',
  'getMetadata',
  'animatedOpacityStyle',
  'hasTVPreferredFocus',
  'onPress',
  'updatedTime',
] as const satisfies readonly (keyof KsResourceCardProps)[];

/** Draws one content record in the look that its list asks for. */
export const KsResourceCard = memo(
  function ResourceCard(props: KsResourceCardProps) {
    // The hook that asks can't be called conditionally, so the choice is made between two
    // components. Switching from one to the other remounts the card and resets its focus state.
    const status = props.preComputedPremiumStatus;
    return status ? <Card card={props} status={status} /> : <AskingCard card={props} />;
  },
  (before, after) => DRAWN_FOR.every((name) => Object.is(before[name], after[name])),
);
KsResourceCard.displayName = 'KsResourceCard';

interface WithCard {
  card: KsResourceCardProps;
}

function AskingCard({ card }: WithCard) {
  // The question is about the record; the card's other properties travel along.
  const status = useResourcePremium(card as Parameters<typeof useResourcePremium>[0]);
  return <Card card={card} status={status} />;
}

function Card({ card, status }: WithCard & { status: ResourceEntitlementStatus }) {
  const { cardStyle, resourceWidth = 0, onLayout, animatedOpacityStyle } = card;
  const { isPremium, isEntitled } = status;
  const theme = useTheme();
  // A template name that the theme lacks gives an empty style rather than undefined, so the reads
  // of style below need no guards.
  const look = card.preComputedStyle ?? getPreComputedCardStyle(theme, cardStyle.cardTemplate ?? '');
  const style = look.baseCardStyle;

  const latest = useLatest(card);
  // Changes only with the premium status, not with each new record. The status is spread last, so
  // the handler gets the settled answer and not the record's own fields.
  const press = useCallback(() => {
    latest.current.onPress?.({ ...latest.current, isPremium, isEntitled } as KsResourceCardProps);
  }, [latest, isPremium, isEntitled]);
  const [hasFocus, setHasFocus] = useState(false);
  // A browser also focuses what is tapped.
  const isFocused = device.isTV && hasFocus;
  // Runs when the focus arrives, not on its loss, and a new record under a focused card doesn't
  // report the focus again.
  useEffect(() => {
    if (isFocused) latest.current.onFocus?.(latest.current);
  }, [isFocused, latest]);

  const isRow = isInRow(style, isFocused);
  // For a row of 300 with magnifyResourceCard 0.34 the container gets 102, which leaves 198 for
  // the footer. A column gives both the full 300, and so does a row without the fraction.
  const containerWidth = isRow ? resourceWidth * (style.magnifyResourceCard ?? 1) : resourceWidth;
  const magnifiedResourceWidth = isRow ? resourceWidth * (style.magnifyResourceImage ?? 1) : resourceWidth;
  const flexDirection = isRow ? 'row' : 'column';

  const hasCorner =
    isPremium &&
    style.enablePremiumOverlay &&
    !style.excludedPremiumOverlayContentTypes?.includes(card.contentType ?? '');

  // Built once and placed in one of two spots: inside the frame with footerWithBorder, where it
  // has the full width, or outside it, where a row leaves it only what the container doesn't take.
  const footer = style.cardFooterTemplate ? (
    <KsResourceFooter
      resource={card}
      footerTemplate={style.cardFooterTemplate}
      focused={isFocused}
      resourceWidth={style.footerWithBorder ? resourceWidth : isRow ? resourceWidth - containerWidth : resourceWidth}
      decorators={cardStyle.decorators}
      showOnlyOnFocus={style.showOnlyOnFocus}
      getSubTitle={card.getSubTitle}
      getMetadata={card.getMetadata}
    />
  ) : null;

  const footerBelow = style.footerWithBorder ? null : footer;
  const isTouched = cardStyle.enableTouch !== false;
  const hasFocusFrame = look.hasFocusFrame && cardStyle.hasFocusBorder !== false;
  // Stays 0 for free cards and for cards without touch. It can be negative when the premium border
  // is the wider one; CardFrame gets that value as it is, but no padding is made from it.
  const inset = (isPremium && isTouched && look.premiumInset) || 0;
  const isPlain = isTouched && look.isPlain;
  // Most cards of a rail are a picture alone. That mustn't change with what the viewer may watch: another view in its
  // place would lose the focus.
  const isAlone =
    isPlain &&
    !(look.premiumInset && look.premiumInset > 0) &&
    !footerBelow &&
    !style.secondaryFooterTemplate &&
    !animatedOpacityStyle &&
    !onLayout &&
    !style.alignFooter &&
    style.direction !== 'row';

  // The frame counts as filled only if the template is its sole content: footer and footerBelow
  // are the same when there is no footer or it stands outside, and differ when it is drawn within
  // the frame.
  const container = (
    <CardFrame
      card={card}
      look={look}
      isPremium={isPremium}
      isPlain={isPlain}
      isFilled={!look.marginAroundCard && !inset && !hasCorner && footer === footerBelow}
      isAlone={isAlone}
      width={containerWidth}
      flexDirection={flexDirection}
      inset={inset}
      hasFocusFrame={hasFocusFrame}
      hasFocus={hasFocus}
      setHasFocus={setHasFocus}
      onPress={press}
    >
      {jsx(card.CardComponent ?? cardStyleSelector(style.cardStyle), {
        // Copying a record's hundred members is cheap only in front of all others.
        ...card,
        isFocused,
        resourceWidth: containerWidth,
        magnifiedResourceWidth,
        imageWidth: magnifiedResourceWidth - 2 * look.marginAroundCard,
        borderRadius: style.borderRadius,
        imageBorderRadius: style.imageBorderRadius,
        magnifyResourceImage: style.magnifyResourceImage ?? 1,
        decorators: cardStyle.decorators,
        isPremium,
        isEntitled,
      })}
      {hasCorner ? <PremiumOverlay isEntitled={isEntitled} {...look.premiumStyle?.overlay} /> : null}
      {style.footerWithBorder ? footer : null}
    </CardFrame>
  );
  if (isAlone) return container;

  // What stands around the picture, and so before the texts below it.
  const footerInset = isPremium && !inset ? look.premiumBorderWidth : look.defaultBorderWidth;
  // With a plain border of 3 and a premium border of 1 the inset is 2, so 1 + 2 puts the picture
  // where a plain card has it. That is why footerInset then uses the default border width.
  const box = inset > 0 ? <View style={{ padding: inset }}>{container}</View> : container;

  // The first footer shares OuterBox with the picture and so can stand beside it. The secondary
  // one follows OuterBox, which keeps it below the whole card at full width even in a row.
  // onLayout is wrapped only if given, because OuterBox picks a lighter view without it.
  return (
    <>
      <OuterBox
        style={style}
        width={containerWidth}
        flexDirection={flexDirection}
        marginLeft={card.interCardSpacing}
        onLayout={onLayout && ((event) => latest.current.onLayout?.(event, latest.current))}
      >
        {animatedOpacityStyle ? (
          <Animated.View
            // One layer, so that the whole card fades evenly.
            needsOffscreenAlphaCompositing
            renderToHardwareTextureAndroid
            shouldRasterizeIOS
            style={[
              animatedOpacityStyle,
              look.borderWidthValue > 0 &&
                hasRing(look, isPremium) && {
                  minWidth: resourceWidth + 2 * look.borderWidthValue,
                  overflow: 'visible',
                },
            ]}
          >
            {box}
          </Animated.View>
        ) : (
          box
        )}
        {footerBelow ? (
          <CardFooterBox
            style={style}
            borderWidth={footerInset}
            hasFocusFrame={hasFocusFrame}
            width={isRow ? resourceWidth - containerWidth : resourceWidth}
            onPress={style.primaryFooterEnableTouch === false ? undefined : press}
          >
            {footerBelow}
          </CardFooterBox>
        ) : null}
      </OuterBox>
      {style.secondaryFooterTemplate ? (
        <CardFooterBox style={style} borderWidth={footerInset} isBelow>
          <KsResourceFooter
            resource={card}
            footerTemplate={style.secondaryFooterTemplate}
            focused={isFocused}
            resourceWidth={resourceWidth}
            decorators={cardStyle.decorators}
          />
        </CardFooterBox>
      ) : null}
    </>
  );
}
