import type { IconMap } from '../../components';
import { type EditionKey, getEditionKey } from '../../utils';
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

/** Screens ask every edition for the same icons: those that it has no drawing of its own for are shared. */
const withSharedIcons = (edition: EditionKey) => (): IconMap => {
  const { logo } = svgsMap[edition];
  return { ...getWexaIcons(), ...toIconMap(commonIcons), logo, logo_secondary: logo };
};

const iconMaps: Readonly<Record<EditionKey, () => IconMap>> = {
  zirvo: withSharedIcons('zirvo'),
  vy: withSharedIcons('vy'),
  brel: withSharedIcons('brel'),
  wexa: getWexaIcons,
};

/** The icons of an edition by name. */
export const getIconMap = (customerKey?: string): IconMap => iconMaps[getEditionKey(customerKey)]();
