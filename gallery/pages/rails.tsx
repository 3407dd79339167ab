/*
 * Stacks the home page's rails in a vertical FlatList, each row being a list as wide as the
 * window. Presses are logged with the resource id and, if given, the target.
 */
import { FlatList, useWindowDimensions } from 'react-native';
import { type ContainerRecord } from '../../src/api';
import { KsList, useTheme } from '../../src/components';
import { useLocalContainers } from '../local-catalogue';

const note = (resource: { id?: string }, target?: string) => console.info('pressed', resource.id, target ?? '');

/** Every rail of the home page, as the storefront stacks them. */
export default function RailsPage() {
  const { width } = useWindowDimensions();
  const { spacings, selectDeviceType } = useTheme();
  // Where the look's headers begin.
  const insets = [selectDeviceType({ Small: 16, Medium: 40 }, 0)];
  // Empty containers and banners go before the list is built, so the containerIndex handed to each
  // rail counts the rails shown, not the positions on the home page.
  const rails = useLocalContainers().filter(({ resources, layout }) => resources.length > 0 && layout !== 'banner');
  return (
    <FlatList<ContainerRecord>
      data={rails}
      keyExtractor={({ id }) => id}
      initialNumToRender={6}
      contentContainerStyle={{ gap: spacings.ml, paddingVertical: spacings.ml }}
      renderItem={({ item, index }) => (
        <KsList
          data={item}
          listWidth={width}
          containerIndex={index}
          enableFocusOnFirstItem
          listHorizontalPaddingOffset={insets}
          onPressResource={note}
        />
      )}
    />
  );
}
