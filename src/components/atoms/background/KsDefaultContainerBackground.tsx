/*
 * Wraps a rail's children in a container with the padding and margin of its template's record;
 * without a record both are undefined and `style` alone is passed on.
 */
import { KsContainer, useTheme } from '../../theme';
import type { ResolvedRailBackgroundProps } from './types';

/** A plain padded box. */
export function KsDefaultContainerBackground({ cardStyle, style, children }: ResolvedRailBackgroundProps) {
  const { atoms } = useTheme();
  const record = cardStyle.containerTemplate ? atoms.containerStyle?.[cardStyle.containerTemplate] : undefined;
  return (
    <KsContainer padding={record?.padding} margin={record?.margin} style={style}>
      {children}
    </KsContainer>
  );
}
