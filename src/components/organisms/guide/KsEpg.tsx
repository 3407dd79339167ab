import { memo, type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EpgChannel, ResourceRecord } from '../../../api';
import { GUIDE_VIEW, type GuideViewProps, type TimeBounds } from '../../../platform/guide';
import { dispatchViewCommand, nativeView } from '../../../platform/native';
import type { TimeSlotType } from '../../../types';
import { getAdaptedChannel, getCurrentLiveProgram, getProgramData, useUtils } from '../../../utils';
import { type EpgIcons, type EpgStrings, mapEpgDataToNative, transformEpgStyleToGridConfig } from '../../functions';
import { useTheme } from '../../theme';

const DEFAULT_LOGO_HEIGHT = 80;
const DEFAULT_LOGO_RATIO = '1x1';

export interface KsEpgHandle {
  scrollToCurrentTime: () => void;
}

export interface KsEpgProps {
  ref?: Ref<KsEpgHandle>;
  /** The channels of the shown day. */
  data: EpgChannel[];
  /** Those that a press on a channel is about: today's. */
  liveEpgData?: EpgChannel[];
  selectedChannelId?: string;
  onProgramPress?: (program: ResourceRecord, channel: EpgChannel) => void;
  /** Only for a channel that has something on air. */
  onChannelPress?: (channel: EpgChannel, program: ResourceRecord) => void;
  timeBounds?: TimeBounds;
  timeSlotWidth?: number;
  timeSlotType?: TimeSlotType;
  epgStrings?: EpgStrings;
  icons?: EpgIcons;
  autoScrollToCurrentTime?: boolean;
  initialScrollLeftPaddingOffset?: number;
  style?: StyleProp<ViewStyle>;
}

/** The programme guide: channels down the side, time across. */
export const KsEpg = memo(function KsEpg({
  ref,
  data,
  liveEpgData = data,
  selectedChannelId,
  onProgramPress,
  onChannelPress,
  timeBounds,
  timeSlotWidth,
  timeSlotType,
  epgStrings,
  icons,
  autoScrollToCurrentTime = true,
  initialScrollLeftPaddingOffset = 20,
  style,
}: KsEpgProps) {
  const theme = useTheme();
  const { imageURIPath } = useUtils();
  const [GuideView] = useState(() => nativeView(GUIDE_VIEW));
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    scrollToCurrentTime: () => {
      if (view.current) dispatchViewCommand(GUIDE_VIEW, view.current, 'scrollToCurrentTime');
    },
  }));

  const tokens = theme.organisms.epg;
  const gridConfig = useMemo(
    () => tokens && transformEpgStyleToGridConfig(tokens, theme, epgStrings, icons),
    [tokens, theme, epgStrings, icons],
  );
  const logoHeight = gridConfig?.height || DEFAULT_LOGO_HEIGHT;
  const logoRatio = gridConfig?.channelsStripeStyle.channelCardStyle.imageAspectRatio ?? DEFAULT_LOGO_RATIO;
  const rows = useMemo(
    () => mapEpgDataToNative(data, imageURIPath, logoHeight, logoRatio),
    [data, imageURIPath, logoHeight, logoRatio],
  );
  const props = useMemo(
    () => ({ data: rows, gridConfig, timeBounds, timeSlotWidth, timeSlotType }),
    [rows, gridConfig, timeBounds, timeSlotWidth, timeSlotType],
  );

  const pressProgram = useCallback<NonNullable<GuideViewProps['onProgramPress']>>(
    ({ nativeEvent }) => {
      const channel = getAdaptedChannel(nativeEvent.channel?.id, data);
      const program = nativeEvent.program && getProgramData(channel?.programs, nativeEvent.program);
      if (channel && program) onProgramPress?.(program, channel);
    },
    [data, onProgramPress],
  );
  const pressChannel = useCallback<NonNullable<GuideViewProps['onChannelPress']>>(
    ({ nativeEvent }) => {
      const channel = getAdaptedChannel(nativeEvent.channel?.id, liveEpgData);
      const program = getCurrentLiveProgram(channel);
      if (channel && program) onChannelPress?.(channel, program);
    },
    [liveEpgData, onChannelPress],
  );

  if (!GuideView || rows.length === 0) return null;
  return (
    <View style={[styles.fill, style]}>
      <GuideView
        ref={view}
        props={props}
        selectedChannelId={selectedChannelId}
        autoScrollToCurrentTime={autoScrollToCurrentTime}
        initialScrollLeftPaddingOffset={initialScrollLeftPaddingOffset}
        // the cards are translucent and need the page's colour behind them
        style={[styles.fill, { backgroundColor: theme.colors.background }]}
        onProgramPress={pressProgram}
        onChannelPress={pressChannel}
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
