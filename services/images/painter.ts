import type { Look } from '../catalogue/types';
import { mix } from './color';
import { hash, type Random, randomFrom, wave } from './random';

export type Point = readonly [x: number, y: number];
/** A place along a gradient, its tone or colour, and how opaque it is. */
export type Stop = [at: number, color: number | string, opacity?: number];

export interface Frame {
  /** In art units: every picture is 1000 high, and as wide as its ratio makes it. */
  width: number;
  /** Where the subject stands. */
  x: number;
  y: number;
}

export const HEIGHT = 1000;

const round = (value: number) => Math.round(value * 10) / 10;

export const line = (...points: Point[]) => points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L');

/** A closed shape with soft corners through all its points. */
export function blob(tension: number, ...points: Point[]): string {
  const at = (index: number) => points[(index + points.length) % points.length];
  const parts = points.map((point, index) => {
    const [before, next, after] = [at(index - 1), at(index + 1), at(index + 2)];
    const controls = [
      point[0] + ((next[0] - before[0]) / 6) * tension,
      point[1] + ((next[1] - before[1]) / 6) * tension,
      next[0] - ((after[0] - point[0]) / 6) * tension,
      next[1] - ((after[1] - point[1]) / 6) * tension,
      ...next,
    ];
    return `C${controls.map(round).join(' ')}`;
  });
  return `M${points[0].map(round).join(' ')}${parts.join('')}Z`;
}

/** Collects the shapes of a picture. Tones run from 0, the look's shadow, over 0.5, its body, to 1, its light. */
export class Painter {
  readonly random: Random;
  readonly seed: number;
  private readonly definitions: string[] = [];
  private readonly shapes: string[] = [];
  private readonly tones = new Map<number, string>();

  constructor(
    readonly frame: Frame,
    readonly look: Look,
    readonly id: string,
  ) {
    this.seed = hash(id);
    this.random = randomFrom(this.seed);
  }

  get width() {
    return this.frame.width;
  }
  get x() {
    return this.frame.x;
  }
  get y() {
    return this.frame.y;
  }

  tone(at: number): string {
    const key = Math.round(at * 100);
    const known = this.tones.get(key);
    if (known) return known;
    const [dark, main, light] = this.look.colors;
    const color = at <= 0.5 ? mix(dark, main, Math.max(0, at * 2)) : mix(main, light, Math.min(1, at * 2 - 1));
    this.tones.set(key, color);
    return color;
  }

  color = (value: number | string) => (typeof value === 'number' ? this.tone(value) : value);

  private define(make: (id: string) => string) {
    const id = `d${this.definitions.length}`;
    this.definitions.push(make(id));
    return `url(#${id})`;
  }

  private stops = (stops: Stop[]) =>
    stops
      .map(([at, color, opacity]) => {
        const clear = opacity === undefined ? '' : ` stop-opacity="${round(opacity * 100) / 100}"`;
        return `<stop offset="${Math.round(at * 100) / 100}" stop-color="${this.color(color)}"${clear}/>`;
      })
      .join('');

  /** Runs from the top of a shape to its bottom. */
  linear(...stops: Stop[]) {
    return this.slanted([0, 1], ...stops);
  }

  slanted([x, y]: Point, ...stops: Stop[]) {
    return this.define((id) => `<linearGradient id="${id}" x2="${x}" y2="${y}">${this.stops(stops)}</linearGradient>`);
  }

  /** Runs from the middle of a shape outwards. */
  radial(...stops: Stop[]) {
    return this.define((id) => `<radialGradient id="${id}">${this.stops(stops)}</radialGradient>`);
  }

  /** A radial gradient around a point of the picture, whatever shape it fills. */
  around([x, y]: Point, radius: number, ...stops: Stop[]) {
    const place = `gradientUnits="userSpaceOnUse" cx="${round(x)}" cy="${round(y)}" r="${round(radius)}"`;
    return this.define((id) => `<radialGradient id="${id}" ${place}>${this.stops(stops)}</radialGradient>`);
  }

  clip(path: string) {
    return this.define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  }

  raw(markup: string) {
    this.shapes.push(markup);
  }

