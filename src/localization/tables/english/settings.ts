/*
 * These groups hold the English texts for settings, help, devices, signing out and deleting an
 * account. The English index takes them in under their export names, and their nesting gives the
 * paths, as in 'settings.sidebar.account'. The site's address is fixed in one text when the module
 * loads; slots in braces are filled at each reading. Several texts are pieces of a sentence or
 * breaks laid out by hand, so spaces and line breaks in them matter.
 */
import { wexaSite } from '../sites';

/**
 * `helpDescription` ends with a space and `helpDescription2` starts with one, because something is
 * put between them on screen; the two legal texts are cut the same way. Without these spaces the
 * words would run together. Keys are matched with case, so `PreferencesDescription` must be asked
 * for with its capital. `deleteAccountDisabled` needs a value called `name`.
 */
export const settings = {
  manageAccount: `Manage your account at:  ${wexaSite}/account or mobile app`,
  manageDeviceDescription: 'View the devices signed in to your account and sign out of those you no longer use',
  helpTitle: 'Help & Support',
  helpDescription: 'Scan the QR code below with your mobile phone camera app or go to our FAQ page at ',
  helpDescription2: ' for answers to common questions.',
  helpDescription3: 'Still need a hand?',
  helpDescription4: 'Send us a message from the help page and we will get back to you.',
  helpDescription5: 'Please have your app version ready.',
  PreferencesDescription: 'Choose how videos play on this TV',
  PreferencesDescription1: 'You can change this anytime',
  legalDescription: 'Scan the QR code below with your mobile phone camera app to view our house-rules or go to ',
  legalDescription2: ' to read them online. You can find our privacy policy at ',
  logoutDescription: 'Sign out of your WEXA+ account',
  accountTitle: 'Account',
  myAccount: 'My Account',
  exitAppDescription: 'Close the WEXA+ application',
  logoutButtonText: 'SIGN OUT',
  logoutWEXAAppWarning: 'Are you sure you want to sign out of the application?',
  exitWEXAAppWarning: 'Are you sure you want to exit the application?',
  internetConnection: {
    description: 'Your Speed',
    unit: 'MBPS',
    testWEXA1: 'WEXA Server',
    testVid1: 'Video Server 1',
    testVid2: 'Video Server 2',
    testComplete: 'Connection Check Complete',
    resultsDesc: 'See your results below',
    redoTest: 'CHECK AGAIN',
    testInProgress: 'Testing your connection',
    testInProgressDesc: 'Just a moment while we check your connection...',
    title: 'Having Trouble Streaming?',
    desc: 'We support a minimum connection Speed of 1mbps. 10 mbps is recommended for optimal streaming. Check your connection now.',
    doTest: 'CHECK NOW',
  },
  subscription: {
    title: 'Subscription',
    nextBillingDate: 'Next billing date',
    noActiveSubscription: 'You do not have an active subscription',
    subscribe: 'Subscribe',
  },
  other: {
    manageSettings: 'Manage Settings',
    manageSettingsDescription: 'You can manage all other settings in the mobile app or on our website',
  },
  language: {
    title: 'Language',
    description: 'Select the language you would like to watch in',
  },
  accountDetails: {
    linkedAs: 'Linked as',
    email: 'Email',
  },
  sidebar: {
    account: 'Account',
    subscription: 'Subscription',
    language: 'Language',
    others: 'Others',
    signout: 'Sign Out',
  },
  sidebar2: {
    helpSupport: 'Help & Support',
    internetConnection: 'Internet Connection',
    preferences: 'Preferences',
    legal: 'Legal',
    account: 'Account',
    manageDevice: 'Manage Devices',
    exitApp: 'Exit App',
    logout: 'Sign Out',
  },
  wexa: {
    preferences: 'Preferences',
    enableMobileData: 'Watch Videos Using Mobile Data',
    enableVideoPreviews: 'Autoplay Video Previews',
    enableVideoPreviewsDescription: 'Automatically play trailers on the content details page',
    enablePushNotifications: 'Push Notifications',
    enablePushNotificationsDescription: 'Managed within your device settings',
    account: 'Account',
    updateAccountDetails: 'Update Your Account Details Online',
    deleteAccount: 'Want to delete your account?',
    deleteAccountDisabled: 'This can only be done using {name}’s profile',
    appVersion: 'Version',
  },
};

/**
 * Paths here start with 'help' and are apart from `settings.helpTitle` and its descriptions, so
 * new wording for help may concern both groups.
 */
