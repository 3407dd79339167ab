/*
 * Drives the application in a browser through its sign-in, by e-mailed code or by a television's
 * activation code, and checks both what the viewer reads and what the services were asked. Helpers
 * fill fields and press buttons as a viewer would, while stage.control works on the service side:
 * it reads sent codes and recorded requests, and sets failures, settings and activations. One
 * stage serves the whole file and is reset before each test, so request counts start afresh there.
 * A failure, setting or held request has to be in place before the press that is meant to meet it.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import type { SIZES } from './harness';
import { provideStage } from './stage';
import { hold, press, reaches, receiveCode, takesCode } from './steps';
import { signIn } from './storage';

const stage = provideStage();

/**
 * Given a plain string, getByText finds part of a text in any case, so the start of a sentence
 * will do. Two visible matches make the wait fail.
 */
const shows = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).waitFor();
/**
 * Asks once and doesn't wait. Where a request may still be on its way, poll this instead.
 */
const count = async (path: string) => (await stage.control<unknown[]>(`requests?path=${path}`)).length;

const emailField = (page: Page) => page.getByPlaceholder('Email Address').filter({ visible: true });
const boxes = (page: Page) => page.getByTestId('OTPInputGradient');

/**
 * Doesn't wait for the next screen, so it also serves addresses that are refused. Where a code
 * should arrive, receiveCode does the waiting.
 */
async function enterEmail(page: Page, email: string) {
  await emailField(page).fill(email);
  await press(page, 'CONTINUE');
}
/**
 * Fills box 0 with the first digit, box 1 with the second and so on. It doesn't depend on the
 * keyboard moving from box to box, and replaces what a box already holds.
 */
const typeCode = async (page: Page, code: string) => {
  for (const [index, digit] of [...code].entries()) await boxes(page).nth(index).fill(digit);
};
/** As the clipboard does it: the whole text at once. */
const pasteCode = async (page: Page, code: string) => {
  await boxes(page).first().focus();
  await page.keyboard.insertText(code);
};
const lastCode = async (email: string) => (await stage.control<{ code: string }>(`otp/${email}`)).code;
/**
 * Differs from the sent code in every case: 111111 gives 222222, anything else gives 111111. With
 * its six digits it passes the page's own check and gets as far as the service.
 */
const wrongCode = async (email: string) => ((await lastCode(email)) === '111111' ? '222222' : '111111');

declare global {
  // Exists in the page only once requestPermission has been called in the slow case; calling it
  // earlier throws.
  var answerPermission: () => void;
}

/** The first page of a browser that can still be asked whether it shows notifications, and may take its time. */
const openPermissionScreen = async (page: Page, isSlow = false) => {
  // Runs before the page's own scripts, so the application finds the permission still open at its
  // first look. The function is sent to the browser as text and can't see isSlow, which is why
  // that is handed over as an argument.
  await page.addInitScript((waits) => {
    let permission: NotificationPermission = 'default';
    // The browser's own property is read-only, so assigning to it would change nothing. The getter
    // lets the answer below show as soon as it's given.
    Object.defineProperty(Notification, 'permission', { get: () => permission });
    Notification.requestPermission = async () => {
      // Stays pending until the test calls answerPermission. The answer is "denied" with or
      // without the wait, so the tests also show that a refusal doesn't stop anybody.
      if (waits) await new Promise<void>((resolve) => (window.answerPermission = resolve));
      permission = 'denied';
      return permission;
    };
  }, isSlow);
  await page.goto(stage.application);
  await reaches(page, 'PushNotificationPermission');
};

it('leads a viewer with a session from the permission screen home, and not back', async () => {
  const page = await stage.blank();
  await signIn(stage, page.context());
  await openPermissionScreen(page);
  await press(page, 'CONTINUE');
  await reaches(page, 'Home');
  // The blank page is what the tab showed before the application. Landing there in one step proves
  // that the permission screen has left no entry in the history.
  await page.goBack();
  await page.waitForURL('about:blank');
});

it('leads from the permission screen to the choice of a profile, and not back', async () => {
  const page = await stage.blank();
  await openPermissionScreen(page);
  await shows(page, 'Allow notifications so we can let you know');
  await press(page, 'CONTINUE');

  await reaches(page, 'LoginEmail');
  // The spaces are deliberate: the code is looked up, and the address shown, without them.
  await emailField(page).fill(' ana@example.com ');
  const code = await receiveCode(stage, page, 'ana@example.com');
  await shows(page, 'We have sent a sign-in code to ana@example.com');
  await pasteCode(page, code);
  await press(page, 'SIGN IN');
  await reaches(page, 'ProfileSelection');
  await page.goBack();
  await page.waitForURL('about:blank');
});

