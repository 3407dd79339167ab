import { useCallback, useState } from 'react';
import { type SearchTextOptions, useSearchText } from './use-search-text';
import { useVoice, type VoiceOptions } from './use-voice';

export const VoiceErrorState = {
  VOICE_FAILED: 'VOICE_FAILED',
  VOICE_NO_AUDIO: 'VOICE_NO_AUDIO',
} as const;
export type VoiceErrorState = (typeof VoiceErrorState)[keyof typeof VoiceErrorState];

type OwnVoiceOptions = 'onVoiceSearchResult' | 'onPartialResultChange' | 'onVoiceSearchCancelled';

export interface SearchWithVoiceOptions
  extends Omit<SearchTextOptions, 'onSearchTextChange'>,
    Partial<Omit<VoiceOptions, OwnVoiceOptions>> {
  /** Told every phrase that was recognised. */
  onSearchTextChange?: (text: string) => void;
  onCancelVoiceSearch?: () => void;
}

/** A search text that can be typed or spoken: a recognised phrase becomes the text. */
export function useSearchWithVoice(options: SearchWithVoiceOptions = {}) {
  const { searchMinLength, debounceDelay, onSearchTextChange, onCancelVoiceSearch, ...voiceOptions } = options;
  const { clearSearch: clearText, ...text } = useSearchText({ searchMinLength, debounceDelay });
  const [voiceErrorState, setVoiceErrorState] = useState<VoiceErrorState>();
  const [partialVoiceText, setPartialVoiceText] = useState('');

  const voice = useVoice({
    ...voiceOptions,
    onVoiceSearchResult: (phrase) => {
      if (!phrase) return;
      text.onChangeText(phrase);
      onSearchTextChange?.(phrase);
      setPartialVoiceText('');
    },
    onPartialResultChange: (phrase) => {
      if (phrase) setPartialVoiceText(phrase);
    },
    onAudioDetectionError: (message) => {
      setVoiceErrorState(VoiceErrorState.VOICE_FAILED);
      options.onAudioDetectionError?.(message);
    },
    onNoAudioDetected: () => {
      setVoiceErrorState(VoiceErrorState.VOICE_NO_AUDIO);
      options.onNoAudioDetected?.();
    },
    onVoiceSearchCancelled: onCancelVoiceSearch,
  });

  const clearVoiceError = useCallback(() => setVoiceErrorState(undefined), []);
  const forgetVoice = useCallback(() => {
    clearVoiceError();
    setPartialVoiceText('');
  }, [clearVoiceError]);
  const { startVoiceSearch: start, toggleVoiceSearch: toggle } = voice;
  const startVoiceSearch = useCallback(() => {
    forgetVoice();
    return start();
  }, [forgetVoice, start]);
  const toggleVoiceSearch = useCallback(() => {
    forgetVoice();
    return toggle();
  }, [forgetVoice, toggle]);
  const clearSearch = useCallback(() => {
    forgetVoice();
    clearText();
  }, [forgetVoice, clearText]);

  return {
    ...text,
    ...voice,
    clearSearch,
    startVoiceSearch,
    toggleVoiceSearch,
    voiceErrorState,
    clearVoiceError,
    partialVoiceText,
  };
}
