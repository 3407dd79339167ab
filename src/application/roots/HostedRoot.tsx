import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { EditionTheme } from '../../app-theme';
import { store, useAppSelector } from '../../store';
import type { SupportedScreenOrientation } from '../../types';
import { utilsConfigure } from '../../utils';
import { APP_BASE_DIMENSIONS, MAX_DIMENSION_SCALE_FACTOR } from '../base-dimensions';

/** Store and theme for a tree that a native view hosts: it shares nothing else with the application's own tree. */
export const HostedRoot = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <EditionTheme>{children}</EditionTheme>
  </Provider>
);

/** Images and sizes go by settings that the application's tree may not have made yet. */
export const useHostedUtilities = (supportedOrientations?: SupportedScreenOrientation): void => {
  const imageResizerEndpoint = useAppSelector(({ appConfig }) => appConfig.configs?.imageResizeURL) as
    | string
    | undefined;
  useEffect(() => {
    utilsConfigure({
      imageResizerEndpoint,
      imagePath: 'image',
      baseDimensions: APP_BASE_DIMENSIONS,
      maxScaleFactor: MAX_DIMENSION_SCALE_FACTOR,
      supportedOrientations,
    });
  }, [imageResizerEndpoint, supportedOrientations]);
};
