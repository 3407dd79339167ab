import { useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import type { ScreenProps } from '../../application';
import { AppBackground, LoadingSpinner, MainScreenHeader, usePageName } from '../../application';
import { type KsEpgProps, Text, themedStyles, useTheme } from '../../components';
import { useEpg } from '../../live';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { whileHidden } from '../../platform/out-of-reach';
import { PlayerWidgets } from '../../player';
import { useAppDispatch, useAppSelector } from '../../store';
import { TimeSlotType } from '../../types';
import { DateRow } from './DateRow';
import { useAutoSelectTodayDate, useInitialNowPlayingResource } from './guide-selection';
import { liveProgramIcon } from './live-sign';
import { PlayerPlaceholder } from './PlayerPlaceholder';
import { PortraitPlayer } from './PortraitPlayer';
import { switchChannel } from './switch-channel';
import { useGuideAtNow } from './use-guide-at-now';
import { ROUTE_NAMES, usePersistentPlayer } from './use-persistent-player';

const NOW_OFFSET = 80;
/** Room for the days, the hours and a channel or two. */
const LEAST_GUIDE = 170;
const ICONS = { liveProgramIcon };

/** Live television: what is on above, and the guide below. */
export function ChannelsScreen({ navigation }: ScreenProps<'Channels'>) {
  const text = useText();
  const styles = useStyles();
  const { scale, selectDeviceType } = useTheme();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  usePageName(text('home.channels'));
  const { data, liveData, loading, selectedChannelId, selectedDate, epgDates } = useAppSelector(({ epg }) => epg);
  const nowPlayingResource = useAppSelector(({ resources }) => resources.nowPlayingResource);
  const isGuideCovered = useAppSelector(({ browse }) => browse.isPlayerFullscreen);

  useEpg();
  useAutoSelectTodayDate({ dispatch, epgDates, selectedEpgDate: selectedDate });
  useInitialNowPlayingResource({ dispatch, isFocused, liveData, nowPlayingResource, selectedChannelId });
  const { guide, showNow } = useGuideAtNow();
  const player = usePersistentPlayer({ dispatch, navigation, nowPlayingResource, isFocused, onVisit: showNow });
  const { getMutedOnStartForResourceChange, markNavigatingToProgramDetails, disposePlayerAndResetState } = player;

  const pressProgram = useCallback<NonNullable<KsEpgProps['onProgramPress']>>(
    (resource, channel) => {
      void KsAnalyticsInstance.setAttributesGroup('resource', resource);
      void KsAnalyticsInstance.reportEvent('EPG_ITEM_CLICK');
      markNavigatingToProgramDetails();
      const onBeforeNavigateToDetails = disposePlayerAndResetState;
      navigationSDK.navigate(ROUTE_NAMES.PROGRAM_DETAILS, { resource, channel, onBeforeNavigateToDetails });
    },
    [markNavigatingToProgramDetails, disposePlayerAndResetState],
  );
  const pressChannel = useCallback<NonNullable<KsEpgProps['onChannelPress']>>(
    ({ id }) => void switchChannel(id, getMutedOnStartForResourceChange()),
    [getMutedOnStartForResourceChange],
  );
  const epgStrings = useMemo(
    () => ({ channelHeaderText: text('epg.channelHeaderText'), noProgramText: text('epg.noProgramText') }),
    [text],
  );

  const drawGuide = () => {
    if (loading) return <LoadingSpinner isLoading backgroundColor="transparent" />;
    if (data.length === 0) {
      return (
        <View style={styles.message}>
          <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {text('common.noContentAvailable')}
          </Text>
        </View>
      );
    }
    return (
      <PlayerWidgets.EPGWrapper
        ref={guide}
        data={data}
        liveEpgData={liveData}
        style={styles.grid}
        selectedChannelId={selectedChannelId}
        onProgramPress={pressProgram}
        onChannelPress={pressChannel}
        epgStrings={epgStrings}
        timeSlotWidth={selectDeviceType({ Medium: 180, Large: 180 }, 160)}
        timeSlotType={TimeSlotType.HALF_HOUR}
        timeBounds={selectedDate}
        icons={ICONS}
        initialScrollLeftPaddingOffset={scale(NOW_OFFSET)}
      />
    );
  };
  return (
    <AppBackground variant="image" isSafeArea={false}>
      <MainScreenHeader backgroundColor="pageHeaderBackground" showAirPlay />
      {player.shouldShowPlayer ? (
        <PortraitPlayer
          resource={nowPlayingResource}
          muteAudioOnStart
          playerRef={player.playerRef}
          playbackAction={player.playbackAction}
          playbackSource="epg"
          autoPreview={false}
        />
      ) : (
        <PlayerPlaceholder />
      )}
      <View {...whileHidden(isGuideCovered)} style={[styles.guide, styles.least]}>
        <DateRow />
        <View style={styles.guide}>{drawGuide()}</View>
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, spacings }) => ({
  guide: { flex: 1 },
  least: { minHeight: scale(LEAST_GUIDE) },
  grid: { marginStart: spacings.xs },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
