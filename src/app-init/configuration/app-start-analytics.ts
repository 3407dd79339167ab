import { AppState } from 'react-native';
import { ApplicationAnalyticsSession } from '../../analytics';
import type { NativeModules } from '../../platform/native';
import { getCachedTimeToSplashMs, parseMillisecondsFromBridge } from '../../utils';

/** Its times may arrive as numbers or as their texts. */
type StartupTimeModule = NativeModules['StartupTimeModule'];

/** Reports once per launch how long the application took to its splash and to its first screen. */
export class AppStartAnalyticsManager {
  private static instance?: AppStartAnalyticsManager;
  private hasReported = false;
  private isReporting = false;
  private startupTimeModule?: StartupTimeModule | null;

  static getInstance(): AppStartAnalyticsManager {
    AppStartAnalyticsManager.instance ??= new AppStartAnalyticsManager();
    return AppStartAnalyticsManager.instance;
  }

  setStartupTimeModule(module: StartupTimeModule | null): void {
    this.startupTimeModule = module;
  }

  getStartupTimeModule(): StartupTimeModule | null | undefined {
    return this.startupTimeModule;
  }

  hasReportedAppStart(): boolean {
    return this.hasReported;
  }

  reset(): void {
    this.hasReported = false;
    this.isReporting = false;
  }

  /** Screens call this once they stand; the answer tells whether this call was the one that reported. */
  async reportAppStart(): Promise<boolean> {
    if (this.hasReported || this.isReporting) return false;
    if (AppState.currentState !== 'active') {
      this.hasReported = true; // started in the background, the times say nothing about a viewer's wait
      return false;
    }
    this.isReporting = true;
    try {
      const firstScreenMs = await this.getTimeToFirstScreenMs();
      const splashMs = getCachedTimeToSplashMs() ?? (await this.getTimeToSplashMs());
      await ApplicationAnalyticsSession.getInstance().start(firstScreenMs ?? 0, splashMs ?? 0);
      this.hasReported = true;
      return true;
    } catch {
      return false;
    } finally {
      this.isReporting = false;
    }
  }

  private async getTimeToFirstScreenMs() {
    try {
      return parseMillisecondsFromBridge(await this.startupTimeModule?.markFirstScreenRender());
    } catch {
      return undefined;
    }
  }

  private async getTimeToSplashMs() {
    try {
      return parseMillisecondsFromBridge(await this.startupTimeModule?.getTimeToSplashMs?.());
    } catch {
      return undefined;
    }
  }
}

export const appStartAnalyticsManager = AppStartAnalyticsManager.getInstance();
