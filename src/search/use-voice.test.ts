import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { permissions } from '../platform/permissions';
import { speechRecognizer } from '../platform/speech';
import { useVoice } from './use-voice';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('listens once for two presses, offers another try after silence, and ends when that is refused', async () => {
  vi.spyOn(speechRecognizer, 'isAvailable').mockResolvedValue(true);
  let begin = () => {};
  const start = vi
    .spyOn(speechRecognizer, 'start')
    .mockImplementation(() => new Promise((resolve) => (begin = () => resolve())));
  const check = vi.spyOn(permissions, 'check').mockResolvedValue(['granted']);
  vi.spyOn(permissions, 'request').mockResolvedValue(['denied']);
  const onPermissionBlocked = vi.fn();
  const notices = {
    onVoiceSearchResult: vi.fn(),
    onPartialResultChange: vi.fn(),
    onAudioDetectionError: vi.fn(),
    onNoAudioDetected: vi.fn(),
  };
  const { result } = renderHook(() => useVoice({ ...notices, onPermissionBlocked, keepAliveAfterError: true }));

  const press = () => act(async () => void result.current.startVoiceSearch());
  await press();
  await press();
  await act(async () => begin());
  expect(start).toHaveBeenCalledOnce();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(notices.onNoAudioDetected).toHaveBeenCalledOnce();
  expect(result.current.isListening).toBe(true);

  check.mockResolvedValue(['denied']);
  await press();
  expect(onPermissionBlocked).toHaveBeenCalledOnce();
  expect(result.current.isListening).toBe(false);
});
