const table = <const Names extends Record<string, string>>(names: Names): Readonly<Names> => Object.freeze(names);

export const WEXAEnvironment = table({ PROD: 'prod', STAGE: 'stage' });
export type WEXAEnvironment = (typeof WEXAEnvironment)[keyof typeof WEXAEnvironment];

export const SegmentEventName = table({
  LOGIN_START: 'login_start',
  LOGIN_SUCCESS: 'login_success',
  REGISTRATION_START: 'registration_start',
  REGISTRATION_SUCCESS: 'registration_success',
  ONBOARDING_START: 'onboarding_start',
  ONBOARDING_SUCCESS: 'onboarding_success',
  ONBOARDING_DECLINED: 'onboarding_declined',

  PROFILE_START: 'profile_start',
  PROFILE_SUCCESS: 'profile_success',
  PROFILE_SWITCH: 'profile_switch',
  PROFILE_DELETE: 'profile_delete',
  ACCOUNT_DELETE: 'account_delete',

  SCREEN_VIEW: 'screen_view',
  CLICK_NAV_LINK: 'click_nav_link',
  CLICK_CONTENT_LINK: 'click_content_link',
  SEARCH_EXECUTE: 'search_execute',
  SEARCH_ZERO_RESULTS: 'search_zero_results',

  SPLASH_SCREEN_DISPLAYED: 'splash_screen_displayed',
  SPLASH_SCREEN_FAILED: 'splash_screen_failed',
  ITERABLE_MSG_REDIRECT: 'iterable_msg_redirect',
  ITERABLE_MSG_SHOWN: 'iterable_msg_shown',

  VIDEO_PLAY: 'video_play',
  VIDEO_PAUSE: 'video_pause',
  VIDEO_UNPAUSE: 'video_unpause',
  VIDEO_ABANDON: 'video_abandon',
  VIDEO_COMPLETE: 'video_complete',
  VIDEO_AD_STARTED: 'video_ad_started',
  VIDEO_AD_ENDED: 'video_ad_ended',
  VIDEO_OPEN_PIP: 'video_open_pip',
  VIDEO_CLOSE_PIP: 'video_close_pip',
  VIDEO_SCRUB_MANUAL_STARTED: 'video_scrub_manual_started',
  VIDEO_SCRUB_MANUAL_ENDED: 'video_scrub_manual_ended',
  VIDEO_SCRUB_JUMP: 'video_scrub_jump',
  VIDEO_SCRUB_DOUBLE_TAP: 'video_scrub_double_tap',
  VIDEO_PLAYBACK_CONTROLS: 'video_playback_controls',
  VIDEO_AUTO_PLAY: 'video_auto_play',
  VIDEO_AUTO_PLAY_CANCEL: 'video_auto_play_cancel',
  CLICK_CAPTIONS_ON: 'click_captions_on',
  CLICK_CAPTIONS_OFF: 'click_captions_off',
});
export type SegmentEventName = (typeof SegmentEventName)[keyof typeof SegmentEventName];

export const SegmentEventAttributes = table({
  CATEGORY: 'category',
  PAGE_TYPE: 'page_type',
  LAYOUT_TYPE: 'layout_type',

  TITLE: 'title',
  PATH: 'path',
  REFERRER_PATH: 'referrer_path',
  CLICK_TEXT: 'click_text',
  LINK_PATH: 'link_path',
  URI: 'uri',

  MODULE_NAME: 'module_name',
  CONTENT_LINK_TYPE: 'content_link_type',
  POSITION: 'position',
  POST_PLAY: 'post_play',
  SITE_SEARCH_KEYWORD: 'site_search_keyword',
  SEARCH_FILTER: 'search_filter',

  ADD_KIDS_SHORTCUT: 'add_kids_shortcut',
  LOGGED_IN_STATUS: 'logged_in_status',
  SPLASH_ID: 'splash_id',

  VIDEO_STREAM_TYPE: 'video_stream_type',
  VIDEO_PLAY_ACTION: 'video_play_action',
  SHOW_ID: 'show_id',
  VIDEO_ID: 'video_id',
  CATEGORY_NAME: 'category_name',
  CONTENT_TITLE: 'content_title',
  CONTENT_TYPE: 'content_type',
  CONTENT_GENRE: 'content_genre',
  SHOW_TITLE: 'show_title',
  SEASON_NUMBER: 'season_number',
  EPISODE_NUMBER: 'episode_number',
  IS_CASTING: 'is_casting',
  FULLSCREEN: 'fullscreen',
  CURRENT_PLAYHEAD_SECONDS: 'current_playhead_seconds',
  PLAYBACK_CONTROL: 'playback_control',
  PLAYBACK_CONTROL_SELECTION: 'playback_control_selection',
});
export type SegmentEventAttributes = (typeof SegmentEventAttributes)[keyof typeof SegmentEventAttributes];

export const SegmentPageType = table({
  HOME: 'SplashScreen',
  SEARCH: 'Search',
  CONTENT_DETAILS: 'ContentDetails',
  PLAYER: 'Player',
  CHANNELS: 'Channels',
  SHOWS: 'Shows',
  MOVIES: 'Movies',
  NEWS: 'News',
  SPORT: 'Sport',
  MY_LIST: 'MyList',
  CATEGORIES: 'Categories',
  SETTINGS: 'Settings',
  ONBOARDING_SHOW_SELECTION: 'Home',
});
export type SegmentPageType = (typeof SegmentPageType)[keyof typeof SegmentPageType];

export const SegmentLayoutType = table({ GRID: 'grid' });
export type SegmentLayoutType = (typeof SegmentLayoutType)[keyof typeof SegmentLayoutType];

/** The content kind of pages whose record names none. */
export const DEFAULT_CATEGORY_TYPE = 'collection';
