import { linearGradientView } from './LinearGradientView';

export type { LinearGradientViewProps } from './LinearGradientView';
export type * from './types';

export const LinearGradientView = linearGradientView('experimental_backgroundImage');
