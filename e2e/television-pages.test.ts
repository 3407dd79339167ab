import { beforeEach, expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { moving, reaches, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();
beforeEach(async () => {
  await holdBanners(stage);
});

async function open(path: string, email?: string, edition?: string) {
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context, email, edition);
  await holdClock(context);
  return stage.open({ context, device: 'tv', path });
}

it('offers the pass that an episode needs, and plays it for whoever has one', async () => {
  const series = '/DetailsScreen?resourceId=corridor-c&resourceType=tvseries';
  const page = await open(series, 'tom@example.com');
  await focuses(page, /PLAY/);
  await remote(page, 'Down Enter', /^Handover$/);
  await remote(page, 'Down', /^Code Amber$/);
  await remote(page, 'Enter', 'Subscribe');
  await remote(page, 'Down Right Right', 'Cancel');
  await remote(page, 'Escape', /^Code Amber$/);
  await remote(page, 'Enter', 'Subscribe');
  await remote(page, 'Enter');
  await reaches(page, 'EventAccess');
  await focuses(page, 'CHECK FOR PASS');
  await remote(page, 'Escape', /^Code Amber$/);

  const other = await open(series);
  await focuses(other, /PLAY/);
  await remote(other, 'Down Enter', /^Handover$/);
  await remote(other, 'Enter');
  await reaches(other, 'Player');
});

it('has the episodes of a series that goes on with what is on the air, and the storefront behind it', async () => {
  const page = await open('/DetailsScreen?resourceId=house-of-neem&resourceType=tvseries');
  await focuses(page, 'WATCH LIVE');
  await remote(page, 'Down Enter', /^The Reading$/);
  await remote(page, 'Escape', 'EPISODES & TRAILERS');
  await remote(page, 'Escape');
  await reaches(page, 'Home');
  await focuses(page, 'The Last Night Ferry');
});

it('comes back from the sections of a title to the tab of the one that was open last', async () => {
  const page = await open('/DetailsScreen?resourceId=corridor-c&resourceType=tvseries', undefined, 'zirvo');
  await focuses(page, 'Start Watching');
  await remote(page, 'Down', 'Episodes');
  await remote(page, 'Enter');
  await shown(page, 'Handover').waitFor();
  await remote(page, 'Right Right', 'More Like This');
  await remote(page, 'Enter');
  await shown(page, 'Handover').waitFor({ state: 'hidden' });
  await remote(page, 'Escape');
  await expect.poll(() => shown(page, 'More Like This').count()).toBe(1); // the section has tabs of its own
  await focuses(page, 'More Like This');
});

it('comes back from each way to sign in to the button that led there', async () => {
  const page = await stage.open({ device: 'tv' });
  await focuses(page, 'SIGN IN WITH QR CODE');
  await remote(page, 'Down', 'SIGN IN WITH EMAIL');
  await remote(page, 'Enter');
  await page.getByPlaceholder('Email').first().waitFor();
  await remote(page, 'Escape', 'SIGN IN WITH EMAIL');
  await remote(page, 'Up', 'SIGN IN WITH QR CODE');
  await remote(page, 'Enter');
  await page.getByTestId('activation-code').waitFor();
  await remote(page, 'Escape', 'SIGN IN WITH QR CODE');
});

it('scrolls a page that is longer than the screen, and leads from its top to the way back', async () => {
  const page = await open('/Help');
  await focuses(page, 'Frequently Asked Questions');
  await remote(page, 'Down Enter', /house-rules$/);
  const text = page.frameLocator('iframe').getByRole('heading', { name: 'How to reach us' });
  await text.waitFor();
  const isInSight = () => text.evaluate((heading) => heading.getBoundingClientRect().bottom < innerHeight);
  expect(await isInSight()).toBe(false);
  await remote(page, 'Down');
  await expect
    .poll(async () => {
      await remote(page, 'Down');
      return isInSight();
    })
    .toBe(true);
  await expect
    .poll(async () => {
      await remote(page, 'Up');
      return page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
    })
    .toBe('Back');
  await remote(page, 'Escape', 'WEXA House Rules');
});

it('finds a title letter by letter and opens it', async () => {
  const page = await open('/Search');
  await focuses(page, 'a');
  const type = async (letter: string, keys: string) => {
    await remote(page, keys, letter);
    await remote(page, 'Enter');
  };
  await type('f', 'Right Right Right Right Right');
  await type('e', 'Left');
  await type('r', 'Down');
  await pass(page, 2000, 1000); // each pause between letters has begun a search: the last one brings other cards
  await shown(page, 'Popular Searches').waitFor({ state: 'hidden' });
  await page.getByRole('link', { name: /Ferry/ }).waitFor();
  await remote(page, 'Down Down', /Ferry/);
  await remote(page, 'Enter', /MOVIE|PLAY/);
  await reaches(page, 'DetailsScreen');
});

it('keeps to the list behind a rail while its pages fail, and goes on when they come', async () => {
  const page = await open('/');
  await focuses(page, 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down', 'Films');
  await remote(page, 'Enter', 'Signals from Nobody');
  await remote(page, `Down${' Right'.repeat(10)}`, 'See all');

  for (const pageNumber of ['1', '2']) {
    await stage.control('fail', { path: '/cp/rail/films-new', status: 503, count: 1, match: { pageNumber } });
  }
  const second = (isOk: boolean) =>
    page.waitForResponse((reply) => reply.url().includes('pageNumber=2') && reply.ok() === isOk);
  const [hasFailed, hasCome] = [second(false), second(true)];
  await remote(page, 'Enter', 'The Last Night Ferry');
  await hasFailed;
  await remote(page, 'Right', 'The Rain-Season House');
  // large behind the list
  await page.waitForFunction(() =>
    [...document.images].some((image) => image.checkVisibility() && image.getBoundingClientRect().width > 1000),
  );
  await hasCome;
  await remote(page, 'Down', 'The 6.40 Jasmine');
  await page.getByLabel('Saffron Telegram').filter({ visible: true }).first().waitFor();
  await remote(page, 'Down', 'Saffron Telegram');
});

it('plays the film of the focused title behind its storefront, and not behind the other pages of the menu', async () => {
  const page = await open('/');
  await focuses(page, 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down', 'Films');
  await remote(page, 'Enter', 'Signals from Nobody');
  await remote(page, 'Down Down', 'Nine Minutes to Amber');
  await moving(page);
  await remote(page, 'Left', 'Films');
  await remote(page, 'Down Down Down Down', 'My List');
  await remote(page, 'Enter');
  await page.locator('video').waitFor({ state: 'detached' });
  await remote(page, 'Escape', 'Nine Minutes to Amber');
  await moving(page);
});

it('leads from an empty list to a title, back to its card, and to the list that holds it', async () => {
  const page = await open('/', 'tom@example.com');
  await focuses(page, 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down Down Down Down Down', 'My List');
  await remote(page, 'Enter', 'Explore');
  await remote(page, 'Enter', 'The Last Night Ferry');

  await remote(page, 'Left', 'My List');
  await remote(page, 'Up Up Up Up Up', 'Series');
  await remote(page, 'Enter', 'Seven Harbour Lights');
  await remote(page, 'Down Right Right', 'Tern Island');
  await remote(page, 'Enter', /PLAY/);
  await remote(page, 'Down Down Down', 'MY LIST');
  await remote(page, 'Enter');
  await expect
    .poll(async () => (await stage.control<{ path: string }[]>('requests?path=/cp/user/favorite/create')).length)
    .toBe(1);

  // The banner above the rails asks for the focus when it begins, and not when the page comes back.
  await remote(page, 'Escape', 'Tern Island');
  await pass(page, 2000);
  await focuses(page, 'Tern Island');

  await remote(page, 'Left Left Left', 'Series');
  await remote(page, 'Down Down Down Down Down', 'My List');
  await remote(page, 'Enter', 'Tern Island');
  await remote(page, 'Left', 'My List');
});
