import type { ComponentType } from 'react';
import { create } from 'zustand';
import type { ResourceListReply, ResourceRecord, SeriesMetadata } from '../api';
import type { ColorToken, TypographyToken } from '../components';
import { AspectRatio } from '../types';
import type { ActionPresentation } from './action-buttons';
import type { DetailsSDKConfig } from './types';

/** The question that a details page puts over itself. */
export interface DetailsAlert extends Partial<ActionPresentation> {
  show: boolean;
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
  onBackButtonPress?: () => void;
}

export const alertPropertiesInitialState: DetailsAlert = {
  show: false,
  headline: '',
  supportingText: '',
  primaryButtonText: '',
  secondaryButtonText: '',
};

/** What is known of single records, by their ids. */
interface RecordData {
  seasonList: ReadonlyMap<string, SeriesMetadata[]>;
  selectedSeasonEpisodeList: ReadonlyMap<string, ResourceRecord[]>;
  /** The season of the episode that playback would resume. */
  defaultSeasonNumber: ReadonlyMap<string, number>;
  trailers: ReadonlyMap<string, ResourceListReply>;
}

interface Settings {
  /** Query templates of the two recommendation rails, in Base64. */
  mostPopularTemplate?: string;
  moreLikeThisTemplate?: string;
  DetailsPage?: ComponentType;
  drawerWidth: number;
  onSubscribePress?: () => void;
  onUpgradePress?: () => void;
  tabItemStyleKey: string;
  focusInfoViewStyleKey: string;
  previewEnable: boolean;
  showPreviewImage: boolean;
  previewAspectRatio: AspectRatio;
  /** Where the rails stand, as a fraction of the page's height. */
  defaultCatalogYPositionFraction: number;
  resourceTitleTypographyToken: TypographyToken;
  resourceTitleTextColorToken: ColorToken;
  resourceTitleNumberOfLines: number;
  alertProperties: DetailsAlert;
  isEpisodesOpen: boolean;
  selectedTabId: string;
}

interface DetailsData extends RecordData, Settings {
  previewPlayerWidget?: DetailsSDKConfig['previewPlayerWidget'];
  onPressGoBack?: () => void;
  onPressCast?: () => void;
  onPressSearch?: () => void;
}

type ValueOf<Values> = Values extends ReadonlyMap<string, infer Value> ? Value : never;

type RecordSetters = {
  [Name in keyof RecordData as `set${Capitalize<Name>}`]: (id: string, value: ValueOf<RecordData[Name]>) => void;
};
type SettingSetters = {
  [Name in keyof Settings as `set${Capitalize<Name>}`]-?: (value: Settings[Name]) => void;
};

export interface DetailsStore extends DetailsData, RecordSetters, SettingSetters {
  onOpenTab: (tabId: string) => void;
  /** Forgets one record, one series or both. Without an id everything returns to the start. */
  resetCurrentDetails: (resourceId?: string, seriesId?: string) => void;
  /** Forgets the trailers of one record, or of all. */
  resetTrailers: (resourceId?: string) => void;
}

function without<Value>(values: ReadonlyMap<string, Value>, id: string): ReadonlyMap<string, Value> {
  const others = new Map(values);
  others.delete(id);
  return others;
}

/** What the parts of a page about one record share. */
export const useDetailsStore = create<DetailsStore>((set, get, store) => {
  const setterFor =
    <Name extends keyof RecordData>(name: Name) =>
    (id: string, value: ValueOf<RecordData[Name]>) =>
      set({ [name]: new Map<string, unknown>(get()[name]).set(id, value) });
  const setter =
    <Name extends keyof Settings>(name: Name) =>
    (value: Settings[Name]) =>
      set({ [name]: value });

  return {
    seasonList: new Map(),
    selectedSeasonEpisodeList: new Map(),
    defaultSeasonNumber: new Map(),
    trailers: new Map(),
    drawerWidth: 0,
    tabItemStyleKey: 'tabItemStyle2',
    focusInfoViewStyleKey: 'browseFocusInfoViewStyle2',
    previewEnable: true,
    showPreviewImage: false,
    previewAspectRatio: AspectRatio._16by9,
    defaultCatalogYPositionFraction: 0.95,
    resourceTitleTypographyToken: 'title.medium',
    resourceTitleTextColorToken: 'onPrimary',
    resourceTitleNumberOfLines: 4,
    alertProperties: alertPropertiesInitialState,
    isEpisodesOpen: false,
    selectedTabId: 'EPISODES',

    setSeasonList: setterFor('seasonList'),
    setSelectedSeasonEpisodeList: setterFor('selectedSeasonEpisodeList'),
    setDefaultSeasonNumber: setterFor('defaultSeasonNumber'),
    setTrailers: setterFor('trailers'),
    setMostPopularTemplate: setter('mostPopularTemplate'),
    setMoreLikeThisTemplate: setter('moreLikeThisTemplate'),
    setDetailsPage: setter('DetailsPage'),
    setDrawerWidth: setter('drawerWidth'),
    setOnSubscribePress: setter('onSubscribePress'),
    setOnUpgradePress: setter('onUpgradePress'),
    setTabItemStyleKey: setter('tabItemStyleKey'),
    setFocusInfoViewStyleKey: setter('focusInfoViewStyleKey'),
    setPreviewEnable: setter('previewEnable'),
    setShowPreviewImage: setter('showPreviewImage'),
    setPreviewAspectRatio: setter('previewAspectRatio'),
    setDefaultCatalogYPositionFraction: setter('defaultCatalogYPositionFraction'),
    setResourceTitleTypographyToken: setter('resourceTitleTypographyToken'),
    setResourceTitleTextColorToken: setter('resourceTitleTextColorToken'),
    setResourceTitleNumberOfLines: setter('resourceTitleNumberOfLines'),
    setAlertProperties: setter('alertProperties'),
    setIsEpisodesOpen: setter('isEpisodesOpen'),
    setSelectedTabId: setter('selectedTabId'),

    onOpenTab: (selectedTabId) => set({ isEpisodesOpen: true, selectedTabId }),
    resetCurrentDetails: (resourceId, seriesId) => {
      if (!resourceId && !seriesId) return set(store.getInitialState(), true);
      set(({ trailers, seasonList, selectedSeasonEpisodeList, defaultSeasonNumber }) => ({
        ...(resourceId && { trailers: without(trailers, resourceId) }),
        ...(seriesId && {
          seasonList: without(seasonList, seriesId),
          selectedSeasonEpisodeList: without(selectedSeasonEpisodeList, seriesId),
          defaultSeasonNumber: without(defaultSeasonNumber, seriesId),
        }),
      }));
    },
    resetTrailers: (resourceId) =>
      set(({ trailers }) => ({ trailers: resourceId ? without(trailers, resourceId) : new Map() })),
  };
});

export const { setSeasonList, setDefaultSeasonNumber } = useDetailsStore.getState();
