type Getter = (this: object) => number;

// Read once, before the stage puts sizes of its own in their place.
const innerWidth = Object.getOwnPropertyDescriptor(window, 'innerWidth')?.get as Getter | undefined;
const innerHeight = Object.getOwnPropertyDescriptor(window, 'innerHeight')?.get as Getter | undefined;
const devicePixelRatio = Object.getOwnPropertyDescriptor(window, 'devicePixelRatio')?.get as Getter | undefined;
const viewHeight =
  window.visualViewport &&
  (Object.getOwnPropertyDescriptor(Object.getPrototypeOf(window.visualViewport), 'height')?.get as Getter | undefined);

/** The size of the browser's window as the browser sees it. */
export const pageSize = () => ({
  width: innerWidth?.call(window) ?? document.documentElement.clientWidth,
  height: innerHeight?.call(window) ?? document.documentElement.clientHeight,
});

/** The screen's pixels for each point of the window. */
export const pixelRatio = () => devicePixelRatio?.call(window) ?? 1;

/** How much of its height isn't covered by an on-screen keyboard. */
export const visibleHeight = () => {
  const view = window.visualViewport;
  return view && viewHeight ? viewHeight.call(view) * view.scale : pageSize().height;
};
