import type { NativeEvents } from '../../src/platform/native';
import type { PlayerListener } from '../../src/platform/player';
import { beginSession } from '../storage';
import type { Belongings } from './belongings';
import type { Key, Remote } from './focus/remote';
import { launch, type Running } from './launch';
import { allViews, isField, isText, textOf, type View } from './surface';

type PlayerReport = NativeEvents['KsZorPlayer']['KsZorPlayerReport'];

/** Longer than anything here takes on a busy machine, also the first start of several devices at once. */
export const PATIENCE_MS = 90_000;

/** Quicker than anybody presses a key after a look at the picture. */
export const LOOK_MS = 350;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** A link within a text has no place of its own. */
const isPressable = ({ name, props }: View) => props.onClick && name !== 'RCTVirtualText';
const nameOf = (view: View) => String(view.props.accessibilityLabel ?? textOf(view));

/** Whether a view says this, or is called so. */
const isNamed = (name: string | RegExp) => (view: View) => {
  const text = isText(view) ? textOf(view) : String(view.props.accessibilityLabel ?? '');
  return typeof name === 'string' ? text === name : name.test(text);
};

/**
 * A phone or a television without its hardware, in the hands of a test. It runs the bundle as it ships, with React
 * Native's own renderer, and gives it modules, layout and events as a device does.
 */
export class Device implements Belongings {
  readonly storage = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly played: Belongings['played'] = [];
  readonly opened: string[] = [];
  readonly spoken: string[] = [];
  readonly tabs: Belongings['tabs'] = [];
  readonly crashes: unknown[] = [];
  private running?: Running;
  private typed = 0;

  constructor(
    readonly services: string,
    readonly system: Belongings['system'],
    readonly isTV = false,
    readonly settings: Belongings['settings'] = {},
    readonly size: Belongings['size'] = isTV ? [1920, 1080] : [412, 917],
  ) {}

  /** Leaves on the device what an earlier visit of a signed-in viewer would have left. */
  async signIn(email: string) {
    const { refreshToken, selectedProfileId } = await beginSession(this, email);
    const keep = (key: string, state: object) => this.secrets.set(key, JSON.stringify({ version: 1, state }));
    keep('appKeychain/refresh', { refreshToken });
    keep('userKeychain/user', { userType: 'AUTHENTICATED', selectedProfileId });
  }

  /** Starts the application, in place of one that runs; what it has stored is there. */
  launch(link?: string) {
    this.running?.end();
    this.running = launch(this, link);
  }
  turnOff() {
    this.running?.end();
  }

  get views(): View[] {
    return this.running?.surface.views ?? [];
  }
  get texts(): string[] {
    return this.views.filter(isText).map(textOf).filter(Boolean);
  }
  viewsOf = (name: string) => this.views.filter((view) => view.name === name);
  named = (name: string) => this.views.findLast(isNamed(name));

