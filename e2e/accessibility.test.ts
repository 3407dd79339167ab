// The application as keyboards and screen readers find it.
import { readFileSync } from 'node:fs';
import type axe from 'axe-core';
import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import type { SIZES } from './harness';
import { provideStage } from './stage';
import { card, enterCode, moving, press, reaches, shown, turn } from './steps';
import { signIn } from './storage';

/**
 * Judges the application in two ways. The first tests bring pages into one state after another, on
 * a phone and on a tablet, and let axe-core look for grave faults in each. The last two go through
 * whole journeys with key presses, and follow them by the name of what has the focus. States are
 * waited for before they are judged or typed into, because the judge and the keys both act on the
 * page just as it stands.
 */
const stage = provideStage();
const JUDGE = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');

const RULES: axe.RunOptions['rules'] = {
  // The colours are the editions'.
  'color-contrast': { enabled: false },
  // A card goes by its title alone. What else stands on its picture, its buttons among it, isn't its name.
  'label-content-name-mismatch': { enabled: false },
};

/** What somebody can't use, or hears wrongly, on the page as it is now. */
async function findFaults(page: Page): Promise<string[]> {
  // Defines `axe` on the page's window. A navigation throws that away, so each search puts it in
  // anew.
  await page.evaluate(JUDGE);
  return page.evaluate(async (rules) => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({ rules });
    // Faults of minor or moderate impact pass. Each element at fault gives a line of its own, so
    // one rule broken by three buttons gives three.
    const grave = violations.filter(({ impact }) => impact === 'critical' || impact === 'serious');
    return grave.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  }, RULES);
}

describe.each<keyof typeof SIZES>(['phone', 'tablet'])('on a %s', (device) => {
  // Comparing the list itself with an empty one shows the faults when it fails, and `state` says
  // where they were.
  const judge = async (page: Page, state: string) => expect(await findFaults(page), state).toEqual([]);

  it('everything has a name and a role before somebody signs in', async () => {
    const page = await stage.open({ device });
    await shown(page, 'CONTINUE').waitFor();
    await judge(page, 'the way in');
    await enterCode(stage, page, 'ana@example.com');
    await reaches(page, 'ProfileSelection');
    await judge(page, 'the profiles');
  });

  it('everything has a name and a role on the pages, and in what opens over them', async () => {
    const context = (await stage.blank(device)).context();
    await signIn(stage, context);
    // The first call opens a page through the stage; later ones load the next address in that same
    // page, with the device in the query. On a phone `/Search` becomes `/Search?device=phone`,
    // while the details, which have a query already, get `&device=phone`.
    const open = async (path: string, page?: Page) => {
      if (!page) return stage.open({ device, context, path });
      await page.goto(new URL(`${path}${path.includes('?') ? '&' : '?'}device=${device}`, stage.application).href);
      return page;
    };
    const page = await open('/');
    await card(page, 'The Chandler').waitFor();
    await judge(page, 'the home page');
    await press(page, 'Films');
    await card(page, 'Kettle on the Moon').waitFor();
    await judge(page, 'another tab');
    await press(page, 'Channels');
    await press(page, 'WEXA News');
    await page.getByRole('dialog', { name: 'More Info' }).waitFor();
    expect(await page.title()).toBe('WEXA News – WEXA+');
    await judge(page, 'a programme in the guide');

    await open('/DetailsScreen?resourceId=tern-island&resourceType=tvseries', page);
    await press(page, 'Season 3');
    await page.getByRole('dialog', { name: 'Seasons' }).waitFor();
    await judge(page, 'the seasons of a series');

    await open('/Search', page);
    await page.getByRole('textbox').fill('ferry');
    await shown(page, 'Movies').waitFor();
    await judge(page, 'results of a search');
    await page.getByRole('textbox').fill('zzzz');
    // The message has to have the role of an alert, which screen readers announce without a move
    // of the focus.
    await page.getByRole('alert').waitFor();
    await judge(page, 'no results');

    await open('/ManageProfiles', page);
    await press(page, 'Add Profile');
    await shown(page, 'Gender').last().click();
    await page.getByRole('dialog', { name: 'Gender' }).waitFor();
    await judge(page, 'a choice in a form');
  });

  it('everything has a name and a role in the player', async () => {
    const context = (await stage.blank(device)).context();
    await signIn(stage, context);
    const page = await stage.open({ device, context, path: '/tvepisode/harbour-lights-s1e2' });
    await turn(page);
    await moving(page);
    await judge(page, 'the picture alone');
    // `press` focuses the button by itself and sends it the key, so no pointer is involved.
    // Whether Tab leads there is left to the journey below.
    await page.getByRole('button', { name: 'Show controls' }).press('Enter');
    await page.getByRole('button', { name: 'Pause' }).press('Enter');
    await judge(page, 'the controls');
    await page.getByRole('button', { name: 'Subtitles' }).press('Enter');
    await page.getByRole('dialog', { name: 'Subtitles' }).waitFor();
    await judge(page, 'the subtitles');
    await page.keyboard.press('Escape');
    // The dialog has to be gone first, or the next state could be judged with the subtitles still
    // in it.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.getByRole('button', { name: 'Episodes' }).press('Enter');
    await card(page, 'Lee Shore').waitFor();
    await judge(page, 'the episodes');
  });
});

