import { afterEach, describe, expect, it } from 'vitest';
import type { GuideViewProps } from '../../src/platform/guide';
import type { NativeCatalogRail } from '../../src/platform/native';
import { Device } from './device';
import { provideServices } from './services';
import { signIn } from './sign-in';
import type { View } from './surface';

const EMAIL = 'ana@example.com';

const services = provideServices();

describe.each(['android', 'ios'] as const)('on %s', (system) => {
  let device: Device;
  const turnOn = (isTV = false) => {
    device = new Device(services.url, system, isTV);
    device.launch();
  };
  afterEach(() => {
    device.turnOff();
    expect(device.crashes).toEqual([]);
  });

  const open = async () => {
    turnOn();
    await signIn(device, services, EMAIL);
    await device.press('Ana');
    await device.shows('Continue Watching');
  };

  it('a phone leads from the first start to a film, to the next episode and back', async () => {
    await open();
    if (system === 'ios') expect(device.unheard).toEqual([]);
    await device.press('Seven Harbour Lights');
    await device.shows('Low Water');
    // The second half of a double press leads nowhere.
    await device.press('Search', 200);
    await device.press('Low Water');
    await device.plays('harbour-lights-s1e1');

    device.report('onProgressUpdate', 61_000, 400_000);
    await device.shows('1:01');
    await device.shows('Play Next');
    device.report('onProgressUpdate', 399_000, 400_000);
    device.report('onStreamEnd');
    await device.press(/^NEXT EPISODE/);
    await device.plays('harbour-lights-s1e2');

    await device.press('Show controls');
    await device.press('Back');
    await device.until('the page without a film', () => device.viewsOf('KsZorPlaybackView').length === 0);
  });

  it('a phone says aloud what is wrong', async () => {
    turnOn();
    await device.shows('Sign in to your account');
    await device.type('ana');
    await device.press('CONTINUE');
    await device.until('a word', () => device.spoken.includes('Please enter a valid email address'));
  });

  it('a phone keeps the session, and opens links at its start and later', async () => {
    await open();
    device.launch('vexlink://movie/the-last-night-ferry');
    await device.press(/^(PLAY|RESUME) MOVIE/);
    await device.plays('the-last-night-ferry');

    const starts = device.played.length;
    device.turnTo('background');
    device.turnTo('active');
    await device.until('the film to go on', () => device.played.length > starts);
    device.openLink('vexlink://settings');
    await device.shows('Push Notifications');
    if (system === 'ios') return; // iPhones have no such key
    device.pressBackKey();
    await device.until('the film again', () => !device.texts.includes('Push Notifications'));
  });

  it('a phone opens a link above the sheet of a programme', async () => {
    await open();
    await device.press('Channels');
    const guide = await device.until('the guide', () => device.viewsOf('EPGView')[0]);
    const [channel] = (guide.props.props as GuideViewProps['props']).data;
    device.fire(guide, 'topProgramPress', { channel, program: channel.programs[0] });
    await device.shows('More Info');
    device.openLink('vexlink://settings');
    await device.press('Manage Devices');
    await device.shows('Test device');
  });

  it('a phone tells why a film has failed', async () => {
    await open();
    device.openLink('vexlink://tvepisode/harbour-lights-s1e1');
    await device.plays('harbour-lights-s1e1');
    const internalError = { errorCode: 40050113, errorDescription: 'Gone' };
    device.report('onError', { errorCode: 0x20106, errorDescription: 'Refused', internalError });
    await device.shows('no longer available');
  });

  it('a phone hears of an update that has to be made', async () => {
    await services.control('settings', { newestVersion: '9.0.0', config: { showUpgrade: true, forceUpgrade: true } });
    turnOn();
    await device.shows('Update App');
    expect(device.texts.includes('Exit App')).toBe(system === 'android'); // iOS ends no application
    await device.press('Update App');
    await device.until(
      'the update',
      () => device.opened[0] === (system === 'ios' ? `${services.url}/web/store` : 'immediate'),
    );
  });

  it('a television comes by its code to the storefront, and plays what its native rails offer', async () => {
    turnOn(true);
    await device.focuses('SIGN IN WITH QR CODE');
    await device.keys('select');
    const code = await device.until('a code', () => device.texts.find((text) => /^\d{6}$/.test(text)));
    await services.control('activate', { code, email: EMAIL });
    await device.focuses('Ana');
    await device.keys('select');

    const railsOf = (view: View) => view.props.data as NativeCatalogRail[];
    const isWanted = ({ title }: NativeCatalogRail) => title === 'Continue Watching';
    const catalog = await device.until('the rails', () =>
      device.viewsOf('RNCatalogView').find((view) => railsOf(view).some(isWanted)),
    );
    const rail = railsOf(catalog).find(isWanted) as NativeCatalogRail;
    const [card] = rail.resources;
    device.host('CollectionViewCell', {
      data: { ...card, calculatedAspectRatio: '0-16x9' },
      resourceWidth: 200,
      index: 0,
    });
    await device.until('its card', () => device.named('The Chandler'));

    device.fire(catalog, 'topItemPress', { sectionIndex: 0, movie: { id: card.id }, section: { id: rail.id } });
    await device.plays(card.id);
    const tab = await device.until('a tab of the panel', () => device.tabs[0]);
    device.host(tab.name, tab.props);
    await device.until('its episodes', () => device.named('Low Water'));
  });
});
