import type { CSSProperties } from 'react';
import { fontStack } from '../../fonts';
import type { EpgGridConfig, HeaderCardStyle, ProgramCardStyle } from '../types';

const DEFAULT_ROW_HEIGHT = 80;
const DEFAULT_GAP = 2;
const DEFAULT_CHANNEL_RATIO = 1;
const DEFAULT_HEAD_SIZE = 8;
const DEFAULT_INDICATOR_WIDTH = 4;

const CARD: ProgramCardStyle = {
  backgroundColor: '#ffffff1a',
  activeBackgroundColor: '#ffffff33',
  titleColor: '#ffffff',
  titleFontSize: 14,
  timeColor: '#cccccc',
  timeFontSize: 12,
  padding: [8, 12, 8, 12],
};
const HEADER: HeaderCardStyle = {
  backgroundColor: CARD.backgroundColor,
  color: CARD.titleColor,
  fontSize: 12,
  padding: [6, 12, 6, 12],
};

/** "85x64" */
const readRatio = (text = ''): number | undefined => {
  const [width, height] = text.split('x').map(Number);
  return width > 0 && height > 0 ? width / height : undefined;
};

const paddingOf = (sides: readonly (number | undefined)[] = []) => sides.map((side = 0) => `${side}px`).join(' ');

const LINE: CSSProperties = { minWidth: 0, overflow: 'clip', textOverflow: 'ellipsis', whiteSpace: 'nowrap' };

type Font = Pick<HeaderCardStyle, 'color' | 'fontSize' | 'fontWeight' | 'fontFamily' | 'lineHeight' | 'letterSpacing'>;

const lineOf = ({ color, fontSize, fontWeight, fontFamily, lineHeight, letterSpacing }: Font): CSSProperties => ({
  ...LINE,
  color,
  fontSize,
  fontWeight,
  fontFamily: fontStack(fontFamily ?? 'sans-serif'),
  lineHeight: lineHeight && `${lineHeight}px`,
  letterSpacing,
});

/** A button of the page without its own looks. */
const BARE: CSSProperties = { display: 'block', border: 0, textAlign: 'start', cursor: 'pointer' };

/** Measures and styles of one look. What the configuration leaves open gets a plain one. */
export function createLook(config: EpgGridConfig | undefined, backgroundColor: string) {
  const height = config?.height || DEFAULT_ROW_HEIGHT;
  const gapX = config?.horizontalGap ?? DEFAULT_GAP;
  const gapY = config?.verticalGap ?? DEFAULT_GAP;
  const channels = config?.channelsStripeStyle;
  const programs = config?.programStripeStyle;
  const channelCard = channels?.channelCardStyle;
  const card = programs?.programCardStyle ?? CARD;
  const header = programs?.headerCardStyle ?? HEADER;
  const now = programs?.timeIndicatorStyle;
  const indicator = channels?.selectedChannelIndicatorStyle;
  const cardWidth = Math.round(height * (readRatio(channelCard?.aspectRatio) ?? DEFAULT_CHANNEL_RATIO));
  const channelWidth = cardWidth + gapX;
  const headSize = now?.headSize ?? DEFAULT_HEAD_SIZE;
  const lineWidth = now?.width || 1;

  const programCard: CSSProperties = {
    ...BARE,
    boxSizing: 'border-box',
    position: 'absolute',
    top: 0,
    height,
    padding: 0,
    // a card that the keyboard comes to doesn't stop below what stays in place
    scrollMarginTop: height,
    scrollMarginLeft: channelWidth,
    // hides what's too long without being a scrolling box, in which nothing would stay in sight
    overflow: 'clip',
    backgroundColor: card.backgroundColor,
    borderRadius: card.borderRadius,
  };
  const styles = {
    scroller: {
      position: 'absolute',
      inset: 0,
      overflow: 'auto',
      scrollbarWidth: 'none',
      backgroundColor,
    },
    // Cards pass below what stays in place, and are translucent themselves: each strip needs a ground of its own.
    hours: { position: 'sticky', top: 0, zIndex: 3, display: 'flex', backgroundColor },
    corner: { position: 'sticky', left: 0, zIndex: 1, flex: 'none', width: channelWidth, backgroundColor },
    hourCard: {
      ...lineOf(header),
      boxSizing: 'border-box',
      flex: 'none',
      marginRight: gapX,
      marginBottom: gapY,
      backgroundColor: header.backgroundColor,
      borderRadius: header.borderRadius,
      padding: paddingOf(header.padding),
    },
    // the present hour stays readable while any of it is in sight
    hourText: { position: 'sticky', left: channelWidth + (header.padding?.[3] ?? 0), display: 'inline-block' },
    row: { position: 'absolute', left: 0, height },
    channel: {
      position: 'sticky',
      left: 0,
      zIndex: 2,
      width: channelWidth,
      height: height + gapY,
      backgroundColor,
    },
    channelCard: {
      ...BARE,
      boxSizing: 'border-box',
      position: 'relative',
      width: cardWidth,
      height,
      overflow: 'hidden',
      backgroundColor: channelCard?.backgroundColor ?? CARD.backgroundColor,
      borderRadius: channelCard?.borderRadius,
      padding: paddingOf(channelCard?.padding),
    },
    logo: {
      display: 'block',
      width: '100%',
      maxWidth: channelCard?.imageWidth,
      aspectRatio: readRatio(channelCard?.imageAspectRatio) ?? 1,
      objectFit: 'contain',
    },
    indicator: {
      position: 'absolute',
      left: 0,
      top: 0,
      bottom: 0,
      width: indicator?.width ?? DEFAULT_INDICATOR_WIDTH,
      backgroundColor: indicator?.backgroundColor ?? card.titleColor,
      borderRadius: indicator?.borderRadius,
    },
    program: programCard,
    programOnAir: { ...programCard, backgroundColor: card.activeBackgroundColor },
    noProgram: { ...programCard, cursor: undefined },
    // The words of a long programme stay in sight while any of it is.
    words: {
      boxSizing: 'border-box',
      position: 'sticky',
      left: channelWidth,
      display: 'flex',
      flexDirection: 'column',
      justifyContent: 'center',
      width: 'fit-content',
      maxWidth: '100%',
      height: '100%',
      padding: paddingOf(card.padding),
    },
    title: lineOf({
      color: card.titleColor,
      fontSize: card.titleFontSize,
      fontWeight: card.titleFontWeight,
      fontFamily: card.titleFontFamily,
      lineHeight: card.titleLineHeight,
      letterSpacing: card.titleLetterSpacing,
    }),
    timeLine: { display: 'flex', alignItems: 'center', gap: 4 },
    time: lineOf({
      color: card.timeColor,
      fontSize: card.timeFontSize,
      fontWeight: card.timeFontWeight,
      fontFamily: card.timeFontFamily,
      lineHeight: card.timeLineHeight,
      letterSpacing: card.timeLetterSpacing,
    }),
    nowLine: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      zIndex: 1,
      width: lineWidth,
      marginLeft: -lineWidth / 2,
      backgroundColor: now?.color ?? card.titleColor,
      pointerEvents: 'none',
    },
    nowHead: {
      position: 'absolute',
      bottom: 0,
      width: headSize,
      height: headSize,
      marginLeft: -headSize / 2,
      borderRadius: headSize / 2,
      backgroundColor: now?.color ?? card.titleColor,
    },
  } as const satisfies Record<string, CSSProperties>;
  return { styles, card, gapX, channelWidth, rowHeight: height + gapY };
}
export type GuideLook = ReturnType<typeof createLook>;
