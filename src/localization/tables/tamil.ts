import { mergeTexts } from '../merge-texts';
import { regional } from './regional';
import { wexaSite } from './sites';

const expiryMessage = {
  daysLeft: 'பார்க்க இன்னும் {0} நாட்கள் உள்ளன',
  hoursLeft: 'பார்க்க இன்னும் {0} மணிநேரம் உள்ளது',
  aboutToExpire: 'பார்க்க கடைசி ஒரு மணிநேரம்',
  unavailable: 'மன்னிக்கவும், {0} தற்போது பார்க்கக் கிடைக்கவில்லை',
};
const badge = { live: 'நேரலை', comingSoon: 'விரைவில்', upComing: 'வரவிருப்பவை' };

export const tamil = mergeTexts(regional, {
  uiLibrary: {
    season: 'சீசன்',
    seasons: 'சீசன்கள்',
    highlights: 'சிறப்பம்சங்கள்',
    replay: 'மறுஒளிபரப்பு',
    explore: 'ஆராயுங்கள்',
    extra: 'கூடுதல்',
    expiryMessage,
    badge: { ...badge, replay: 'மறுஒளிபரப்பு', highlight: 'சிறப்பம்சம்' },
    warningLabel: 'எச்சரிக்கை:',
    seeAllTitle: 'மேலும் {0}',
    contentNotFound: 'உள்ளடக்கம் கிடைக்கவில்லை',
  },
  settings: {
    manageAccount: `உங்கள் கணக்கை ${wexaSite}/account தளத்தில் அல்லது மொபைல் செயலியில் நிர்வகிக்கலாம்`,
    subscription: {
      title: 'சந்தா',
      nextBillingDate: 'அடுத்த கட்டணத் தேதி',
      noActiveSubscription: 'உங்களிடம் செயலில் உள்ள சந்தா இல்லை',
      subscribe: 'சந்தா செலுத்துங்கள்',
    },
    other: { manageSettings: 'அமைப்புகளை நிர்வகிக்கவும்' },
    language: { title: 'மொழி', description: 'நீங்கள் பார்க்க விரும்பும் மொழியைத் தேர்ந்தெடுக்கவும்' },
    accountDetails: { linkedAs: 'இணைக்கப்பட்ட கணக்கு', email: 'மின்னஞ்சல்' },
    sidebar: { account: 'கணக்கு', subscription: 'சந்தா', language: 'மொழி', others: 'மற்றவை', signout: 'வெளியேறு' },
  },
  home: {
    navigations: 'வழிசெலுத்தல்கள்',
    player: 'பிளேயர்',
    searchScreen: 'தேடல் திரை',
    tabbedSearchScreen: 'தாவல்களுடன் தேடல் திரை',
    components: 'டெமோ கூறுகள்',
    drawerNavigator: 'டிராயர் வழிசெலுத்தி',
    testNetwork: 'நெட்வொர்க் சோதனை',
    settings: 'அமைப்புகள்',
  },
  profile: {
    profiles: 'சுயவிவரங்கள்',
    upgrade: 'மேம்படுத்துங்கள்',
    subscribe: 'சந்தா செலுத்துங்கள்',
    settings: 'அமைப்புகள்',
    myListPlaceholderTitle: 'உங்கள் பட்டியல் காலியாக உள்ளது',
    exploreButton: 'ஆராயுங்கள்',
    myListPlaceholderDescription:
      'நீங்கள் இன்னும் எதையும் சேர்க்கவில்லை. உங்கள் பட்டியலில் திரைப்படங்களையோ நிகழ்ச்சிகளையோ சேருங்கள், அல்லது ஏதாவது ஒன்றைப் பார்க்கத் தொடங்குங்கள். உங்கள் பட்டியலும் நீங்கள் பார்த்துக்கொண்டிருப்பவையும் எளிதில் கிடைக்கும்படி இங்கே தோன்றும்.',
    noPhoneNumber: 'தொலைபேசி எண் பதிவு செய்யப்படவில்லை',
    activePlan: 'செயலில் உள்ள திட்டம்: ',
    noActivePlan: 'செயலில் உள்ள திட்டம் இல்லை',
    ageSelection: { selectPicture: 'Choose a profile picture' },
  },
  heroBanner: { watchNow: 'இப்போது பாருங்கள்', moreInfo: 'மேலும் தகவல்', explore: 'ஆராயுங்கள்', badge },
  details: { expiryMessage },
  common: {
    back: '← பின்செல்',
    cancel: 'Cancel',
    retry: 'Retry',
    male: 'ஆண்',
    female: 'பெண்',
    diverse: 'பிற பாலினம்',
    delete: 'நீக்கு',
    close: 'மூடு',
  },
  languagePreference: {
    onBoardingTitle: 'தொடர, நீங்கள் பார்க்க விரும்பும் மொழியைத் தேர்ந்தெடுக்கவும்',
    footerTitle:
      'கவலை வேண்டாம், இதை எப்போது வேண்டுமானாலும் மாற்றலாம்:\nமெனுவில் மொழி விருப்பத்தைத் தேர்ந்தெடுக்கவும் அல்லது My WEXA+ பகுதிக்குச் செல்லவும்',
    rememberMyChoice: 'என் தேர்வை நினைவில் கொள்',
    inAppTitle: 'உங்களுக்கு விருப்பமான மொழியைத் தேர்ந்தெடுக்கவும்',
  },
  errorBoundaryComponent: {
    title: 'ஐயோ! ஏதோ தவறு நடந்துவிட்டது.',
    description: 'மன்னிக்கவும், இந்தப் பக்கத்தை ஏற்றும்போது பிழை ஏற்பட்டது. சிறிது நேரம் கழித்து மீண்டும் முயலவும்.',
    errorDetails: 'பிழை விவரங்கள்: ',
    tryAgain: 'மீண்டும் முயலவும்',
  },
  myZirvo: {
    linkTv: 'தொடர டிவியை இணைக்கவும்',
    linkTvDescription:
      'உங்களுக்குப் பிடித்த பிரீமியம் திரைப்படங்கள், ஒரிஜினல்கள், நிகழ்ச்சிகளைப் பாருங்கள். \nஉங்கள் பட்டியலை ஆராயவும், விட்ட இடத்திலிருந்து தொடர்ந்து பார்க்கவும் டிவியை இணைக்கவும்',
    linkTvBtn: 'டிவியை இணை',
    settingsBtn: 'அமைப்புகள்',
  },
  suggestedNext: { title: 'உங்களுக்கான பரிந்துரைகள்' },
  upNext: { watchCreditsTitle: 'கிரெடிட்களைப் பாருங்கள்', playingNextTitle: '{0} விநாடிகளில் தொடங்கும்' },
  player: {
    advertiserLink: 'விளம்பரதாரரைப் பார்வையிடவும்',
    skipIntro: 'அறிமுகத்தைத் தவிர்',
    warning: 'எச்சரிக்கை: ',
    adTag: 'விளம்பரம்',
  },
  names: {
    back: 'பின்செல்',
    brightness: 'ஒளிர்வு',
    code: 'குறியீடு',
    fullScreen: 'முழுத்திரை',
    loading: 'ஏற்றுகிறது',
    pause: 'இடைநிறுத்து',
    play: 'இயக்கு',
    sound: 'ஒலி',
    voiceSearch: 'குரல் தேடல்',
  },
});
