import { useCallback, useLayoutEffect, useRef } from 'react';
import { Alert, Keyboard } from 'react-native';
import type { ResourceRecord } from '../../api';
import { AppBackground, usePageName } from '../../application';
import { useLatest } from '../../components';
import { appController } from '../../controller';
import { getText, useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { device } from '../../platform/device';
import { hasSettings, openSettings } from '../../platform/links';
import { type RecentSearchEntry, useSearchHistory, useSearchWithVoice } from '../../search';
import { SearchBar, type SearchBarHandle } from './SearchBar';
import { SearchTemplateLayoutComponent } from './SearchTemplateLayout';
import { SEARCH_MIN_LENGTH } from './use-search-template-state';

const RECENT_SEARCHES = 3;
const LONGEST_RECENT_SEARCH = 50;

const explainMissingPermission = () => {
  const path = 'permission.microphone' as const;
  Alert.alert(
    getText(`${path}.permissionBlockedTitle`),
    getText(`${path}.${device.system === 'ios' ? 'permissionBlockedMessageIos' : 'permissionBlockedMessage'}`),
    [
      { text: getText(`${path}.buttonNegative`), style: 'cancel' },
      ...(hasSettings()
        ? [{ text: getText(`${path}.buttonNeutral`), onPress: () => void openSettings().catch(() => undefined) }]
        : []),
    ],
  );
};

/** Finds content by typed or spoken words. */
export function SearchScreen() {
  usePageName(useText()('home.search'));
  const bar = useRef<SearchBarHandle>(null);
  const cancel = useRef(() => {});
  const search = useSearchWithVoice({
    currentLanguage: 'en-US',
    searchMinLength: SEARCH_MIN_LENGTH,
    onPermissionBlocked: explainMissingPermission,
    onCancelVoiceSearch: () => cancel.current(),
    keepAliveAfterError: true,
  });
  const { onChangeText, clearSearch, isListening } = search;
  useLayoutEffect(() => {
    cancel.current = clearSearch;
  }, [clearSearch]);
  const history = useSearchHistory({ getRecentSearchesPageSize: RECENT_SEARCHES });
  const { addRecentSearch, clearRecentSearches } = history;
  const shownText = search.partialVoiceText || search.searchText;

  // Whoever comes here, or comes back without having searched, wants to type.
  const isSearchActive = useLatest(search.isSearchActive);
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // A remote control comes back to the card that it left.
      if (!isSearchActive.current && !(device.isTV && wasLeft.current)) bar.current?.focus();
      return () => {
        wasLeft.current = true;
      };
    }, [isSearchActive]),
  );

  const openResult = useCallback(
    (resource: ResourceRecord, itemPosition?: number, facetTerm?: string) => {
      Keyboard.dismiss();
      void addRecentSearch(resource.getTitle().trim().slice(0, LONGEST_RECENT_SEARCH));
      appController.getBrowseController().onResourcePress({
        resource,
        context: 'search',
        ...(itemPosition !== undefined && { itemPosition }),
        moduleName: facetTerm || 'search',
        searchFilter: facetTerm,
      });
    },
    [addRecentSearch],
  );
  const searchAgain = useCallback(
    ({ text = '' }: RecentSearchEntry) => {
      Keyboard.dismiss();
      onChangeText(text);
    },
    [onChangeText],
  );
  const clearAll = useCallback(() => void clearRecentSearches().catch(() => undefined), [clearRecentSearches]);
  return (
    <AppBackground variant="image" isSafeArea={false}>
      <SearchBar
        ref={bar}
        searchText={shownText}
        onChangeText={onChangeText}
        isSearchActive={search.isSearchActive}
        isVoiceActive={isListening}
        isVoiceCompatible={search.isVoiceCompatible}
        onVoicePress={() => void search.toggleVoiceSearch()}
        onCancel={clearSearch}
        onReturn={navigationSDK.goBack}
      />
      <SearchTemplateLayoutComponent
        debouncedSearchText={search.debouncedSearchText}
        isListening={isListening}
        searchText={shownText}
        onScroll={Keyboard.dismiss}
        onResourcePress={openResult}
        voiceErrorState={search.voiceErrorState}
        onStopVoiceSearch={() => void search.stopVoiceSearch()}
        onRetryVoiceSearch={() => void search.startVoiceSearch()}
        recentSearches={history.recentSearches}
        onSearchSelect={searchAgain}
        onRemoveSearch={history.removeRecentSearch}
        onClearAll={clearAll}
      />
    </AppBackground>
  );
}
