import type { IconMap } from '../../components';
import { svgsMap } from '../images';
import { WexaLogo } from '../images/wexa-logo';
import { commonIcons } from './common';
import { getDeviceSpecificIcons } from './device-icons';
import { toIconMap } from './drawing';
import { wexaFixedIcons, wexaIcons } from './wexa';

const getWexaIcons = (): IconMap => ({
  ...toIconMap(wexaIcons),
  logo: WexaLogo,
  ...getDeviceSpecificIcons(),
  ...toIconMap(wexaFixedIcons),
});

/**
 * The icons of an edition by name. Screens ask every edition for the same ones: those that it has no drawing of its own
 * for are shared. An edition without a logo of its own has the default one.
 */
export function getIconMap(customerKey = 'zirvo'): IconMap {
  const key = customerKey.toLowerCase();
  if (key === 'wexa') return getWexaIcons();
  const { logo } = Object.hasOwn(svgsMap, key) ? svgsMap[key] : svgsMap.zirvo;
  return { ...getWexaIcons(), ...toIconMap(commonIcons), logo, logo_secondary: logo };
}
