const RELOADED_FOR = 'release.reloadedFor';
const START_SCRIPT = /<script type="module"[^>]*\bsrc="([^"]+)"/;

/** The script that the server's page starts with now: its name changes with every release. */
const fetchStartScript = async () => {
  const page = await fetch('/', { cache: 'no-store' });
  return page.ok ? START_SCRIPT.exec(await page.text())?.[1] : undefined;
};

/** What asks for the same code at the same time has lost it but once. */
const SAME_LOSS_MS = 1000;
const losses = new Map<string, number>();

async function loadAnew(loss: string) {
  const startScript = await fetchStartScript().catch(() => undefined); // no connection: the page says so
  if (!startScript) return;
  const isNew = !document.querySelector(`script[src="${startScript}"]`);
  // What got lost on the way is asked for again. Some browsers answer that with the same failure for as long as the page
  // is open.
  const now = Date.now();
  const firstLoss = losses.get(loss) ?? now;
  losses.set(loss, firstLoss);
  if (!isNew && now - firstLoss < SAME_LOSS_MS) return;
  const reason = isNew ? startScript : `${startScript} ${loss}`;
  if (sessionStorage.getItem(RELOADED_FOR) === reason) return;
  sessionStorage.setItem(RELOADED_FOR, reason);
  location.reload();
}

/**
 * A release replaces the files of the last one: whoever has the page open can't get to pages that they haven't visited
 * yet. The page then loads the new release where it stands, once; and so it does for code that is lost for good.
 */
export const followReleases = (): void => {
  window.addEventListener('vite:preloadError', ({ payload }) => void loadAnew(payload.message));
};
