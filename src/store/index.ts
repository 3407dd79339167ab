export * from './hooks';
export * from './PersistenceGate';
export { type Persistence, StoreInitializer, startPersistence } from './persistence';
export * from './readers';
export * from './resets';
export * from './sensitive-info';
export * from './slices';
export { type ApiModule, type AppDispatch, injectApiModule, startAppListening, store } from './store';
