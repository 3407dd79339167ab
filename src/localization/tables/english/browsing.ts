/*
 * These groups hold the English texts for menus, lists, search, events, payments and upgrades. The
 * English index puts them into its table under their export names, and a text is then read by its
 * dotted path, such as 'search.noResults'. Slots in braces stay in the text until `getText` is
 * given values, while `wexaSite` is written in once, when the module loads. Other languages follow
 * the same keys and get nothing from here for those they lack, so a key renamed here has to be
 * renamed there too.
 */
import { wexaSite } from '../sites';

/**
 * If the service sends a plain value for this group, as in `home: 'x'`, the merge keeps these
 * labels. Only a group with the same keys can change them, one label at a time.
 */
export const home = {
  navigations: 'Navigations',
  player: 'Player',
  searchScreen: 'SearchScreen',
  tabbedSearchScreen: 'TabbedSearchScreen',
  components: 'Demo Components',
  drawerNavigator: 'Drawer Navigator',
  testNetwork: 'Test Network',
  settings: 'Settings',
  home: 'Home',
  myHub: 'My Hub',
  myList: 'My List',
  categories: 'Categories',
  channels: 'Channels',
  more: 'More',
  search: 'Search',
};

/**
 * `empty` repeats the title and description of the empty `myList` and adds a button. The two are
 * separate texts, so a change of wording has to be made in both.
 */
export const myHub = {
  myList: {
    title: 'My List',
    emptyListTitle: 'Nothing in your My List yet',
    emptyListDescription: 'Get started by browsing our latest shows and movies, select the + icon to add it here.',
  },
  continueWatching: {
    title: 'Continue Watching',
    emptyListTitle: 'Nothing in your Continue Watching List yet',
    emptyListDescription:
      "It looks like you haven't started watching anything yet. Explore our collection of shows and movies to find something you'll love!",
  },
  myPasses: {
    title: 'My Passes',
    emptyListTitle: 'Nothing in My Passes yet',
    emptyListDescription: 'Get started by purchasing your WEXA+ pass',
  },
  empty: {
    title: 'Nothing in your My List yet',
    text: 'Get started by browsing our latest shows and movies, select the + icon to add it here.',
    button: 'BACK TO HOME',
  },
};

/**
 * `{query}` and `{category}` are filled by name. Given only `{ category: 'News' }`, the text reads
 * 'There were no results for “{query}” in News', so callers must pass both values.
 */
export const search = {
  noResults: 'No Results',
  voiceSearchActive: 'Listening...',
  voiceSearchFailed: 'I didn’t catch that. Please try again.',
  voiceSearchFailedSubtitle: 'Tap microphone to try again',
  placeholder: 'Search Movies, Shows, News, Sports ...',
  kidsPlaceholder: 'Search shows or movies',
  recentSearches: 'Recent Searches',
  clearSearches: 'Clear All',
  all: 'All',
  shows: 'Shows',
  movies: 'Movies',
  news: 'News',
  sports: 'Sports',
  noResultsOnCategorySubtitles: 'There were no results for “{query}” in {category}',
  noResultsSubtitles: 'There were no results for “{query}”',
  trending: 'Why not try one of these shows instead?',
  popular: 'Popular',
  popularSearch: 'Popular Searches',
  sportsCompetition: 'Sport Competition',
};

/**
 * The extra level is part of the path: 'event.wexa.getYourPass'. Slots are numbered from 0 and
 * filled from a list, so `['Cup']` turns the first text into 'Unlock the full Cup experience with
 * a WEXA+ Event Pass'.
 */
export const event = {
  wexa: {
    getEventAccessWithPass: 'Unlock the full {0} experience with a WEXA+ Event Pass',
    visitOurWebsiteToGetPass: 'For more details, T&Cs, and to get your pass visit',
    visitOurWebsiteToGetPassTv: 'Visit our website {0} to get your pass',
    visitOurWebsiteToGetPassTablet: 'For more details, terms and conditions, and to get your pass visit',
    getYourPass: 'GET YOUR PASS',
    explore: 'EXPLORE',
    learnMore: 'LEARN MORE',
    accessGranted: 'Great, you’re all set to go!',
    accessUnlocked: 'You have unlocked full access to the {0} with a WEXA+ Event Pass.',
    checkYourPass: 'CHECK FOR PASS',
    passNotFound:
      'Hmm, we couldn’t find a pass for this event on your account. Visit our website to grab your pass then try again.',
    gotAccess: 'YOU HAVE ACCESS',
    eventAccessMessage: 'All Matches. All Access.{0} exclusive to WEXA+ Pass.',
    eventInfoDescription: 'Head over to our website for more info on this event.',
    scheduleInfo: 'Schedule and other info',
    eventMoreDetails: 'For more details about your pass',
    eventFaq: 'For FAQ and help with this event',
    noAccess: 'UNLOCK WITH A WEXA+ PASS',
    packageNotFound: 'Sorry, the package was not found',
    retry: 'RETRY',
    goBack: 'GO BACK',
  },
};

/**
 * Line breaks are part of the texts, and the plan's name comes right after one: `['Gold']` gives
 * 'for the', a new line, then 'Gold Plan. Please try again.' The prices in `note` are plain words
 * tied to no value, so they have to be edited here or replaced by a delivered text.
 */
export const payments = {
  processingTitle: 'Almost There, Processing\nPayment',
  processingDesc: 'Please do not press the back button until your\npayment is complete.',
  failureTitle: 'Payment Not Successful',
  failureDesc: 'We could not complete your payment for the\n{0} Plan. Please try again.',
  successTitle: 'Payment Successful!',
  successDesc: 'You have successfully subscribed to the\n{0} Plan. Enjoy your stream',
  tvodSucessDesc: 'You have successfully made a Rental Purchase',
  choosePlanTitle: 'Subscribe Now for Unlimited Entertainment',
  choosePlanFooterTitle:
    '4K UHD is available on supported devices when compatible content is streamed with high bandwidth. Dolby Audio and Dolby Atmos are available on supported devices and for content that includes these features. For more information on device compatibility and requirements, visit the WEXA+ FAQ.',
  note: 'Note: ₹699 is an introductory offer for first-time subscribers. The plan renews at ₹1299 for all users.',
  adsFree: 'No Ads',
  withAds: 'With Ads',
};

export const myZirvo = {
  linkTv: 'Link TV to continue',
  linkTvDescription:
    'Watch your favourite premium movies, originals, shows. \nLink TV to explore your watchlist and continue watching from where you left',
  linkTvBtn: 'Link TV',
  settingsBtn: 'Settings',
};

/**
 * The bullets belong to the steps, so a screen that shows them needs no list signs of its own. The
 * address in `step1` is no slot: values passed to `getText` don't affect it.
 */
export const upgradePrompt = {
  benifits:
    'With WEXA+ GOLD - Have Early access to movies.\nStream Telugu, Tamil movies and shows, Ad Free\nin 4K & Dolby 5.1 for 1 Year',
  title: 'Available Early for WEXA+ GOLD\nUsers. Upgrade to Watch',
  desc: "Upgrade exclusively via the app or website. Here's how",
  stepsTitle: 'Steps to upgrade',
  step1: `• Open the WEXA+ app or visit ${wexaSite}`,
  step2: '• Sign in and go to Settings',
  step3: '• Tap Subscription Details',
  step4: '• Select Upgrade Plan',
};
