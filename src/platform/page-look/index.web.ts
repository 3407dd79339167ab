import type { PageLook } from './types';

export type * from './types';

export const showPageLook = ({ title, background, icon }: PageLook): void => {
  document.title = title;
  document.body.style.background = background;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', background);
  document.querySelector('link[rel="icon"]')?.setAttribute('href', icon);
};
