import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ThemeProvider, useIsFocused, useTheme } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FocusGuideMethods, View } from 'react-native';
import { getChildKind, PageBoundary, RouteScreen, type ScreenProps } from '../../application';
import { updateCurrentTab, updateFocusedTab, useDrawerStore } from '../../components';
import type { ScreenRoutes } from '../../navigation';
import { FocusGuide } from '../../platform/focus';
import { TabPage } from '../../screens';
import { setActiveScreen, setIsBannerActive, useAppDispatch, useAppSelector } from '../../store';
import { ActiveScreen } from '../../types';
import { PageGround } from '../PageGround';
import { AppDrawer } from './AppDrawer';
import { BackgroundFilm } from './BackgroundFilm';
import { HomeScreen } from './HomeScreen';
import { useAwaitedPage } from './use-awaited-page';
import { useMenu } from './use-menu';

type Pages = Pick<ScreenRoutes, 'HomeBottomNavigation' | 'Categories' | 'MyHub' | 'More'>;
const Tabs = createBottomTabNavigator<Pages>();
const Stack = createNativeStackNavigator<Pick<ScreenRoutes, 'HomeScreen' | 'DetailsScreen'>>();

const PAGES = ['HomeBottomNavigation', 'MyHub', 'Categories', 'More'] as const;
const CHILDREN_PAGES = ['HomeBottomNavigation', 'MyHub', 'More'] as const;
/** The others leave room for the menu themselves. */
const BESIDE_DRAWER = ['MyHub', 'More'];

// What plays behind the pages shows through them.
const transparent = { backgroundColor: 'transparent' } as const;

function HomeStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none', contentStyle: transparent }}>
      <Stack.Screen name="HomeScreen" component={HomeScreen} layout={PageBoundary} />
      <Stack.Screen name="DetailsScreen" component={RouteScreen as never} />
    </Stack.Navigator>
  );
}

/** Where a signed-in viewer browses on a television: the main pages beside their menu. */
export function HomeShell({ route }: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch();
  const isChild = useAppSelector(({ user }) => !!getChildKind(user.selectedProfile));
  const profileId = useAppSelector(({ user }) => user.selectedProfile?.contactID);
  const pages = isChild ? CHILDREN_PAGES : PAGES;
  const menu = useMenu();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  useEffect(() => {
    dispatch(setIsBannerActive(true));
  }, [dispatch]);

  const guides = useRef(new Map<string, View & FocusGuideMethods>());
  /** The one that has had the focus last. */
  const [readyScreen, setReadyScreen] = useState<string>();
  const isInFront = useIsFocused();
  const shown = useRef<{ page: string; screen: string }>(undefined);
  const focusPage = useCallback(() => guides.current.get(shown.current?.page ?? '')?.requestTVFocus?.(), []);
  const { isAwaited, awaitPage, stopAwaiting } = useAwaitedPage(focusPage);
  // What had the focus goes with the page before, and by itself it would find the menu.
  const currentTab = useDrawerStore((state) => state.currentTab);
  const tabBefore = useRef(currentTab);
  useEffect(() => {
    if (tabBefore.current && tabBefore.current !== currentTab) awaitPage();
    tabBefore.current = currentTab;
  }, [currentTab, awaitPage]);
  const theme = useTheme();
  const clearTheme = useMemo(
    () => ({ ...theme, colors: { ...theme.colors, background: transparent.backgroundColor } }),
    [theme],
  );
  // An address may ask for a page that this profile, or a television, doesn't have.
  const asked = pages.find((name) => name === route.params?.screen);
  return (
    <PageGround drawing="storefront_background">
      <BackgroundFilm />
      <ThemeProvider value={clearTheme}>
        <Tabs.Navigator
          key={profileId}
          initialRouteName={asked ?? 'HomeBottomNavigation'}
          backBehavior="initialRoute"
          screenOptions={{ headerShown: false, animation: 'none', sceneStyle: transparent }}
          screenLayout={({ route: page, children }) => (
            <TabPage route={page}>
              <FocusGuide
                ref={(guide: (View & FocusGuideMethods) | null) => {
                  if (guide) guides.current.set(page.key, guide);
                  else guides.current.delete(page.key);
                }}
                autoFocus
                onFocus={() => {
                  setReadyScreen(shown.current?.screen);
                  stopAwaiting();
                }}
                style={[{ flex: 1 }, BESIDE_DRAWER.includes(page.name) && { paddingLeft: drawerWidth }]}
              >
                {children}
              </FocusGuide>
            </TabPage>
          )}
          tabBar={({ state, navigation }) => {
            const page = state.routes[state.index];
            const screen = page.state?.routes[page.state.index ?? 0];
            const screenKey = screen?.key ?? page.key;
            shown.current = { page: page.key, screen: screenKey };
            return (
              <AppDrawer
                menu={menu}
                navigation={navigation}
                focusPage={focusPage}
                awaitPage={awaitPage}
                isHidden={screen?.name === 'DetailsScreen'}
                isInFront={isInFront}
                isPageReady={readyScreen === screenKey}
                isPageAwaited={isAwaited}
              />
            );
          }}
        >
          {pages.map((name) => (
            <Tabs.Screen
              key={name}
              name={name}
              component={name === 'HomeBottomNavigation' ? HomeStack : (RouteScreen as never)}
              listeners={{
                focus: () => {
                  const entry = menu.find((one) => one.route === name);
                  if (!entry || name === 'HomeBottomNavigation') return; // its storefronts say which of them is shown
                  dispatch(setActiveScreen(ActiveScreen.Others)); // no film goes on behind it
                  updateCurrentTab(entry.name);
                  updateFocusedTab(entry.name);
                },
              }}
            />
          ))}
        </Tabs.Navigator>
      </ThemeProvider>
    </PageGround>
  );
}
