import { useEffect } from 'react';
import { nativeModule, type SplashVideoConfig } from '../../platform/native';
import { useAppSelector } from '../../store';
import { StorefrontProfileType } from '../../types';

type SplashVideoInput = { [Name in 'baseURL' | 'region' | 'deviceType' | 'cohort' | 'client']?: string };

const buildSplashVideoConfig = (input: SplashVideoInput): SplashVideoConfig | undefined => {
  const { baseURL, region, deviceType, cohort, client } = input;
  if (!baseURL || !region || !deviceType || !cohort || !client) return undefined;
  return {
    baseURL,
    region,
    deviceType,
    cohort,
    client,
    profileType: StorefrontProfileType.REGULAR,
    pageSize: '1',
  };
};

/** The film is configured once per launch; an attempt that fails may be repeated. */
class SplashVideoConfigManager {
  private configured = false;

  isConfigured = (): boolean => this.configured;

  async configure(config: SplashVideoConfig): Promise<unknown> {
    if (this.configured) return undefined;
    const module = nativeModule('SplashVideoModule');
    if (!module) throw new Error('SplashVideoModule not available');
    const answer = await module.configureSplashVideo(config);
    this.configured = true;
    return answer;
  }
}

export const SplashVideoManager = new SplashVideoConfigManager();

/** Gives the module's answer, or nothing when the film can't be configured yet. */
export const configureSplashVideoEarly = async (input: SplashVideoInput): Promise<unknown> => {
  const config = buildSplashVideoConfig(input);
  return config && SplashVideoManager.configure(config).catch(() => undefined);
};

/** Configures the film as soon as the application is ready and its policy known. */
export const useSplashVideo = (): void => {
  const isAppReady = useAppSelector(({ splash }) => splash.isAppReady);
  const baseURL = useAppSelector(({ appConfig }) => appConfig.configs?.vodMetaDataURL) as string | undefined;
  const { reg, dt, chrt, client } = useAppSelector(({ policy }) => policy) as Record<string, string | undefined>;
  useEffect(() => {
    if (!isAppReady) return;
    void configureSplashVideoEarly({ baseURL, region: reg, deviceType: dt, cohort: chrt, client });
  }, [isAppReady, baseURL, reg, dt, chrt, client]);
};