it('shows that the question about notifications is on its way', async () => {
  const page = await stage.blank();
  await openPermissionScreen(page, true);
  await press(page, 'CONTINUE');
  await page.locator('[aria-busy=true]').getByText('CONTINUE').waitFor();
  await page.evaluate(() => window.answerPermission());
  await reaches(page, 'LoginEmail');
});

it('signs nobody in with a code that is still being checked when its viewer has gone', async () => {
  const page = await stage.open();
  await reaches(page, 'LoginEmail');
  await emailField(page).fill('ana@example.com');
  await pasteCode(page, await receiveCode(stage, page, 'ana@example.com'));
  // Set up after the code has arrived and before the press, so that it catches this confirmation.
  // The route stays in place, but once released it lets the second viewer's confirmation through
  // at once.
  const release = await hold(page, '**/confirmOTP');
  // The wait starts before the press, as a request that has already gone out would be missed. The
  // wait for the response below starts before the release for the same reason.
  const isAsked = page.waitForRequest('**/confirmOTP');
  await press(page, 'SIGN IN');
  await isAsked;
  await page.goBack();
  await reaches(page, 'LoginEmail');
  const isAnswered = page.waitForResponse('**/confirmOTP');
  release();
  await isAnswered;

  await emailField(page).fill('full@example.com');
  // This account already has five devices, the usual limit, so a sixth place lets the second
  // viewer in without a detour.
  await stage.control('settings', { maxDevices: 6 });
  await pasteCode(page, await receiveCode(stage, page, 'full@example.com'));
  await press(page, 'SIGN IN');
  await reaches(page, 'ProfileSelection');
  await shows(page, 'Fay');
  // One request means that only the second viewer's sign-in went on to fetch profiles. Had the
  // late answer for the first one been used, there would be two.
  expect(await count('/ums/wexa/getAccountProfile')).toBe(1);
});

it('says why an address is refused, and keeps the good one on the way back', async () => {
  const page = await stage.open();
  await reaches(page, 'LoginEmail');
  await enterEmail(page, 'ana@example');
  await shows(page, 'Please enter a valid email address');
  // The incomplete address is refused by the page itself; no search goes out.
  expect(await count('/ums/wexa/searchAccountV2')).toBe(0);
  await enterEmail(page, 'nobody@example.com');
  await shows(page, "We couldn't find an account with this email address.");
  await stage.control('fail', { path: '/ums/*/searchAccountV2', drop: true });
  await enterEmail(page, 'ana@example.com');
  await shows(page, 'Something went wrong. Please try again.');
  // Set without a count, the dropped connection lasts until it's deleted here. The next failure
  // has a count of 1 and an empty body: it spoils one search, and the press after it gets through.
  await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
  await stage.control('fail', { path: '/ums/*/searchAccountV2', body: {}, count: 1 });
  // The space at the end must be gone when the viewer comes back: the field is compared with the
  // bare address below.
  await enterEmail(page, 'ana@example.com ');
  await shows(page, 'Something went wrong. Please try again.');

  await press(page, 'CONTINUE');
  await reaches(page, 'SignInOtpCode');
  await page.getByTestId('back-button').filter({ visible: true }).click();
  await reaches(page, 'LoginEmail');
  expect(await emailField(page).inputValue()).toBe('ana@example.com');
  await press(page, 'CONTINUE');
  await reaches(page, 'SignInOtpCode');
});

