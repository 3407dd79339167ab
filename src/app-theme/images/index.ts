import { type ComponentType, createElement } from 'react';
import type { SvgMap } from '../../components';
import { later } from '../../components';
import { Svg } from '../../platform/vector';
import type { EditionKey } from '../../utils';
import { Background, DetailsBackground, StorefrontBackground } from './Background';
import type { ImageProps } from './image-props';
import { WexaLogo, WexaSmallLogo } from './wexa-logo';

const Place = ({ width, height }: ImageProps) => (width && height ? createElement(Svg, { width, height }) : null);
/** A drawing that keeps its place until it's there. */
const drawing = (load: () => Promise<ComponentType<ImageProps>>) => later(load, Place);

/** Pages draw them in every edition. */
const illustrations = {
  email_sent: drawing(() => import('./EmailSent').then((module) => module.EmailSent)),
  playground: drawing(() => import('./Playground').then((module) => module.Playground)),
};

/** Notices show the logo in a smaller size. */
const logos = (load: () => Promise<ComponentType<ImageProps>>): SvgMap => {
  const logo = drawing(load);
  return { logo, logo_sm: (props: ImageProps) => createElement(logo, { height: 32, ...props }) };
};

/** The larger drawings of every edition: logos, the page background, illustrations. */
export const svgsMap: Readonly<Record<EditionKey, SvgMap & typeof illustrations>> = {
  zirvo: { ...illustrations, ...logos(() => import('./zirvo-logo').then((module) => module.ZirvoLogo)) },
  vy: { ...illustrations, ...logos(() => import('./vy-logo').then((module) => module.VyLogo)) },
  brel: { ...illustrations, ...logos(() => import('./brel-logo').then((module) => module.BrelLogo)) },
  wexa: {
    ...illustrations,
    logo: WexaLogo,
    logo_sm: WexaSmallLogo,
    logo_kids: drawing(() => import('./children-logos').then((module) => module.KidsLogo)),
    logo_preschool: drawing(() => import('./children-logos').then((module) => module.PreschoolLogo)),
    background: Background,
    storefront_background: StorefrontBackground,
    details_background: DetailsBackground,
  },
};

export const getCustomerSvgs = (edition: EditionKey): SvgMap => svgsMap[edition];
