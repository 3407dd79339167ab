import type { Belongings } from '../belongings';

/** Draws a root component, and gives its number and what takes it away. */
export type Host = (name: string, props: object) => { root: number; close(): void };

/** The player that can have a television's whole screen, with its panel below the film. */
export class Film {
  isWhole = false;
  private panel?: ReturnType<Host>;

  constructor(
    private readonly tabs: Belongings['tabs'],
    private readonly host: Host,
  ) {}

  /** A film begins, behind a page or on the whole screen, or it ends. */
  show(isWhole: boolean) {
    this.isWhole = isWhole;
    this.closePanel();
  }

  /** The root that the panel shows, and that has the focus then. */
  get root() {
    return this.panel?.root;
  }
  /** Shows what the application has given it last. */
  openPanel() {
    const tab = this.tabs.at(-1);
    if (tab) this.panel = this.host(tab.name, tab.props);
  }
  closePanel() {
    const { panel } = this;
    this.panel = undefined;
    if (panel) setTimeout(panel.close);
  }
}
