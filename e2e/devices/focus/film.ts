import type { Belongings } from '../belongings';
import type { Send } from '../modules';
import type { Focus } from './focus';
import type { Key } from './remote';

/** Draws a root component, and gives its number and what takes it away. */
export type Host = (name: string, props: object) => { root: number; close(): void };

/** The player that has a television's whole screen. It answers the keys itself, and has a panel below the film. */
export class Film {
  private isWhole = false;
  private panel?: ReturnType<Host>;

  constructor(
    private readonly tabs: Belongings['tabs'],
    private readonly host: Host,
    private readonly send: Send,
  ) {}

  /** The player begins to show a film, behind a page or on the whole screen, or it ends. */
  show(isWhole: boolean) {
    this.isWhole = isWhole;
    this.closePanel();
  }

  /** Takes a key if it's the film's. */
  take(key: Key, focus: Focus): boolean {
    if (!this.isWhole || (focus.window && key !== 'back')) return false;
    if (focus.window) this.send('PlayerEventEmitter', 'remoteBackPress', { remoteBackPress: '' });
    else if (key === 'back' && !this.panel) this.send('PlayerEventEmitter', 'dismissedPlayer', { dismissedPlayer: '' });
    else if (key === 'back') this.closePanel();
    else if (key === 'select') focus.press();
    else if (this.panel) focus.go(key);
    else if (key === 'down') this.openPanel();
    return true;
  }
  /** The root that has the focus, if it isn't the application's. */
  get root() {
    return this.panel?.root;
  }

  private openPanel() {
    const tab = this.tabs.at(-1);
    if (tab) this.panel = this.host(tab.name, tab.props);
  }
  private closePanel() {
    const { panel } = this;
    this.panel = undefined;
    if (panel) setTimeout(panel.close);
  }
}
