import { render } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { createScreen } from '../../../test/focused-screen';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import type { ResourceRecord } from '../../api';
import { navigationSDK } from '../../navigation';
import { playerStore } from '../store/player-store';
import { PauseWhileCovered } from './PauseWhileCovered';
import { livePlayers } from './player-instances';

const film = { id: 'ferry' } as ResourceRecord;

afterEach(() => livePlayers.entries.clear());

// A phone names its player by the record alone.
describe.each(['ferry', 'ferry_1798800000000'])('with the player %s', (name) => {
  it.each([
    ['NoNetwork', 'LOADING', false, 'waits, though it begins only then'],
    ['DetailsScreen', 'STARTED', false, 'waits'],
    ['DetailsScreen', 'STARTED', true, 'goes on in its small window'],
    ['Player', 'STARTED', false, 'leaves the player to the next one'],
  ])('a film below %s, %s and in a small window: %s, %s', async (route, playbackState, isInPipMode, outcome) => {
    const player = fakePlayer();
    configurePlayer();
    givePlayer(film, player, name);
    playerStore.setState({ resource: film, playbackState: playbackState as 'STARTED', isInPipMode });
    vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: route });
    const { Screen, focus, blur } = createScreen();
    render(
      <Screen>
        <PauseWhileCovered />
      </Screen>,
    );
    await blur();
    playerStore.setState({ playbackState: 'STARTED' });
    const waits = outcome.startsWith('waits') ? 1 : 0;
    await vi.waitFor(() => expect(player.pause).toHaveBeenCalledTimes(waits));
    playerStore.setState({ playbackState: waits ? 'PAUSED' : 'STARTED' });
    await focus();
    expect(player.play).toHaveBeenCalledTimes(waits);
  });
});
