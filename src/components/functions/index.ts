export * from './card-style';
export * from './program-image';
export * from './progress';
