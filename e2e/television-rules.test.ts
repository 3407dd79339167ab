// What holds on every page of a television: whoever has the focus is seen from the other side of the room, texts can be
// read there, and nothing that matters stands where a television may cut off the picture.
import type { Locator, Page } from 'playwright-core';
import { beforeEach, describe, expect, it } from 'vitest';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { isUncovered, moving, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();
beforeEach(async () => {
  await holdBanners(stage);
});

/** What breaks the rules on the page as it stands. */
const findFaults = () => {
  const EDGE = 48;
  const SMALLEST_TEXT = 20;
  const FRAME = '0px 0px 0px 8px';
  const faults: string[] = [];
  const distances = ({ left, top, right, bottom }: DOMRect) => ({
    left,
    top,
    right: innerWidth - right,
    bottom: innerHeight - bottom,
  });
  const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const isInSight = ({ left, top, right, bottom }: DOMRect) =>
    right > Math.max(left, 0) && bottom > Math.max(top, 0) && left < innerWidth && top < innerHeight;

  const active = document.activeElement as HTMLElement;
  const aroundFocus = Object.entries(distances(active.getBoundingClientRect()));
  const isWholeScreen = aroundFocus.every(([, distance]) => distance === 0); // a film
  for (const [side, distance] of isWholeScreen ? [] : aroundFocus) {
    if (distance < EDGE) faults.push(`the focus is ${Math.round(distance)} from ${side}`);
  }
  const framed = [...document.querySelectorAll('*')].filter(
    (element) => isSeen(element) && getComputedStyle(element).boxShadow.includes(FRAME),
  );
  if (framed.length > 1) faults.push(`${framed.length} things look focused`);
  // The frame of a card touches no other card.
  const frame = framed[0]?.matches('[role="link"], [role="button"]') && framed[0].getBoundingClientRect();
  for (const card of frame ? document.querySelectorAll('[role="link"], [id^="cell-"]') : []) {
    const { left, top, right, bottom } = card.getBoundingClientRect();
    const isOther = !card.contains(framed[0]) && !framed[0].contains(card) && isSeen(card);
    const isSame = frame && Math.abs(frame.left - left) < 4 && Math.abs(frame.top - top) < 4;
    const overlaps =
      frame && frame.left - 8 < right && left < frame.right + 8 && frame.top - 8 < bottom && top < frame.bottom + 8;
    if (isOther && !isSame && overlaps) faults.push(`the frame touches "${card.textContent || card.ariaLabel}"`);
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const box = texts.currentNode.parentElement as HTMLElement;
    const text = texts.currentNode.textContent?.trim();
    if (!text || box.closest('[aria-hidden="true"], style, script, noscript') || !isSeen(box)) continue;
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    const place = range.getBoundingClientRect();
    if (!isInSight(place)) continue;
    const size = Number.parseFloat(getComputedStyle(box).fontSize);
    if (size < SMALLEST_TEXT) faults.push(`"${text}" is ${size} high`);
    // Rails may run off the edge, and what's scrolled.
    if (box.closest('[role="link"], [id^="cell-"]')) continue;
    const { left, top, right, bottom } = distances(place);
    let [rolls, runs] = [false, false];
    for (let at: HTMLElement | null = box; at; at = at.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(at);
      rolls ||= /auto|scroll|clip/.test(overflowY);
      runs ||= /auto|scroll|clip/.test(overflowX);
    }
    const nearest = Math.min(left, rolls ? EDGE : top, runs ? EDGE : right, rolls ? EDGE : bottom);
    if (nearest < EDGE) faults.push(`"${text}" is ${Math.round(nearest)} from the edge`);
  }
  return faults;
};

const isFaultless = (page: Page, after: string) =>
  expect.poll(() => page.evaluate(findFaults), { message: after }).toEqual([]);

/** What has the focus, with its frame, which stands around a whole field. */
const focusPlace = (page: Page) =>
  page.evaluate(() => {
    const FRAME = 24;
    const { left, top, width, height } = (document.activeElement as Element).getBoundingClientRect();
    return { x: left - FRAME, y: top - FRAME, width: width + 2 * FRAME, height: height + 2 * FRAME };
  });

/** Goes over a page key by key, and holds each stop to the rules once everything has come to rest. */
async function walk(page: Page, keys: string) {
  const check = (after: string) => isFaultless(page, after);
  await check('at first');
  for (const [index, key] of keys.split(' ').entries()) {
    const after = keys.split(' ', index + 1).join(' ');
    const clip = await focusPlace(page);
    const withFocus = await page.screenshot({ clip });
    await remote(page, key);
    await check(after);
    const { x, y } = await focusPlace(page);
    const hasMoved = x !== clip.x || y !== clip.y;
    expect(hasMoved && withFocus.equals(await page.screenshot({ clip })), `unseen before ${after}`).toBe(false);
  }
}

interface Visit {
  path: string;
  /** Who watches, in place of the first account. */
  email?: string;
  /** In place of the first edition. */
  edition?: string;
}

async function open(system: string, { path, email, edition }: Visit) {
  const page = await stage.blank('tv');
  await signIn(stage, page.context(), email, edition);
  const address = new URL(path, stage.application);
  address.searchParams.set('device', 'tv');
  address.searchParams.set('system', system);
  await page.goto(address.href);
  await isUncovered(page);
  return page;
}

interface Stop extends Visit {
  /** Leads from the address to the page. */
  way?: string;
  start: string | RegExp;
  /** Over the page. */
  keys: string;
}
const SERIES = '/DetailsScreen?resourceId=corridor-c&resourceType=tvseries';

const PAGES: Record<string, Stop> = {
  home: { path: '/', start: 'The Last Night Ferry', keys: 'Right Left Down Right Down Right Right Down Left Left' },
  more: { path: '/More', start: 'Ana', keys: 'Right Right Right Left Down Down Down Down Left Up Up Up' },
  'my list': { path: '/MyHub', start: 'The Chandler', keys: 'Right Right Right Right Right Down Right Right Left' },
  categories: { path: '/Categories', start: 'Drama', keys: 'Down Down Down Down Up' },
  'a category': {
    path: '/Categories',
    way: 'Enter',
    start: 'Seven Harbour Lights',
    keys: 'Right Right Right Right Right Right Right Down Left',
  },
  settings: { path: '/Settings', start: 'Want to delete your account?', keys: 'Down Up Up' },
  help: { path: '/Help', start: 'Frequently Asked Questions', keys: 'Down Down Up Up Up' },
  'house rules': { path: '/Help', way: 'Down Enter', start: /house-rules$/, keys: 'Down Down Up' },
  'deleting the account': {
    path: '/Settings',
    way: 'Enter',
    start: /^Do you want to delete a profile/,
    keys: 'Down Up Up',
  },
  devices: { path: '/ManageDevices', start: /^Sign Out/, keys: 'Up Down' },
  'sign out': { path: '/More', way: 'Down Down Down Down Enter', start: 'YES, SIGN out', keys: 'Down Up Up Down' },
  profiles: { path: '/ManageProfiles', start: 'Ana', keys: 'Right Right Right Left Up' },
  'a profile': {
    path: '/ManageProfiles',
    way: 'Right Enter',
    start: 'Profile Picture',
    keys: 'Down Down Down Down Down Down',
  },
  series: { path: SERIES, start: /^PLAY/, keys: 'Down Down Down Up' },
  episodes: { path: SERIES, way: 'Down Enter', start: /^Handover/, keys: 'Down Down Up Left Right' },
  'the PIN': {
    path: '/DetailsScreen?resourceId=ember-season&resourceType=movie',
    email: 'pia@example.com',
    way: 'Enter',
    start: /^(PIN)?$/,
    keys: 'Down Down Up Up',
  },
  'a film to come': {
    path: '/DetailsScreen?resourceId=an-inventory-of-snow&resourceType=movie',
    start: 'YOU MIGHT LIKE', // nothing above it can be pressed
    keys: 'Up Down',
  },
  'a title that is missing': {
    path: '/Player?resourceId=no-such-film&resourceType=movie',
    start: 'Go Back',
    keys: 'Up',
  },
  // Apple's televisions begin on their keys, the others in the field.
  search: { path: '/Search', start: /^a?$/, keys: 'Down Down Down Down Right Right Right' },
};

describe.each(['ios', 'android'])('on %s', (system) => {
  it.each(Object.entries(PAGES))('%s', async (_, { way, start, keys, ...visit }) => {
    const page = await open(system, visit);
    if (way) {
      await focuses(page, /./);
      await remote(page, way);
    }
    await focuses(page, start);
    await walk(page, keys);
  });

  /** Over a picture that moves, nothing can be told from what has changed. */
  const steer = async (page: Page, steps: [keys: string, stop: string | RegExp][]) => {
    for (const [keys, stop] of steps) {
      await remote(page, keys, stop);
      await isFaultless(page, `${keys} to ${stop}`);
    }
  };
  /** As soon as the player knows where it is, to the end of its minute. */
  const wind = async (page: Page) => {
    await remote(page, 'Up');
    await page.getByLabel('Transport bar').waitFor();
    await isFaultless(page, 'the bar');
    await remote(page, 'Right Right Right Right Right Right');
  };

  it('the player of an episode', async () => {
    await stage.control('settings', { filmSeconds: 60 });
    const page = await open(system, { path: '/Player?resourceId=harbour-lights-s1e4&resourceType=tvepisode' });
    await focuses(page, 'Film');
    await remote(page, 'Down', 'Info');
    await page.getByText('Episodes', { exact: true }).waitFor();
    await steer(page, [['Right', 'Episodes']]);
    await page.getByText('Low Water', { exact: true }).waitFor();
    await steer(page, [
      ['Down', 'Low Water'],
      ['Right Right Right Right Right', 'High Water'],
      ['Escape', 'Film'],
    ]);
    await wind(page);
    await focuses(page, /^NEXT EPISODE IN/);
    await steer(page, [['Down', /^(WATCH CREDITS|CLOSE)$/]]);
  });

  it('the player of a film', async () => {
    await stage.control('settings', { filmSeconds: 60 });
    const page = await open(system, { path: '/Player?resourceId=ember-season&resourceType=movie' });
    await focuses(page, 'Film');
    await wind(page);
    await page.getByText('Start Over', { exact: true }).waitFor();
    await focuses(page, /^(?!Film|Start Over|CLOSE)./); // the suggestions come after the buttons, and take the focus
    await steer(page, [
      ['Right Right Right Right Right Right', /^(?!Film)./],
      ['Down', /^(Start Over|CLOSE)$/],
    ]);
  });

  it('the slate of a live event', async () => {
    const page = await open(system, { path: '/Player?resourceId=the-quayside-debate&resourceType=liveevent' });
    await focuses(page, 'CLOSE');
    await isFaultless(page, 'its start');
  });
});

describe.each(['zirvo', 'vy', 'brel'])('in the edition %s', (edition) => {
  it.each<[string, Stop]>([
    ['home', { path: '/', start: 'The Last Night Ferry', keys: 'Down Right Left Left Down' }],
    ['series', { path: SERIES, start: 'Start Watching', keys: 'Right Down Right' }],
    ['more', { path: '/More', start: 'Ana', keys: 'Right Down Down Left' }],
  ])('%s', async (_, { path, start, keys }) => {
    const page = await open('ios', { path, edition });
    await focuses(page, start);
    await walk(page, keys);
  });
});

it('keeps the closed menu in the middle, and a rail clear of the texts about its card', async () => {
  const page = await open('android', { path: '/Home', edition: 'vy' });
  await focuses(page, 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down', 'Films');
  await remote(page, 'Enter', 'Signals from Nobody');
  await remote(page, 'Down Down', 'Nine Minutes to Amber');
  const place = async (target: Locator) => {
    const { y, height } = (await target.boundingBox()) ?? { y: Number.NaN, height: 0 };
    return { top: y, bottom: y + height };
  };
  const room = async () => {
    const texts = await place(page.getByText('A signal engineer has nine minutes').filter({ visible: true }));
    return (await place(shown(page, 'Premium premieres'))).top - texts.bottom;
  };
  await moving(page); // by then the rail has gone to its place
  await expect.poll(room).toBeGreaterThan(0);
  const middle = async () =>
    ((await place(page.getByTestId('Search'))).top + (await place(page.getByTestId('More'))).bottom) / 2;
  await expect.poll(middle).toBeCloseTo(540, -1);
});
