/*
 * Builds the four button containers from one factory. A container reads the theme, has the button
 * look worked out from its props, and passes what is left to the token box.
 */
import type { ViewStyle } from 'react-native';
import { KsContainer, type KsContainerProps, useTheme } from '../../theme';
import { type ButtonBoxLook, buttonBoxStyle } from './button-style';

export type ButtonContainerProps = KsContainerProps & ButtonBoxLook;

/** The token box in the shape of a button, with what one variant adds. */
function buttonContainer(variantStyle?: ViewStyle) {
  return function ButtonContainer({ style, ...properties }: ButtonContainerProps) {
    const theme = useTheme();
    // Taken out so that these button-only values don't reach KsContainer as props; buttonBoxStyle
    // still gets them, because it is given the whole of `properties`.
    const { icon: _icon, gap: _gap, justifyContent: _justify, width: _width, scale: _scale, ...box } = properties;
    // Later entries win: the variant overrides the button look, and the caller's style overrides
    // both.
    return <KsContainer {...box} style={[buttonBoxStyle(properties, theme), variantStyle, style]} />;
  };
}

export const StyledContainer = buttonContainer();
export const OutlinedContainer = buttonContainer({ borderWidth: 2, backgroundColor: 'transparent' });
export const TextContainer = buttonContainer({ backgroundColor: 'transparent' });
export const ElevatedContainer = buttonContainer({
  elevation: 4,
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.2,
  shadowRadius: 4,
});
