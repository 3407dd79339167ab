import { renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../../api';
import { evaluateSeriesSmartWatchGate } from './series-gate';
import { useAllowPlayback } from './use-allow-playback';

vi.mock('./series-gate', () => ({ evaluateSeriesSmartWatchGate: vi.fn() }));

it('says so when the service that knows where to go on is out of reach, and plays once it answers', async () => {
  const series = { id: 'tern-island', contentType: 'tvseries' } as ResourceRecord;
  const episode = { id: 'tern-island-s3e2', contentType: 'tvepisode' } as ResourceRecord;
  vi.mocked(evaluateSeriesSmartWatchGate)
    .mockRejectedValueOnce(new Error('out of reach'))
    .mockResolvedValue({ item: episode, isChosen: true });
  const { result } = renderHook(() => useAllowPlayback({ resource: series }, undefined));
  expect(result.current.allowPlayback).toBeUndefined();
  await waitFor(() => expect(result.current).toMatchObject({ allowPlayback: true, smartWatchGateError: true }));
  await waitFor(
    () =>
      expect(result.current).toMatchObject({
        allowPlayback: true,
        smartWatchGateError: false,
        playbackResourceFromGate: episode,
      }),
    { timeout: 4000 },
  );
});
