import { createElement } from 'react';
import { Animated } from 'react-native';
import { useFadeIn } from '../../shared/use-fade-in';
import { useTheme } from '../../theme';
import { sectionHeaderStyleSelector } from './registry';
import type { SectionHeaderProps } from './types';

/** The line above a rail or grid: title, see-all link and sponsor, in the theme's header template. */
export function KsSectionHeader(props: SectionHeaderProps) {
  const { molecules } = useTheme();
  const { sectionHeaderTemplate = '' } = props;
  const key = molecules.sectionHeaders?.[sectionHeaderTemplate]?.sectionHeaderStyle;
  return <Animated.View style={useFadeIn()}>{createElement(sectionHeaderStyleSelector(key), props)}</Animated.View>;
}
