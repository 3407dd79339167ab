import { countedCapture } from './counted';

export type * from './types';

// A browser can't forbid captures. What it can do: show nothing in the preview of a page that isn't in front, and
// nothing on paper.
const COVER = `
  html.is-away body, html.is-away body * { visibility: hidden !important }
  @media print { body { display: none !important } }`;

let style: HTMLStyleElement | undefined;
const follow = () => document.documentElement.classList.toggle('is-away', document.hidden);

export const screenCapture = countedCapture(
  () => {
    style = document.createElement('style');
    style.textContent = COVER;
    document.head.append(style);
    document.addEventListener('visibilitychange', follow);
    follow();
  },
  () => {
    document.removeEventListener('visibilitychange', follow);
    document.documentElement.classList.remove('is-away');
    style?.remove();
  },
);
