export * from './account';
export { getLoggedInUserOvatToken } from './entitlements';
export * from './one-time-codes';
export { evSetProfile as setProfile } from './profile-selection';
export * from './profiles';
export { evSetAuthenticatedSession as setAuthenticatedSession } from './session';
export * from './sign-in';