it('says why a code is refused, and takes a new one, also after a reload', async () => {
  const email = 'ana@example.com';
  const page = await stage.open();
  await reaches(page, 'LoginEmail');
  await emailField(page).fill(email);
  await receiveCode(stage, page, email);

  await press(page, 'SIGN IN');
  await page.getByRole('alert').getByText('Please enter the code we sent to your inbox').waitFor();
  // Goes to whatever has the focus, so this also proves that the boxes have it again after the
  // refusal. Five digits are one too few, and the page refuses them without asking the service.
  await page.keyboard.type('12345');
  await press(page, 'SIGN IN');
  await shows(page, 'The code you entered is not valid');
  expect(await count('/ums/wexa/confirmOTP')).toBe(0);
  await typeCode(page, await wrongCode(email));
  await page.keyboard.press('Enter');
  await shows(page, 'The code you entered is not correct');
  // Whoever has mistyped just types another one.
  await boxes(page).first().and(page.locator(':focus')).waitFor();
  await page.keyboard.type('12');
  // Empty boxes add nothing to the joined text. "12" therefore means two filled boxes and no digit
  // left over from the refused code.
  const typed = () => boxes(page).evaluateAll((all) => all.map((box) => (box as HTMLInputElement).value).join(''));
  await expect.poll(typed).toBe('12');

  // The boxes are empty after that, and so is what would be sent.
  await press(page, 'Resend Code');
  await shows(page, `Another email was sent to: ${email}`);
  // A press beside the boxes takes the keyboard from them.
  await press(page, 'Enter the code we sent to your inbox');
  // Matches a box that has the focus; once nothing matches, the keyboard has left the boxes. The
  // typing further down then shows that a refused press brings it back.
  await page.locator(':focus').and(boxes(page)).waitFor({ state: 'detached' });
  await press(page, 'SIGN IN');
  await page.getByRole('alert').getByText('Please enter the code we sent to your inbox').waitFor();
  await page.keyboard.type('12');
  await expect.poll(typed).toBe('12');

  // A phone's browser forgets the page while its viewer reads the mail.
  await page.reload();
  await takesCode(page);
  await shows(page, `Another email was sent to: ${email}`);
  await page.keyboard.type(await lastCode(email));
  await press(page, 'SIGN IN');
  await reaches(page, 'ProfileSelection');
  // One for the first code and one for the resend. The reload must not send a third, as that would
  // leave the viewer with an outdated mail.
  expect(await count('/ums/wexa/createOTP')).toBe(2);
  expect(await page.evaluate(() => JSON.stringify(sessionStorage))).not.toContain(email);
});

it("doesn't speak of a code that wasn't sent, and sends it on demand", async () => {
  const email = 'ana@example.com';
  const refusal = { responseCode: '0', failureMessage: [{ errorCode: 'eV2846', errorMessage: 'Too many' }] };
  const body = { CreateOTPResponseMessage: refusal };
  // Counts for one request, so the first sending is refused and the resend below succeeds. The
  // address is entered with enterEmail here because receiveCode would go on to read a code that
  // doesn't exist yet.
  await stage.control('fail', { path: '/ums/*/createOTP', status: 400, body, count: 1 });
  const page = await stage.open();
  await reaches(page, 'LoginEmail');
  await enterEmail(page, email);
  await reaches(page, 'SignInOtpCode');
  await shows(page, 'You have reached the maximum number of attempts.');
  await shows(page, 'Enter the Code');
  await shows(page, email);
  // Catches "we sent" as well as "we have sent", in any case. It looks once without waiting, so it
  // has to follow the waits above, which make sure the screen is filled.
  expect(await page.getByText(/we (have )?sent/i).count()).toBe(0);
  await press(page, 'Resend Code');
  await shows(page, `We have sent a sign-in code to ${email}`);
  await typeCode(page, await lastCode(email));
  await press(page, 'SIGN IN');
  await reaches(page, 'ProfileSelection');
});

it('tells a viewer who has asked for too many codes, and sends one again later', async () => {
  const email = 'ana@example.com';
  // Has to come before the page opens, since the application asks for its configuration while it
  // starts.
  await stage.control('settings', { config: { resendOTPTimeout: 1 } });
  const page = await stage.open();
  await reaches(page, 'LoginEmail');
  await enterEmail(page, email);
  await reaches(page, 'SignInOtpCode');
  const tooMany = page.getByText('You have reached the maximum number of attempts. Please try again after 10 minutes.');
  // Starts at 1 for the code the address screen has sent. Each round presses, waits for the count
  // to grow and reads it again: 1, then 2, then 3, until the refusal is visible. The bound of 8
  // ends the test if the refusal never comes.
  for (let sent = 1; !(await tooMany.isVisible()); sent = await count('/ums/wexa/createOTP')) {
    expect(sent).toBeLessThan(8);
    await press(page, 'Resend Code');
    await expect.poll(() => count('/ums/wexa/createOTP')).toBeGreaterThan(sent);
    await shows(page, 'Resend Code');
  }
  // Eleven minutes, 660,000 ms, is one more than the ten the message asks for. The offset is given
  // to the services, not to the page.
  await stage.control('settings', { clockOffsetMs: 11 * 60_000 });
  await press(page, 'Resend Code');
  await tooMany.waitFor({ state: 'detached' });
  await typeCode(page, await lastCode(email));
  await press(page, 'SIGN IN');
  await reaches(page, 'ProfileSelection');
});

