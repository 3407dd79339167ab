/*
 * Takes a new viewer from the sign-in page through the form, the e-mailed code, the choice of
 * titles and the question about e-mails, and compares the requests and the stored account with
 * what was chosen. The steps build on each other: fillIn leaves the address open, confirm adds it
 * and fetches the code, and enterCode ends at the titles. Consent given in the form makes the
 * later question disappear, so the tests differ mainly in when and how the viewer answers it. All
 * of them share one stage, which is reset before each test.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import type { SIZES } from './harness';
import { provideStage } from './stage';
import { card, press, reaches, receiveCode, shown, takesCode } from './steps';

const stage = provideStage();

/**
 * One request as the services recorded it. Within this file the name hides the browser's own
 * Request type.
 */
interface Request {
  query: Record<string, string>;
  body: Record<string, unknown>;
}
const requests = (path: string) => stage.control<Request[]>(`requests?path=${path}`);
/**
 * Reads the account as the services hold it, not what the page shows, so the account must have
 * been made. EMAIL is declared further down, which works because it's read when this is called.
 */
const consent = async () => (await stage.control<{ privacyParams: object[] }>(`account/${EMAIL}`)).privacyParams;

const EMAIL = 'nia@example.com';
const field = (page: Page, name: string) => page.getByPlaceholder(name, { exact: true }).filter({ visible: true });

/** From the sign-in page to the form, with everything filled in but the address. */
async function fillIn(page: Page) {
  await reaches(page, 'LoginEmail');
  await press(page, 'Sign Up');
  await reaches(page, 'SignupDetails');
  // The form has the keyboard when it's ready.
  await page.waitForFunction(() => document.activeElement?.getAttribute('placeholder') === 'Email Address');
  await field(page, 'First Name').fill('Nia');
  await field(page, 'Last Name').fill("O'Neil");
  await field(page, 'YYYY').fill('1990');
  await page.getByRole('button', { name: 'Gender' }).click();
  await press(page, 'Female');
  await page.getByRole('switch', { name: 'I agree to the House Rules' }).click();
}

/** On to the choice of titles. */
async function confirm(page: Page) {
  await field(page, 'Email Address').fill(EMAIL);
  await enterCode(page, await receiveCode(stage, page, EMAIL, 'SIGN ME UP!'));
}
/**
 * Types without choosing a box, so a box must already have the focus. receiveCode and takesCode
 * both wait for that.
 */
async function enterCode(page: Page, code: string) {
  await page.keyboard.insertText(code);
  await press(page, 'CONTINUE');
  await reaches(page, 'OnboardingContentPreferenceSelector');
  await shown(page, 'Hey Nia, tell us what you like').waitFor();
}

