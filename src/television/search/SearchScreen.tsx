import { useCallback } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { LoadingSpinner } from '../../application';
import { Text, useKsSafeAreaInsets, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { SearchScreen as SharedSearch } from '../../screens';
import { TvOSSearch } from '../../search';
import { PageGround } from '../PageGround';

const SIDE = 66;
/** Editions without a look for results draw them as other cards. */
const RESULT_TEMPLATE = 'searchBaseCardTemplate';
const COLUMNS = { grid: 4, linear: 4 };

function NoResults({ searchTerm }: { searchTerm: string }) {
  const text = useText();
  return (
    <View style={{ alignItems: 'center' }}>
      <Text typographyToken="display.small" textColorToken="text1">
        {text('search.noResults')}
      </Text>
      <Text typographyToken="body.medium" textColorToken="text1">
        {text('search.noResultsSubtitles', { query: searchTerm })}
      </Text>
    </View>
  );
}
const Loading = () => <LoadingSpinner isLoading />;

function KeyboardSearch() {
  const text = useText();
  const { spacings, scale, molecules } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const { msm = 0, md = 0 } = spacings;
  const side = scale(SIDE);
  const openResult = useCallback(
    (resource: ResourceRecord, itemPosition?: number) =>
      appController.getSearchController().onResourcePress({ resource, itemPosition, context: 'search' }),
    [],
  );
  return (
    <PageGround>
      <TvOSSearch
        placeholder={text('search.placeholder')}
        // letters come slowly here, and "no results" mustn't be said before there was a search
        searchMinLength={1}
        noSearchResultsTitle={text('search.popularSearch')}
        tvColumns={COLUMNS}
        tvNoOfCardsVisible={COLUMNS}
        cardTemplate={molecules.cards?.[RESULT_TEMPLATE] ? RESULT_TEMPLATE : 'cardTemplate1'}
        hasFocusBorder
        resourceSeparatorWidth={md}
        listHorizontalPaddingOffset={[side, side]}
        contentContainerStyle={{ paddingTop: msm, paddingBottom: insets.bottom }}
        NoResultsComponent={NoResults}
        LoadingComponent={Loading}
        onResourcePress={openResult}
      />
    </PageGround>
  );
}

/** Apple's televisions bring their keyboard; the others type, or speak, into a field. */
export const SearchScreen = device.system === 'ios' ? KeyboardSearch : SharedSearch;
