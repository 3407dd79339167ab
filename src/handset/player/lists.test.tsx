import { act, fireEvent, screen } from '@testing-library/react';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { beforeAll, beforeEach, expect, it, type MockInstance, vi } from 'vitest';
import { cardRecord } from '../../../test/card-records';
import { connectContentPlatform, success } from '../../../test/content-platform';
import { fakeService } from '../../../test/fake-service';
import { layOut } from '../../../test/layout';
import { configurePlayer, fakePlayer, givePlayer, playback, usePostPlayStore } from '../../../test/playing';
import { renderThemed } from '../../../test/themed';
import { localizationSlice } from '../../localization';
import { loadPlayerControls, playerStore } from '../../player';
import { StoreInitializer, store } from '../../store';
import { EpisodesOverlay } from './episodes/EpisodesOverlay';
import type { NewsPlayListProps } from './layer-props';
import { NewsPlayList } from './news/NewsPlayList';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const raw = (id: string, cty: string, more: object = {}) => ({ id, cty, lon: [{ lang: 'en', n: id }], ...more });
const record = (...details: Parameters<typeof raw>) => cardRecord(raw(...details), { title: details[0] });
let service: ReturnType<typeof fakeService>;
let play: MockInstance<typeof playback.changePlayingResource>;

beforeAll(async () => {
  connectContentPlatform();
  await loadPlayerControls();
});
beforeEach(() => {
  vi.restoreAllMocks();
  layOut(917, 412);
  configurePlayer();
  playerStore.setState(playerStore.getInitialState(), true);
  usePostPlayStore.setState(usePostPlayStore.getInitialState(), true);
  play = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
  const replies: Record<string, object[]> = {
    '/rail/news': [raw('a', 'newsclip'), raw('film', 'movie'), raw('b', 'newsclip'), raw('c', 'newsclip')],
    '/content/series/s/seasons': [3, 2, 1].map((snum) => ({ id: `season-${snum}`, snum })),
    '/content/series/s/episodes': [raw('first', 'tvepisode'), raw('second', 'tvepisode')],
  };
  service = fakeService(({ path }) => success(replies[path] ?? []));
});

const draw = async (element: React.ReactElement) => {
  renderThemed(<Provider store={store}>{element}</Provider>, { window: { width: 917, height: 412 } });
  await act(async () => {});
};
const press = (role: string, name: string) => act(async () => void fireEvent.click(screen.getByRole(role, { name })));
const played = () => play.mock.calls.map(([{ resource }]) => resource.id);

const rail = { id: 'news', getTitle: () => 'News', containerExtraData: [{ cu: 'https://cp.test/rail/news' }] };
const news = async (props: NewsPlayListProps) => {
  playerStore.setState({ resource: props.initialResource, playbackState: 'STARTED', sidePanelVisible: true });
  await draw(<NewsPlayList {...props} />);
  return usePostPlayStore.getState();
};
const ids = (records: { id: string }[]) => records.map(({ id }) => id);

it('plays the clips of a rail one after another, and leaves the one that plays alone', async () => {
  const queue = await news({ container: rail, initialResource: record('b', 'newsclip') });
  expect([ids(queue.unchangedQueue), queue.nextItem?.id]).toEqual([['a', 'b', 'c'], 'c']);
  await press('button', 'c');
  await press('button', 'b');
  expect(played()).toEqual(['c']);
  expect(playerStore.getState().sidePanelVisible).toBe(false);
});

it('begins with the clip of a banner, and goes on with what the service finds', async () => {
  service = fakeService(() => success([raw('a', 'newsclip'), raw('b', 'newsclip')]));
  const container = { ...rail, containerLayout: 'banner' };
  const queue = await news({ container, initialResource: record('b', 'newsclip') });
  expect([ids(queue.unchangedQueue), queue.nextItem?.id]).toEqual([['b', 'a'], 'a']);
});

it.each<[string, NewsPlayListProps]>([
  ['anything but news', { container: rail, initialResource: record('film', 'movie') }],
  ['news that came from no rail', { initialResource: record('b', 'newsclip') }],
])('has no list for %s', async (_, props) => {
  expect((await news(props)).unchangedQueue).toEqual([]);
  expect(service.requests).toEqual([]);
});

it('opens at the season that plays, and goes on with the film when its own episode is pressed', async () => {
  const player = fakePlayer();
  const episode = record('second', 'tvepisode', { stl_id: 's', snum: 2, epnum: 2 });
  givePlayer(episode, player);
  playerStore.setState({ resource: episode });
  await draw(<EpisodesOverlay />);
  expect(service.requests).toEqual([]);

  const open = () =>
    act(async () => playerStore.setState({ isEpisodeListVisible: true, playerControlsDisabled: true }));
  await open();
  expect(service.requests.filter(({ params }) => params.seasonId).map(({ params }) => params.seasonId)).toEqual([
    'season-2',
  ]);
  await press('button', 'Season 2');
  await press('radio', 'Season 3');
  await act(async () => playerStore.setState({ isEpisodeListVisible: false }));
  await open();
  screen.getByRole('button', { name: 'Season 2' });

  await press('link', 'second');
  expect(played()).toEqual([]);
  expect(player.play).toHaveBeenCalledOnce();
  expect(playerStore.getState()).toMatchObject({ isEpisodeListVisible: false, playerControlsDisabled: false });
  await open();
  await press('link', 'first');
  expect(played()).toEqual(['first']);
});

it.each([
  ['episodes', 'isEpisodeListVisible', <EpisodesOverlay key="episodes" />],
  ['news', 'sidePanelVisible', <NewsPlayList key="news" />],
] as const)('lets Back close the list of %s before it leaves the film', async (_, isOpen, list) => {
  const leave = vi.fn(() => true);
  const frame = BackHandler.addEventListener('hardwareBackPress', leave);
  playerStore.setState({ [isOpen]: true });
  await draw(list);
  const goBack = () => act(async () => void fireEvent.keyUp(document.body, { key: 'Escape' }));
  await goBack();
  expect([playerStore.getState()[isOpen], leave.mock.calls.length]).toEqual([false, 0]);
  await goBack();
  expect(leave).toHaveBeenCalledOnce();
  frame.remove();
});
