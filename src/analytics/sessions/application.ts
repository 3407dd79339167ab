/*
 * Starts the native application session and forwards metadata to it. The instance from
 * `getInstance` is shared, which is what makes the single start hold across callers.
 */
import { nativeAnalytics } from '../../platform/analytics';

/** The session of one launch. */
export class ApplicationAnalyticsSession {
  private static instance?: ApplicationAnalyticsSession;
  private started?: Promise<void>;

  static getInstance(): ApplicationAnalyticsSession {
    ApplicationAnalyticsSession.instance ??= new ApplicationAnalyticsSession();
    return ApplicationAnalyticsSession.instance;
  }

  /** Starts once; a start that failed may be tried again. */
  start(timeToFirstScreenMs: number, timeToSplashMs: number): Promise<void> {
    // Callers who come during or after a successful start get the same promise, and their timings
    // are ignored. Clearing the field on failure lets the next call try again.
    this.started ??= this.startNative(timeToFirstScreenMs, timeToSplashMs).catch((error) => {
      this.started = undefined;
      throw error;
    });
    return this.started;
  }

  async updateMetadata(metadata: object): Promise<void> {
    await nativeAnalytics()?.updateApplicationMetadata(metadata);
  }

  private async startNative(timeToFirstScreenMs: number, timeToSplashMs: number) {
    await nativeAnalytics()?.startApplicationSession(timeToFirstScreenMs, timeToSplashMs);
  }
}
