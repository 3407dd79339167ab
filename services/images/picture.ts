import { avatar, channelMark } from './brands';
import { type Box, letter } from './lettering/lettering';
import { type Frame, HEIGHT, Painter } from './painter';
import { scenes } from './scenes';
import { clubNames } from './scenes/versus';
import type { Subject } from './subjects';

export interface PictureSize {
  width: number;
  height: number;
}

/** Kinds without a background: what is laid over other pictures. */
const LETTERING = [3, 4, 5, 12, 13];
const LOGO_KIND = 3;
/** A collection's logo fills its round card, which has the name below. */
export const hasBackground = ({ isCollection }: Subject, kind: number) =>
  !LETTERING.includes(kind) || (!!isCollection && kind === LOGO_KIND);

/** Kinds over which clients lay texts of their own. */
const BACKGROUNDS = [2, 6];
const POSTER_KIND = 0;
/** No card is as wide as this: such a poster stands behind a whole page, whose texts name its subject. */
const PAGE_WIDTH = 1400;
const isBehindTexts = (kind: number, { width }: PictureSize) =>
  BACKGROUNDS.includes(kind) || (kind === POSTER_KIND && width >= PAGE_WIDTH);

/** Shows the name whatever it is of: for cards without any text. */
const NAMED_KIND = 1;

const SMALLEST_WITH_MAKER = 260;

/** Subjects stand in the middle of high and square pictures, and beside the text in wide ones. */
function frameOf(ratio: number, isBackground: boolean): Frame {
  const width = HEIGHT * ratio;
  if (ratio < 1.25) return { width, x: width / 2, y: isBackground ? 410 : 370 };
  return { width, x: width * 0.68, y: 420 };
}

/**
 * Where a title stands: above the lower corners, in which cards show their tags, running times and ranks, and in wide
 * pictures below the upper one that marks what has to be bought.
 */
function titleBox(width: number, ratio: number, hasCorner?: boolean): Box {
  if (ratio < 0.85) return { x: width * 0.09, bottom: 710, width: width * 0.82, height: 320, align: 'center' };
  // Round frames cut the corners off.
  if (ratio < 1.25) return { x: width * 0.14, bottom: 760, width: width * 0.72, height: 280, align: 'center' };
  return { x: 84, bottom: 610, width: Math.min(width * 0.47, 860), height: hasCorner ? 250 : 400, align: 'left' };
}

const PART_SIZE = 58;

/** A title laid over its scene, on a shadow that keeps it readable. */
function drawTitle(p: Painter, { title, face, maker, part, hasCorner }: Subject, ratio: number, pixels: number) {
  const whole = titleBox(p.width, ratio, hasCorner);
  const below = part ? letter(part, 'plain', { ...whole, height: PART_SIZE }, PART_SIZE) : undefined;
  const box = below ? { ...whole, bottom: below.top - PART_SIZE, height: whole.height - 2 * PART_SIZE } : whole;
  const { d, top } = letter(title, face, box, 230);
  if (box.align === 'left') {
    const shadow = p.slanted([1, 0], [0, 0, 0.78], [0.3, 0, 0.62], [0.6, 0, 0.28], [0.8, 0, 0.09], [1, 0, 0]);
    p.rect(0, 0, p.width * 0.68, HEIGHT, shadow);
    p.rect(0, 640, p.width, 360, p.linear([0, 0, 0], [1, 0, 0.6]));
  } else {
    p.rect(0, top - 220, p.width, HEIGHT - top + 220, p.linear([0, 0, 0], [0.42, 0, 0.6], [1, 0, 0.9]));
  }
  p.path(d, '#000000', 'opacity=".35" transform="translate(3 7)"');
  p.path(d, p.linear([0, '#ffffff'], [1, p.tone(0.97)]));
  if (below) p.path(below.d, '#ffffff');
  if (maker && pixels >= SMALLEST_WITH_MAKER) {
    const size = ratio < 1.25 ? 13 : 17;
    const line = letter(maker, 'small', { ...box, bottom: top - size * 2.6, height: size }, size);
    p.path(line.d, '#ffffff', 'opacity=".85"');
  }
}

/** The kind of pictures that stand at the left side of wide heroes. */
const TITLE_KIND = 12;

const FULL = (width: number) => ({ x: width * 0.02, width: width * 0.96, height: 860 });
/** Square ones stand in round frames too, which cut the corners off. */
const ROUND = (width: number) => ({ x: width * 0.14, width: width * 0.72, height: 540 });

function drawLettering(p: Painter, { title, face, kind }: Subject, align: Box['align']) {
  if (kind === 'channel') return channelMark(p, title, p.width * 0.04, HEIGHT / 2, p.width * 0.92);
  const box: Box = { ...(p.width === HEIGHT ? ROUND : FULL)(p.width), bottom: 930, align };
  const { d, top } = letter(title, face, box);
  p.group(`transform="translate(0 ${((HEIGHT - 930 - top) / 2).toFixed(0)})"`, () => {
    p.path(d, '#000000', 'opacity=".3" transform="translate(6 14)"');
    p.path(d, '#ffffff');
  });
}

/** Round cards of collections have the name below, wide ones have none. */
const isNamed = ({ kind, isCollection, isWrittenOver }: Subject, pictureKind: number, ratio: number) =>
  pictureKind === NAMED_KIND || kind === 'title' || (isCollection && !isWrittenOver && ratio > 1.25);

function drawScene(p: Painter, subject: Subject, pictureKind: number, size: PictureSize) {
  const { kind, title, look } = subject;
  if (kind === 'avatar') return avatar(p, title);
  scenes[look.motif](p, title);
  if (!isBehindTexts(pictureKind, size)) {
    const { width, height } = size;
    const hasName = isNamed(subject, pictureKind, width / height);
    if (subject.isWrittenOver && !hasName) p.rect(0, 0, p.width, HEIGHT, '#000000', 'opacity=".42"');
    if (look.motif === 'versus') clubNames(p, title);
    else if (hasName && kind !== 'channel') drawTitle(p, subject, width / height, width);
    else if (kind === 'channel') {
      p.rect(0, 0, p.width, HEIGHT, 0, 'opacity=".55"');
      channelMark(p, title, p.width * 0.14, HEIGHT / 2, p.width * 0.72);
    }
  }
}

export function drawPicture(subject: Subject, kind: number, size: PictureSize): string {
  const isBackground = isBehindTexts(kind, size);
  const frame = frameOf(size.width / size.height, isBackground);
  if (!isBackground && subject.look.motif === 'versus') frame.x = frame.width / 2;
  const painter = new Painter(frame, subject.look, subject.id);
  if (hasBackground(subject, kind)) drawScene(painter, subject, kind, size);
  else drawLettering(painter, subject, kind === TITLE_KIND ? 'left' : 'center');
  const isHigh = size.width / size.height < 1.25;
  return painter.svg(size.width, size.height, isBackground && isHigh ? 130 : 0);
}
