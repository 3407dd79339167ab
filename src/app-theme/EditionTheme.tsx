import { type ReactNode, useMemo } from 'react';
import { KsThemeProvider } from '../components';
import { useAppSelector } from '../store';
import type { DeviceType, TagColorMap } from '../types';
import { getEditionKey } from '../utils';
import { getIconMap } from './icons';
import { getCustomerSvgs } from './images';
import { useDeviceTheme } from './use-device-theme';

interface Props {
  /** The stored edition when absent. */
  customerKey?: string;
  /** The stored language when absent. */
  language?: string;
  dynamicTagColors?: TagColorMap;
  onDeviceTypeChange?: (deviceType: DeviceType) => void;
  children?: ReactNode;
}

/** An edition's whole look for the tree of one root: theme, icons and vector images. */
export function EditionTheme({ customerKey, language, dynamicTagColors, onDeviceTypeChange, children }: Props) {
  const storedCustomerKey = useAppSelector((state) => state.environment.customerKey);
  const edition = getEditionKey(customerKey || storedCustomerKey);
  const { theme } = useDeviceTheme(edition, language, onDeviceTypeChange);
  const [icons, svgs] = useMemo(() => [getIconMap(edition), getCustomerSvgs(edition)], [edition]);
  return (
    <KsThemeProvider theme={theme} icons={icons} svgs={svgs} dynamicTagColors={dynamicTagColors}>
      {children}
    </KsThemeProvider>
  );
}
