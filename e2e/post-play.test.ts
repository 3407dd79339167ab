import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, pass, passUntil } from './clock';
import { SIZES } from './harness';
import { provideStage } from './stage';
import {
  card,
  drawFinger,
  goTo,
  moving,
  press,
  pressControl,
  pressOn,
  reaches,
  showControl,
  shown,
  turn,
} from './steps';
import { signIn } from './storage';

/** Long enough to be well before the end, where the next item announces itself. */
const FILM_SECONDS = 400;
const NEAR_END = 381;

const stage = provideStage();
let client: ReturnType<typeof createClient>;
beforeAll(async () => {
  client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
});
beforeEach(async () => {
  await stage.control('settings', { filmSeconds: FILM_SECONDS });
});

/** Some browsers give leave to play to no page, but to the video element that a press has started. */
const allowPressedElements = () => {
  const LEAVE_MS = 5000;
  const allowed = new WeakSet<HTMLMediaElement>();
  let pressedAt = Number.NEGATIVE_INFINITY;
  addEventListener('pointerdown', () => (pressedAt = Date.now()), true);
  const { prototype } = HTMLMediaElement;
  const { play } = prototype;
  prototype.play = async function () {
    if (Date.now() - pressedAt < LEAVE_MS) allowed.add(this);
    if (!allowed.has(this)) throw new DOMException('Press first', 'NotAllowedError');
    return play.call(this);
  };
  Object.defineProperty(prototype, 'autoplay', { value: false, writable: true });
};

/** Held on its side, as films want it. */
async function open(device: 'phone' | 'tablet', path = '/', prepare = () => {}): Promise<Page> {
  const context = (await stage.blank(device)).context();
  await context.addInitScript(prepare);
  await signIn(stage, context);
  await holdClock(context);
  const page = await stage.open({ context, device, path });
  const { width, height } = SIZES[device];
  await page.setViewportSize({ width: height, height: width });
  return page;
}
/** What was announced plays as soon as its countdown is over. */
const goesOn = async (page: Page) => {
  await passUntil(page, () => page.evaluate(() => (document.querySelector('video')?.currentTime ?? 999) < 60));
  await moving(page);
};
const FREE = [450, 100] as const;
const control = (page: Page, name: string) => page.getByRole('button', { name }).filter({ visible: true }).first();

it('goes from one episode to the next, counts the first as seen, and lets the viewer choose another', async () => {
  const episode = '/Player?resourceId=bear-in-the-bakery-s1e1&resourceType=tvepisode';
  const page = await open('phone', episode, allowPressedElements);
  await control(page, 'Play').click();
  await moving(page);
  await goTo(page, NEAR_END);
  await press(page, 'WATCH CREDITS');
  await shown(page, 'WATCH CREDITS').waitFor({ state: 'detached' });
  // The player tells where it is once a second.
  await goTo(page, 300);
  await moving(page);
  await pass(page, 2000);
  await goTo(page, NEAR_END);
  await page.getByText(/^NEXT EPISODE IN \d/).waitFor();
  await goesOn(page);
  // a reload plays what played
  await page.waitForURL(/resourceId=bear-in-the-bakery-s1e2&/);

  const { tokens, reply } = await client.signIn('ana@example.com');
  const viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
  const { body } = await client.send('GET', '/cp/user/bookmark/series/bear-in-the-bakery/episodes', undefined, viewer);
  // a place without an offset is that of an episode that was seen to its end
  const seen = body.data.filter(({ offset }: { offset?: number }) => offset === undefined);
  expect(seen).toMatchObject([{ episodeId: 'bear-in-the-bakery-s1e1' }]);

  await pressControl(page, FREE, control(page, 'Episodes'));
  await shown(page, 'Now Playing').waitFor();
  // A phone whose rotation is locked stays upright, and shows all this on its side.
  await page.setViewportSize(SIZES.phone);
  const place = async () => (await card(page, 'Three Blueberries').boundingBox())?.y ?? 0;
  const start = await place();
  await drawFinger(page, 200, 500, 300);
  await expect.poll(place).toBeLessThan(start);
  await turn(page);
  await pressOn(card(page, 'Three Blueberries'));
  await page.getByRole('button', { name: 'Season 1' }).waitFor({ state: 'hidden' });
  await moving(page);
  await showControl(page, FREE, control(page, 'Episodes'));
  await page.getByText('Three Blueberries').filter({ visible: true }).first().waitFor();
});

it('ends a film at suggestions, from which the viewer can leave', async () => {
  const page = await open('tablet', '/Player?resourceId=paper-comets&resourceType=movie');
  await moving(page);
  await goTo(page, NEAR_END);
  await page.getByRole('button', { name: 'Close' }).click();
  await shown(page, 'You May Also Like').waitFor({ state: 'detached' });
  await goTo(page, FILM_SECONDS - 1);
  await shown(page, 'You May Also Like').waitFor();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
  await reaches(page, 'Home');
  await expect.poll(() => page.locator('video').count()).toBe(0);
});

it('plays the news one after another', async () => {
  const page = await open('phone');
  await press(page, 'News');
  await card(page, 'Storm reaches the north coast').click();
  await moving(page);
  await pressControl(page, FREE, control(page, 'More Videos'));
  await pressOn(page.getByRole('button', { name: 'Night trains return after twenty years' }));
  await goesOn(page);
  await goTo(page, NEAR_END);
  await page.getByText(/^Up Next in \d/).waitFor();
  await goesOn(page);
  await showControl(page, FREE, control(page, 'More Videos'));
  await shown(page, 'A comet nobody was looking for').first().waitFor();
});
