/*
 * Turns an event name and its attributes into calls to the configured reporters. `init` has to run
 * first, because it fills the provider map that `report` looks in. `report` then finds the schema
 * entry, merges the stored groups with the attributes passed in, filters them, and sends the
 * result to the addressed providers side by side. An event without a schema entry is dropped
 * silently.
 */
import { withoutSecrets } from '../platform/event-outbox';
import type { AttributeGroups } from './groups';
import type {
  AnalyticsConfig,
  EventAttributes,
  EventExtra,
  EventReporter,
  EventSchema,
  EventSchemaEntry,
} from './types';

interface ReadyProvider {
  reporter: EventReporter;
  includeDefaultAttributes: boolean;
  /** False when the provider couldn't be set up. */
  ready: Promise<boolean>;
}

const isMissing = (value: unknown) => value === undefined || value === null;

const allowed = (
  { requiredAttributes, optionalAttributes }: EventSchemaEntry,
  attributes: EventAttributes,
): EventAttributes => {
  // Without an optional list nothing is filtered, not even attributes that came from the groups.
  if (!optionalAttributes) return attributes;
  const names = [...requiredAttributes, ...optionalAttributes];
  return Object.fromEntries(Object.entries(attributes).filter(([name]) => names.includes(name)));
};

/** Completes events by their schema and hands them to their providers. */
export class EventProcessor {
  private readonly providers = new Map<string, ReadyProvider>();

  constructor(
    private readonly config: AnalyticsConfig,
    private readonly schema: EventSchema,
    private readonly groups: AttributeGroups,
  ) {}

  /** Events that are reported meanwhile wait for their provider. */
  async init(): Promise<void> {
    const { providers, options } = this.config;
    const starts = Object.entries(providers).map(([name, { reporter, includeDefaultAttributes }]) => {
      // The async wrapper turns a synchronous throw in `init` into a rejection, so both kinds of
      // failure take the same path.
      const start = (async () => reporter.init?.())();
      const ready = start.then(
        () => true,
        (error) => {
          console.warn(`The analytics provider "${name}" can't be used:`, error);
          return false;
        },
      );
      // Registered before anything is awaited, so that an event reported during the start finds
      // the provider and waits on `ready`.
      this.providers.set(name, { reporter, includeDefaultAttributes, ready });
      // With the option set to false, a failed start rejects `init` as well; `ready` still
      // resolves to false.
      return options?.continueOnProviderInitFailure === false ? start : ready;
    });
    await Promise.all(starts);
  }

  /** Never fails: a provider that can't take an event misses it. */
  async report(name: string, attributes: EventAttributes = {}, extra?: EventExtra): Promise<void> {
    // An own-property check keeps a name such as 'toString' from matching something inherited.
    const entry = Object.hasOwn(this.schema, name) ? this.schema[name] : undefined;
    if (!entry) return;
    const own = withoutSecrets(allowed(entry, { ...this.groups.collect(entry.attributeGroups), ...attributes }));
    const names = entry.providers.length > 0 ? entry.providers : [...this.providers.keys()];
    const send = async (provider: ReadyProvider) => {
      const complete = provider.includeDefaultAttributes ? { ...this.getDefaultAttributes(), ...own } : own;
      // Tested after the defaults are merged, so a default attribute can satisfy a requirement for
      // one provider and leave it unmet for another.
      if (entry.requiredAttributes.some((required) => isMissing(complete[required]))) return;
      if (await provider.ready) await provider.reporter.reportEvent(name, complete, extra);
    };
    await Promise.allSettled(
      names.flatMap((provider) => this.providers.get(provider) ?? []).map((provider) => send(provider)),
    );
  }

  private getDefaultAttributes(): EventAttributes {
    return { ...this.config.defaultAttributes, userType: this.config.getUserType?.() };
  }
}
