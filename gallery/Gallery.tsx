import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { EditionTheme } from '../src/app-theme';
import { LocalizedTextsProvider, Text, useTheme } from '../src/components';
import { localizationSlice } from '../src/localization';
import { store } from '../src/store';
import { DimensionsListenerProvider } from '../src/utils';
import { GalleryStateContext } from './gallery-state';

const modules = import.meta.glob<{ default: ComponentType }>('./pages/*.tsx');
const pages = Object.entries(modules).map(([path, load]) => ({
  name: path.replace('./pages/', '').replace('.tsx', ''),
  Page: lazy(load),
}));

export interface GalleryProps {
  page: string;
  edition: string;
  language: string;
  state?: string;
}

/** One page of components, drawn with an edition's real look. */
export function Gallery(props: GalleryProps) {
  return (
    <Provider store={store}>
      <DimensionsListenerProvider debounceMs={150} changeThreshold={10}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <GalleryPage {...props} />
        </NavigationContainer>
      </DimensionsListenerProvider>
    </Provider>
  );
}

function GalleryPage({ page, edition, language, state }: GalleryProps) {
  const Page = pages.find(({ name }) => name === page)?.Page ?? Contents;
  return (
    <EditionTheme customerKey={edition} language={language}>
      <GalleryStateContext.Provider value={state}>
        <LocalizedTextsProvider localizedTexts={localizationSlice.getInitialState().strings}>
          <Backdrop>
            <Suspense>
              <Page />
            </Suspense>
          </Backdrop>
        </LocalizedTextsProvider>
      </GalleryStateContext.Provider>
    </EditionTheme>
  );
}

function Backdrop({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return <View style={[styles.backdrop, { backgroundColor: colors.background }]}>{children}</View>;
}

function Contents() {
  return pages.map(({ name }) => (
    <Pressable key={name} style={styles.link} onPress={() => open(name)}>
      <Text>{name}</Text>
    </Pressable>
  ));
}

const open = (page: string) => {
  const address = new URL(location.href);
  address.searchParams.set('gallery', page);
  location.assign(address);
};

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  link: { padding: 12 },
});
