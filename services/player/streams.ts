import { randomUUID } from 'node:crypto';

interface Stream {
  id: string;
  /** The account, or the device of somebody who isn't signed in. */
  owner: string;
  device: string;
  contentId: string;
  /** When the player last said that it goes on. */
  seen: number;
}

/** Beats that a player may miss before its stream counts as over. */
const MISSED_BEATS = 2.5;

/**
 * Who watches what at this moment. A device has one stream: a new one takes the place of the last, so that changing
 * channels or reloading the page never locks anybody out.
 */
export class Streams {
  private readonly issued = new Map<string, Stream>();
  private playing: Stream[] = [];

  constructor(private readonly now: () => number) {}

  /** The streams that count now. */
  open(beatMs: number): Stream[] {
    this.playing = this.playing.filter(({ seen }) => seen > this.now() - MISSED_BEATS * beatMs);
    return this.playing;
  }

  /** The identifier of a new stream, or undefined when the owner's other devices leave no room for it. */
  start(stream: Pick<Stream, 'owner' | 'device' | 'contentId'>, limit: number, beatMs: number): string | undefined {
    const started = { ...stream, id: randomUUID(), seen: this.now() };
    if (!this.admit(started, limit, beatMs)) return undefined;
    this.issued.set(started.id, started);
    return started.id;
  }

  /** Goes on with a stream, also after a pause in which it was counted as over. False when there's no room any more. */
  keep(id: string, limit: number, beatMs: number): boolean {
    const stream = this.issued.get(id);
    if (!stream) return false;
    const current = this.open(beatMs).find((other) => this.sameDevice(other, stream));
    // The device plays something else by now; that one counts.
    if (current && current !== stream) return true;
    stream.seen = this.now();
    return Boolean(current) || this.admit(stream, limit, beatMs);
  }

  release(id: string) {
    this.playing = this.playing.filter((stream) => stream.id !== id);
  }

  private sameDevice = (one: Stream, other: Stream) => one.owner === other.owner && one.device === other.device;

  private admit(stream: Stream, limit: number, beatMs: number): boolean {
    const others = this.open(beatMs).filter((other) => !this.sameDevice(other, stream));
    if (others.filter(({ owner }) => owner === stream.owner).length >= limit) return false;
    this.playing = [...others, stream];
    return true;
  }
}
