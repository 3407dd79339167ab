import { afterEach, expect, it, vi } from 'vitest';
import { offerModule } from '../../../test/native';
import type { SegmentEvent } from '../../platform/segment';
import { advertisingId } from './advertising-id';

const event = { context: { device: { id: 'd' } } } as unknown as SegmentEvent;
afterEach(() => history.replaceState(null, '', '/'));

it.each([
  ['iOS before its prompt', 'ios', 0, false],
  ['iOS after a yes', 'ios', 1, true],
  ['iOS after a no', 'ios', 2, false],
  ['Android', 'android', '0', true],
  ['Android with limited tracking', 'android', '1', false],
])('goes with the events of %s, or not, without a prompt', async (_, system, status, isTold) => {
  history.replaceState(null, '', `/?system=${system}`);
  const prompt = vi.fn(async () => status);
  const getADIDOrIDFA = vi.fn(async () => 'ad');
  offerModule('ATTModule', { getStatus: async () => status, requestPermission: prompt } as object);
  offerModule('ATTrackingModule', { requestPermission: prompt, getADIDOrIDFA } as object);
  const { context } = await advertisingId(event);
  expect(context.device).toEqual({ id: 'd', adTrackingEnabled: isTold, ...(isTold && { advertisingId: 'ad' }) });
  expect(getADIDOrIDFA).toHaveBeenCalledTimes(isTold ? 1 : 0);
  if (system === 'ios') expect(prompt).not.toHaveBeenCalled();
});
