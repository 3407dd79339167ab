import type { IconMap } from '../../components';
import { ZirvoLogo } from '../images';
import { WexaLogo } from '../images/wexa-logo';
import { commonIcons } from './common';
import { getDeviceSpecificIcons } from './device-icons';
import { toIconMap } from './drawing';
import { wexaFixedIcons, wexaIcons } from './wexa';

const getDefaultIcons = (): IconMap => ({
  ...toIconMap({
    ...commonIcons,
    ic_chevron_right: wexaIcons.ic_chevron_right,
    ic_chevron_left_black: wexaIcons.ic_chevron_left_black,
    ic_chevron_left: wexaIcons.ic_chevron_left,
    ic_adPause: wexaFixedIcons.ic_adPause,
    ic_adPlay: wexaFixedIcons.ic_adPlay,
  }),
  activation_code_placeholder: getDeviceSpecificIcons().activation_code_placeholder,
  logo: ZirvoLogo,
  logo_secondary: ZirvoLogo,
});

const iconMaps: Readonly<Record<string, () => IconMap>> = {
  brel: () => toIconMap(commonIcons),
  vy: () => toIconMap({ ...commonIcons, ic_plus: wexaIcons.ic_plus, ic_tick: wexaIcons.ic_tick }),
  wexa: () => ({
    ...toIconMap(wexaIcons),
    logo: WexaLogo,
    ...getDeviceSpecificIcons(),
    ...toIconMap(wexaFixedIcons),
  }),
};

/** The icons of an edition by name. An edition without a map of its own has the default one. */
export function getIconMap(customerKey = 'zirvo'): IconMap {
  const key = customerKey.toLowerCase();
  return Object.hasOwn(iconMaps, key) ? iconMaps[key]() : getDefaultIcons();
}