export const help = {
  title: 'Help',
  faq: 'Frequently Asked Questions',
  wexa: {
    houseRules: 'WEXA House Rules',
    privacyPolicy: 'WEXA Privacy Policy',
  },
};

/**
 * The order of the values matters for `signInDevices`: `[2, 5]` gives 'Signed In Devices (2/5)',
 * so the devices in use come before the limit. `alertTitle` takes the device's name as its only
 * value, as in 'Sign out on Tablet?' for `['Tablet']`.
 */
export const deviceManagement = {
  title: 'Devices',
  manageYourDevices: 'Manage your Devices',
  viewAllDevices: 'View all devices signed in to your account',
  manageDevices: 'Manage Devices',
  signInDevices: 'Signed In Devices ({0}/{1})',
  alertTitle: 'Sign out on {0}?',
  alertMessage: 'This will automatically sign out of your WEXA+ account on the device.',
  thisDevice: 'THIS DEVICE',
  deviceManagementTitle: 'You have reached the maximum number of devices on your WEXA+ account.',
  deviceManagementMessage: 'Select Manage Devices to remove a device',
  secondaryButtonText: 'CANCEL',
};

/**
 * The steps are groups with keys of their own, not a list. Merging goes down into groups, so the
 * service can change `bullet1.title` alone, whereas a list would count as a single value and be
 * replaced whole. The numbers are texts too, and they have to be kept in step with the keys by
 * hand.
 */
export const deviceLimit = {
  title: 'You have reached the maximum number of devices on your WEXA+ account',
  description: 'To continue, please remove one of your existing devices from your account.',
  bullet1: {
    number: '1',
    title: 'Open the WEXA+ Mobile App or Website',
    description:
      'Go to Account Settings → Manage Devices in the WEXA+ app or website to manage your signed-in devices.',
  },
  bullet2: {
    number: '2',
    title: 'Remove a device',
    description: 'Sign out of an existing device from the list then try signing in again on this TV.',
  },
  button: 'Back to Sign In',
};

/**
 * `settings` has its own texts for signing out, among them a question much like `confirmMessage`.
 * They are independent, so changing one leaves the other as it was.
 */
export const logout = {
  title: 'Sign Out',
  confirmMessage: 'Are you sure you want to sign out of your account?',
  confirm: 'YES, SIGN out',
  reject: 'No, Back to Settings',
};

/**
 * There are two rounds of buttons: `confirm` and `reject` go with the first question,
 * `deleteOtpConfirm` and `deleteOtpReject` with the code sent by email.
 * `deleteAccountOtpDescription` needs a value called `email`; without it the viewer would see the
 * slot itself. Line breaks sit at chosen places, some with a space before or after them, so a
 * reworded text needs its breaks set anew.
 */
export const deleteAccount = {
  title: 'Delete Account',
  deleteAccountMessage: 'Are you sure you want \nto delete your account?',
  deleteAccountWarning: 'Deleting your account is permanent',
  proceedDeleteAccount: 'Proceed to delete account',
  deleteAccountDataWarning:
    'You will permanently lose all of your account data,\n profiles, shows in My List and recommendations',
  deleteAccountRestorationWarning: 'There will be no way to restore your account once it\n is deleted',
  deleteAccountPurchaseWarning: 'Any purchased content will also be deleted from \nyour account',
  deleteAccountOtpDescription:
    'To delete this account we need to verify it is you. We have sent a verification code to {email}',
  deleteAccountDidntGetACode: 'Didn’t get a code?',
  wexa: {
    deleteProfileInstead: 'Do you want to delete a \nprofile in your account?',
    subscribeInstead: 'Do you want to subscribe \nto WEXA+?',
    unsubscribeInstead: 'Do you want to unsubscribe \nto WEXA+ emails?',
    subscribe: 'Subscribe',
    unsubscribe: 'Unsubscribe',
    deleteAccountWexaWarning: 'You will be logged out of WEXA+ on all other devices',
    emailAddressNotAvailable: 'Email address unavailable',
  },
  deleteAccountSuccessfully: 'Account Deleted',
  confirm: 'YES, PROCEED TO DELETE',
  deleteOtpConfirm: 'DELETE THIS ACCOUNT',
  deleteOtpReject: 'Back to Settings',
  deleteOtpCodeNotFound:
    'Still no email in your inbox? Check that the email isn’t hiding in your SPAM folder or Promotions tab.',
  reject: 'No, Back to Settings',
};
