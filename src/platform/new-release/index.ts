import { pageItems } from '../storage/browser-items';

const RELOADED_FOR = 'release.reloadedFor';
const START_SCRIPTS = /<script type="module"[^>]*\bsrc="([^"]+)"/g;

/** The scripts that the server's page starts with now: their names change with every release. */
const fetchStartScripts = async () => {
  const page = await fetch('/', { cache: 'no-store' });
  return page.ok ? Array.from((await page.text()).matchAll(START_SCRIPTS), ([, address]) => address) : [];
};

/** What asks for the same code at the same time has lost it but once. */
const SAME_LOSS_MS = 1000;
const losses = new Map<string, number>();

async function loadAnew(loss: string) {
  const startScripts = await fetchStartScripts().catch(() => []); // no connection: the page says so
  if (startScripts.length === 0) return;
  const isNew = startScripts.some((address) => !document.querySelector(`script[src="${address}"]`));
  // What got lost on the way is asked for again. Some browsers answer that with the same failure for as long as the page
  // is open.
  const now = Date.now();
  const firstLoss = losses.get(loss) ?? now;
  losses.set(loss, firstLoss);
  if (!isNew && now - firstLoss < SAME_LOSS_MS) return;
  const reason = [...startScripts, !isNew && loss].join(' ');
  const items = pageItems();
  if (items.getItem(RELOADED_FOR) === reason) return;
  items.setItem(RELOADED_FOR, reason);
  if (items.isFleeting && !isNew) return; // nothing would end it
  location.reload();
}

/**
 * A release replaces the files of the last one: whoever has the page open can't get to pages that they haven't visited
 * yet. The page then loads the new release where it stands, once; and so it does for code that is lost for good.
 */
export const followReleases = (): void => {
  window.addEventListener('vite:preloadError', ({ payload }) => void loadAnew(payload.message));
};
