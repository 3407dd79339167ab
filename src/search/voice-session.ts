import type { SpeechHandlers } from '../platform/speech';

const SPEECH_END_DELAY_MS = 400;
const SILENT_SPEECH_END_DELAY_MS = 900;
const STABILITY_CHECK_MS = 2000;
const STABLE_AFTER_MS = 1500;
const NOTHING_HEARD = /no audio|no speech|no input/i;

export interface VoiceNotices {
  onVoiceSearchResult(text: string): void;
  onPartialResultChange(text: string): void;
  onAudioDetectionError(message: string): void;
  onNoAudioDetected(): void;
}
export interface VoiceTimeouts {
  noAudioTimeoutMs: number;
  silenceTimeoutMs: number;
}

/** One time of listening, from the start of the recogniser to whatever ends it. */
export class VoiceSession {
  private lastPartial = '';
  private lastResultAt = 0;
  private hasEnded = false;
  /** Waits for more to be said; every event of the recogniser begins it anew. */
  private waiting?: ReturnType<typeof setTimeout>;
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();

  constructor(
    private readonly notices: VoiceNotices,
    private readonly timeouts: VoiceTimeouts,
    /** Called once, when nothing more is to be heard. */
    private readonly finish: (end: { withError: boolean }) => void,
  ) {
    this.awaitSpeech();
  }

  /** Whatever the recogniser or a timer still brings counts for nothing. */
  end(): void {
    this.hasEnded = true;
    clearTimeout(this.waiting);
    for (const timer of this.timers) clearTimeout(timer);
  }

  readonly handlers: SpeechHandlers = {
    onSpeechStart: () => this.hear(() => this.awaitSpeech()),
    onSpeechEnd: () =>
      this.hear(() => {
        clearTimeout(this.waiting);
        const hasText = this.lastPartial.trim() !== '';
        this.later(hasText ? SPEECH_END_DELAY_MS : SILENT_SPEECH_END_DELAY_MS, () =>
          this.complete(hasText ? this.lastPartial : ''),
        );
      }),
    onSpeechPartialResults: ({ value = [] }) =>
      this.hear(() => {
        const heard = value.filter(Boolean).join(' ');
        if (!heard) return;
        this.lastPartial = heard;
        this.lastResultAt = Date.now();
        this.notices.onPartialResultChange(heard);
        this.awaitSpeech();
        this.later(STABILITY_CHECK_MS, () => {
          if (this.lastPartial === heard && Date.now() - this.lastResultAt > STABLE_AFTER_MS) this.complete(heard);
        });
      }),
    onSpeechResults: ({ value = [] }) =>
      this.hear(() => {
        const final = value.find(Boolean) ?? '';
        const heard = final.trim() ? final : this.lastPartial;
        this.lastResultAt = Date.now();
        this.lastPartial = '';
        this.notices.onPartialResultChange('');
        if (!heard.trim()) return this.hearNothing();
        this.notices.onVoiceSearchResult(heard);
        this.wait(this.timeouts.silenceTimeoutMs, () => this.complete(this.lastPartial));
      }),
    onSpeechError: ({ error }) =>
      this.hear(() => {
        const partial = this.lastPartial.trim();
        if (partial) return this.complete(partial);
        const message = error?.message || 'Unknown error';
        if (error?.code === 'ERROR_NO_MATCH' || NOTHING_HEARD.test(message)) return this.hearNothing();
        this.notices.onAudioDetectionError(message);
        this.finish({ withError: true });
      }),
  };

  private hear(react: () => void) {
    if (!this.hasEnded) react();
  }

  private awaitSpeech() {
    this.wait(this.timeouts.noAudioTimeoutMs, () =>
      this.lastPartial.trim() ? this.complete(this.lastPartial) : this.hearNothing(),
    );
  }

  private wait(delayMs: number, then: () => void) {
    clearTimeout(this.waiting);
    this.waiting = setTimeout(then, delayMs);
  }

  private later(delayMs: number, then: () => void) {
    this.timers.add(setTimeout(then, delayMs));
  }

  private complete(text: string) {
    if (text.trim()) this.notices.onVoiceSearchResult(text);
    this.finish({ withError: false });
  }

  private hearNothing() {
    this.notices.onNoAudioDetected();
    this.finish({ withError: true });
  }
}
