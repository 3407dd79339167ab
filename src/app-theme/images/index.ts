import type { SvgMap } from '../../components';
import { later } from '../../components';
import type { EditionKey } from '../../utils';
import { Background, DetailsBackground, StorefrontBackground } from './Background';
import { WexaLogo, WexaSmallLogo } from './wexa-logo';

/** The larger drawings of every edition: logos, the page background, illustrations. */
export const svgsMap: Readonly<Record<EditionKey, SvgMap>> = {
  zirvo: { logo: later(() => import('./zirvo-logo').then((module) => module.ZirvoLogo)) },
  vy: { logo: later(() => import('./vy-logo').then((module) => module.VyLogo)) },
  brel: { logo: later(() => import('./brel-logo').then((module) => module.BrelLogo)) },
  wexa: {
    logo: WexaLogo,
    logo_sm: WexaSmallLogo,
    logo_kids: later(() => import('./children-logos').then((module) => module.KidsLogo)),
    logo_preschool: later(() => import('./children-logos').then((module) => module.PreschoolLogo)),
    background: Background,
    storefront_background: StorefrontBackground,
    details_background: DetailsBackground,
    email_sent: later(() => import('./EmailSent').then((module) => module.EmailSent)),
    playground: later(() => import('./Playground').then((module) => module.Playground)),
  },
};

export const getCustomerSvgs = (edition: EditionKey): SvgMap => svgsMap[edition];
