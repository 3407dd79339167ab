import { type MouseEvent, type Ref, useCallback, useImperativeHandle, useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuideViewProps } from '../types';
import { GuideRow } from './GuideRow';
import { createLook } from './looks';
import { createTimeScale, timeText } from './time-scale';
import { useMountedArea } from './use-mounted-area';
import { useNow } from './use-now';

const DEFAULT_BACKGROUND = '#000000';

interface GuideHandle {
  scrollToCurrentTime: () => void;
}

/**
 * The programme guide. The page's own scrolling moves it in both directions, beside the script's work: the hours and the
 * channels are parts of the same box that stay at its edges.
 */
export function GuideView({
  ref,
  props: grid,
  selectedChannelId,
  autoScrollToCurrentTime = true,
  initialScrollLeftPaddingOffset = 20,
  style,
  onProgramPress,
  onChannelPress,
}: GuideViewProps & { ref?: Ref<GuideHandle> }) {
  const { data, gridConfig, timeBounds, timeSlotWidth, timeSlotType } = grid;
  const { startDate = '', endDate = '' } = timeBounds ?? {};
  const scale = useMemo(
    () => createTimeScale({ data, gridConfig, timeBounds: { startDate, endDate }, timeSlotWidth, timeSlotType }),
    [data, gridConfig, startDate, endDate, timeSlotWidth, timeSlotType],
  );
  const background = String(StyleSheet.flatten(style)?.backgroundColor ?? DEFAULT_BACKGROUND);
  const look = useMemo(() => createLook(gridConfig, background), [gridConfig, background]);
  const now = useNow(gridConfig?.refreshTimeMs);
  const { styles, rowHeight, channelWidth, gapX } = look;

  const scroller = useRef<HTMLDivElement>(null);
  const { area, follow } = useMountedArea(scroller);

  const scrollToNow = useCallback(
    (behavior?: ScrollBehavior) => {
      const time = Date.now();
      const isShown = time >= scale.from && time <= scale.to;
      const left = isShown ? Math.max(scale.xOf(time) - initialScrollLeftPaddingOffset, 0) : 0;
      scroller.current?.scrollTo({ left, behavior });
    },
    [scale, initialScrollLeftPaddingOffset],
  );
  // On another device's screen the hours have another width. The time at the edge stays.
  const slotsAhead = useRef(0);
  const keepTime = () => {
    slotsAhead.current = (scroller.current?.scrollLeft ?? 0) / scale.slotWidth;
    follow();
  };
  useLayoutEffect(() => {
    if (scroller.current) scroller.current.scrollLeft = slotsAhead.current * scale.slotWidth;
  }, [scale.slotWidth]);
  useImperativeHandle(ref, () => ({ scrollToCurrentTime: () => scrollToNow('smooth') }), [scrollToNow]);
  useLayoutEffect(() => {
    if (autoScrollToCurrentTime) scrollToNow();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- each day begins there; new programmes leave it where it is
  }, [scale.from, autoScrollToCurrentTime]);

  const press = ({ target }: MouseEvent) => {
    const button = (target as Element).closest('button');
    const row = button?.closest<HTMLElement>('[data-channel]');
    const channel = data.find(({ id }) => id === row?.dataset.channel);
    if (!button || !channel) return;
    const { program: index } = button.dataset;
    if (index === undefined) onChannelPress?.({ nativeEvent: { channel: channel.raw } });
    else onProgramPress?.({ nativeEvent: { channel: channel.raw, program: channel.programs[Number(index)]?.raw } });
  };

  const firstRow = Math.max(Math.floor(area.top / rowHeight), 0);
  const rows = data.slice(firstRow, Math.ceil(area.bottom / rowHeight));
  const isToday = now >= scale.from && now <= scale.to;
  const nowX = channelWidth + scale.xOf(now);
  const width = channelWidth + scale.width;
  return (
    <View style={style}>
      <div ref={scroller} onScroll={keepTime} onClick={press} style={styles.scroller}>
        <div style={{ ...styles.hours, width }}>
          <div style={styles.corner}>
            <div style={styles.hourCard}>
              {gridConfig?.programStripeStyle.headerCardStyle.channelHeaderText ?? '\u00a0'}
            </div>
          </div>
          {scale.slots.map((slot) => (
            <div key={slot} style={{ ...styles.hourCard, width: scale.slotWidth - gapX }}>
              <span style={styles.hourText}>{timeText(slot)}</span>
            </div>
          ))}
          {isToday && <div style={{ ...styles.nowHead, left: nowX }} />}
        </div>
        <div style={{ position: 'relative', width, height: data.length * rowHeight }}>
          {rows.map((channel, index) => (
            <GuideRow
              key={channel.id}
              channel={channel}
              scale={scale}
              look={look}
              top={(firstRow + index) * rowHeight}
              left={area.left}
              right={area.right}
              now={now}
              isSelected={channel.id === selectedChannelId}
              showLogo={gridConfig?.channelsStripeStyle.showChannelLogo}
              emptyText={gridConfig?.noProgramText}
            />
          ))}
          {isToday && <div style={{ ...styles.nowLine, left: nowX }} />}
        </div>
      </div>
    </View>
  );
}
