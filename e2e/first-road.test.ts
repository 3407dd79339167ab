/*
 * Takes a new viewer through sign-in by code, the choice of a profile, the tabs and the sign-out,
 * in one page whose history is checked at the end.
 */
import { it } from 'vitest';
import type { SIZES } from './harness';
import { provideStage } from './stage';
import { press, reaches, shown, signInWithCode } from './steps';

const stage = provideStage();

it.each<keyof typeof SIZES>(['phone', 'tablet'])(
  'leads a new viewer to the films, and out again, on a %s',
  async (device) => {
    const page = await stage.open({ device });
    await signInWithCode(stage, page, 'ana@example.com');
    await press(page, 'Ana');

    await reaches(page, 'Home');
    await shown(page, 'Continue Watching').waitFor();
    // A tab's name may also occur in the page above, so the last match is awaited.
    for (const tab of ['Home', 'My List', 'Categories', 'Channels', 'More']) await shown(page, tab).last().waitFor();
    await press(page, 'Films');
    await press(page, 'Home');

    await press(page, 'More');
    await press(page, 'Sign Out');
    // Signing out takes a second press to confirm.
    await press(page, 'YES, SIGN out');
    await reaches(page, 'LoginEmail');
    // Back leads out of the application: nothing is left behind this page.
    await page.goBack();
    await page.waitForURL('about:blank');
  },
);
