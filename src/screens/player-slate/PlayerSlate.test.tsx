import { act, fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer } from '../../../test/playing';
import { renderThemed } from '../../../test/themed';
import { adaptResource, type ResourceRecord } from '../../api';
import { localizationSlice } from '../../localization';
import { playerStore } from '../../player';
import { StoreInitializer, store } from '../../store';
import { PlayerSlate } from './PlayerSlate';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const NOON = new Date(2027, 0, 1, 12).getTime();
const HOUR_MS = 3_600_000;
const close = vi.fn();
const watchLive = vi.fn();
const watchReplay = vi.fn();
let emitter: ReturnType<typeof configurePlayer>;
beforeEach(() => {
  vi.useFakeTimers({ now: NOON, toFake: ['Date'] });
  playerStore.setState(playerStore.getInitialState(), true);
  emitter = configurePlayer();
});
afterEach(() => void vi.useRealTimers());

const draw = (startsInHours: number | undefined, eventEnded?: boolean, replay: Partial<ResourceRecord> = {}) => {
  const resource = Object.assign(adaptResource({ id: 'match', cty: 'liveevent' } as never) as ResourceRecord, replay);
  if (startsInHours !== undefined) {
    resource.eventStartDate = new Date(NOON + startsInHours * HOUR_MS);
    resource.eventEndDate = new Date(NOON + (startsInHours + 2) * HOUR_MS);
  }
  renderThemed(
    <Provider store={store}>
      <PlayerSlate
        resource={resource}
        eventEnded={eventEnded}
        onBackPress={close}
        onWatchLive={watchLive}
        onWatchFromStart={vi.fn()}
        onWatchReplay={watchReplay}
      />
    </Provider>,
  );
};
const texts = () => document.body.textContent;

it.each([
  ['later today', 7.5, undefined, 'Live stream will be starting at 7:30pm'],
  ['on another day', 31, undefined, 'Live stream will be starting on Sat 2 Jan at 7:00pm'],
  ['long over', -5, undefined, 'This event is no longer available'],
  ['over while it was watched', -1, true, 'This event has ended'],
  ['without times', undefined, undefined, ''],
])('an event %s can only be closed', (_, start, eventEnded, text) => {
  draw(start, eventEnded);
  expect(texts()).toBe(`${text}CLOSE`);
  fireEvent.click(screen.getByText('CLOSE'));
  expect(close).toHaveBeenCalled();
});

it('offers both ways into an event on air, until the player says that it is over', () => {
  draw(-1);
  expect(texts()).toBe('Watch From StartWATCH LIVE');
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(close).toHaveBeenCalled();
  act(() => emitter.emit('OnChangeNextProgram'));
  expect(texts()).toBe('This event has endedCLOSE');
});

it.each([
  ['a beginning to choose', true, 0],
  ['none', undefined, 1],
])('leads whoever waits into an event with %s', (_, isDvrEnabled, starts) => {
  vi.useFakeTimers({ now: NOON });
  watchLive.mockClear();
  draw(30 * 24, undefined, { isDvrEnabled });
  act(() => void vi.advanceTimersByTime(30 * 24 * HOUR_MS - 1));
  expect(texts()).toMatch(/^Live stream will be starting .*CLOSE$/);
  act(() => void vi.advanceTimersByTime(1));
  expect(texts()).toBe('Watch From StartWATCH LIVE');
  expect(watchLive).toHaveBeenCalledTimes(starts);
});

it('knows that an event has begun while the device slept', () => {
  draw(1, undefined, { isDvrEnabled: true });
  vi.setSystemTime(NOON + 1.5 * HOUR_MS); // no timer has run
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(texts()).toBe('Watch From StartWATCH LIVE');
});

it('offers the replay of an event that has ended, for as long as there is one', () => {
  draw(-2, true, { isDvrEnabled: true, eventReplayEndDate: new Date(NOON + HOUR_MS) });
  expect(texts()).toBe('This event has endedWatch From StartCLOSE');
  fireEvent.click(screen.getByText('Watch From Start'));
  expect(watchReplay).toHaveBeenCalled();
});
