/*
 * Keeps named sets of event attributes in memory and turns application records into them. A value
 * given to `set` or `update` passes through the adapter registered under the group's name, or
 * through a shallow copy where there is none, and the result is stored. `collect` later merges the
 * requested groups into one flat object for an event. What is stored is a snapshot, so a field
 * reassigned on the record afterwards doesn't show until the group is set again.
 */
import type { ContainerRecord, ProfileRecord, ResourceRecord, UserAccount } from '../types';
import { getProfileType } from './helpers';
import type { AnalyticsAdapters, AttributeGroupAdapter, EventAttributes } from './types';

// The adapters name each attribute that leaves the device: accounts and profiles hold names, addresses and secrets.

export const userAccountAdapter = (
  account: UserAccount | null | undefined,
  { getUserCategories }: AnalyticsAdapters = {},
): EventAttributes => {
  if (!account) return {};
  // The first catalogue alone decides the category; with an empty or missing list it stays
  // undefined.
  const [subscribed] = account.subscribedCatalogue ?? [];
  return {
    accountID: account.accountId,
    subscriptionStatus: account.subscriptionStatus,
    userCategory: subscribed ? getUserCategories?.(subscribed) : undefined,
  };
};

const profileAdapter = (profile: ProfileRecord | null | undefined): EventAttributes =>
  profile ? { profileID: profile.contactID, profileType: getProfileType(profile) } : {};

/**
 * `analyticsParams` is spread last, so its values win over the fields read from the record.
 */
const resourceAdapter = (resource: Partial<ResourceRecord> | null | undefined): EventAttributes =>
  resource
    ? {
        contentID: resource.id,
        contentType: resource.contentType,
        contentTitle: resource.getTitle?.('en'),
        contentGenre: resource.getGenres?.('en')[0],
        seriesTitle: resource.seriesInfo?.getSeriesTitle('en') || undefined,
        seasonNumber: resource.seriesInfo?.seasonNumber,
        episodeNumber: resource.seriesInfo?.episodeNumber,
        ...resource.analyticsParams,
      }
    : {};

interface ContainerForms extends Partial<Pick<ContainerRecord, 'id' | 'getTitle'>> {
  containerID?: string;
  containerName?: string;
  title?: string;
}
/**
 * Ready-made attributes win over record fields: { containerID: 'a', id: 'b' } gives 'a'. For null
 * both keys are present but undefined.
 */
const containerAdapter = (container: ContainerForms | null | undefined): EventAttributes => ({
  containerID: container?.containerID ?? container?.id,
  containerName: container?.containerName ?? container?.title ?? container?.getTitle?.('en'),
});

const copy: AttributeGroupAdapter = (value) => ({ ...value });

/** The named groups of attributes that events are completed with. */
export class AttributeGroups {
  private readonly groups = new Map<string, EventAttributes>();
  private readonly adapters: Record<string, AttributeGroupAdapter | undefined>;

  constructor(adapters?: AnalyticsAdapters, ownAdapters?: Record<string, AttributeGroupAdapter>) {
    this.adapters = {
      resource: resourceAdapter,
      container: containerAdapter,
      user_account: (account) => userAccountAdapter(account as UserAccount | null | undefined, adapters),
      user_profile: (profile) => profileAdapter(profile as ProfileRecord | null | undefined),
      ...ownAdapters,
    };
  }

  get(name: string): EventAttributes {
    return this.groups.get(name) ?? {};
  }

  set(name: string, value: object | null | undefined): void {
    this.groups.set(name, this.adapt(name, value));
  }

  /**
   * With the plain copy, unmentioned keys survive: { a: 1, b: 2 } updated with { b: 3 } becomes {
   * a: 1, b: 3 }.
   */
  update(name: string, attributes: object): void {
    this.groups.set(name, { ...this.get(name), ...this.adapt(name, attributes) });
  }

  /** Forgets what belongs to the viewer. The application's own session goes on. */
  reset(): void {
    // Has to be read before the map is cleared; if it was never set, an empty group is stored.
    const session = this.get('session');
    this.groups.clear();
    this.groups.set('session', session);
  }

  collect(names: readonly string[]): EventAttributes {
    // Later names win where groups share a key, so the order of `names` matters. The fresh target
    // keeps the stored groups unchanged.
    return Object.assign({}, ...names.map((name) => this.get(name)));
  }

  private adapt(name: string, value: object | null | undefined) {
    return (this.adapters[name] ?? copy)(value);
  }
}
