/*
 * Collects the records of the local containers into a single grid of films and reports presses and
 * requests for more to the console. Banner containers drop out first, the rest are flattened into
 * one array, and both the films and the closing see-all card are picked from it.
 */
import { View } from 'react-native';
import { KsGrid, useTheme } from '../../src/components';
import { useGalleryState } from '../gallery-state';
import { useLocalContainers } from '../local-catalogue';

const INSETS = [16, 16];
const note = (resource: { id: string }) => console.info('pressed', resource.id);

/** All films of the home page in one grid; `state=recycling` draws it on the list that uses its cells again. */
export default function GridsPage() {
  const columns = useTheme().selectDeviceType({ Small: 2, Medium: 3 }, 5);
  const records = useLocalContainers().flatMap(({ resources, layout }) => (layout === 'banner' ? [] : resources));
  const films = records.filter(({ contentType }) => contentType === 'movie');
  // Several containers can each bring a viewAll record; slice keeps the first and gives an empty
  // array when there is none.
  const seeAll = records.filter(({ id }) => id === 'viewAll').slice(0, 1);
  return (
    <View style={{ flex: 1 }}>
      <KsGrid
        data={[...films, ...seeAll]}
        headerTitle="Films"
        numColumns={columns}
        noOfCardsVisible={columns}
        cardTemplate="cardTemplate1"
        hasFocusBorder
        rowSeparatorWidth={16}
        listHorizontalPaddingOffset={INSETS}
        enableFlashList={useGalleryState() === 'recycling'}
        shouldFocusOn1stItem
        onResourcePress={note}
        hasNextPage
        onEndReached={() => console.info('more wanted')}
      />
    </View>
  );
}
