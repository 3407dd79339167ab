/*
 * Shows a row of tab titles with the content of the selected one below it. The first title stands
 * for the film's own information, the others for the tabs in the shell state. Selection follows
 * the focus: a title that gets it reports its index, and the panel swaps the content. The focus is
 * trapped on all four sides, so the panel is left by closing it.
 */
import { type KeyboardEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FocusGuide, ownFocusLook, Pressable } from '../../../focus';
import { pageComponent } from '../../../native';
import { systemText } from '../../../system-texts';
import { type CustomTab, changeShell, useShell } from '../../modules/tv-shell/state';
import { FilmLines } from './FilmLines';

/**
 * Listens on the row of titles only: ArrowUp within a tab's content doesn't come through here and
 * can move the focus there.
 */
const close = (event: KeyboardEvent) => {
  if (event.key !== 'ArrowUp') return;
  event.preventDefault();
  changeShell({ isPanelOpen: false });
};

/** What the film is about, and what else the application has to say while it runs. */
export function InformationPanel() {
  const tabs = useShell((shell) => shell.tabs);
  // Lives as long as the panel, which FilmControls removes on closing. Opened again, it starts
  // with the film's information.
  const [selected, setSelected] = useState(0);
  // The titles are one ahead of the tabs: title 2 belongs to tabs[1]. Title 0 asks for tabs[-1],
  // which is undefined, and so leads to FilmInformation. The same happens when the selected tab
  // has been taken away.
  const tab = tabs[selected - 1];
  return (
    <FocusGuide autoFocus trapFocusUp trapFocusDown trapFocusLeft trapFocusRight style={styles.panel}>
      <FocusGuide autoFocus {...{ onKeyDown: close }}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.titles}>
          {[systemText('info'), ...tabs.map(({ title }) => title)].map((title, index) => (
            <TabTitle
              // biome-ignore lint/suspicious/noArrayIndexKey: tabs may have the same title, and keep their places
              key={index}
              title={title}
              isSelected={index === selected}
              isFirst={index === 0}
              onFocus={() => setSelected(index)}
            />
          ))}
        </ScrollView>
      </FocusGuide>
      {tab ? <TabContent key={selected} {...tab} /> : <FilmInformation />}
    </FocusGuide>
  );
}

interface TabTitleProps {
  title: string;
  isSelected: boolean;
  isFirst: boolean;
  onFocus: () => void;
}
function TabTitle({ title, isSelected, isFirst, onFocus }: TabTitleProps) {
  // Kept apart from the selection: when the focus moves down into the content, the title stays
  // selected but loses its focused look.
  const [isFocused, setIsFocused] = useState(false);
  const focus = () => {
    setIsFocused(true);
    onFocus();
  };
  return (
    <Pressable
      {...ownFocusLook}
      role="tab"
      aria-selected={isSelected}
      hasTVPreferredFocus={isFirst}
      onFocus={focus}
      onBlur={() => setIsFocused(false)}
      style={[styles.tab, isSelected && styles.selectedTab, isFocused && styles.focusedTab]}
    >
      <Text style={[styles.tabTitle, isFocused && styles.focusedTitle]}>{title}</Text>
    </Pressable>
  );
}

function TabContent({ name, props, height }: CustomTab) {
  // Looked up once per mount. A component that changed its identity between renders would be
  // mounted again and lose its state. For another tab the key in the panel makes a new TabContent,
  // and with it a new lookup. If nothing is found, the guide stays empty at the tab's height.
  const [{ Component }] = useState(() => ({ Component: pageComponent(name) }));
  return (
    <FocusGuide autoFocus style={{ height }}>
      {Component && <Component {...props} />}
    </FocusGuide>
  );
}

function FilmInformation() {
  const { title, description, artworkUrl } = useShell((shell) => shell.metadata);
  return (
    <View style={styles.information}>
      {artworkUrl && <Image source={{ uri: artworkUrl }} style={styles.artwork} />}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <FilmLines />
        <Text style={styles.description} numberOfLines={4}>
          {description}
        </Text>
      </View>
    </View>
  );
}

const text = { color: '#fff', fontFamily: 'system-ui, sans-serif' } as const;
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 420,
    paddingTop: 40,
    paddingBottom: 64,
    gap: 32,
    backgroundColor: 'rgba(16, 16, 20, 0.92)',
  },
  titles: { gap: 16, paddingHorizontal: 96 },
  tab: { paddingHorizontal: 32, paddingVertical: 12, borderRadius: 32 },
  selectedTab: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  focusedTab: { backgroundColor: '#fff' },
  tabTitle: { ...text, fontSize: 28, fontWeight: '600' },
  focusedTitle: { color: '#000' },
  information: { flexDirection: 'row', gap: 48, paddingHorizontal: 96 },
  artwork: { width: 480, height: 270, borderRadius: 12 },
  texts: { flex: 1, gap: 16 },
  title: { ...text, fontSize: 44, fontWeight: '600' },
  description: { ...text, fontSize: 28, lineHeight: 40 },
});
