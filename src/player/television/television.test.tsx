import { act, cleanup, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { renderThemed } from '../../../test/themed';
import { adaptResource, type ResourceRecord } from '../../api';
import { localizationSlice } from '../../localization';
import { StoreInitializer, store } from '../../store';
import { PlayerEvents } from '../../types';
import { playerLifecycle } from '../playback/player-lifecycle';
import { enrichResource } from '../resume/enrich-resource';
import { playerStore } from '../store/player-store';
import { type SuggestedNextProps, SuggestedNextWidget } from './overlays/SuggestedNextWidget';
import { type UpNextProps, UpNextWidget } from './overlays/UpNextWidget';
import { playerManager } from './player-manager';
import { TvOSPreviewPlayer } from './preview/TvOSPreviewPlayer';
import { TvOSPlayer } from './TvOSPlayer';

vi.mock('../resume/enrich-resource', () => ({ enrichResource: vi.fn(), enrichResourceById: vi.fn() }));

const record = (id: string, cty = 'movie') => adaptResource({ id, cty } as never) as ResourceRecord;
const [ferry, island] = [record('ferry'), record('island')];
const onPlayResource = vi.fn();
const creations = vi.fn();
let events: ReturnType<typeof configurePlayer>;
const settle = () => act(async () => void (await new Promise((done) => setTimeout(done, 20))));

StoreInitializer({ localization: localizationSlice.reducer }).init();
beforeEach(() => {
  cleanup();
  vi.restoreAllMocks();
  vi.clearAllMocks();
  playerStore.setState({ ...playerStore.getInitialState(), playerState: 'CONFIGURED' }, true);
  events = configurePlayer({ playerController: { onPlayResource } as never });
  vi.spyOn(playerManager, 'stop');
  vi.spyOn(playerLifecycle, 'createPlayer').mockImplementation(async (request) => {
    creations(request.resource.id, request.resource.progressOffset, request.livePlaybackMode);
    playerStore.getState().addActivePlayerIdentifier(request.identifier ?? '');
  });
  vi.mocked(enrichResource).mockImplementation(async (resource) => ({
    enrichedResource: { ...resource, progressOffset: 9000 },
  }));
});

const play = (resource: ResourceRecord, more = {}) =>
  render(
    <Provider store={store}>
      <TvOSPlayer resource={resource} {...more} />
    </Provider>,
  );

describe('a playback', () => {
  it.each([
    ['goes on where the viewer was', ferry, {}, [9000, undefined]],
    ['begins anew when asked to', { ...ferry, progressOffset: 0 } as ResourceRecord, {}, [0, undefined]],
    ['joins what is on', record('one', 'livechannel'), {}, [undefined, undefined]],
    [
      'begins with the start of what is on',
      record('one', 'livechannel'),
      { watchFromStart: true },
      [undefined, 'RESTART'],
    ],
  ])('%s', async (_, resource, more, expected) => {
    play(resource, more);
    await settle();
    expect(creations.mock.calls).toEqual([[resource.id, ...expected]]);
  });

  it('waits for a player that is still being configured', async () => {
    playerStore.getState().updatePlayerState('CONFIGURING');
    play(ferry);
    await settle();
    expect(creations).not.toHaveBeenCalled();
    act(() => playerStore.getState().updatePlayerState('CONFIGURED'));
    expect(creations).toHaveBeenCalledOnce();
  });

  it('leads a viewer who leaves an episode in its credits to the next one', async () => {
    const player = fakePlayer({ getNativeID: 1 });
    vi.mocked(playerLifecycle.createPlayer).mockImplementation(async ({ resource, identifier }) => {
      givePlayer(resource, player, identifier);
      events.emit(PlayerEvents.PLAYER_INSTANCE_CHANGED);
    });
    const upNextItem = adaptResource({ id: 'e2', cty: 'tvepisode', stl_id: 'lights', setl_id: 's1' } as never);
    play(record('e1', 'tvepisode'), { playerData: { upNextItem } });
    await settle();
    expect(player.setNextEpisodeDetails).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ itemId: 'lights', seasonId: 's1', episodeId: 'e2' }),
    );
  });

  it('leaves store and shell to the playback that has taken its place', async () => {
    const former = play(ferry);
    await settle();
    act(() => {
      playerStore.getState().removeActivePlayerIdentifier();
      playerStore.getState().addActivePlayerIdentifier('island_1');
      playerStore.getState().setResource(island);
    });
    former.unmount();
    expect(playerManager.stop).not.toHaveBeenCalled();
    expect(playerStore.getState().resource).toBe(island);
  });
});

it('leaves the picture of a title in its place until the film behind it has one', () => {
  vi.spyOn(playerLifecycle, 'createPreviewPlayer').mockResolvedValue();
  givePlayer({ id: 'ferrypreview' }, fakePlayer({ getNativeID: 1 }));
  const onEvent = vi.fn();
  render(<TvOSPreviewPlayer resource={ferry} mediaUrl="/ferry.m3u8" onEvent={onEvent} />);
  const reach = (state: 'LOADING' | 'LOADED' | 'STARTED') =>
    act(() => playerStore.getState().updatePlaybackState(state, 'INACTIVE', 'INACTIVE'));
  reach('LOADING');
  reach('LOADED');
  expect(onEvent).not.toHaveBeenCalled();
  reach('STARTED');
  expect(onEvent.mock.calls).toEqual([[{ name: 'playbackStarted', value: true }]]);
});

it("doesn't close the player at the end of a film whose viewer has said no to suggestions", () => {
  let offered = {} as SuggestedNextProps;
  const Offer = (props: SuggestedNextProps) => {
    offered = props;
    return null;
  };
  const draw = (name?: PlayerEvents) => (
    <SuggestedNextWidget
      SuggestedNextComponent={Offer}
      externalEvent={name && { name, value: true }}
      setExternalEvent={() => {}}
    />
  );
  const { rerender } = renderThemed(draw(PlayerEvents.REMOTE_BACK_PRESS));
  expect(offered.visible).toBe(false);
  act(() => offered.setShowSuggestedNext(false));
  rerender(draw(PlayerEvents.PLAYBACK_ENDED));
  expect(offered.didFinishPlayback).toBe(false);
});

describe('the next episode', () => {
  const player = fakePlayer({ getNativeID: 1 });
  let offered: UpNextProps;
  const Offer = (props: UpNextProps) => {
    offered = props;
    return null;
  };
  const draw = (countdown: number) => (
    <UpNextWidget
      upNextItem={island}
      countdown={countdown}
      player={player}
      UpNextComponent={Offer}
      setClearCountDownTimer={() => {}}
      setExternalEvent={() => {}}
    />
  );

  it('starts once, though the countdown ends just as the viewer presses', async () => {
    const { rerender } = renderThemed(draw(1));
    offered.onPressResource(ferry);
    rerender(draw(0));
    await settle();
    expect(onPlayResource.mock.calls.map(([{ id }]) => id)).toEqual(['ferry']);
  });

  it("doesn't start beside a film that can't be stopped", async () => {
    vi.mocked(player.stop).mockRejectedValueOnce(new Error('busy'));
    renderThemed(draw(0));
    await settle();
    expect(onPlayResource).not.toHaveBeenCalled();
  });
});
