export { KsList, type KsListProps } from './rail/KsList';
export type { RailContainer, RailHandle } from './rail/types';
