import { KsTopTabs, useTheme } from '../../components';
import { useText } from '../../localization';

export type DetailsTab = 'episodes' | 'extras' | 'recommendations';

const TITLES = {
  episodes: 'uiLibrary.episodes',
  extras: 'uiLibrary.extras',
  recommendations: 'details.moreLikeThis',
} as const satisfies Record<DetailsTab, string>;

interface Props {
  tabs: readonly DetailsTab[];
  selected: DetailsTab;
  onSelect: (tab: DetailsTab) => void;
}

/** Leads to the lists below the description. */
export function Tabs({ tabs, selected, onSelect }: Props) {
  const text = useText();
  const { organisms } = useTheme();
  return (
    <KsTopTabs
      tabs={tabs.map((tab) => ({ id: tab, name: text(TITLES[tab]) }))}
      selectedTabIndex={tabs.indexOf(selected)}
      onSelectTab={(_, index) => onSelect(tabs[index])}
      // In line with the texts above, also where other tabs stand in the middle.
      styleConfig={{ ...organisms.topTabs?.defaultTabConfig, justify: 'flex-start', gap: 'xxs' }}
      scrollable
    />
  );
}
