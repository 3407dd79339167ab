import type { CardTemplate } from '../../theme';

/** Whether the footer stands beside the picture now. */
export const isInRow = ({ direction, changeCardDirectionOnFocus }: CardTemplate, isFocused: boolean): boolean =>
  direction === 'row' && (isFocused || changeCardDirectionOnFocus === false);
