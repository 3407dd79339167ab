export * from './content-hooks';
export * from './downloads';
export * from './hooks';
export { readKeptEnvironment } from './kept-environment';
export { type FailedLoad, isMissing, useAskAgain } from './loading/use-ask-again';
export { type Load, useLoad } from './loading/use-load';
export * from './PersistenceGate';
export { type Persistence, StoreInitializer, startPersistence } from './persistence';
export * from './readers';
export * from './resets';
export * from './sensitive-info';
export {
  beginSession,
  followSession,
  forgetSession,
  giveUpSignIn,
  keepSession,
  resumeSession,
  sharedInSession,
} from './session';
export { catchUpWithPages, shareSession, takeRenewalTurn } from './session-sharing';
export * from './slices';
export { type ApiModule, type AppDispatch, injectApiModule, startAppListening, store } from './store';
