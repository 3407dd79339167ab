import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { jsx } from 'react/jsx-runtime';
import { Animated, type LayoutChangeEvent, View, type ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { useFocus } from '../../../utils';
import { type ResourceEntitlementStatus, useResourcePremium } from '../../events';
import { KsContainer, useTheme } from '../../theme';
import { CardFooterBox, OuterBox } from './card-boxes';
import { isInRow } from './card-layout';
import { getPreComputedCardStyle, type PreComputedCardStyle } from './card-look';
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

interface WithLook {
  card: KsResourceCardProps;
  look: PreComputedCardStyle;
}

/** Draws one content record in the look that its list asks for. */
export const KsResourceCard = memo(
  function ResourceCard(props: KsResourceCardProps) {
    const look = props.preComputedStyle;
    return look ? <CardOfLook card={props} look={look} /> : <ThemedCard card={props} />;
  },
  (before, after) => DRAWN_FOR.every((name) => Object.is(before[name], after[name])),
);
KsResourceCard.displayName = 'KsResourceCard';

/** A card whose list has no look for it: a see-all tile, or a card that stands alone. */
function ThemedCard({ card }: Pick<WithLook, 'card'>) {
  const theme = useTheme();
  return <CardOfLook card={card} look={getPreComputedCardStyle(theme, card.cardStyle.cardTemplate ?? '')} />;
}

function CardOfLook(props: WithLook) {
  const status = props.card.preComputedPremiumStatus;
  return status ? <Card {...props} status={status} /> : <AskingCard {...props} />;
}

function AskingCard(props: WithLook) {
  // The question is about the record; the card's other properties travel along.
  const status = useResourcePremium(props.card as Parameters<typeof useResourcePremium>[0]);
  return <Card {...props} status={status} />;
}

function Card({ card, look, status }: WithLook & { status: ResourceEntitlementStatus }) {
  const { cardStyle, resourceWidth = 0, onLayout, animatedOpacityStyle } = card;
  const { isPremium, isEntitled } = status;
  const style = look.baseCardStyle;

  const latest = useRef(card);
  useLayoutEffect(() => {
    latest.current = card;
  });
  const reportFocus = useCallback((isFocused: boolean) => {
    if (isFocused) latest.current.onFocus?.(latest.current);
  }, []);
  const press = useCallback(() => {
    latest.current.onPress?.({ ...latest.current, isPremium, isEntitled } as KsResourceCardProps);
  }, [isPremium, isEntitled]);
  const reportLayout = useCallback((event: LayoutChangeEvent) => {
    latest.current.onLayout?.(event, latest.current);
  }, []);
  const focus = useFocus(false, null, null, true, reportFocus, `resource-card-${card.id}`);
  const isFocused = device.isTV && focus.focused;

  const isRow = isInRow(style, isFocused);
  const containerWidth = isRow ? resourceWidth * (style.magnifyResourceCard ?? 1) : resourceWidth;
  const magnifiedResourceWidth = isRow ? resourceWidth * (style.magnifyResourceImage ?? 1) : resourceWidth;
  const flexDirection = isRow ? 'row' : 'column';

  const borderColor = isPremium ? look.premiumBorderColor : look.defaultBorderColor;
  const borderWidth = isPremium ? look.premiumBorderWidth : look.defaultBorderWidth;
  const borderGradient = isPremium ? look.premiumBorderGradient : look.defaultBorderGradient;
  const focusBorderGradient = isPremium ? look.premiumFocusBorderGradient : look.defaultFocusBorderGradient;

  const hasFocusFrame = look.hasFocusFrame && cardStyle.hasFocusBorder !== false;

  const hasCorner =
    isPremium &&
    style.enablePremiumOverlay &&
    !style.excludedPremiumOverlayContentTypes?.includes(card.contentType ?? '');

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

  const hasBorder = cardStyle.enableTouch !== false;
  const inset = (isPremium && hasBorder && look.premiumInset) || 0;
  const container = (
    <KsContainer
      enableTouch={hasBorder}
      // Many cards show a picture alone.
      role="link"
      accessibilityLabel={card.getTitle?.()}
      onPress={press}
      setRef={card.setRef}
      hasTVPreferredFocus={card.hasTVPreferredFocus}
      isFocused={isFocused}
      onFocus={device.isTV ? focus.onFocusHandle : undefined}
      onBlur={device.isTV ? focus.onBlurHandle : undefined}
      handleFocusOwn={false}
      hasFocusFrame={hasFocusFrame}
      showFocusBorder={!hasFocusFrame && cardStyle.hasFocusBorder}
      showDefaultBorder={isPremium ? look.premiumShowDefaultBorder : look.defaultShowDefaultBorder}
      radiusToken={style.borderRadius}
      borderWidthToken={borderWidth}
      borderColorToken={borderColor}
      borderPaddingToken={style.borderPadding}
      backgroundGradient={isPremium ? look.premiumGradient : look.defaultGradient}
      borderGradient={borderGradient}
      focusBorderGradient={focusBorderGradient}
      focusTransitionAnimation={style.focusTransitionAnimation}
      backgroundColorToken={style.backgroundColor}
      focusedBackgroundColorToken={style.focusedBackgroundColor}
      overflow={style.overflow}
      style={[
        boxStyle(containerWidth, look.marginAroundCard, flexDirection, style.overflow),
        inset < 0 && { margin: inset },
      ]}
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
    </KsContainer>
  );
  // What stands around the picture, and so before the texts below it.
  const footerInset = inset ? look.defaultBorderWidth : borderWidth;
  const box = inset > 0 ? <View style={{ padding: inset }}>{container}</View> : container;

  return (
    <>
      <OuterBox
        style={style}
        width={containerWidth}
        flexDirection={flexDirection}
        marginLeft={card.interCardSpacing}
        onLayout={onLayout && reportLayout}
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
                (borderGradient || focusBorderGradient) && {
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
        {footer && !style.footerWithBorder ? (
          <CardFooterBox
            style={style}
            borderWidth={footerInset}
            hasFocusFrame={hasFocusFrame}
            width={isRow ? resourceWidth - containerWidth : resourceWidth}
            onPress={style.primaryFooterEnableTouch === false ? undefined : press}
          >
            {footer}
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

const boxStyle = (
  width: number,
  padding: number,
  flexDirection: 'row' | 'column',
  overflow: ViewStyle['overflow'] = 'hidden',
): ViewStyle => ({ width, padding, flexDirection, overflow });
