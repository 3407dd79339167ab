/*
 * Draws the same templates and footers as the interactive card, but holds no state and handles no
 * presses or focus itself. Focus and entitlement arrive as props, the theme supplies the look, and
 * both together decide between row and column and the widths of picture and footer. There is no
 * CardFrame here, so the premium overlay is given the border's colour, width and radius.
 */
import { createElement } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../theme';
import { isInRow } from './card-layout';
import { getPreComputedCardStyle } from './card-look';
import { getFooterStyle, getFrameRoom } from './footers/footer-style';
import { KsResourceFooter } from './footers/KsResourceFooter';
import { PremiumOverlayNative } from './premium/PremiumOverlayNative';
import { cardStyleSelector } from './registry';
import type { KsResourceCardProps } from './types';

export interface KsResourceCardNativeProps extends KsResourceCardProps {
  /** The native list keeps the distance between cells. */
  isNativeCell?: boolean;
  isFocused?: boolean;
  /**
   * Taken as true when left out, since this card asks nobody for the status.
   */
  isEntitled?: boolean;
}

/** The card as native lists show it: they take the presses and move the focus. */
export function KsResourceCardNative(props: KsResourceCardNativeProps) {
  const {
    cardStyle,
    resourceWidth = 0,
    isNativeCell = false,
    isFocused = false,
    isPremium = false,
    isEntitled = true,
  } = props;
  const theme = useTheme();
  const look = getPreComputedCardStyle(theme, cardStyle?.cardTemplate ?? '');
  const style = look.baseCardStyle;

  const isRow = isInRow(style, isFocused);
  const { magnifyResourceCard, magnifyResourceImage } = style;
  const boxWidth = isRow ? resourceWidth * (magnifyResourceCard ?? 1) : resourceWidth;
  const templateWidth = isRow ? resourceWidth * (magnifyResourceImage ?? 1) : resourceWidth;
  const hasFractions = magnifyResourceCard !== undefined || magnifyResourceImage !== undefined;
  // The footer gets the share between the two fractions: for a width of 300 with 0.9 for the card
  // and 0.34 for the image, the box is 270, the template 102 and the footer 168. Without fractions
  // it keeps the full width.
  const footerWidth =
    isRow && hasFractions ? resourceWidth * ((magnifyResourceCard ?? 1) - (magnifyResourceImage ?? 0)) : resourceWidth;
  const margin = isNativeCell ? (theme.spacings.zero ?? 0) : look.marginAroundCard;
  // Outside a native cell a width of 300 with a margin of 8 gives 332; inside one it stays 300.
  const outerWidth = isNativeCell ? resourceWidth : resourceWidth + 4 * look.marginAroundCard;
  const flexDirection = isRow ? 'row' : 'column';
  // Follows the template's direction and not isRow, so a card that becomes a row only on focus
  // fills its parent before that too.
  const fillsParent = style.direction === 'row';
  const frameRoom = style.cardFooterTemplate ? getFrameRoom(getFooterStyle(theme, style.cardFooterTemplate)) : 0;

  const footer = (
    <KsResourceFooter
      resource={props}
      focused={isFocused}
      footerTemplate={style.cardFooterTemplate}
      resourceWidth={footerWidth}
      showOnlyOnFocus={style.showOnlyOnFocus}
      decorators={cardStyle?.decorators}
    />
  );
  // The label falls back to seeAllTitle for an empty title as well as for a missing one.
  return (
    <View
      accessibilityLabel={props.getTitle?.() || props.seeAllTitle}
      style={fillsParent ? { flexDirection, flex: 1 } : { flexDirection, width: outerWidth }}
    >
      <View style={{ width: boxWidth, padding: margin, flexDirection }}>
        {createElement(cardStyleSelector(style.cardStyle), {
          ...props,
          isFocused,
          magnifiedResourceWidth: templateWidth,
          borderRadius: style.borderRadius,
          imageBorderRadius: style.imageBorderRadius,
          magnifyResourceImage: magnifyResourceImage ?? 1,
          decorators: cardStyle?.decorators,
          isPremium,
        })}
        {isPremium && style.enablePremiumOverlay ? (
          <PremiumOverlayNative
            isEntitled={isEntitled}
            {...look.premiumStyle?.overlay}
            borderColor={look.premiumBorderColor}
            borderWidth={look.premiumBorderWidth}
            borderRadius={style.borderRadius}
            isFocused={isFocused}
          />
        ) : null}
        {style.footerWithBorder ? footer : null}
      </View>
      {style.footerWithBorder ? null : (
        <View
          style={[
            { marginHorizontal: margin },
            fillsParent ? { flex: 1 } : { width: resourceWidth, marginTop: frameRoom },
          ]}
        >
          {footer}
        </View>
      )}
    </View>
  );
}
