const RELOADED_FOR = 'release.reloadedFor';
const START_SCRIPT = /<script type="module"[^>]*\bsrc="([^"]+)"/;

/** The script that the server's page starts with now: its name changes with every release. */
const fetchStartScript = async () => {
  const page = await fetch('/', { cache: 'no-store' });
  return page.ok ? START_SCRIPT.exec(await page.text())?.[1] : undefined;
};

async function takeNewRelease() {
  const startScript = await fetchStartScript().catch(() => undefined); // no connection: the page says so
  if (!startScript || document.querySelector(`script[src="${startScript}"]`)) return;
  if (sessionStorage.getItem(RELOADED_FOR) === startScript) return;
  sessionStorage.setItem(RELOADED_FOR, startScript);
  location.reload();
}

/**
 * A release replaces the files of the last one: whoever has the page open can't get to pages that they haven't visited
 * yet. The page then loads the new release where it stands, once.
 */
export const followReleases = (): void => {
  window.addEventListener('vite:preloadError', () => void takeNewRelease());
};
