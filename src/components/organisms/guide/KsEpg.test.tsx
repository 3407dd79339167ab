import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { layOut } from '../../../../test/layout';
import { renderThemed, themeOf } from '../../../../test/themed';
import type { EpgChannel, ResourceRecord } from '../../../types';
import { KsEpg, type KsEpgHandle } from './KsEpg';

const DAY = new Date('2027-03-01T00:00:00').getTime();
const MINUTE_MS = 60_000;
const SLOT_WIDTH = 160;

/** Programmes of so many minutes, one after the other, from so many minutes after midnight. */
const channelOf = (id: string, minutes: number[], from = 0): EpgChannel => {
  let time = DAY + from * MINUTE_MS;
  const programs = minutes.map((length, index) => {
    const scheduledStartDate = new Date(time);
    time += length * MINUTE_MS;
    const programInfo = { getTitle: () => `${id} ${index}`, channelId: id };
    return { id: `${id}-${index}`, programInfo, scheduledStartDate, scheduledEndDate: new Date(time) };
  });
  return { id, getTitle: () => id, getDescription: () => '', programs: programs as unknown as ResourceRecord[] };
};
const timeBounds = {
  startDate: new Date(DAY).toISOString(),
  endDate: new Date(DAY + 24 * 60 * MINUTE_MS - 1).toISOString(),
};
const strings = { channelHeaderText: 'Channels', noProgramText: 'Nothing' };
const guide = { timeBounds, timeSlotWidth: SLOT_WIDTH, timeSlotType: 'half_hour', epgStrings: strings } as const;

const scrollTo = vi.fn();
beforeEach(() => {
  vi.useFakeTimers({ now: DAY + 75 * MINUTE_MS, toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  layOut(400);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(400);
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(400);
  scrollTo.mockClear();
  HTMLElement.prototype.scrollTo = scrollTo;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const draw = async (element: React.ReactElement, look = {}) => act(async () => renderThemed(element, look));
const boxOf = (container: HTMLElement) =>
  container.querySelector('[data-channel]')?.parentElement?.parentElement as HTMLElement;
const cardOf = (title: string) => screen.getByText(title).closest('button') as HTMLButtonElement;
const left = (element: Element | null | undefined) => Number.parseFloat((element as HTMLElement).style.left);

describe('the programme guide', () => {
  it('has one scale for hours, programmes, gaps and the present', async () => {
    const { container } = await draw(
      <KsEpg {...guide} data={[channelOf('a', [45, 60], 30)]} initialScrollLeftPaddingOffset={80} />,
    );
    const [gap] = screen.getAllByText('Nothing').map((text) => text.parentElement?.parentElement);
    const start = left(gap);
    expect(left(cardOf('a 0')) - start).toBe(SLOT_WIDTH);
    expect(left(cardOf('a 1')) - start).toBe(2.5 * SLOT_WIDTH);
    // it's a quarter past one, when the second programme begins
    expect(left(container.querySelector('[style*="pointer-events"]'))).toBe(left(cardOf('a 1')));
    expect(scrollTo).toHaveBeenCalledWith({ left: 2.5 * SLOT_WIDTH - 80 });
    const { width, marginRight } = (screen.getByText('12:30am').parentElement as HTMLElement).style;
    expect(Number.parseFloat(width) + Number.parseFloat(marginRight)).toBe(SLOT_WIDTH);
  });

  it('draws only what is near the window', async () => {
    const channels = Array.from({ length: 100 }, (_, index) => channelOf(`c${index}`, Array(40).fill(36)));
    const { container } = await draw(<KsEpg {...guide} data={channels} />);
    const count = () => container.querySelectorAll('[data-program]').length;
    expect(count()).toBeGreaterThan(10);
    expect(count()).toBeLessThan(200);
    const box = boxOf(container);
    box.scrollTop = 3000;
    box.scrollLeft = 4000;
    await act(async () => fireEvent.scroll(box));
    expect(container.querySelector('[data-channel=c0]')).toBeNull();
    expect(screen.getByText('c45 22')).toBeTruthy();
    expect(count()).toBeLessThan(200);
  });

  it('keeps the time at its edge when the hours get another width', async () => {
    const data = [channelOf('a', [60])];
    const { container, rerender } = await draw(<KsEpg {...guide} data={data} />);
    const box = boxOf(container);
    box.scrollLeft = 3 * SLOT_WIDTH;
    await act(async () => fireEvent.scroll(box));
    await act(async () => rerender(<KsEpg {...guide} data={data} timeSlotWidth={2 * SLOT_WIDTH} />));
    expect(box.scrollLeft).toBe(6 * SLOT_WIDTH);
  });

  it('answers a press with the records behind it', async () => {
    const today = [channelOf('a', [60, 60]), channelOf('b', [60])];
    const tomorrow = [channelOf('a', [90, 90]), channelOf('b', [90])];
    const [pressProgram, pressChannel] = [vi.fn(), vi.fn()];
    const data = tomorrow;
    await draw(
      <KsEpg {...guide} data={data} liveEpgData={today} onProgramPress={pressProgram} onChannelPress={pressChannel} />,
    );
    fireEvent.click(screen.getByText('a 1'));
    fireEvent.click(screen.getByText('b 0'));
    expect(pressProgram.mock.calls).toEqual([
      [tomorrow[0].programs[1], tomorrow[0]],
      [tomorrow[1].programs[0], tomorrow[1]],
    ]);
    fireEvent.click(screen.getByRole('button', { name: 'a' }));
    fireEvent.click(screen.getByRole('button', { name: 'b' })); // today it has nothing on air any more
    expect(pressChannel.mock.calls).toEqual([[today[0], today[0].programs[1]]]);
  });

  it('marks the next programme as soon as the last one has ended, also when the device slept meanwhile', async () => {
    vi.setSystemTime(DAY + 59.5 * MINUTE_MS);
    await draw(<KsEpg {...guide} data={[channelOf('a', [60, 30, 30])]} />);
    const onAir = () => {
      const colors = [0, 1, 2].map((index) => cardOf(`a ${index}`).style.backgroundColor);
      return colors.findIndex((color) => colors.indexOf(color) === colors.lastIndexOf(color));
    };
    expect(onAir()).toBe(0);
    await act(async () => vi.advanceTimersByTime(MINUTE_MS / 2));
    expect(onAir()).toBe(1);
    vi.setSystemTime(DAY + 100 * MINUTE_MS);
    await act(async () => fireEvent(document, new Event('visibilitychange')));
    expect(onAir()).toBe(2);
  });

  it('draws nothing without channels, and the grid also without a look of its own', async () => {
    const handle = createRef<KsEpgHandle>();
    const { container } = await draw(<KsEpg {...guide} ref={handle} data={[]} liveEpgData={[channelOf('a', [60])]} />);
    handle.current?.scrollToCurrentTime();
    expect(container.textContent).toBe('');
    expect(scrollTo).not.toHaveBeenCalled();
    await draw(<KsEpg {...guide} data={[channelOf('a', [60])]} />, { theme: await themeOf('vy') });
    expect(screen.getByText('a 0')).toBeTruthy();
  });
});
