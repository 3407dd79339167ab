import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { renderThemed } from '../../../test/themed';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { NativePlayer } from '../../platform/player';
import { playerStore } from '../store/player-store';
import { SkipButton } from './SkipButton';

const film = { id: 'film', markers: [{ type: 'skipintro', startTime: 0, endTime: 90 }] } as unknown as ResourceRecord;
const report = vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue();
const button = () => screen.queryByText('SKIP INTRO');
let player: NativePlayer;

beforeEach(() => {
  vi.useFakeTimers();
  report.mockClear();
  configurePlayer();
  player = fakePlayer();
  givePlayer(film, player);
  playerStore.setState({ ...playerStore.getInitialState(), resource: film, playbackState: 'LOADED' }, true);
});
afterEach(() => void vi.useRealTimers());

const draw = () => renderThemed(<SkipButton getTitle={() => 'skip intro'} />);
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

it('comes a moment after the first picture, and jumps to the end of the intro', async () => {
  draw();
  expect(button()).toBeNull();
  act(() => playerStore.setState({ playbackState: 'STARTED' }));
  await wait(299);
  expect(button()).toBeNull();
  await wait(1);
  fireEvent.click(button() as HTMLElement);
  expect(button()).toBeNull();
  await wait(0);
  expect(player.seek).toHaveBeenCalledWith(90_000);
  expect(player.pause).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledWith('SKIP_INTRO');
});

it('leaves a waiting film waiting', async () => {
  playerStore.setState({ playbackState: 'PAUSED' });
  draw();
  fireEvent.click(button() as HTMLElement);
  await wait(0);
  expect(player.seek).toHaveBeenCalledOnce();
  expect(player.pause).toHaveBeenCalledOnce();
});
