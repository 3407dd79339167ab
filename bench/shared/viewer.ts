import type { BrowserContext, Page } from 'playwright-core';
import type { SIZES, Stage } from '../../e2e/harness';
import { signIn } from '../../e2e/storage';

/** A browser in which a viewer has signed in before. */
export async function newViewer(stage: Stage, device?: keyof typeof SIZES): Promise<BrowserContext> {
  const context = (await stage.blank(device)).context();
  // The runner marks the functions that it hands to a page with a helper of its own, which the page lacks.
  await context.addInitScript({ content: 'globalThis.__name ??= (one) => one;' });
  await signIn(stage, context);
  return context;
}

/** Answers a function that says what the page holds after a clean-up, in megabytes. */
export async function scaleFor(page: Page): Promise<() => Promise<number>> {
  const devtools = await page.context().newCDPSession(page);
  return async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devtools.send('Runtime.getHeapUsage');
    return usedSize / 1_000_000;
  };
}

/** A row of the table, against the floor measured with it. */
export const row = (name: string, unit: string, { value, floor }: { value: number; floor: number }) => ({
  name,
  value,
  floor,
  ratio: value / floor,
  unit,
});
