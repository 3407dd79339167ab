import './register';

export type * from './types';

/** The names under which the host offers its views. */
export const GUIDE_VIEW = 'EPGView';
export const PROGRAM_LIST_VIEW = 'EPGProgramListView';
