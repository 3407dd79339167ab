import { device } from '../device';
import { pageSize } from '../host/browser/browser-window';

/**
 * The stage is the part of the browser's window that the application takes for its screen. While an orientation is
 * locked that the window doesn't have, the stage takes another shape: a landscape screen lies on its side in an upright
 * window, a portrait screen stands as a column in a wide one. Page, sizes, positions and pointers then all speak of the
 * stage, so that nothing above needs to know.
 */
type Shape = 'portrait' | 'landscape';
interface Size {
  width: number;
  height: number;
}

const PHONE: Size = { width: 412, height: 917 };
const TABLET: Size = { width: 834, height: 1194 };
/** A narrower screen would count as a phone's. */
const TABLET_MIN_WIDTH = 600;

let wanted: Shape | undefined;

interface Stage extends Size {
  /** The page's distance from the window's left edge. */
  left: number;
  turned: boolean;
}
const stage = (): Stage => {
  const { width, height } = pageSize();
  const isWide = width > height;
  if (wanted === 'landscape' && !isWide) return { width: height, height: width, left: 0, turned: true };
  if (wanted === 'portrait' && isWide) {
    const { width: w, height: h } = device.isTablet ? TABLET : PHONE;
    const column = Math.max(Math.round((height * w) / h), device.isTablet ? Math.min(TABLET_MIN_WIDTH, width) : 0);
    return { width: column, height, left: Math.round((width - column) / 2), turned: false };
  }
  return { width, height, left: 0, turned: false };
};
export const stageSize = (): Size => stage();

/** From the window's coordinates to the stage's. */
const toStage = ({ left, turned, height }: Stage, x: number, y: number) =>
  turned ? { x: y, y: height - x } : { x: x - left, y };

const rectOnStage = (rect: DOMRect): DOMRect => {
  const now = stage();
  if (!now.turned && !now.left) return rect;
  const { x, y } = toStage(now, now.turned ? rect.right : rect.left, rect.top);
  return new DOMRect(x, y, now.turned ? rect.height : rect.width, now.turned ? rect.width : rect.height);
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
  if (!now.turned && !now.left) return;
  if ('touches' in event) {
    const { touches, changedTouches, targetTouches } = event as TouchEvent;
    for (const touch of [...touches, ...changedTouches, ...targetTouches]) placeOnStage(now, touch);
  } else placeOnStage(now, event as MouseEvent);
};

const drawStage = () => {
  const { width, height, left, turned } = stage();
  const { style } = document.body;
  const ground = `background: ${style.background}`; // the edition's
  if (!turned && !left) {
    style.cssText = ground;
    return;
  }
  const move = turned ? `translateX(${height}px) rotate(90deg)` : `translateX(${left}px)`;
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
