import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { focusFrame } from '../../focus';
import type { ProgramListViewProps } from '../types';
import { createLook } from './looks';
import { timeText } from './time-scale';
import { useNow } from './use-now';

const { styles } = createLook(undefined, 'transparent');
// Seen from a sofa: the cards run off the screen, and come to rest clear of its sides.
const strip: CSSProperties = {
  display: 'flex',
  alignItems: 'flex-start',
  overflow: 'auto',
  scrollbarWidth: 'none',
  boxSizing: 'border-box',
  height: '100%',
  padding: '8px 96px',
  scrollPaddingInline: 96,
};
const card: CSSProperties = {
  ...styles.program,
  position: 'static',
  flex: 'none',
  height: undefined,
  padding: 24,
  borderRadius: 12,
};
const title: CSSProperties = { ...styles.title, fontFamily: 'system-ui, sans-serif', fontSize: 30 };
const time: CSSProperties = { ...styles.time, fontFamily: 'system-ui, sans-serif', fontSize: 24 };

/** The programmes of one channel side by side. */
export function ProgramListView(list: ProgramListViewProps) {
  const { data, spacing = 0, aspectRatio, numberOfCardsVisible, onItemPress, onFocused } = list;
  const now = useNow(list.refreshIntervalMs);
  const [focusedId, setFocusedId] = useState<string>();
  const liveCard = useRef<HTMLButtonElement>(null);
  const programs = data
    .map((program) => ({ program, start: Date.parse(program.start), end: Date.parse(program.end) }))
    .filter(({ end }) => list.showPastPrograms || !(end < now));
  const liveId = programs.find(({ start, end }) => start <= now && now <= end)?.program.id;
  useEffect(() => {
    if (list.autoScrollToLiveProgram && liveId) liveCard.current?.scrollIntoView({ inline: 'start', block: 'nearest' });
  }, [list.autoScrollToLiveProgram, liveId]);
  return (
    <View style={list.style}>
      <div style={{ ...strip, gap: spacing }}>
        {programs.map(({ program, start, end }) => {
          const isLive = program.id === liveId;
          return (
            <button
              key={`${program.id}-${program.raw.programIndex}`}
              ref={isLive ? liveCard : undefined}
              type="button"
              style={{
                ...card,
                width: `calc(${100 / numberOfCardsVisible}% - ${spacing}px)`,
                aspectRatio: 1 / aspectRatio,
                ...(isLive && { backgroundColor: styles.programOnAir.backgroundColor }),
                outline: 'none',
                ...(list.showFocusBorder && program.id === focusedId && focusFrame),
              }}
              onClick={() => onItemPress?.({ nativeEvent: { program: program.raw, isLive } })}
              onFocus={() => {
                setFocusedId(program.id);
                onFocused?.({ nativeEvent: { program: program.raw } });
              }}
              onBlur={() => setFocusedId(undefined)}
            >
              <div style={title}>{program.title}</div>
              <div style={time}>{`${timeText(start)} - ${timeText(end)}`}</div>
            </button>
          );
        })}
      </div>
    </View>
  );
}
