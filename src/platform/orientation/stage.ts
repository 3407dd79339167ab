import { device } from '../device';
import { pageSize, pixelRatio } from '../host/browser/browser-window';

/**
 * The stage is the part of the browser's window that the application takes for its screen. While an orientation is
 * locked that the window doesn't have, the stage takes another shape: a landscape screen lies on its side in an upright
 * window, a phone's portrait screen stands as a column in a wide one. A television's is as wide as a television in every
 * window, and drawn larger or smaller as a whole. Page, sizes, positions and pointers then all speak of the stage, so
 * that nothing above needs to know.
 */
type Shape = 'portrait' | 'landscape' | 'television';
interface Size {
  width: number;
  height: number;
}

const PHONE: Size = { width: 412, height: 917 };
const TELEVISION: Size = { width: 1920, height: 1080 };
/** As wide as a small phone. */
const PHONE_MIN_WIDTH = 360;
/** No phone's screen is wider than this while it's upright. */
const PHONE_MAX_WIDTH = 600;

let wanted: Shape | undefined;

interface Stage extends Size {
  /** The page's distance from the window's left edge. */
  left: number;
  turned: boolean;
  /** The window's points for each of the stage's. */
  scale: number;
}
const stage = (): Stage => {
  const { width, height } = pageSize();
  if (wanted === 'television') {
    // Pages count on a television's height: in a lower window they stand in the middle. A point less is but rounded.
    const scale = Math.min(width / TELEVISION.width, (height + 1) / TELEVISION.height);
    return {
      width: TELEVISION.width,
      height: Math.max(Math.round(height / scale), TELEVISION.height),
      left: Math.round((width - TELEVISION.width * scale) / 2),
      turned: false,
      scale,
    };
  }
  const isWide = width > height;
  const fits = wanted === 'landscape' ? isWide : !isWide && (width <= PHONE_MAX_WIDTH || device.isTablet);
  if (!wanted || fits || device.fillsWindow) return { width, height, left: 0, turned: false, scale: 1 };
  if (wanted === 'landscape') return { width: height, height: width, left: 0, turned: true, scale: 1 };
  // Wider than high, it would pass for a screen that lies on its side.
  const narrowest = Math.min(PHONE_MIN_WIDTH, height);
  const column = Math.max(Math.round((height * PHONE.width) / PHONE.height), narrowest);
  return { width: column, height, left: Math.round((width - column) / 2), turned: false, scale: 1 };
};
export const stageSize = (): Size => stage();

const isWindow = ({ left, turned, scale }: Stage) => !turned && left === 0 && scale === 1;

/** From the window's coordinates to the stage's. */
const toStage = ({ left, turned, height, scale }: Stage, x: number, y: number) =>
  turned ? { x: y, y: height - x } : { x: (x - left) / scale, y: y / scale };

/** Browsers lay out in such parts of a point. What touches still does so after it was drawn smaller and measured. */
const LAYOUT_UNITS = 64;
const asLaidOut = (length: number) => Math.round(length * LAYOUT_UNITS) / LAYOUT_UNITS;

const rectOnStage = (rect: DOMRect): DOMRect => {
  const now = stage();
  if (isWindow(now)) return rect;
  const { x, y } = toStage(now, now.turned ? rect.right : rect.left, rect.top);
  const [width, height] = now.turned ? [rect.height, rect.width] : [rect.width / now.scale, rect.height / now.scale];
  return new DOMRect(asLaidOut(x), asLaidOut(y), asLaidOut(width), asLaidOut(height));
};

const POINTER_EVENTS = [
  ...['pointerdown', 'pointermove', 'pointerup', 'pointercancel', 'pointerover', 'pointerout'],
  ...['pointerenter', 'pointerleave', 'mousedown', 'mousemove', 'mouseup', 'mouseover', 'mouseout'],
  ...['click', 'contextmenu', 'touchstart', 'touchmove', 'touchend', 'touchcancel'],
];
const placed = new WeakSet<object>();
const placeOnStage = (now: Stage, point: MouseEvent | Touch) => {
  if (placed.has(point)) return;
  placed.add(point);
  const { x, y } = toStage(now, point.clientX, point.clientY);
  for (const [name, value] of Object.entries({ x, y, clientX: x, clientY: y, pageX: x, pageY: y })) {
    Object.defineProperty(point, name, { value, configurable: true });
  }
};
const onPointer = (event: Event) => {
  const now = stage();
  if (isWindow(now)) return;
  if ('touches' in event) {
    const { touches, changedTouches, targetTouches } = event as TouchEvent;
    for (const touch of [...touches, ...changedTouches, ...targetTouches]) placeOnStage(now, touch);
  } else placeOnStage(now, event as MouseEvent);
};

const drawStage = () => {
  const now = stage();
  const { width, height, left, turned, scale } = now;
  const { style, classList } = document.body;
  classList.toggle('is-turned', turned);
  const ground = `background: ${style.background}`; // the edition's
  if (isWindow(now)) {
    style.cssText = ground;
    return;
  }
  const move = turned ? `translateX(${height}px) rotate(90deg)` : `translateX(${left}px) scale(${scale})`;
  document.documentElement.style.overflow = 'hidden'; // else the body's own would count for the window, not for the stage
  // a transform also keeps the boxes inside that stand fixed to the window
  style.cssText = `overflow: hidden; position: absolute; top: 0; left: 0; width: ${width}px; height: ${height}px; transform-origin: 0 0; transform: ${move}; ${ground}`;
};

let installed = false;
const install = () => {
  if (installed) return;
  installed = true;
  const view = window.visualViewport;
  if (view) {
    Object.defineProperty(view, 'width', { get: () => stage().width / view.scale, configurable: true });
    Object.defineProperty(view, 'height', { get: () => stage().height / view.scale, configurable: true });
  }
  Object.defineProperty(window, 'innerWidth', { get: () => stage().width, configurable: true });
  Object.defineProperty(window, 'innerHeight', { get: () => stage().height, configurable: true });
  Object.defineProperty(window, 'devicePixelRatio', { get: () => pixelRatio() * stage().scale, configurable: true });
  for (const { prototype } of [Element, Range]) {
    const measured = prototype.getBoundingClientRect;
    prototype.getBoundingClientRect = function (this: Element & Range) {
      return rectOnStage(measured.call(this));
    };
  }
  for (const name of POINTER_EVENTS) window.addEventListener(name, onPointer, { capture: true, passive: true });
  window.addEventListener('resize', drawStage);
};

/** Gives the stage a shape, or with none the window's own. */
export const shapeStage = (shape: Shape | undefined) => {
  if (shape === wanted) return;
  const before = stageSize();
  wanted = shape;
  install();
  drawStage();
  const { width, height } = stageSize();
  if (width === before.width && height === before.height) return;
  window.dispatchEvent(new Event('resize'));
  window.visualViewport?.dispatchEvent(new Event('resize'));
};
