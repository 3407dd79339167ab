import { wexaSite } from '../sites';

export const login = {
  title: 'Sign In',
  continue: 'CONTINUE',
  codeexpires: 'Code auto refreshes every {0} Mins',
  or: 'OR',
  step1: 'Open\n WEXA+ mobile app',
  step2: 'Tap on\n My WEXA+ & Sign-in',
  step3: 'Tap on\n Link TV',
  step4: 'Tap on Link\n TV with code',
  qrTitle: 'Scan the QR Code',
  qrDesc: 'Use your mobile phone’s camera and point at the QR\n code below or visit {0}',
  activationCodeTitle: 'Enter the Code',
  activationCodeDesc: 'Sign in or create an account on your\n mobile phone then enter this code',
  activationCodeWebsite: `${wexaSite}/activate`,
  activationCodeVisitText: 'Visit',
  loginMethodSelectorTitle: 'Welcome to WEXA+',
  loginMethodSelectorSubtitle: 'How would you like to sign in?',
  signUp: "Don't have an account? You can sign up at",
  emailAndPasswordTitle: 'Sign in with your email and password',
  qrButtonText: 'SIGN IN WITH QR CODE',
  emailAndPasswordButtonText: 'SIGN IN WITH EMAIL',
  emailInputPlaceholder: 'Email Address',
  passwordInputPlaceholder: 'Password',
  loginButtonText: 'SIGN IN',
  emailTitleWexaHandset: 'Sign in to your account',
  passwordTitleWexaHandset: 'Enter your password',
  emailLabelWexaHandset: 'Email Address',
  passwordLabelWexaHandset: 'Password',
  loginButtonWexaHandset: 'SIGN IN',
  dontHaveAccountWexaHandset: "Don't have an account? ",
  signUpWexaHandset: 'Sign Up',
  forgotPasswordWexaHandset: 'Forgot Password',
  helpWexaHandset: 'Need Help?',
  enterValidEmailWexaHandset: 'Please enter a valid email address',
  emailNotFoundWexaHandset: "Sorry, we didn't recognise that email address.",
  wrongPasswordWexaHandset: 'Oops, your password is incorrect.',
  otpCodeWexa: 'Enter the code we sent to your inbox',
  otpCodeWexaDescription: 'We have sent a sign-in code to {email}',
  otpCodeWexaEmailResend: 'Another email was sent to: {email}',
  otpCodeWexaResend: 'Resend Code',
  otpCodeNotFound:
    'Still no email in your inbox? Check that the email isn’t hiding in your SPAM folder or Promotions tab, and make sure you have entered the correct email address.',
  otpCodeLimitExceeded: 'You have reached the maximum number of attempts. Please try again after 10 minutes.',
  otpCodeMissing: 'Please enter the code we sent to your inbox',
  otpCodeNotValid: 'The code you entered is not valid. Please try again.',
  otpCreationFailed: 'Something went wrong. Please try again.',
  signInWexaDescription: 'Watch shows, news, sport, movies, and live TV',
  accountNotFound: "Try a different email or if you don't have an account,\nSign Up at",
  otpDefaultError: 'Invalid/Expired OTP.',
  otpMissingEmail: 'Please enter your email address',
  otpEmailNotValid: 'Please enter a valid email address',
  signUpotpCodeWexa: 'Nice! Now check your inbox for a code',
  signUpotpCodeWexaDescription: 'We have sent a verification code to {email}',
  otpDefaultErrorAlternative: 'Something went wrong. Please try again.',
};