it.each<keyof typeof SIZES>(['phone', 'tablet'])('makes an account on a %s and learns the taste', async (device) => {
  const page = await stage.open({ device });
  await fillIn(page);
  await confirm(page);
  const [{ body }] = await requests('/ums/wexa/confirmOTP');
  // Fields that aren't listed are ignored, but the lists must match in full: one more entry in
  // contactParams would fail. The consent is "revoked" because the form's switch for it wasn't
  // touched.
  expect(body.ConfirmOTPRequestMessage).toMatchObject({
    email: EMAIL,
    firstName: 'Nia',
    lastName: "O'Neil",
    gender: 'Female',
    isTAndCAccepted: true,
    isPrivacyPoliciesAccepted: true,
    canCreateAccount: true,
    isGenerateJWT: true,
    ageGroup: expect.stringMatching(/^s\d+$/),
    dmaId: 'wexa-local',
    country: 'nz',
    privacyParams: [{ paramName: 'marketingEmails', paramValue: 'revoked' }],
    contactParams: [
      { paramName: 'YOB', paramValue: '1990' },
      { paramName: 'genderSegment', paramValue: 's2' },
      { paramName: 'clusterCohort', paramValue: 'Cluster_1' },
      { paramName: 'onboardingCluster', paramValue: 'Onboarding_1' },
    ],
  });

  const titles = ['Border Weather', 'Tern Island', 'House of Neem', 'Paper Comets', 'Signals from Nobody'];
  for (const title of [...titles, 'Nine Minutes to Amber', 'The Tidewatchers']) await card(page, title).click();
  // A second press takes the title back: seven chosen less this one gives the six that the screen
  // counts.
  await card(page, 'House of Neem').click();
  await shown(page, '6 Selected').waitFor();
  await press(page, 'CONTINUE');
  await reaches(page, 'OnboardingEmailContentPromotion');
  expect(new URL(page.url()).search).not.toMatch(/nia/i);
  // Two quick clicks must count as one answer; below, a single consent request is expected.
  await shown(page, 'Yes, Email Me').dblclick();
  await reaches(page, 'ProfileSelection');

  expect(await consent()).toEqual([{ paramName: 'marketingEmails', paramValue: 'accepted' }]);
  expect(await requests('/ums/wexa/setContactTermsConditionsV1')).toHaveLength(1);
  const asked = await requests('/cp/user/cohort');
  // One request with four of the six titles, in the order they were chosen. House of Neem is
  // missing because it was taken back, so Paper Comets moves up; the last two don't fit.
  expect(asked.map((request) => request.body.ids)).toEqual([
    ['border-weather', 'tern-island', 'paper-comets', 'signals-from-nobody'],
  ]);
  // Counted before the profile is chosen, so that the poll below waits for a storefront request
  // that the home page makes, and the last entry is the one to look at.
  const before = (await requests('/cp/catalog/storefront')).length;
  await press(page, 'Nia');
  await reaches(page, 'Home');
  await expect.poll(async () => (await requests('/cp/catalog/storefront')).length).toBeGreaterThan(before);
  const { contacts } = await stage.control<{ contacts: { paramMsg: object[] }[] }>(`account/${EMAIL}`);
  const { chrt } = (await requests('/cp/catalog/storefront')).at(-1)?.query ?? {};
  // Sign-up sent Cluster_1. The choice of titles must have replaced it, and the storefront must be
  // asked with the same value that the account now holds.
  expect(chrt).not.toBe('Cluster_1');
  expect(contacts[0].paramMsg).toContainEqual({ paramName: 'clusterCohort', paramValue: chrt });
});

it('takes no for an answer, twice, and goes on without a service for tastes', async () => {
  const page = await stage.open();
  await fillIn(page);
  await confirm(page);
  await card(page, 'Tern Island').waitFor();
  await press(page, 'NO Thanks');
  await shown(page, 'Never miss out!').waitFor();
  // The button has the same text on both screens, so the wait above has to come first. From here
  // on a request for tastes would fail, and the viewer must still reach the profiles.
  await stage.control('fail', { path: '/cp/user/cohort', status: 500 });
  await press(page, 'NO Thanks');
  await reaches(page, 'ProfileSelection');
  expect(await consent()).toEqual([{ paramName: 'marketingEmails', paramValue: 'revoked' }]);
  // The account was made with consent revoked, so a no changes nothing and sends nothing.
  expect(await requests('/ums/wexa/setContactTermsConditionsV1')).toEqual([]);
});

it('asks whoever agrees to e-mails at once only for titles, and leads nobody back to the form', async () => {
  const page = await stage.open();
  await fillIn(page);
  // Consent now travels with the sign-up, so declining the titles leads straight to the profiles,
  // without the question in between.
  await page.getByRole('switch', { name: 'WEXA can contact me' }).click();

  // An address that has an account is refused, and nothing typed is lost.
  await field(page, 'Email Address').fill('ana@example.com');
  // A plain press, because receiveCode would wait for a code that is never sent to a taken
  // address.
  await press(page, 'SIGN ME UP!');
  await shown(page, 'This email address has already been used for a WEXA account.').waitFor();
  await field(page, 'Email Address').fill(EMAIL);
  await receiveCode(stage, page, EMAIL, 'SIGN ME UP!');
  // Nor is it when a phone's browser forgets the page while its viewer reads the mail.
  await page.reload();
  await takesCode(page);
  await page.goBack();
  await reaches(page, 'SignupDetails');
  const code = await receiveCode(stage, page, EMAIL, 'SIGN ME UP!');
  await page.reload();
  await takesCode(page);
  await enterCode(page, code);
  // One for each receiveCode call. Neither the refused address nor the two reloads has sent
  // another.
  expect(await requests('/ums/wexa/createOTP')).toHaveLength(2);
  expect(await consent()).toEqual([{ paramName: 'marketingEmails', paramValue: 'accepted' }]);

  await press(page, 'NO Thanks');
  await reaches(page, 'ProfileSelection');
  expect(await requests('/cp/user/cohort')).toEqual([]);
  await page.goBack();
  await page.waitForURL('about:blank');
});