  /** What `find` gives, as soon as it gives something. */
  async until<Found>(wanted: string, find: () => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; await pause(20)) {
      if (this.crashes.length > 0) throw this.crashes[0];
      const found = find();
      if (found) return found;
    }
    const focus = this.isTV ? `, the focus on "${this.focused}"` : '';
    throw new Error(`There never was ${wanted}, but ${JSON.stringify(this.texts)}${focus}`);
  }
  shows = (text: string) => this.until(`"${text}"`, () => this.texts.some((shown) => shown.includes(text)));

  plays = (film: string) => this.until(`"${film}" on the screen`, () => this.played.at(-1)?.film === film);

  fire = (view: View, type: string, event?: object) => this.running?.surface.fire(view, type, event);
  /** By a finger, or by the remote control. Tells whether it was possible. */
  touch(view: View, sinceLastMs?: number): boolean {
    if (!this.isTV) return !!this.running?.finger.press(view, sinceLastMs);
    for (const type of ['topFocus', 'topPressIn', 'topPressOut']) this.fire(view, type);
    return true;
  }
  /** Presses what says this, or is called so. Of several the last: it lies on top. */
  async press(name: string | RegExp, sinceLastMs?: number) {
    // A finger presses whatever lies around, the remote control only what can have the focus.
    const isMeant = (view: View) => (!this.isTV || view.props.onClick) && allViews([view]).some(isNamed(name));
    await this.until(`${name} to press`, () => {
      const view = this.views.findLast(isMeant);
      return view && this.touch(view, sinceLastMs);
    });
  }
  async type(text: string, index = 0) {
    const field = await this.until('a field', () => {
      const view = this.views.filter(isField)[index];
      return view && this.touch(view) && view;
    });
    this.fire(field, 'topChange', { text, eventCount: ++this.typed });
    const isShown = (view: View) => view.tag === field.tag && view.props.text === text;
    await this.until(`"${text}" in the field`, () => this.views.some(isShown));
  }

  get remote(): Remote {
    const { remote } = this.running ?? {};
    if (!remote) throw new Error('This device has no remote control');
    return remote;
  }
  /** Presses keys of the remote control, each when the picture stands: "left left select". */
  async keys(keys: string, stop?: string | RegExp) {
    for (const key of keys.split(' ')) {
      this.remote.press(key as Key);
      await this.until('a picture that stands', () => this.remote.focus.isAtRest);
    }
    if (stop !== undefined) await this.focuses(stop);
  }
  /** What has the focus of a television. */
  get focused(): string | undefined {
    const { at } = this.remote.focus;
    return at && nameOf(at.view);
  }
  /** Waits until the viewer sees the focus there. */
  focuses = (name: string | RegExp) =>
    this.until(`${name} with the focus`, () => {
      const { focus } = this.remote;
      return focus.rests(LOOK_MS) && focus.at && focus.shows(focus.at) && allViews([focus.at.view]).some(isNamed(name));
    });

  get page(): View[] {
    return this.running?.surface.page ?? [];
  }
  /** Whether a view can be seen and touched where it is, without scrolling. */
  isInReach = (view: View) => this.running?.finger.reach(view)?.tag === view.tag;
  /** What could be pressed on the newest page, if a finger got to it. */
  get outOfReach(): string[] {
    return this.page.filter((view) => isPressable(view) && !this.running?.finger.find(view)).map(nameOf);
  }
  /** What VoiceOver passes over on the newest page: iOS hides from it what an accessible view holds. */
  get unheard(): string[] {
    const holders = this.page.filter(({ props }) => props.accessible);
    return allViews(holders.flatMap(({ children }) => children))
      .filter(isPressable)
      .map(nameOf);
  }

  /** Whether a view is in the picture of a television. */
  isSeen = ({ tag }: View) => {
    const { focus } = this.remote;
    const region = focus.find(String(tag));
    return !!region && focus.shows(region);
  };

  /** How many lines of a text that begins so have room in all boxes around it. */
  linesOf(start: string): number {
    const boxes = this.views.filter((view) => view.name !== 'RCTRawText' && textOf(view).startsWith(start));
    const heights = boxes.map((view) => this.running?.surface.placeOf(view).height ?? 0);
    return Math.floor(Math.min(...heights) / Number(boxes.find(isText)?.props.lineHeight));
  }

  /** Where no arrow leads to, or none back from. What has no name only passes the focus on. */
  get lost(): Record<'unreachable' | 'deadEnds', string[]> {
    const { unreachable, deadEnds } = this.remote.focus.lost;
    const namesOf = (stops: typeof deadEnds) => stops.map(({ view }) => nameOf(view)).filter(Boolean);
    return { unreachable: namesOf(unreachable), deadEnds: namesOf(deadEnds) };
  }

  openLink = (url: string) => this.running?.emit('url', { url });
  pressBackKey = () => this.running?.emit('hardwareBackPress');
  /** Into the background, or back. */
  turnTo = (state: 'active' | 'background') => this.running?.emit('appStateDidChange', { app_state: state });
  host = (name: string, initialProps: object) => this.running?.host(name, initialProps);
  /** What the newest player has to say. */
  report<Name extends keyof PlayerListener>(callback: Name, ...values: unknown[]) {
    const report = { playerID: this.played.at(-1)?.player, callback, values };
    this.running?.send('KsZorPlayer', 'KsZorPlayerReport', report as PlayerReport);
  }
}
