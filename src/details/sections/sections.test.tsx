import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { containerOf } from '../../../test/containers';
import { layOut } from '../../../test/layout';
import { renderThemed } from '../../../test/themed';
import { ResourceClass } from '../../api';
import { setSelectedResource, store } from '../../store';
import { DetailsSDKInstance } from '../details-sdk';
import { alertPropertiesInitialState, useDetailsStore } from '../details-store';
import type { DetailsSDKConfig } from '../types';
import { CastCrewSectionWidget } from './CastCrewSectionWidget';
import { EpisodesSectionWidget } from './EpisodesSectionWidget';
import { MoreLikeThisSectionWidget } from './MoreLikeThisSectionWidget';

const onPlayResource = vi.fn();
const onResourcePress = vi.fn();
const emit = vi.fn();
const alert = () => useDetailsStore.getState().alertProperties;

beforeEach(() => {
  vi.clearAllMocks();
  layOut(1000);
  useDetailsStore.getState().resetCurrentDetails();
  DetailsSDKInstance.init({
    playerController: { onPlayResource },
    browseController: { onResourcePress },
    eventEmitter: { emit },
  } as unknown as DetailsSDKConfig);
});

const list = containerOf(['a', 'b']);
const similar = containerOf(['similar']).resources;
const pressCard = async (name: string) => fireEvent.click(await screen.findByRole('link', { name }));

describe('the episodes', () => {
  type Props = Partial<ComponentProps<typeof EpisodesSectionWidget>>;
  const Section = (props: Props) => (
    <EpisodesSectionWidget episodesList={list} seasonsList={[{ id: '1', text: 'Season 1' }]} {...props} />
  );
  const needsPass = () => ({ presentation: { type: 'modal', headline: 'Subscribe' } as const });

  it.each([
    ['as their rating tells', undefined, undefined],
    ['with the PIN for a rating that needs it', () => false, true],
    ['at once for a rating that is allowed', () => true, false],
  ])('play %s', async (_name, hasAccessToPlayVideo, isPinRequired) => {
    renderThemed(<Section hasAccessToPlayVideo={hasAccessToPlayVideo} />);
    await pressCard('Film a');
    expect(onPlayResource).toHaveBeenCalledWith(expect.objectContaining({ id: 'a' }), 'start-watching', isPinRequired);
    expect(onPlayResource.mock.lastCall?.[0]).not.toHaveProperty('cardStyle');
  });

  it('are offered with a pass in place of playing', async () => {
    const onSubscribePress = vi.fn(() => expect(alert().show).toBe(false));
    useDetailsStore.getState().setOnSubscribePress(onSubscribePress);
    renderThemed(<Section getActions={needsPass} />);
    await pressCard('Film a');
    expect(alert()).toMatchObject({ show: true, headline: 'Subscribe' });
    alert().onPrimaryButtonPress?.();
    expect(alert()).toEqual(alertPropertiesInitialState);
    expect(onSubscribePress).not.toHaveBeenCalled();

    await pressCard('Film a');
    alert().onSecondaryButtonPress?.();
    expect(onSubscribePress).toHaveBeenCalledOnce();
    expect(onPlayResource).not.toHaveBeenCalled();
  });

  it('follow what the viewer may do after they were drawn', async () => {
    const { rerender } = renderThemed(<Section getActions={needsPass} />);
    await screen.findByRole('link', { name: 'Film a' });
    rerender(<Section />);
    await pressCard('Film a');
    expect(onPlayResource).toHaveBeenCalledOnce();
  });

  it('give way to similar titles, which open and never play', async () => {
    renderThemed(<Section recommendations={similar} />);
    await pressCard('Film similar');
    expect(screen.queryByRole('link', { name: 'Film a' })).toBeNull();
    const resource = expect.objectContaining({ id: 'similar' });
    expect(onResourcePress).toHaveBeenCalledWith({ resource, container: undefined });
    expect(emit).toHaveBeenCalledWith('detailReplaced', resource);
    expect(onPlayResource).not.toHaveBeenCalled();
  });

  it.each<[string, Props, boolean]>([
    ['are hidden for a season without any', { episodesList: containerOf([]), hasEpisodesTab: true }, false],
    ['are hidden while nothing similar is known', { recommendations: [] }, false],
    ['leave the seasons to a film', { episodesList: containerOf([]) }, true],
    ['leave the seasons until they are loaded', { episodesList: undefined, hasEpisodesTab: true }, true],
  ])('%s', (_name, props, isShown) => {
    renderThemed(<Section {...props} />);
    expect(screen.queryByText('SEASON 1') !== null).toBe(isShown);
  });
});

it('opens similar and popular titles with the rail that they were in', async () => {
  renderThemed(<MoreLikeThisSectionWidget recommendations={similar} mostPopularShows={list.resources} />);
  await pressCard('Film b');
  const resource = expect.objectContaining({ id: 'b' });
  const container = expect.objectContaining({ id: 'talk-shows' });
  expect(onResourcePress).toHaveBeenCalledWith({ resource, container });
  expect(emit).toHaveBeenCalledWith('detailReplaced', resource);
});

it('shows the cast, and says what is not known of the crew', () => {
  const person = (id: string, ia?: string[]) => ({ id, lon: [{ lang: 'en', n: id }], ia });
  const [Ana, Ben, Mia] = [person('Ana', ['0-1x1']), person('Ben'), person('Mia')];
  store.dispatch(
    setSelectedResource(new ResourceClass({ rawData: { id: 'film', cty: 'movie', locs: [Ana], lodr: [Ben, Mia] } })),
  );
  renderThemed(
    <Provider store={store}>
      <CastCrewSectionWidget naString="Unknown" directorString="Directors" studioString="Studios" />
    </Provider>,
  );
  screen.getByRole('img', { name: 'Ana' });
  screen.getByText('Ben, Mia');
  screen.getByText('Unknown');
});
