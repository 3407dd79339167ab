import { memo, useMemo } from 'react';
import type { NativeEpgChannel } from '../types';
import { type Cell, cellsOf } from './cells';
import { LiveSign } from './LiveSign';
import type { GuideLook } from './looks';
import { type TimeScale, timeText } from './time-scale';

interface CellProps {
  cell: Cell;
  look: GuideLook;
  isOnAir: boolean;
  emptyText?: string;
}

const GuideCell = memo(function GuideCell({ cell, look, isOnAir, emptyText }: CellProps) {
  const { styles, card, channelWidth, gapX } = look;
  const { program, start, end, x, width } = cell;
  const place = { left: channelWidth + x, width: Math.max(width - gapX, 0) };
  if (!program) {
    return (
      <div style={{ ...styles.noProgram, ...place }}>
        <div style={styles.words}>
          <div style={styles.time}>{emptyText}</div>
        </div>
      </div>
    );
  }
  return (
    <button
      type="button"
      data-program={program.raw.programIndex}
      style={{ ...(isOnAir ? styles.programOnAir : styles.program), ...place }}
    >
      <div style={styles.words}>
        <div style={styles.title}>{program.title}</div>
        <div style={styles.timeLine}>
          {isOnAir && card.liveProgramIcon && <LiveSign icon={card.liveProgramIcon} size={card.liveProgramIconSize} />}
          <div style={styles.time}>{`${timeText(start)} - ${timeText(end)}`}</div>
        </div>
      </div>
    </button>
  );
});

interface RowProps {
  channel: NativeEpgChannel;
  scale: TimeScale;
  look: GuideLook;
  top: number;
  /** The part of the row that's drawn. */
  left: number;
  right: number;
  now: number;
  isSelected: boolean;
  showLogo?: boolean;
  emptyText?: string;
}

/** A channel, which stays at the side, and its programmes. */
export const GuideRow = memo(function GuideRow({ channel, scale, look, top, left, right, now, ...row }: RowProps) {
  const { isSelected, showLogo = true, emptyText } = row;
  const { styles, channelWidth } = look;
  const cells = useMemo(() => cellsOf(channel, scale), [channel, scale]);
  return (
    <div data-channel={channel.id} style={{ ...styles.row, top, width: channelWidth + scale.width }}>
      <div style={styles.channel}>
        <button type="button" aria-label={channel.title} aria-pressed={isSelected} style={styles.channelCard}>
          {showLogo && channel.logo ? (
            <img src={channel.logo} alt="" draggable={false} style={styles.logo} />
          ) : (
            <div style={styles.time}>{channel.title}</div>
          )}
          {isSelected && <div style={styles.indicator} />}
        </button>
      </div>
      {cells
        .filter(({ x, width }) => x < right && x + width > left)
        .map((cell) => (
          <GuideCell
            key={cell.key}
            cell={cell}
            look={look}
            isOnAir={cell.start <= now && now < cell.end}
            emptyText={emptyText}
          />
        ))}
    </div>
  );
});