it.each<keyof typeof SIZES>(['phone', 'tablet'])('makes room on a full account on a %s', async (device) => {
  const email = 'full@example.com';
  const page = await stage.open({ device });
  // Expects the address to be in the field already. The test fills it in once; each later call
  // proves that it's still there after a removal has led back to the sign-in page.
  const signIn = async () => {
    await reaches(page, 'LoginEmail');
    await expect.poll(() => emailField(page).inputValue()).toBe(email);
    await pasteCode(page, await receiveCode(stage, page, email));
    await press(page, 'SIGN IN');
  };
  await reaches(page, 'LoginEmail');
  await emailField(page).fill(email);
  await signIn();
  await shows(page, 'You have reached the maximum number of devices on your WEXA+ account.');
  await press(page, 'Manage Devices');
  await reaches(page, 'ManageDevices');
  await shows(page, 'Signed In Devices (5/5)');
  // The list is on screen without a request for it, so it must come from an answer the application
  // already had.
  expect(await count('/ums/wexa/getAccountDevices')).toBe(0);

  const chooseLaptop = () => page.getByRole('button', { name: 'Sign Out: Laptop' }).click();
  await chooseLaptop();
  await press(page, 'CANCEL');
  // Looks at once, while the question may still be closing: the name must not vanish from it
  // before the question itself does.
  expect(await page.getByText('Sign out on ?').count()).toBe(0);
  await page.getByText('Sign out on Laptop?').waitFor({ state: 'hidden' });

  const removeLaptop = async () => {
    await chooseLaptop();
    await shows(page, 'Sign out on Laptop?');
    await press(page, 'Sign Out');
  };
  const failRemoval = (failure: object) =>
    stage.control('fail', { path: '/ums/*/removeDeviceForAccount', count: 1, ...failure });
  await failRemoval({ status: 503 });
  await removeLaptop();
  await page.getByText('Sign out on Laptop?').waitFor({ state: 'hidden' });
  await shows(page, 'Something went wrong. Please try again.');
  expect(new URL(page.url()).pathname).toBe('/ManageDevices');

  // Who is signed in by now shows at the next try.
  const refusal = { responseCode: '0', failureMessage: [{ errorCode: 'eV2000', errorMessage: 'Not signed in' }] };
  // Unlike the 503 before, which leaves the viewer on the list, this refusal leads back to the
  // sign-in page. The laptop hasn't been removed, so the next sign-in meets the limit again.
  await failRemoval({ body: { RemoveDeviceResponseMessage: refusal } });
  await removeLaptop();
  await signIn();
  await press(page, 'Manage Devices');
  await reaches(page, 'ManageDevices');

  // No failure is set any more, so the laptop goes. That leaves four of five places taken, and the
  // sign-in that follows gets the fifth.
  await removeLaptop();
  await signIn();
  await reaches(page, 'ProfileSelection');
});

it('signs a television in with its code, as soon as the account has room for it', async () => {
  const page = await stage.blank('tv');
  await holdClock(page.context());
  await page.goto(`${stage.application}/?device=tv&system=ios`);
  // Spoils the first request for a code. The viewer sees the loader rather than an error, and a
  // code appears after another ten seconds have passed.
  await stage.control('fail', { path: '/ums/*/generateDeviceActivationCode', status: 500, count: 1 });
  await press(page, 'SIGN IN WITH QR CODE');
  await pass(page, 1000);
  await page.getByRole('progressbar').waitFor();
  await pass(page, 10_000);
  const code = await page
    .getByTestId('activation-code')
    .filter({ hasText: /^\d{6}$/ })
    .textContent();
  await stage.control('activate', { code, email: 'full@example.com' });
  await pass(page, 10_000);
  await shows(page, 'You have reached the maximum number of devices');

  // Nothing is activated again: the same code has to sign the television in at its next look, once
  // the account has a sixth place.
  await stage.control('settings', { maxDevices: 6 });
  await pass(page, 10_000);
  await reaches(page, 'ProfileSelection');
  // The remote control stands on the first profile.
  await page.waitForFunction(() => document.activeElement?.textContent === 'Fay');
  await page.keyboard.press('Enter');
  await reaches(page, 'Home');
});
