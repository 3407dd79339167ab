import { act, fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsAnalyticsInstance } from '../../../analytics';
import type { ResourceRecord } from '../../../types';
import { KsTabbedProgramGuide } from './KsTabbedProgramGuide';

const HOUR_MS = 3_600_000;

it('shows what is on and what follows, and plays only what is on', async () => {
  const report = vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue();
  const now = Date.now();
  const programOf = (title: string, hours: number) =>
    ({
      id: title,
      programInfo: { getTitle: () => title },
      scheduledStartDate: new Date(now + (hours - 0.5) * HOUR_MS),
      scheduledEndDate: new Date(now + (hours + 0.5) * HOUR_MS),
    }) as unknown as ResourceRecord;
  const data = [programOf('before', -1), programOf('now', 0), programOf('next', 1)];
  const play = vi.fn();
  await act(async () => renderThemed(<KsTabbedProgramGuide data={data} onPlayResource={play} />));
  expect(screen.queryByText('before')).toBeNull();
  fireEvent.click(screen.getByText('next'));
  expect(play).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('now'));
  expect(play.mock.calls).toEqual([[data[1], 'up-next']]);
  expect(report.mock.calls).toEqual([['EPG_ITEM_CLICK'], ['EPG_ITEM_CLICK']]);
});
