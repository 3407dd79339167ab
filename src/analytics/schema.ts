/*
 * Declares which events exist, which attribute groups complete them and which attributes they
 * can't go without. The processor looks an event up by its key here, so a misspelt name at the
 * call site means no event at all. The group names must match those the application sets, because
 * an unknown group simply adds nothing.
 */
import type { EventSchema, EventSchemaEntry } from './types';

/** The kinds of an "ERROR" event. */
export const AnalyticsErrorType = Object.freeze({
  UMS_ERROR: 'UMS_ERROR',
  PLAYBACK_ERROR: 'PLAYBACK_ERROR',
} as const);
export type AnalyticsErrorType = (typeof AnalyticsErrorType)[keyof typeof AnalyticsErrorType];

const USER = ['user_account', 'user_profile'];
const PLACE = ['container', 'storefront', 'page'];
/**
 * The order inside these lists counts: groups are merged from left to right, and a later one
 * replaces a shared attribute.
 */
const TAB_GROUPS = ['session', 'journey', ...USER, 'storefront', 'page'];
const CLICK_GROUPS = ['session', 'journey', 'resource', ...USER, ...PLACE];
const DETAILS_GROUPS = ['session', 'resource', ...USER, ...PLACE];
const PLAYBACK_GROUPS = ['session', 'playback', 'resource', ...USER, 'page'];
const ACCOUNT_GROUPS = ['session', ...USER];

/**
 * No optional list is set, so attributes pass unfiltered. SEARCH, for example, needs
 * `searchString` and `totalItems`, yet may carry others too; a `totalItems` of 0 counts as
 * present.
 */
const row = (attributeGroups: readonly string[], requiredAttributes: readonly string[] = []): EventSchemaEntry => ({
  providers: ['newrelic'],
  requiredAttributes,
  attributeGroups,
});

export const defaultEventSchema = {
  TAB_CLICK: row(TAB_GROUPS),
  STOREFRONT_TAB_CHANGE: row(TAB_GROUPS),
  MENU_TAB_CHANGE: row(TAB_GROUPS),

  CONTAINER_CLICK: row(CLICK_GROUPS),
  COLLECTION_CLICK: row(CLICK_GROUPS),
  EPG_ITEM_CLICK: row(CLICK_GROUPS),
  WATCHLIST_ITEM_CLICK: row(CLICK_GROUPS),

  VIEW_COLLECTION_DETAILS: row(DETAILS_GROUPS),
  VIEW_CONTENT_DETAILS: row(DETAILS_GROUPS),
  FAVORITE_CONTENT: row(['session', 'resource', ...USER, 'container', 'storefront'], ['favoriteAction']),

  SKIP_INTRO: row(PLAYBACK_GROUPS),
  SKIP_CREDITS: row(PLAYBACK_GROUPS),
  NEXT_EPISODE: row(PLAYBACK_GROUPS),
  ERROR: row(PLAYBACK_GROUPS),

  LOGIN_INITIATED: row(ACCOUNT_GROUPS),
  SIGN_UP: row(['session', 'user_account']),
  REMOVE_DEVICE: row(ACCOUNT_GROUPS),

  SEARCH: row(ACCOUNT_GROUPS, ['searchString', 'totalItems']),
  SEARCH_CLICK: row(
    ['session', 'journey', 'resource', ...USER, 'container', 'page'],
    ['searchString', 'totalItems', 'searchItemPosition'],
  ),
} satisfies EventSchema;
