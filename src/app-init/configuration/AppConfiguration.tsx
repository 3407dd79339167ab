import { type ReactNode, useEffect, useRef } from 'react';
import { useAppSelector } from '../../store';
import type { SupportedScreenOrientation } from '../../types';
import { type BaseDimensions, utilsConfigure } from '../../utils';
import { CustomerSelector } from '../customer-selector/CustomerSelector';
import { recallDeployment } from '../customer-selector/choose-deployment';
import { EnvironmentUtils } from '../environments/environment-utils';
import { KsUIAppInit } from './KsUIAppInit';
import { type ConfigurationOptions, runConfiguration } from './run-configuration';

interface Props extends ConfigurationOptions {
  children?: ReactNode;
  baseDimensions: BaseDimensions;
  maxDimensionScaleFactor: number;
  supportedOrientation: SupportedScreenOrientation;
  enableAnonymousSession: boolean;
  /** A new value configures the application again. */
  appConfigureSession?: number;
}

/** Takes the application from a stored environment to its first screen. Every failure is told to the owner. */
export function AppConfiguration({
  children,
  baseDimensions,
  maxDimensionScaleFactor,
  supportedOrientation,
  enableAnonymousSession,
  appConfigureSession = 0,
  ...options
}: Props) {
  const customerKey = useAppSelector(({ environment }) => environment.customerKey);
  const imageResizeURL = useAppSelector(({ appConfig }) => appConfig.configs?.imageResizeURL) as string | undefined;
  const latestOptions = useRef(options);
  useEffect(() => {
    latestOptions.current = options;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new session is a new run
  useEffect(() => {
    if (!customerKey || !recallDeployment()) return;
    return runConfiguration(latestOptions.current);
  }, [customerKey, appConfigureSession]);

  useEffect(() => {
    utilsConfigure({
      imageResizerEndpoint: imageResizeURL,
      imagePath: 'image',
      baseDimensions,
      maxScaleFactor: maxDimensionScaleFactor,
      supportedOrientations: supportedOrientation,
    });
  }, [imageResizeURL, baseDimensions, maxDimensionScaleFactor, supportedOrientation]);

  if (!customerKey) return <CustomerSelector />;
  // Mounted before the configuration arrives, so that it hears when the packages are ready.
  return (
    <KsUIAppInit
      getPolicy={new EnvironmentUtils(customerKey).getDefaultPolicy()}
      enableAnonymousSession={enableAnonymousSession}
      onAppInitFailure={options.onAppConfigureFailure}
    >
      {children}
    </KsUIAppInit>
  );
}
