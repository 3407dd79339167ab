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
import { StyleSheet, View } from 'react-native';

const isTransparent = ({ presentation }: NativeStackNavigationOptions) =>
  presentation === 'transparentModal' || presentation === 'containedTransparentModal';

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
          <View
            key={key}
            aria-hidden={index !== state.index}
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: isTransparent(options) ? 'transparent' : colors.background },
              index < lowestSeen && styles.covered,
            ]}
          >
            <View style={[styles.fill, options.contentStyle]}>{renderPage()}</View>
          </View>
        );
      })}
    </View>,
  );
}

/** Browsers have no pages of their own. The library's stand-in brings headers with buttons, a search field and colours. */
export const createPageStack = createNavigatorFactory(PageStack) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({ fill: { flex: 1 }, covered: { display: 'none' } });
