/*
 * Resolves the rail's card style, looks up the theme record that its container template names, and
 * hands all properties to the background component registered for that record's style.
 */
import { createElement } from 'react';
import { useResolvedCardStyleMap } from '../../functions';
import { useTheme } from '../../theme';
import { containerStyleSelector } from './container-styles';
import type { RailBackgroundProps } from './types';

/** The background of a rail, as its card style's container template has it. */
export function KsContainerBackground(properties: RailBackgroundProps) {
  const { atoms } = useTheme();
  const cardStyle = useResolvedCardStyleMap(properties.cardStyle) ?? {};
  const record = cardStyle.containerTemplate ? atoms.containerStyle?.[cardStyle.containerTemplate] : undefined;
  // The resolved `cardStyle` comes after the spread so that it replaces the unresolved one.
  return createElement(containerStyleSelector(record?.containerStyle), { ...properties, cardStyle });
}
