// What viewers do on the way to what a test is about.
import type { Locator, Page } from 'playwright-core';
import type { Stage } from './harness';

export const reaches = (page: Page, route: string) => page.waitForURL((url) => url.pathname === `/${route}`);
export const routeOf = (page: Page) => new URL(page.url()).pathname.slice(1);
export const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

/** Waits until something keeps its place: a page takes presses while it still slides in. */
export async function rests(target: Locator): Promise<void> {
  const place = async () => JSON.stringify(await target.boundingBox());
  for (let before = '', now = await place(); now !== before; now = await place()) {
    before = now;
    await target.page().waitForTimeout(60);
  }
}

/** Nobody means two presses that follow each other more quickly. */
const BETWEEN_PRESSES_MS = 300;
let pressedAt = 0;
export async function pressOn(target: Locator): Promise<void> {
  await rests(target);
  await target.page().waitForTimeout(Math.max(pressedAt + BETWEEN_PRESSES_MS - Date.now(), 0));
  await target.click();
  pressedAt = Date.now();
}
/** The screen on top comes last in the page. */
export const press = (page: Page, text: string) => pressOn(shown(page, text).last());

/** The boxes of a code have the keyboard as soon as they're ready. */
export const takesCode = (page: Page) =>
  page.waitForFunction(() => document.activeElement?.getAttribute('data-testid') === 'OTPInputGradient');

/** The code that is sent once a button has led to the screen that takes it, as soon as that is ready for it. */
export async function receiveCode(stage: Stage, page: Page, email: string, button = 'CONTINUE'): Promise<string> {
  const isSent = page.waitForResponse('**/createOTP');
  await press(page, button);
  await reaches(page, 'SignInOtpCode');
  await isSent;
  await takesCode(page);
  return (await stage.control<{ code: string }>(`otp/${email}`)).code;
}

/** From the sign-in page on. */
export async function enterCode(stage: Stage, page: Page, email: string): Promise<void> {
  await reaches(page, 'LoginEmail');
  await page.getByPlaceholder('Email Address').filter({ visible: true }).fill(email);
  await page.keyboard.insertText(await receiveCode(stage, page, email));
  await press(page, 'SIGN IN');
}

/** From the sign-in page to the choice of a profile. */
export async function signInWithCode(stage: Stage, page: Page, email: string): Promise<void> {
  await enterCode(stage, page, email);
  await reaches(page, 'ProfileSelection');
}

/** The start is over. Its loader has no text, so the first text is the first screen's. */
export async function isUncovered(page: Page): Promise<void> {
  await page.waitForFunction(() => document.getElementById('root')?.innerText.trim());
  await page.getByTestId('full-screen-loader').waitFor({ state: 'detached' });
}

export const card = (page: Page, title: string) =>
  page.getByRole('link', { name: title, exact: true }).filter({ visible: true }).first();

/** Keeps requests waiting, until the answer is called. */
export async function hold(page: Page, address: string): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

/** Takes a picture of the page, for people, into the folder that PICTURES names. */
export async function look(page: Page, name: string): Promise<void> {
  if (!process.env.PICTURES) return;
  await page.waitForTimeout(600); // what fades in is there
  await page.screenshot({ path: `${process.env.PICTURES}/${name}.png` });
}

/** Draws a finger over the page: up or down, as the page's own scrolling takes it. */
export async function drawFinger(page: Page, x: number, from: number, to: number): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x, y: from }]);
  // a browser takes the first part of the way for a finger that isn't steady
  await touch('touchMove', [{ x, y: from + (to - from) / 4 }]);
  await touch('touchMove', [{ x, y: to }]);
  await touch('touchEnd', []);
  await finger.detach();
}

/** How far the page around something is scrolled. */
export const scrolledBy = (target: Locator) =>
  target.evaluate((element) => {
    let page: Element | null = element;
    while (page && !page.scrollTop) page = page.parentElement;
    return page?.scrollTop ?? 0;
  });

/** Turns the phone or tablet on its side, as a film wants it. */
export async function turn(page: Page): Promise<void> {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.setViewportSize({ width: height, height: width });
}

/** Seconds into the film, as soon as its picture moves. */
export async function moving(page: Page): Promise<number> {
  const film = await page.waitForFunction(() => {
    const { videoWidth, paused, currentTime } = document.querySelector('video') ?? {};
    return videoWidth && !paused && currentTime;
  });
  const start = Number(await film.jsonValue());
  await page.waitForFunction((from) => (document.querySelector('video')?.currentTime ?? 0) > from + 0.5, start);
  return start;
}

/** Takes the film to a place, without the player's controls. */
export const goTo = (page: Page, seconds: number) =>
  page.evaluate((place) => {
    const film = document.querySelector('video');
    if (film) film.currentTime = place;
  }, seconds);

/** A place of the picture without controls. */
type FreePlace = readonly [x: number, y: number];

/** The player's controls leave by themselves, and a tap brings them back. One at a time: two are a jump. */
export async function showControl(page: Page, [x, y]: FreePlace, control: Locator): Promise<void> {
  for (let taps = 0; taps < 8 && !(await control.isVisible()); taps++) {
    await page.mouse.click(x, y);
    await control.waitFor({ timeout: 4000 }).catch(() => undefined);
  }
  await control.waitFor();
}

export async function pressControl(page: Page, free: FreePlace, control: Locator): Promise<void> {
  // It may leave just then.
  for (let presses = 0; presses < 8; presses++) {
    await showControl(page, free, control);
    const isPressed = control.click({ timeout: 2000 }).then(
      () => true,
      () => false,
    );
    if (await isPressed) return;
  }
  await control.click();
}
