export * from './hooks';
export * from './resets';
export * from './slices';
export { type AppDispatch, injectApiModule, startAppListening, store } from './store';
