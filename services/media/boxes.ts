// MP4 files are boxes within boxes: a length, a name of four letters, and the content.

export interface Mp4Box {
  name: string;
  content: Buffer;
  /** Where the box begins in what was read, and how long it is with its head. */
  start: number;
  size: number;
}

export function boxesIn(bytes: Buffer): Mp4Box[] {
  const found: Mp4Box[] = [];
  for (let start = 0; start < bytes.length; ) {
    const size = bytes.readUInt32BE(start);
    const name = bytes.toString('latin1', start + 4, start + 8);
    found.push({ name, content: bytes.subarray(start + 8, start + size), start, size });
    start += size;
  }
  return found;
}

/** The content of a box that lies within others. */
export function contentOf(bytes: Buffer, ...path: string[]): Buffer {
  return path.reduce((inside, name) => {
    const found = boxesIn(inside).find((box) => box.name === name);
    if (!found) throw new Error(`No ${name} in ${path.join('/')}`);
    return found.content;
  }, bytes);
}

export const numbers = (...values: number[]): Buffer => {
  const bytes = Buffer.alloc(values.length * 4);
  for (const [index, value] of values.entries()) bytes.writeUInt32BE(value >>> 0, index * 4);
  return bytes;
};

export const box = (name: string, ...parts: Buffer[]): Buffer => {
  const content = Buffer.concat(parts);
  return Buffer.concat([numbers(content.length + 8), Buffer.from(name, 'latin1'), content]);
};

/** The same boxes, except those for which the change gives another one. */
export const changed = (bytes: Buffer, change: (box: Mp4Box) => Buffer | undefined): Buffer =>
  Buffer.concat(boxesIn(bytes).map((old) => change(old) ?? box(old.name, old.content)));
