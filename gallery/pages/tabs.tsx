/*
 * Shows the tab components side by side with sample names. The three plain rows share one selected
 * index and one set of props, the bottom bar has an index of its own, and the two variants with
 * pages are given only routes and a way to draw them.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import {
  KsBottomTabBar,
  KsNavigationTopTabs,
  KsTopTabs,
  KsTopTabsWithContainer,
  Text,
  useIcons,
  useTheme,
} from '../../src/components';
import { Section } from '../layout';

const NAMES = ['Home', 'Series', 'Films', 'Sport', 'News', 'Categories', 'Documentaries', 'Music'];
const routes = NAMES.slice(0, 3).map((title) => ({ key: title, title }));
/**
 * Expects an object holding the route. The navigator variant hands over the route itself, so its
 * renderScene wraps it first.
 */
const drawPage = ({ route }: { route: { title: string } }) => <Text>{`Page ${route.title}`}</Text>;

/** Rows of tabs, with and without pages, and the bottom bar. */
export default function TabsPage() {
  const { organisms } = useTheme();
  const icons = useIcons();
  // Each entry has fewer icons than the one before: two, one, then none.
  const bottomTabs = [
    { name: 'live', text: 'Live', defaultIcon: icons.ic_live_off, selectedIcon: icons.ic_live },
    { name: 'watch', text: 'Watch', defaultIcon: icons.ic_watch_more },
    { name: 'more', text: 'More' },
  ];
  const [selected, setSelected] = useState(0);
  const [bottom, setBottom] = useState(0);
  // May be undefined when the theme has no topTabs. The row with a count still works then, since
  // spreading undefined adds nothing and tabItemStyle is set after it.
  const styleConfig = organisms.topTabs?.defaultTabConfig;
  // The secondary text runs from 2 for Home to 9 for Music.
  const tabs = NAMES.map((name, index) => ({ id: name, name, secondaryText: index + 2 }));
  // Spread first into each row, so a later styleConfig on the same element replaces this one.
  const row = {
    styleConfig,
    selectedTabIndex: selected,
    onSelectTab: (_: unknown, index: number) => setSelected(index),
  };
  return (
    <ScrollView contentContainerStyle={{ gap: 24 }}>
      <Section title="Scrolling row">
        <KsTopTabs {...row} tabs={tabs} scrollable />
      </Section>
      <Section title="Equal widths">
        <KsTopTabs {...row} tabs={tabs.slice(0, 3)} />
      </Section>
      <Section title="With a count">
        <KsTopTabs {...row} tabs={tabs} scrollable styleConfig={{ ...styleConfig, tabItemStyle: 'tabItemStyle5' }} />
      </Section>
      <Section title="Pages">
        <View style={{ height: 140 }}>
          <KsTopTabsWithContainer routes={routes} renderScene={drawPage} />
        </View>
      </Section>
      <Section title="Screens of a navigator">
        <View style={{ height: 140 }}>
          <KsNavigationTopTabs
            routes={routes}
            renderScene={(route) => drawPage({ route })}
            scrollable
            transparentSceneBackground
          />
        </View>
      </Section>
      <Section title="Bottom bar">
        <KsBottomTabBar tabs={bottomTabs} currentIndex={bottom} onSelectTab={(_, index) => setBottom(index)} />
      </Section>
    </ScrollView>
  );
}
