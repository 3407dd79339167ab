import { type ComponentType, createElement } from 'react';
import { TVBrowseFocusInfoViewWidget1 } from './TVBrowseFocusInfoViewWidget1';
import { TVBrowseFocusInfoViewWidget2 } from './TVBrowseFocusInfoViewWidget2';
import type { FocusInfoViewProps } from './types';

export const browseFocusInfoViewMap: Readonly<Record<string, ComponentType<FocusInfoViewProps>>> = {
  browseFocusInfoViewStyle1: TVBrowseFocusInfoViewWidget1,
  browseFocusInfoViewStyle2: TVBrowseFocusInfoViewWidget2,
};

export const browseFocusInfoViewStyleSelector = (key?: string): ComponentType<FocusInfoViewProps> =>
  key && Object.hasOwn(browseFocusInfoViewMap, key) ? browseFocusInfoViewMap[key] : TVBrowseFocusInfoViewWidget1;

/** The texts about the record that a remote control has the focus on. */
export const TVBrowseFocusInfoViewWidget = ({ styleKey, ...props }: FocusInfoViewProps & { styleKey?: string }) =>
  createElement(browseFocusInfoViewStyleSelector(styleKey), props);
