import { event, home, myHub, myZirvo, payments, search, upgradePrompt } from './browsing';
import { adOnPauseView, castDetails, epg, heroBanner, programDetails, uiLibrary } from './cards';
import { names, system } from './names';
import { playbackError } from './playback-errors';
import { parentalPin, profile } from './profiles';
import { deleteAccount, deviceLimit, deviceManagement, help, logout, settings } from './settings';
import {
  forgotPassword,
  languagePreference,
  login,
  onboarding,
  otpErrors,
  permission,
  signup,
  welcomeScreen,
} from './sign-in';
import { errorBoundaryComponent, forceUpdate, generalError, geoRestriction, noInternet } from './system';
import { common, details, player, suggestedNext, upNext } from './watching';

/** The complete table. The tables of other languages follow its keys. */
export const english = {
  uiLibrary,
  settings,
  home,
  profile,
  parentalPin,
  login,
  signup,
  forgotPassword,
  noInternet,
  geoRestriction,
  payments,
  details,
  castDetails,
  common,
  languagePreference,
  errorBoundaryComponent,
  generalError,
  myZirvo,
  upgradePrompt,
  suggestedNext,
  upNext,
  player,
  help,
  deleteAccount,
  deviceManagement,
  logout,
  heroBanner,
  search,
  epg,
  playbackError,
  welcomeScreen,
  permission,
  myHub,
  onboarding,
  otpErrors,
  deviceLimit,
  programDetails,
  event,
  adOnPauseView,
  forceUpdate,
  names,
  system,
};
