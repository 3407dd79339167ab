import { later } from '../../shared/later';
import type { GridListProps } from './grid-cards';

/** A grid for any number of records. Its list is a large library, so the pages that show one prepare it. */
export const LargeGrid = later<GridListProps>(() => import('./RecyclingGrid').then((file) => file.RecyclingGrid));
