import type { Keyframe } from '../contract/authorization';

const USUAL_INTERVAL_MS = 10_000;
const PREFIX = 'data:image/png;base64,';

const load = async (address: string) => {
  const sprite = new Image();
  sprite.crossOrigin = 'anonymous'; // else the page may not read its cells
  sprite.src = address;
  await sprite.decode();
  return sprite;
};

/** Small pictures along the film, cut from one sprite that is fetched when somebody first looks. */
export class Thumbnails {
  private sprite?: Promise<HTMLImageElement>;
  private readonly cells = new Map<number, string>();

  constructor(private readonly keyframe: Keyframe | undefined) {}

  /** The picture at a position as PNG in Base64, or "" where there is none. */
  async at(positionMs: number): Promise<string> {
    if (!this.keyframe) return '';
    const index = Math.floor(positionMs / (this.keyframe.intervalMs || USUAL_INTERVAL_MS));
    const known = this.cells.get(index);
    if (known !== undefined) return known;
    this.sprite ??= load(this.keyframe.name);
    try {
      const cell = this.cut(await this.sprite, this.keyframe, index);
      this.cells.set(index, cell);
      return cell;
    } catch {
      this.sprite = undefined; // the next look tries again
      return '';
    }
  }

  private cut(sprite: HTMLImageElement, { columns, width, height = (width * 9) / 16 }: Keyframe, index: number) {
    // The sprite may come in another size than was asked for.
    const cellWidth = sprite.naturalWidth / columns;
    const cellHeight = (cellWidth * height) / width;
    const top = Math.floor(index / columns) * cellHeight;
    if (index < 0 || top + cellHeight > sprite.naturalHeight + 1) return '';
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width, height });
    const left = (index % columns) * cellWidth;
    canvas.getContext('2d')?.drawImage(sprite, left, top, cellWidth, cellHeight, 0, 0, width, height);
    return canvas.toDataURL('image/png').slice(PREFIX.length);
  }
}
