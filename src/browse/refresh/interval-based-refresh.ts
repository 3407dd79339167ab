export interface RefreshConfig {
  /** Without a positive interval no timer runs. */
  refreshInterval: number;
  refreshOnFocus: boolean;
}

export interface RefreshOptions {
  refresh: () => Promise<unknown>;
  enabled?: boolean;
  config?: Partial<RefreshConfig>;
}

/** Runs a refresh again and again, and on each return of focus, but never two at a time. */
export class IntervalBasedRefresh {
  private refresh: RefreshOptions['refresh'];
  private enabled: boolean;
  private mergedConfig: RefreshConfig;
  private isRefreshing = false;
  private hasHandledInitialFocus = false;
  private isPaused = false;
  private intervalId?: ReturnType<typeof setInterval>;

  constructor({ refresh, enabled = true, config }: RefreshOptions) {
    this.refresh = refresh;
    this.enabled = enabled;
    this.mergedConfig = { refreshInterval: 0, refreshOnFocus: false, ...config };
    this.setupInterval();
  }

  update({ refresh = this.refresh, enabled = this.enabled, config }: Partial<RefreshOptions>): void {
    this.refresh = refresh;
    this.enabled = enabled;
    this.mergedConfig = { ...this.mergedConfig, ...config };
    this.setupInterval();
  }

  /** What comes while a refresh runs is dropped. */
  async refreshNow(): Promise<void> {
    if (!this.enabled || this.isRefreshing) return;
    this.isRefreshing = true;
    try {
      await this.refresh();
    } catch {
      // the next one tries again
    } finally {
      this.isRefreshing = false;
    }
  }

  /** The first focus is the one that the content was loaded for. */
  onFocus(): void {
    if (!this.enabled || !this.mergedConfig.refreshOnFocus) return;
    if (this.hasHandledInitialFocus) void this.refreshNow();
    this.hasHandledInitialFocus = true;
  }

  pause(): void {
    this.isPaused = true;
    this.clearInterval();
  }

  resume(): void {
    this.isPaused = false;
    this.setupInterval();
  }

  destroy(): void {
    this.clearInterval();
  }

  setupInterval(): void {
    this.clearInterval();
    const { refreshInterval } = this.mergedConfig;
    if (this.isPaused || !this.enabled || !(refreshInterval > 0)) return;
    this.intervalId = setInterval(() => this.refreshNow(), refreshInterval);
  }

  clearInterval(): void {
    clearInterval(this.intervalId);
    this.intervalId = undefined;
  }
}
