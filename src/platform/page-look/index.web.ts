import type { PageLook, ShowPageName } from './types';

export type * from './types';

let applicationName = '';
let page: { name: string } | undefined;
let announcer: HTMLElement | undefined;

const showTitle = () => {
  document.title = [page?.name, applicationName].filter(Boolean).join(' – ');
};

/** Browsers read the title of a page that they have loaded, and no later one. */
const announce = (name: string) => {
  if (!announcer) {
    announcer = document.body.appendChild(document.createElement('div'));
    announcer.setAttribute('aria-live', 'polite');
    announcer.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  }
  // A name and not a text: the page has that already.
  const sign = document.createElement('div');
  sign.setAttribute('role', 'img');
  sign.setAttribute('aria-label', name);
  announcer.replaceChildren(sign);
};

export const showPageLook = ({ title, background, icon }: PageLook): void => {
  applicationName = title;
  showTitle();
  document.body.style.background = background;
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', background);
  document.querySelector('link[rel="icon"]')?.setAttribute('href', icon);
};

export const showPageName: ShowPageName = (name) => {
  const shown = { name };
  page = shown;
  showTitle();
  announce(name);
  return () => {
    // The next page may have said its name already, be it the same one.
    if (page !== shown) return;
    page = undefined;
    showTitle();
  };
};
