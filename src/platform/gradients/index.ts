import { linearGradient } from './linear-gradient';

export type { LinearGradientProps } from './linear-gradient';
export type * from './types';

export const LinearGradient = linearGradient('experimental_backgroundImage');
