import type { StyleProp, ViewStyle } from 'react-native';

// What crosses to the native views of the programme guide. Every value is resolved: they know neither themes nor content
// records.

type Weight = string | number;

export interface ChannelCardStyle {
  backgroundColor?: string;
  borderRadius?: number;
  /** "85x64" */
  aspectRatio: string;
  imageAspectRatio: string;
  imageWidth?: number;
  /** Top, right, bottom and left. */
  padding?: (number | undefined)[];
}

export interface SelectedChannelIndicatorStyle {
  backgroundColor?: string;
  borderRadius?: number;
  width?: number;
}

export interface ChannelsStripeStyle {
  backgroundColor?: string;
  showChannelLogo?: boolean;
  channelCardStyle: ChannelCardStyle;
  selectedChannelIndicatorStyle: SelectedChannelIndicatorStyle;
}

/** A vector animation: its document as text. */
export interface LiveProgramIcon {
  lottie: string;
  type: 'lottie';
}

export interface ProgramCardStyle {
  backgroundColor?: string;
  /** Of a programme that is on air. */
  activeBackgroundColor?: string;
  borderRadius?: number;
  titleColor?: string;
  titleFontSize?: number;
  titleFontWeight?: Weight;
  titleFontFamily?: string;
  titleLineHeight?: number;
  titleLetterSpacing?: number;
  timeColor?: string;
  timeFontSize?: number;
  timeFontWeight?: Weight;
  timeFontFamily?: string;
  timeLineHeight?: number;
  timeLetterSpacing?: number;
  liveProgramIcon?: LiveProgramIcon;
  liveProgramIconSize?: number;
  padding?: (number | undefined)[];
}

export interface HeaderCardStyle {
  backgroundColor?: string;
  borderRadius?: number;
  fontSize?: number;
  fontWeight?: Weight;
  fontFamily?: string;
  lineHeight?: number;
  letterSpacing?: number;
  color?: string;
  channelHeaderText?: string;
  padding?: (number | undefined)[];
}

export interface TimeIndicatorStyle {
  color?: string;
  width?: number;
  headSize?: number;
}

export interface ProgramStripeStyle {
  backgroundColor?: string;
  programCardStyle: ProgramCardStyle;
  headerCardStyle: HeaderCardStyle;
  timeIndicatorStyle: TimeIndicatorStyle;
}

/** The look of the guide grid. */
export interface EpgGridConfig {
  channelsStripeStyle: ChannelsStripeStyle;
  programStripeStyle: ProgramStripeStyle;
  pixelRatioPerMs?: number;
  /** Of a row. */
  height: number;
  horizontalGap?: number;
  verticalGap?: number;
  refreshTimeMs?: number;
  noProgramText?: string;
}

export interface NativeEpgProgram {
  id: string;
  title?: string;
  description?: string;
  seriesTitle?: string;
  /** ISO texts; empty when the time isn't known. */
  start: string;
  end: string;
  channelId?: string;
  rating?: unknown;
  duration?: number;
  programImage?: readonly object[];
  seasonNumber?: number;
  episodeNumber?: number;
  programType?: string;
  /** Comes back with a press. */
  raw: PressedProgram;
}

export interface PressedProgram {
  id: string;
  channelId?: string;
  /** The place in the list that the programme came from. */
  programIndex?: number;
}

export interface NativeEpgChannel {
  id: string;
  title: string;
  logo?: string;
  supportedChannelImageAspectRatios?: string[];
  programs: NativeEpgProgram[];
  raw: { id: string };
}

/** Of dates or date texts; empty texts for a span that isn't known. */
export interface TimeBounds {
  startDate: string;
  endDate: string;
}

interface NativeEvent<Payload> {
  nativeEvent: Payload;
}

/** The grid "EPGView": channels down the side, time across. It answers the command "scrollToCurrentTime". */
export interface GuideViewProps {
  props: {
    data: NativeEpgChannel[];
    gridConfig?: EpgGridConfig;
    timeBounds?: TimeBounds;
    timeSlotWidth?: number;
    /** "half_hour" */
    timeSlotType?: string;
  };
  selectedChannelId?: string;
  autoScrollToCurrentTime?: boolean;
  /** How far from the left edge the present moment is at first. */
  initialScrollLeftPaddingOffset?: number;
  style?: StyleProp<ViewStyle>;
  onProgramPress?: (event: NativeEvent<{ channel?: { id: string }; program?: PressedProgram }>) => void;
  onChannelPress?: (event: NativeEvent<{ channel?: { id: string } }>) => void;
}

/** The strip "EPGProgramListView": the programmes of one channel. */
export interface ProgramListViewProps {
  data: NativeEpgProgram[];
  spacing?: number;
  /** The height of a card divided by its width. */
  aspectRatio: number;
  numberOfCardsVisible: number;
  autoScrollToLiveProgram: boolean;
  showPastPrograms: boolean;
  showFocusBorder: boolean;
  refreshIntervalMs: number;
  style?: StyleProp<ViewStyle>;
  onItemPress?: (event: NativeEvent<{ program: PressedProgram; isLive: boolean }>) => void;
  onFocused?: (event: NativeEvent<{ program: PressedProgram }>) => void;
}
