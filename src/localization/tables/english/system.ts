import { wexaSite } from '../sites';

export const noInternet = {
  primaryTitle: 'No Internet Connection\nDetected',
  secondaryTitle: "The page you are trying to access isn't reachable.\nPlease check your connection and try again.",
  title: 'Oops, something went wrong!',
  description: 'Please check your internet connection and try again. If problems persist then try restarting your app.',
  tryAgain: 'TRY AGAIN',
  restartApp: 'RESTART APP',
};

export const geoRestriction = {
  title: 'Sorry, our app is only available for our lucky viewers in NZ',
  description1: 'If you are in NZ, please',
  description2: 'click here',
  description3: 'for help.',
  descriptionTvosPreHighlight: 'If you are in NZ, please visit',
  descriptionTvosHighlight: wexaSite,
  descriptionTvosPostHighlight: 'for help',
};

export const errorBoundaryComponent = {
  noContentFound: {
    title: 'Content not available',
    description: 'The content you are looking for is not available. Please try again later.',
    primaryButtonText: 'Go Back',
  },
  title: 'Oops! Something went wrong.',
  description: "We're sorry, but an error occurred while loading this page. Please try again later.",
  errorDetails: 'Error Details: ',
  tryAgain: 'Try Again',
  restartApp: 'Restart App',
  errorCode: 'Error Code: {0}',
  noInternet: {
    title: 'Oops, something went wrong!',
    description:
      'Please check your internet connection and try again.\nIf problems persist then try restarting your app.',
  },
};

export const generalError = {
  title: 'Oops!',
  description: 'Something went wrong. Please restart the app or try again.',
  retryButton: 'Try Again',
  exitButton: 'Exit',
  generalErrorMessage: 'Something went wrong. Please try again.',
};

export const forceUpdate = {
  appUpdateIsRequired: 'An app update is\nrequired',
  appVersionMessage:
    'Your WEXA+ app version is no longer supported.\nPlease update your app to continue watching\nyour favourite shows.',
  appUpdateIsRequiredTv: 'An app update is required',
  appVersionMessageTv:
    'Your WEXA+ app version is no longer supported. Please update your\napp to continue watching your favourite shows.',
  updateApp: 'Update App',
  exitApp: 'Exit App',
  message_optional: 'WEXA recommends that you update to the latest version.',
  title: 'Update available',
  message_force: 'To use this app, download the latest version.',
  negative_button: 'No Thanks',
  update_failed: 'Update failed',
  message_failed: 'We could not start the update. Please try again in a moment or update from the store.',
};
