import { type RefObject, useCallback, useEffect, useState } from 'react';

interface Area {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

const NOWHERE: Area = { left: 0, right: 0, top: 0, bottom: 0 };

/** In steps of half a window: the window, which touches up to three of them, and one more at each end. */
const stretch = (offset: number, size: number) => {
  const step = Math.max(size, 2) / 2;
  const first = Math.floor(offset / step);
  return [(first - 1) * step, (first + 4) * step];
};

/** The part of a scrolling box worth drawing. It changes once in half a window, not with every picture of a scroll. */
export function useMountedArea(box: RefObject<HTMLElement | null>) {
  const [area, setArea] = useState(NOWHERE);
  const follow = useCallback(() => {
    if (!box.current) return;
    const { scrollLeft, scrollTop, clientWidth, clientHeight } = box.current;
    const [left, right] = stretch(scrollLeft, clientWidth);
    const [top, bottom] = stretch(scrollTop, clientHeight);
    setArea((known) =>
      known.left === left && known.right === right && known.top === top && known.bottom === bottom
        ? known
        : { left, right, top, bottom },
    );
  }, [box]);
  useEffect(() => {
    const sizes = new ResizeObserver(follow); // it reports once at the beginning
    if (box.current) sizes.observe(box.current);
    return () => sizes.disconnect();
  }, [box, follow]);
  return { area, follow };
}
