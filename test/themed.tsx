import { type RenderResult, render } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { getCustomerThemes, loadCustomerThemes } from '../src/app-theme';
import { APP_BASE_DIMENSIONS } from '../src/application/base-dimensions';
import { type CustomerTheme, KsThemeProvider, LocalizedTextsProvider } from '../src/components';
import type { IconMap, SvgMap } from '../src/components/theme';
import { english } from '../src/localization/tables/english';
import { DeviceType } from '../src/types';
import { useDimensionsStore, utilsConfigure } from '../src/utils';

// Tests draw at once, as every device.
await Promise.all([DeviceType.Tablet, DeviceType.Tv].map((deviceType) => loadCustomerThemes('wexa', deviceType)));

interface Look {
  /** The phone's theme of this build's edition when absent. */
  theme?: CustomerTheme;
  icons?: IconMap;
  svgs?: SvgMap;
  /** The phone's design size when absent. */
  window?: { width: number; height: number };
}

const marked = (kind: string): IconMap =>
  new Proxy({}, { get: (_, name) => () => <span data-testid={`${kind}:${String(name)}`} /> });
const someIcons = marked('icon');
const someSvgs = marked('svg');

/** The window that a design was made for, so that sizes come out as the theme's tables have them. */
export function openWindow(width: number, height: number) {
  Object.defineProperty(window, 'visualViewport', { configurable: true, value: { width, height, scale: 1 } });
  Object.defineProperty(window, 'screen', { configurable: true, value: { width, height } });
  Object.defineProperty(document.documentElement, 'clientWidth', { configurable: true, value: width });
  Object.defineProperty(document.documentElement, 'clientHeight', { configurable: true, value: height });
  window.dispatchEvent(new Event('resize'));
  utilsConfigure({ baseDimensions: APP_BASE_DIMENSIONS });
  useDimensionsStore.getState().initializeDimensions();
}

/**
 * Draws a component below a real theme, with the English texts. Every icon and vector image exists, as an element
 * `icon:<name>`.
 */
export function renderThemed(element: ReactElement, look: Look = {}): RenderResult {
  const {
    theme = getCustomerThemes('wexa'),
    icons = someIcons,
    svgs = someSvgs,
    window = APP_BASE_DIMENSIONS.Small,
  } = look;
  openWindow(window.width, window.height);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <KsThemeProvider theme={theme} icons={icons} svgs={svgs} imageSources={{}}>
      <LocalizedTextsProvider localizedTexts={english}>{children}</LocalizedTextsProvider>
    </KsThemeProvider>
  );
  return render(element, { wrapper });
}

export async function themeOf(edition: string, language?: string, deviceType?: DeviceType): Promise<CustomerTheme> {
  await loadCustomerThemes(edition, deviceType);
  return getCustomerThemes(edition, language, deviceType);
}