  path(d: string, fill: number | string, extra = '') {
    this.raw(`<path d="${d.startsWith('M') ? d : `M${d}Z`}" fill="${this.color(fill)}"${extra && ` ${extra}`}/>`);
  }

  stroke(d: string, color: number | string, width: number, extra = '') {
    const drawn = `stroke="${this.color(color)}" stroke-width="${round(width)}"`;
    this.raw(`<path d="${d.startsWith('M') ? d : `M${d}`}" fill="none" ${drawn}${extra && ` ${extra}`}/>`);
  }

  rect(x: number, y: number, width: number, height: number, fill: number | string, extra = '') {
    const place = `x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"`;
    this.raw(`<rect ${place} fill="${this.color(fill)}"${extra && ` ${extra}`}/>`);
  }

  circle(x: number, y: number, r: number, fill: number | string, extra = '') {
    this.raw(
      `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${this.color(fill)}"${extra && ` ${extra}`}/>`,
    );
  }

  ellipse(x: number, y: number, rx: number, ry: number, fill: number | string, extra = '') {
    const place = `cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}"`;
    this.raw(`<ellipse ${place} fill="${this.color(fill)}"${extra && ` ${extra}`}/>`);
  }

  group(extra: string, paint: () => void) {
    this.raw(`<g ${extra}>`);
    paint();
    this.raw('</g>');
  }

  fill(...stops: Stop[]) {
    this.rect(0, 0, this.width, HEIGHT, this.linear(...stops));
  }

  fillSlanted(direction: Point, ...stops: Stop[]) {
    this.rect(0, 0, this.width, HEIGHT, this.slanted(direction, ...stops));
  }

  /** Light around a point, fading out. */
  glow(x: number, y: number, r: number, color: number | string, opacity = 1) {
    const stops: Stop[] = [
      [0, color, opacity],
      [0.25, color, opacity * 0.55],
      [0.55, color, opacity * 0.16],
      [1, color, 0],
    ];
    this.circle(x, y, r, this.radial(...stops));
  }

  /** A band of haze, densest in its middle. */
  mist(y: number, height: number, color: number | string, opacity = 0.6) {
    const stops: Stop[] = [
      [0, color, 0],
      [0.5, color, opacity],
      [1, color, 0],
    ];
    this.rect(0, y - height / 2, this.width, height, this.linear(...stops));
  }

  /** The heights of a skyline of land around `y`, the same around the subject in every format. */
  land(index: number, y: number, height: number, length = 400, octaves = 5): (x: number) => number {
    const bumps = wave(this.seed + index * 131, octaves);
    return (x) => y - height * bumps((x - this.x) / length);
  }

  /** Everything below a line of heights. */
  ground(heightAt: (x: number) => number, fill: number | string, step = 14) {
    const points: Point[] = [];
    for (let x = -step; x <= this.width + step; x += step) points.push([x, heightAt(x)]);
    this.path(line(...points, [this.width + step, HEIGHT + 5], [-step, HEIGHT + 5]), fill);
  }

  /** Calls back for places over the whole width that keep their distance from the subject in every format. */
  along(step: number, paint: (x: number, random: Random, index: number) => void) {
    for (let index = Math.ceil(-this.x / step) - 1; index * step < this.width - this.x + step; index++) {
      paint(this.x + index * step, randomFrom(this.seed + index * 7907 + step * 31), index);
    }
  }

  /** `from` leaves out so much of the top and adds shadow below instead, for texts that cover the lower half. */
  svg(width: number, height: number, from = 0): string {
    if (from > 0) {
      this.rect(0, HEIGHT - 2, this.width, from + 2, 0);
      this.rect(0, HEIGHT - 260, this.width, 260, this.linear([0, 0, 0], [1, 0, 1]));
    }
    const size = `width="${width}" height="${height}" viewBox="0 ${from} ${round(this.width)} ${HEIGHT}"`;
    const definitions = this.definitions.length > 0 ? `<defs>${this.definitions.join('')}</defs>` : '';
    return `<svg xmlns="http://www.w3.org/2000/svg" ${size} preserveAspectRatio="xMidYMid slice">${definitions}${this.shapes.join('')}</svg>`;
  }
}
