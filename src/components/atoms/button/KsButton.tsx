/*
 * Builds a button from a theme record, its own properties and the current focus. Properties win
 * over the record's fields, the resolved values go to the container that `variant` selects, and
 * the icon and label are drawn inside it. Focus is tracked here because it decides the icon and
 * the label's colour as well as the box. The focus handlers that drive this are attached on
 * television only; elsewhere the caller's own handlers are passed through.
 */
import type { ReactElement } from 'react';
import type { FlexStyle, TextStyle } from 'react-native';
import { device } from '../../../platform/device';
import { useFocus } from '../../../utils';
import {
  type ButtonStyle,
  type ColorToken,
  type IconSizeToken,
  type KsContainerProps,
  type TextSizeToken,
  type TypographyToken,
  useIcons,
  useTheme,
} from '../../theme';
import { Text } from '../Text';
import { ElevatedContainer, OutlinedContainer, StyledContainer, TextContainer } from './containers';

const containers = {
  filled: StyledContainer,
  outlined: OutlinedContainer,
  text: TextContainer,
  elevated: ElevatedContainer,
};

/**
 * Stands in for a missing or unknown record, so that its fields can be read without a check and
 * come out undefined.
 */
const NO_RECORD: ButtonStyle = {};

export interface KsButtonProps extends Omit<KsContainerProps, 'children' | 'enableTouch'> {
  /** Names a record of the theme's buttons; every other property wins over its field. */
  styleKey?: string;
  /**
   * Selects the container component; without it the button is `filled`.
   */
  variant?: keyof typeof containers;
  text?: string;
  icon?: ReactElement | null;
  /** Replaces the icon while the button has focus. */
  focusedIcon?: ReactElement | null;
  /** An icon of the edition's icon map, for a button without `icon`. */
  libIconName?: string;
  iconSize?: IconSizeToken;
  /**
   * Applies to the icon from `libIconName`; an element given as `icon` is drawn as it is. Width
   * and height each fall back to the side of the icon size.
   */
  iconWidth?: number;
  iconHeight?: number;
  /** Between icon and label. */
  iconSpacing?: number;
  typographyToken?: TypographyToken;
  textColorToken?: ColorToken;
  focusedTextColor?: ColorToken;
  textSizeToken?: TextSizeToken;
  letterSpacing?: number;
  fontWeight?: TextStyle['fontWeight'];
  textAlign?: TextStyle['textAlign'];
  textTransformStyle?: TextStyle['textTransform'];
  justifyContent?: FlexStyle['justifyContent'];
  width?: FlexStyle['width'];
  /**
   * On unless set to false.
   */
  enableTouch?: boolean;
}

export function KsButton({
  styleKey,
  variant = 'filled',
  text,
  icon,
  focusedIcon,
  libIconName,
  iconSize,
  iconWidth,
  iconHeight,
  iconSpacing,
  typographyToken,
  textColorToken,
  focusedTextColor,
  textSizeToken,
  letterSpacing,
  fontWeight,
  textAlign,
  textTransformStyle,
  isFocused,
  onFocus,
  onBlur,
  handleFocusOwn,
  ...box
}: KsButtonProps) {
  const theme = useTheme();
  const icons = useIcons();
  // An empty key, a theme without buttons and a name it doesn't have all end in the empty record.
  const record = (styleKey && theme.atoms.buttons?.[styleKey]) || NO_RECORD;
  // `focused` picks the icon and the label's look below, and the container receives the caller's
  // `isFocused` first and this one otherwise.
  const { focused, onFocusHandle, onBlurHandle } = useFocus(isFocused, onFocus, onBlur, handleFocusOwn);

  // The property comes first, then the record, then `md`. As `||` is used, an empty value counts
  // as not given.
  const iconSide = theme.iconSizes[iconSize || record.iconSize || 'md'];
  const LibraryIcon = libIconName ? icons[libIconName] : undefined;
  // `??` treats null like undefined, so `icon={null}` doesn't hide the icon named by
  // `libIconName`. A name that the icon map lacks gives no icon.
  const restingIcon =
    icon ?? (LibraryIcon && <LibraryIcon width={iconWidth || iconSide} height={iconHeight || iconSide} />);
  // Without a `focusedIcon` the resting icon stays in focus, too.
  const shownIcon = (focused && focusedIcon) || restingIcon;

  // A colour that the edition lacks would leave no button.
  const hasOwnColor = box.backgroundColorToken && theme.colors[box.backgroundColorToken];
  const background = hasOwnColor ? box.backgroundColorToken : record.backgroundColor;
  // Unlike the resting background, a focused token is not looked up in the theme first, so an
  // unknown one still wins over the record.
  const focusedBackground = box.focusedBackgroundColorToken ?? record.focusedBackgroundColor;
  const focusedBorder = box.focusedBorderColorToken ?? record.focusedBorderColor;
  const labelColorInFocus = focusedTextColor ?? record.focusedTextColor;
  // One of the four is enough to keep the extra television border away. A new kind of focused look
  // must be added here, or buttons that have it get that border as well.
  const hasFocusedLook = !!(focusedBackground || focusedBorder || labelColorInFocus || focusedIcon);

  // In the element below `box` is spread first, so that the resolved values after it replace the
  // raw properties of the same name. Moving the spread to the end would let an undefined property
  // wipe out a record's value.
  const Container = containers[variant];
  return (
    <Container
      role="button"
      {...box}
      backgroundGradient={box.backgroundGradient ?? record.backgroundGradient}
      backgroundColorToken={background}
      focusedBackgroundColorToken={focusedBackground}
      borderColorToken={box.borderColorToken ?? record.borderColor}
      focusedBorderColorToken={focusedBorder}
      // Without a focused look of its own, only the border tells a viewer with a remote control where they are.
      borderWidthToken={box.borderWidthToken ?? (device.isTV && !hasFocusedLook ? 'lg' : undefined)}
      showFocusBorder={box.showFocusBorder ?? record.showFocusBorder}
      radiusToken={box.radiusToken ?? record.borderRadius}
      padding={box.padding ?? record.padding}
      gap={iconSpacing || theme.spacings[record.gap ?? 'xxs']}
      icon={shownIcon}
      justifyContent={box.justifyContent ?? record.justifyContent}
      width={box.width ?? record.width}
      isFocused={isFocused ?? focused}
      // In a browser a finger leaves the focus behind, too. Its look is for remote controls.
      onFocus={device.isTV ? onFocusHandle : onFocus}
      onBlur={device.isTV ? onBlurHandle : onBlur}
      handleFocusOwn={handleFocusOwn}
      enableTouch={box.enableTouch ?? true}
    >
      {shownIcon}
      {text ? (
        <Text
          numberOfLines={1}
          typographyToken={typographyToken ?? record.typography}
          textColorToken={textColorToken ?? record.textColor}
          focusedTextColor={labelColorInFocus}
          textSizeToken={textSizeToken ?? record.textSize}
          lineHeight={record.lineHeight}
          letterSpacing={letterSpacing ?? record.letterSpacing}
          fontWeight={fontWeight ?? record.fontWeight}
          textAlign={textAlign ?? record.textAlign}
          textTransformStyle={textTransformStyle}
          isFocused={focused}
        >
          {text}
        </Text>
      ) : null}
    </Container>
  );
}
