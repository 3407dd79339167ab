export {
  getFooterTitle as getCardTitle,
  getMetadata as getCardMetadata,
} from './footers/metadata-formatters';
export { KsResourceCard } from './KsResourceCard';
export { KsResourceCardNative } from './KsResourceCardNative';
export { cardStyleSelector } from './registry';
export { KsResourceCard1 } from './templates/KsResourceCard1';
export { KsResourceCard2 } from './templates/KsResourceCard2';
export { KsSeeAllResourceCard } from './templates/KsSeeAllResourceCard';
export type { KsResourceCardProps } from './types';
