import { store } from '../store';
import { AttributeGroups } from './groups';
import { EventProcessor } from './processor';
import { type AnalyticsRuntime, getAnalyticsRuntime, setAnalyticsRuntime } from './runtime';
import { defaultEventSchema } from './schema';
import { ApplicationAnalyticsSession } from './sessions/application';
import { EngagementSession } from './sessions/engagement';
import { PlayerAnalyticsSession } from './sessions/player';
import { UserAnalyticsSession } from './sessions/user';
import type { AnalyticsConfig, EventAttributes, EventExtra } from './types';

const getRuntime = (): AnalyticsRuntime => {
  const runtime = getAnalyticsRuntime();
  if (!runtime) throw new Error('KsAnalytics not initialized');
  return runtime;
};

/** Runs at once. Most callers don't wait for the end, so a refusal must not count as unhandled. */
const complete = <Result>(operation: () => Result | Promise<Result>): Promise<Result> => {
  const completion = (async () => operation())();
  completion.catch(() => {});
  return completion;
};

/** Keeps the groups of the viewer equal to the store. */
const followStore = (groups: AttributeGroups) => {
  let known: object | undefined;
  const follow = () => {
    const { user } = store.getState();
    if (user === known) return;
    known = user;
    groups.set('user_account', user.userAccount);
    groups.set('user_profile', user.selectedProfile);
  };
  follow();
  return store.subscribe(follow);
};

class KsAnalytics {
  readonly playerSession = PlayerAnalyticsSession.getInstance();
  readonly userSession = UserAnalyticsSession.getInstance();

  /** Ready for events at once; completes when the providers are. */
  readonly init = async (config: AnalyticsConfig): Promise<void> => {
    this.stop();
    const groups = new AttributeGroups(config.adapters, config.attributeGroupAdapters);
    groups.set('session', config.sessionData);
    const processor = new EventProcessor(config, { ...defaultEventSchema, ...config.schema }, groups);
    const engagement = new EngagementSession((engagementSessionID) =>
      groups.update('session', { engagementSessionID }),
    );
    setAnalyticsRuntime({ config, groups, processor, engagement, unfollowStore: followStore(groups) });
    await processor.init();
    await ApplicationAnalyticsSession.getInstance().updateMetadata({
      ...config.defaultAttributes,
      ...config.sessionData,
    });
  };

  readonly getAttributesGroup = (name: string): EventAttributes => getRuntime().groups.get(name);

  /** Replaces a group. "resource", "container", "user_account" and "user_profile" take the records themselves. */
  readonly setAttributesGroup = (name: string, value: object | null | undefined): Promise<void> =>
    complete(() => getRuntime().groups.set(name, value));

  readonly updateGroupAttributes = (name: string, attributes: object): Promise<void> =>
    complete(() => getRuntime().groups.update(name, attributes));

  /** Fails only before `init`; a provider that can't take the event just misses it. */
  readonly reportEvent = (name: string, attributes?: EventAttributes, extra?: EventExtra): Promise<void> =>
    complete(() => {
      const { engagement, processor } = getRuntime();
      engagement.noteActivity();
      return processor.report(name, attributes, extra);
    });

  readonly recordPlayerStateChange = (): void => getAnalyticsRuntime()?.engagement.noteActivity();

  /** Forgets the viewer who signs out. */
  readonly cleanupUserData = (): void => {
    void this.userSession.end();
    void this.playerSession.reset();
    getAnalyticsRuntime()?.groups.reset();
  };

  readonly cleanup = (): void => {
    this.cleanupUserData();
    this.stop();
  };

  private stop() {
    const runtime = getAnalyticsRuntime();
    runtime?.unfollowStore();
    runtime?.engagement.stop();
    setAnalyticsRuntime(undefined);
  }
}

/** Takes the events of the whole application, completes them and hands them to their providers. */
export const KsAnalyticsInstance = new KsAnalytics();
