import { mergeTexts } from '../merge-texts';
import { regional } from './regional';
import { wexaSite } from './sites';

const expiryMessage = {
  daysLeft: 'చూడటానికి ఇంకా {0} రోజులు ఉన్నాయి',
  hoursLeft: 'చూడటానికి ఇంకా {0} గంటలు ఉన్నాయి',
  aboutToExpire: 'చూడటానికి చివరి గంట మాత్రమే ఉంది',
  unavailable: 'క్షమించండి, {0} ప్రస్తుతం చూడటానికి అందుబాటులో లేదు',
};
const badge = { live: 'ప్రత్యక్ష ప్రసారం', comingSoon: 'త్వరలో', upComing: 'రాబోయేవి' };

export const telugu = mergeTexts(regional, {
  uiLibrary: {
    season: 'సీజన్',
    seasons: 'సీజన్లు',
    highlights: 'ముఖ్యాంశాలు',
    replay: 'పునఃప్రసారం',
    explore: 'అన్వేషించండి',
    extra: 'అదనం',
    expiryMessage,
    badge: { ...badge, replay: 'పునఃప్రసారం', highlight: 'ముఖ్యాంశం' },
    warningLabel: 'హెచ్చరిక:',
    seeAllTitle: 'మరిన్ని {0}',
  },
  settings: {
    manageAccount: `మీ ఖాతాను ${wexaSite}/account లో లేదా మొబైల్ యాప్‌లో నిర్వహించండి`,
    subscription: {
      title: 'సబ్‌స్క్రిప్షన్',
      nextBillingDate: 'తదుపరి బిల్లింగ్ తేదీ',
      noActiveSubscription: 'మీకు యాక్టివ్ సబ్‌స్క్రిప్షన్ లేదు',
      subscribe: 'సబ్‌స్క్రైబ్ చేయండి',
    },
    other: {
      manageSettings: 'సెట్టింగ్‌లను నిర్వహించండి',
      manageSettingsDescription: 'మిగతా సెట్టింగ్‌లన్నింటినీ మొబైల్ యాప్‌లో లేదా మా వెబ్‌సైట్‌లో నిర్వహించవచ్చు',
    },
    language: { title: 'భాష', description: 'మీరు చూడాలనుకుంటున్న భాషను ఎంచుకోండి' },
    accountDetails: { linkedAs: 'లింక్ చేసిన ఖాతా', email: 'ఇమెయిల్' },
    sidebar: {
      account: 'ఖాతా',
      subscription: 'సబ్‌స్క్రిప్షన్',
      language: 'భాష',
      others: 'ఇతరాలు',
      signout: 'సైన్ అవుట్',
    },
  },
  home: {
    navigations: 'నావిగేషన్‌లు',
    player: 'ప్లేయర్',
    searchScreen: 'శోధన స్క్రీన్',
    tabbedSearchScreen: 'ట్యాబ్‌లతో శోధన స్క్రీన్',
    components: 'డెమో భాగాలు',
    drawerNavigator: 'డ్రాయర్ నావిగేటర్',
    testNetwork: 'నెట్‌వర్క్ పరీక్ష',
    settings: 'సెట్టింగ్‌లు',
  },
  profile: {
    profiles: 'ప్రొఫైల్‌లు',
    upgrade: 'అప్‌గ్రేడ్ చేయండి',
    subscribe: 'సబ్‌స్క్రైబ్ చేయండి',
    settings: 'సెట్టింగ్‌లు',
    myListPlaceholderTitle: 'మీ జాబితా ఖాళీగా ఉంది',
    exploreButton: 'అన్వేషించండి',
    myListPlaceholderDescription:
      'మీరు ఇంకా ఏమీ జోడించలేదు. సినిమాలు లేదా షోలను మీ జాబితాకు జోడించండి, లేదా ఏదైనా చూడటం ప్రారంభించండి. మీ జాబితా, మీరు చూస్తున్నవి సులభంగా దొరికేలా ఇక్కడ కనిపిస్తాయి.',
    noPhoneNumber: 'ఫోన్ నంబర్ నమోదు కాలేదు',
    activePlan: 'యాక్టివ్ ప్లాన్: ',
    noActivePlan: 'యాక్టివ్ ప్లాన్ లేదు',
    selector: "Who's Watching?",
  },
  parentalPin: {
    title: 'ఈ ప్రొఫైల్‌లో పరిమితం చేసిన కంటెంట్',
    desc: 'ఈ కంటెంట్ ఈ ప్రొఫైల్‌లో పరిమితం చేయబడింది,\nకొనసాగించడానికి దయచేసి పిన్ నమోదు చేయండి.',
  },
  heroBanner: { watchNow: 'ఇప్పుడే చూడండి', moreInfo: 'మరింత సమాచారం', explore: 'అన్వేషించండి', badge },
  details: { expiryMessage },
  common: {
    back: '← వెనుకకు',
    male: 'పురుషుడు',
    female: 'స్త్రీ',
    diverse: 'ఇతర లింగం',
    delete: 'తొలగించు',
    close: 'మూసివేయి',
  },
  languagePreference: {
    onBoardingTitle: 'కొనసాగించడానికి మీరు చూడాలనుకుంటున్న భాషను ఎంచుకోండి',
    footerTitle: 'చింతించకండి, దీన్ని ఎప్పుడైనా మార్చుకోవచ్చు:\nమెనూలో భాష ఎంపికను ఎంచుకోండి లేదా My WEXA+ కి వెళ్లండి',
    rememberMyChoice: 'నా ఎంపికను గుర్తుంచుకో',
    inAppTitle: 'మీకు నచ్చిన భాషను ఎంచుకోండి',
  },
  errorBoundaryComponent: {
    title: 'అయ్యో! ఏదో తప్పు జరిగింది.',
    description: 'క్షమించండి, ఈ పేజీని లోడ్ చేస్తున్నప్పుడు లోపం ఏర్పడింది. దయచేసి కొంతసేపటి తర్వాత మళ్లీ ప్రయత్నించండి.',
    errorDetails: 'లోపం వివరాలు: ',
    tryAgain: 'మళ్లీ ప్రయత్నించండి',
  },
  myZirvo: {
    linkTv: 'కొనసాగించడానికి టీవీని లింక్ చేయండి',
    linkTvDescription:
      'మీకు ఇష్టమైన ప్రీమియం సినిమాలు, ఒరిజినల్స్, షోలను చూడండి. \nమీ జాబితాను అన్వేషించడానికి, ఆపిన చోటు నుండి చూడటం కొనసాగించడానికి టీవీని లింక్ చేయండి',
    linkTvBtn: 'టీవీని లింక్ చేయండి',
    settingsBtn: 'సెట్టింగ్‌లు',
  },
  suggestedNext: { title: 'మీ కోసం సిఫార్సులు' },
  upNext: { watchCreditsTitle: 'క్రెడిట్స్ చూడండి', playingNextTitle: '{0} సెకన్లలో ప్లే అవుతుంది' },
  player: { advertiserLink: 'ప్రకటనదారుని సందర్శించండి', skipIntro: 'పరిచయాన్ని దాటవేయండి', warning: 'హెచ్చరిక: ' },
  names: {
    back: 'వెనుకకు',
    brightness: 'ప్రకాశం',
    code: 'కోడ్',
    fullScreen: 'పూర్తి స్క్రీన్',
    loading: 'లోడ్ అవుతోంది',
    pause: 'పాజ్ చేయి',
    play: 'ప్లే చేయి',
    sound: 'ధ్వని',
    voiceSearch: 'వాయిస్ సెర్చ్',
  },
});