export const signup = {
  title: 'Create an account',
  button: 'SIGN ME UP!',
  continue: 'CONTINUE',
  detailsTitle: 'Enter your details',
  and: ' & ',
  agree: 'I agree to the ',
  terms: 'House Rules',
  privacy: 'Privacy Policy',
  advertising: 'WEXA can contact me about new or interesting things.',
  invalidEmail: 'Please enter a valid email address',
  emptyEmail: 'Please enter an email address',
  invalidPasswordLength: 'Minimum of 8 characters',
  invalidPasswordUppercase: 'One uppercase letter A-Z',
  invalidPasswordCharacters: 'One number 0-9 or one special character !@#$%^&',
  alreadyUsedEmail: 'This email address has already been used for a WEXA account.',
  firstNameRequired: 'Please enter your first name',
  lastNameRequired: 'Please enter your last name',
  birthYearRequired: 'Please enter your year of birth',
  birthYearInvalid: 'Year of birth invalid',
  GenderRequired: 'Please select your gender',
  acceptTermsRequired: 'Please confirm you have agreed to the house rules.',
  firstName: {
    label: 'First Name',
    placeholder: 'First Name',
    overFlow: 'First name must be 40 characters or less.',
    allowedCharacters: 'Sorry, names can only contain letters, spaces, and hyphens.',
  },
  lastName: {
    label: 'Last Name',
    placeholder: 'Last Name',
    overFlow: 'Last name must be 40 characters or less.',
    allowedCharacters: 'Sorry, names can only contain letters, spaces, and hyphens.',
  },
  birthYear: {
    label: 'Year of Birth',
    placeholder: 'YYYY',
  },
  gender: {
    label: 'Gender',
    placeholder: 'Gender',
  },
  skipForNow: 'SKIP FOR NOW',
  profileSelect: 'Who else is watching?',
  profileSelectMessage:
    'You can have multiple profiles so everyone in your household can get personalised shows, favourites and recommendations.',
  kidsPrompt: 'Have kids watching?',
  kidsPromptSubttitle: 'Create a kids profile to keep the little ones safe',
};

export const forgotPassword = {
  title: 'Forgot your password?',
  subtitle: "No worries. Just enter your email address below and we'll send you an email to reset your password.",
  sendButtonText: 'SEND EMAIL',
  confirmTitle: 'Nice! Now check your inbox',
  confirmSubtitle: 'Please check your inbox for an email from us, then just click the link to reset your password.',
  confirmation: 'We have sent an email to...',
  resendTitle: 'Almost done!',
  resend: 'We have sent another email to {0}',
  resendSubtitle:
    "Still no email in your inbox? Check that the email isn't hiding in your Spam folder or Promotions tab, and make sure you have entered the correct email address.",
  help: 'Having trouble? ',
  helpLink: 'Visit {0}',
  resendDone: 'DONE! GO TO LOGIN',
  resendEmail: 'RESEND EMAIL',
};

export const otpErrors = {
  wexa: {
    eV2847: 'You have reached the maximum number of attempts. Please try again after 10 minutes.',
    eV2846: 'You have reached the maximum number of attempts. Please try again after 10 minutes.',
  },
};

export const welcomeScreen = {
  appleADSScreen: {
    improveYourADExperience: 'Improve your ad \nexperience',
    adTrackingDescription: 'Allow tracking to receive less repetitive more \nrelevant ads.',
    continueButton: 'CONTINUE',
  },
  attPrompt: {
    improveYourADExperience: 'Improve your ad experience',
    adTrackingDescription: 'Allow tracking to receive less repetitive more relevant ads.',
    continueButton: 'CONTINUE',
  },
  notificationsScreen: {
    notificationTitle: 'Notifications',
    notificationDescription:
      'Allow notifications so we can let you know about brand new shows and keep you up to date with all your favourites too.',
  },
};

export const permission = {
  microphone: {
    title: 'Allow Microphone Access',
    message: 'To use Voice Search, we need access to your microphone. You can change this anytime in Settings.',
    buttonPositive: 'Allow',
    buttonNegative: 'Not now',
    buttonNeutral: 'Open Settings',
    permissionBlockedTitle: 'Voice Search Unavailable',
    permissionBlockedMessage:
      'Voice Search requires microphone permission. Please enable it in Settings to use this feature. You can change this anytime in Settings.',
    permissionBlockedMessageIos:
      'Voice Search requires microphone and speech recognition permissions. Please enable both in Settings to use this feature.You can change this anytime in Settings.',
  },
};

export const onboarding = {
  title: 'Hey {0}, tell us what you like',
  description: 'Select a few shows and movies you like\nso we can tailor your viewing experience',
  selected: '{0} Selected',
  noThanks: 'NO Thanks',
  continue: 'CONTINUE',
  emailMe: 'Yes, Email Me',
  neverMissOut: 'Never miss out!',
  emailMeDescription: 'WEXA can contact me about new or interesting things.',
};

export const languagePreference = {
  onBoardingTitle: 'Set your watch language preference to continue',
  footerTitle:
    "Don't worry, you can change this preference anytime,\nby going to Menu and selecting Language option or under My WEXA+",
  rememberMyChoice: 'Remember My Choice',
  inAppTitle: 'Select your language preference',
  teluguSubtitle: 'Explore a world of Telugu entertainment.',
  tamilSubtitle: 'Explore a world of Tamil entertainment.',
};
