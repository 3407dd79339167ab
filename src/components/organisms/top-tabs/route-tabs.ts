import { type TopTabsStyle, useTheme } from '../../theme';
import type { TabPagesProps, TabRoute, TopTab } from './types';

const NO_STYLE: TopTabsStyle = {};

export const tabsOf = (routes: readonly TabRoute[]): TopTab[] =>
  routes.map(({ key, title, secondaryText }) => ({ id: key, name: title, secondaryText }));

export function useTabsStyle({ styleConfig, tabStyleConfig = 'defaultTabConfig' }: TabPagesProps): TopTabsStyle {
  const { organisms } = useTheme();
  return styleConfig ?? organisms.topTabs?.[tabStyleConfig] ?? NO_STYLE;
}
