import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '../device';
import { whileHidden } from '../out-of-reach';

const isTransparent = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'transparentModal' || presentation === 'containedTransparentModal';

/** Whoever uses keys goes on where they were on the page. A television's focus knows its way itself. */
function useKeptFocus(isInFront: boolean) {
  const last = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    // A text field would bring up the keyboard of a phone.
    if (!isInFront || device.isTV || document.activeElement !== document.body || last.current?.matches('input')) return;
    last.current?.focus({ preventScroll: true });
  }, [isInFront]);
  return {
    onFocus: ({ target }: { target: unknown }) => {
      const element = target as HTMLElement;
      // A finger needs no place to come back to.
      last.current = element.matches(':focus-visible') ? element : null;
    },
  };
}

const PAGE = { dataSet: { page: '' } } as object;

interface PageProps {
  isInFront: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Page = ({ isInFront, style, children }: PageProps) => (
  <View {...PAGE} {...whileHidden(!isInFront)} {...useKeptFocus(isInFront)} style={[StyleSheet.absoluteFill, style]}>
    {children}
  </View>
);

/** Pages above each other, without headers. Covered ones stay as they were left, but nobody sees or reads them. */
function PageStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  const { colors } = useTheme();
  const lowestSeen = state.routes.findLastIndex(({ key }) => !isTransparent(descriptors[key].options));
  return render(
    <View style={styles.fill}>
      {state.routes.map(({ key }, index) => {
        const { options, render: renderPage } = descriptors[key];
        return (
          <Page
            key={key}
            isInFront={index === state.index}
            style={[
              { backgroundColor: isTransparent(options) ? 'transparent' : colors.background },
              index < lowestSeen && styles.covered,
            ]}
          >
            <View style={[styles.fill, options.contentStyle]}>{renderPage()}</View>
          </Page>
        );
      })}
    </View>,
  );
}

/** Browsers have no pages of their own. The library's stand-in brings headers with buttons, a search field and colours. */
export const createPageStack = createNavigatorFactory(PageStack) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({ fill: { flex: 1 }, covered: { display: 'none' } });