/** What has the focus now, as a screen reader calls it. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement as HTMLElement | null;
    // A label wins over the text inside, as it does for a screen reader. With nothing in focus the
    // browser usually names the body, and the answer is then the page's whole text.
    return element?.getAttribute('aria-label') ?? element?.innerText ?? '';
  });

/** Presses Tab until something has the focus. */
async function tabTo(page: Page, name: string, key = 'Tab') {
  // Starts empty, so at least one key is pressed even if the element has the focus already. The
  // name has to match exactly. After 61 presses without it the test fails, and the message lists
  // the way taken.
  const passed: string[] = [];
  while (passed.at(-1) !== name) {
    if (passed.length > 60) throw new Error(`"${name}" is out of reach, after ${passed.join(', ')}`);
    await page.keyboard.press(key);
    passed.push(await focused(page));
  }
}

it('lets a viewer sign in, play a film, pause it, choose subtitles and come back by keyboard alone', async () => {
  const page = await stage.open();
  const { keyboard } = page;
  const isPaused = () => page.evaluate(() => document.querySelector('video')?.paused);
  const subtitles = () =>
    page.evaluate(() => {
      const tracks = Array.from(document.querySelector('video')?.textTracks ?? []);
      return tracks.filter(({ mode }) => mode === 'showing').map(({ language }) => language);
    });

  await shown(page, 'CONTINUE').waitFor();
  await tabTo(page, 'Email Address');
  await keyboard.type('ana@example.com');
  // Listening starts before the key is pressed, or a quick answer could be missed. The code is
  // looked up only after this answer has come.
  const isSent = page.waitForResponse('**/createOTP');
  await keyboard.press('Enter');
  await isSent;
  await expect.poll(() => focused(page)).toBe('Digit 1');
  await keyboard.type((await stage.control<{ code: string }>('otp/ana@example.com')).code);
  await keyboard.press('Enter');
  await reaches(page, 'ProfileSelection');
  await tabTo(page, 'Ana');
  await keyboard.press('Enter');

  await reaches(page, 'Home');
  await card(page, 'The Chandler').waitFor();
  await tabTo(page, 'Films');
  await keyboard.press(' ');
  await card(page, 'Kettle on the Moon').waitFor();
  await tabTo(page, 'Kettle on the Moon');
  await keyboard.press('Enter');
  await shown(page, 'PLAY MOVIE').waitFor();
  await expect.poll(() => page.title()).toBe('Kettle on the Moon – WEXA+');
  await tabTo(page, 'PLAY MOVIE');
  await keyboard.press('Enter');
  await reaches(page, 'Player');
  await turn(page);
  await moving(page);

  await tabTo(page, 'Show controls');
  await keyboard.press('Enter');
  await tabTo(page, 'Pause');
  await keyboard.press(' ');
  await expect.poll(isPaused).toBe(true);
  await tabTo(page, 'Subtitles');
  await keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Subtitles' }).waitFor();
  await tabTo(page, 'English');
  await keyboard.press(' ');
  await expect.poll(subtitles).toEqual(['en']);
  // The focus has to return to the button that opened the dialog, so that the choice doesn't cost
  // the viewer their place.
  await expect.poll(() => focused(page)).toBe('Subtitles');

  await tabTo(page, 'Back', 'Shift+Tab');
  await keyboard.press('Enter');
  // Each step back has to return the focus to what led forward: the play button first, then the
  // film's card.
  await expect.poll(() => focused(page)).toBe('PLAY MOVIE');
  await keyboard.press('Escape');
  await expect.poll(() => focused(page)).toBe('Kettle on the Moon');
});

it('leads the keyboard from the guide to a channel on the whole screen, and back', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/Channels' });
  const { keyboard } = page;
  await moving(page);
  await tabTo(page, 'Show controls');
  await keyboard.press('Enter');
  await tabTo(page, 'Full screen');
  await keyboard.press('Enter');
  await turn(page);
  await tabTo(page, 'Show controls');
  await keyboard.press('Enter');
  await tabTo(page, 'Exit full screen');
  await keyboard.press('Enter');
  await turn(page);
  // Reaching this by Tab shows that the keyboard isn't held in the player after the way back.
  await tabTo(page, 'Today');
});
