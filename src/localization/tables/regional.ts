import type { StringGroup } from '../../types';
import { mergeTexts } from '../merge-texts';
import { english } from './english';
import { wexaSite } from './sites';

/** A copy of the group without the keys at the paths. */
const without = (group: StringGroup, paths: readonly string[]): StringGroup =>
  Object.fromEntries(
    Object.entries(group)
      .filter(([key]) => !paths.includes(key))
      .map(([key, value]) => {
        if (typeof value === 'string') return [key, value];
        const inner = paths.filter((path) => path.startsWith(`${key}.`)).map((path) => path.slice(key.length + 1));
        return [key, without(value, inner)];
      }),
  );

/** The keys that Tamil and Telugu lack, by section. The few that one of them has are in its own file. */
const missing: Partial<Record<keyof typeof english, string>> = {
  uiLibrary: `
    shows newSeason newEpisode new breakingNews comingUp watched playing upNext today tomorrow yesterday daysAgo
    dayLeftToView daysLeftToView hoursLeftToView hourLeftToView watchNow info upNextIn restart speed videoQuality
    subtitle episodes playNext liveWatchFromStart goToLive playSeasonEpisode resumeSeasonEpisode badge.extra skipIntro
    skipRecap recommendations channel competition category programRemainingTime programStartsIn unknownTitle
    advertisement off on`,
  settings: 'manageDeviceDescription other.manageSettingsDescription sidebar2.manageDevice wexa',
  profile: `
    edit.titleAlt edit.titleEnrollment edit.allowPGRated edit.allowPGRatedDisclaimer edit.saveProfile
    edit.genderDiverse manageProfiles help logOut deleteProfile deleteProfileAlt deleteProfileWarning deleteMessageAlt
    deleteMessageAlt2 deleteProfileSuccessfully`,
  login: 'accountNotFound otpDefaultError',
  signup: 'skipForNow profileSelect profileSelectMessage kidsPrompt kidsPromptSubttitle',
  common: 'cancel retry warning done next tryAgain add',
  errorBoundaryComponent: 'noContentFound',
  suggestedNext: 'wexa',
  upNext: 'watchedTag playingTag upNextTag wexa',
  player: 'tryAgain wexa',
  search: 'kidsPlaceholder',
  epg: 'connectedToChromecast',
  playbackError: 'generalTitle title.40060305',
  myHub: 'myPasses',
  forceUpdate: 'appUpdateIsRequiredTv appVersionMessageTv',
};

const blank = (group: StringGroup, isBlank: (key: string) => boolean = () => true): StringGroup =>
  Object.fromEntries(
    Object.entries(group).map(([key, value]) => {
      if (typeof value !== 'string') return [key, blank(value, isBlank)];
      return [key, isBlank(key) ? '' : value];
    }),
  );

/** Television sign-in differs there, and signing in on handsets is largely without texts. */
const blankLoginKeys = `
  loginMethodSelectorTitle loginMethodSelectorSubtitle signUp emailAndPasswordTitle qrButtonText
  emailAndPasswordButtonText emailInputPlaceholder passwordInputPlaceholder loginButtonText emailTitleWexaHandset
  passwordTitleWexaHandset emailLabelWexaHandset passwordLabelWexaHandset dontHaveAccountWexaHandset signUpWexaHandset
  forgotPasswordWexaHandset helpWexaHandset emailNotFoundWexaHandset wrongPasswordWexaHandset signInWexaDescription`
  .trim()
  .split(/\s+/);
const signupKeysWithText = ['and', 'emptyEmail', 'overFlow', 'allowedCharacters'];

/** What both tables say in English, but in other words than the English table. */
const ownEnglish = {
  uiLibrary: { placeholderCardButtonText: "SEE WHAT'S NEW" },
  settings: {
    helpDescription1: `${wexaSite}/help`,
    legalDescription1: `${wexaSite}/house-rules`,
    legalDescription3: `${wexaSite}/privacy-policy`,
  },
  profile: {
    editAttributeStrings: {
      firstName: {
        placeholder: 'First name',
        allowedCharacters: 'Sorry, names can only contain letters, spaces, and hyphens.',
      },
      birthYear: { errorString: 'Sorry, your year of birth must be between {min} and {max}.' },
      lastName: { allowedCharacters: 'Sorry, names can only contain letters, spaces, and hyphens.' },
    },
    ageSelection: { title: 'Select Age Group' },
    genderSelection: { title: 'Select Gender' },
    edit: {
      subtitle: 'Update your details',
      birth: 'Birth Year',
      makeItChildren: 'Make it a child profile',
      pgRatedShows: 'PG Rated Shows',
      deleteMessage: "Are you sure you want to delete {name}'s profile?",
    },
  },
  login: {
    title: 'Link TV to continue',
    qrTitle: 'Scan QR Code to Link TV',
    qrDesc: 'Use your mobile camera app\n to scan the code',
    activationCodeTitle: 'Enter Code to Link TV',
    activationCodeDesc: 'Enter Below Code',
    otpCodeWexaEmailResend: 'We have sent another email to {email}',
  },
  generalError: {
    title: 'Oops, something went wrong!',
    description: 'Please try again later.\nIf problems persist then try restarting your app.',
  },
  welcomeScreen: {
    appleADSScreen: {
      improveYourADExperience: 'Improve your ad experience',
      adTrackingDescription: 'Allow tracking to receive less repetitive more relevant ads.',
    },
  },
  myHub: {
    empty: {
      title: 'Nothing to see here',
      text: 'Get started by browsing our latest shows and movies, select the + icon to add it here. Also, check out your watch history.',
      button: "See What's New",
    },
  },
  playbackError: {
    '40060305':
      "You've reached the maximum number of streams for this account. Stop streaming on another device and try again.",
  },
  onboarding: {
    description: 'Select a few shows and movies you like so we can tailor your viewing experience',
    emailMeDescription: 'We’ll email you about the latest and greatest shows',
  },
  // each language is named and praised in its own script
  common: { tamil: 'தமிழ்', telugu: 'తెలుగు' },
  languagePreference: {
    tamilSubtitle: 'தமிழ் பொழுதுபோக்கு உலகை ஆராயுங்கள்.',
    teluguSubtitle: 'తెలుగు వినోద ప్రపంచాన్ని అన్వేషించండి.',
  },
};

const missingSections = ['help', 'deleteAccount', 'event'];

const createRegionalTable = () => {
  const shared = Object.entries(english)
    .filter(([section]) => !missingSections.includes(section))
    .map(([section, texts]): [string, StringGroup] => {
      const paths = missing[section as keyof typeof missing]?.trim().split(/\s+/) ?? [];
      return [section, without(texts, paths)];
    });
  const table = Object.fromEntries(shared);
  return mergeTexts(
    {
      ...table,
      forgotPassword: blank(table.forgotPassword),
      logout: blank(table.logout),
      login: blank(table.login, (key) => blankLoginKeys.includes(key)),
      signup: blank(table.signup, (key) => !signupKeysWithText.includes(key)),
    },
    ownEnglish,
  );
};

/** What the Tamil and Telugu tables have in common: they translate some texts and leave the others as they are here. */
export const regional = createRegionalTable();
