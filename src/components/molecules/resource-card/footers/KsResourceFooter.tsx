import { createElement } from 'react';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { getFooterStyle } from './footer-style';
import { resourceFooterStyleSelector } from './registry';

/** The texts below or beside a card's picture, in the theme's choice of footer. */
export function KsResourceFooter(props: ResourceFooterProps) {
  const theme = useTheme();
  const { footerStyle } = getFooterStyle(theme, props.footerTemplate);
  return createElement(resourceFooterStyleSelector(footerStyle), props);
}
