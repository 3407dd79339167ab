import { type ComponentType, useState } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type ResourceRecord, usePopularRecommendations } from '../../api';
import { KsGrid, type KsGridProps, KsTopTabs, type TabIdentity, useTheme } from '../../components';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';
import { SearchKeyboard } from './SearchKeyboard';
import { type SearchStateOptions, useSearch } from './use-search';

const DEFAULT_COLUMNS = 3;
const SUGGESTIONS = 10;
/** What the lines of keys take of the screen. */
const KEYBOARD_HEIGHT = 274;

interface ByLayout {
  /** While the keys stand in a grid beside the results. */
  grid: number;
  /** While they stand in lines above them. */
  linear: number;
}

export interface TvOSSearchProps extends SearchStateOptions, Omit<KsGridProps, 'data' | 'isLoading'> {
  placeholder?: string;
  onBackPress?: () => void;
  NoResultsComponent?: ComponentType<{ searchTerm: string }>;
  LoadingComponent?: ComponentType;
  tabContainerStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  tvColumns?: ByLayout;
  tvNoOfCardsVisible: ByLayout;
  handsetColumns?: number;
  /** Offers the kinds of the results. */
  showFacet?: boolean;
}

interface TabBarProps {
  faceTabs: readonly string[];
  tabContainerStyle?: StyleProp<ViewStyle>;
  onPress: (tab: { name: string }) => void;
}

function TabBar({ faceTabs, tabContainerStyle, onPress }: TabBarProps) {
  const { templates } = useTheme();
  const [selected, setSelected] = useState(0);
  return (
    <FocusGuide autoFocus>
      <KsTopTabs
        tabs={faceTabs.map((name) => ({ name, id: name }))}
        selectedTabIndex={selected}
        onSelectTab={(tab: TabIdentity, index) => {
          setSelected(index);
          onPress({ name: String(tab.name) });
        }}
        styleConfig={templates.search?.tabsConfiguration}
        style={tabContainerStyle}
      />
    </FocusGuide>
  );
}

/** Search on a television, letter by letter. Before anything is typed, what many watch. */
export function TvOSSearch(props: TvOSSearchProps) {
  const { NoResultsComponent, LoadingComponent, tvColumns, tvNoOfCardsVisible, handsetColumns, ...grid } = props;
  const { scale } = useTheme();
  const { height } = useWindowDimensions();
  const [isGrid, setIsGrid] = useState(false);
  const layout = isGrid ? 'grid' : 'linear';
  const search = useSearch(props);
  const popular = usePopularRecommendations({ pageSize: SUGGESTIONS, pageNumber: 1 });

  const term = search.searchText;
  const data: readonly ResourceRecord[] = term ? search.searchResults.data : (popular.data ?? []);
  const title = term ? search.searchResults.title : (props.noSearchResultsTitle ?? '');
  const columns = (device.isTV ? tvColumns?.[layout] : handsetColumns) ?? DEFAULT_COLUMNS;
  const contentHeight = height - (isGrid ? 0 : scale(KEYBOARD_HEIGHT));
  const centred: ViewStyle = isGrid ? {} : { height: contentHeight, alignItems: 'center', justifyContent: 'center' };

  const isLoading = props.isLoading || (!term && popular.loading && !popular.data);
  const results =
    term && !data.length ? (
      <View style={centred}>{NoResultsComponent ? <NoResultsComponent searchTerm={term} /> : null}</View>
    ) : (
      <KsGrid
        {...grid}
        key={columns}
        data={data}
        isLoading={false}
        headerTitle={title}
        showSectionHeader={title !== ''}
        numColumns={columns}
        noOfCardsVisible={tvNoOfCardsVisible[layout]}
        scrollEnabled={isGrid}
      />
    );
  const content = isLoading ? (
    <View style={centred}>{LoadingComponent ? <LoadingComponent /> : null}</View>
  ) : (
    <>
      {props.showFacet && search.facetMemo.length ? (
        <TabBar
          key={term}
          faceTabs={search.facetMemo}
          tabContainerStyle={props.tabContainerStyle}
          onPress={search.onTabPress}
        />
      ) : null}
      {results}
    </>
  );
  return (
    <FocusGuide style={{ flex: 1 }}>
      <SearchKeyboard
        placeholder={props.placeholder}
        handleChange={search.onChangeText}
        handleGridLayoutChange={setIsGrid}
        handleBackPressChange={props.onBackPress}
      >
        {isGrid ? content : <ScrollView showsVerticalScrollIndicator={false}>{content}</ScrollView>}
      </SearchKeyboard>
    </FocusGuide>
  );
}
