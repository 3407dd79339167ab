import type { ResourceRecord } from '../types';

export type EventAttributes = Record<string, unknown>;

/** One event of the schema. */
export interface EventSchemaEntry {
  /** Who gets the event; an empty list means every provider. */
  providers: readonly string[];
  /** A provider doesn't get the event without these. */
  requiredAttributes: readonly string[];
  /** What else the event may carry; anything, when there is no list. */
  optionalAttributes?: readonly string[];
  /** The groups whose attributes are added. */
  attributeGroups: readonly string[];
}
export type EventSchema = Readonly<Record<string, EventSchemaEntry>>;

/** What goes to the providers beside the attributes. */
export interface EventExtra {
  /** Takes the place of the current viewer, for events that outlast the account. */
  userData?: Record<string, string>;
}

export interface EventReporter {
  /** A provider that can't be set up rejects and gets no events. */
  init?(): Promise<void> | void;
  reportEvent(name: string, attributes: EventAttributes, extra?: EventExtra): Promise<void> | void;
}

export interface AnalyticsProvider {
  includeDefaultAttributes: boolean;
  reporter: EventReporter;
}

export interface AnalyticsAdapters {
  /** The category of a viewer who subscribes to these catalogues. */
  getUserCategories?: (subscribedCatalogue: string) => string | undefined;
}

export type AttributeGroupAdapter = (value: object | null | undefined) => EventAttributes;

export interface PlaybackStart {
  resource?: ResourceRecord;
  playbackMode?: string;
  livePlaybackMode?: string;
  language?: string;
  playbackSource?: string;
}

/** What a playback session starts with. */
export interface PlaybackRequest {
  content: EventAttributes;
  /** The rail or grid that the playback was started from. */
  container: EventAttributes;
  playbackSource: string;
  mediaType: string;
  userJourney: EventAttributes;
}

export interface AnalyticsConfig {
  /** Laid over the default schema. */
  schema?: EventSchema;
  /** By the names that the schema uses. */
  providers: Record<string, AnalyticsProvider>;
  defaultAttributes?: EventAttributes;
  sessionData: { appSessionID: string; engagementSessionID: string };
  getUserType?: () => string;
  adapters?: AnalyticsAdapters;
  /** Takes the place of the built-in adapter of a group. */
  attributeGroupAdapters?: Record<string, AttributeGroupAdapter>;
  /** The edition's own content attributes of a playback. */
  buildPlaybackAnalyticsData?: (
    resource: ResourceRecord,
    language: string,
    livePlaybackMode?: string,
  ) => EventAttributes;
  /** What playback measurement adds to its views of a record; nothing while it isn't known who watches. */
  getPlaybackDimensions?: (resource: ResourceRecord) => object | undefined;
  buildPlaybackRequest?: (start: PlaybackStart, request: PlaybackRequest) => PlaybackRequest;
  options?: { continueOnProviderInitFailure?: boolean };
}
