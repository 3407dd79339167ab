import type { Belongings } from './belongings';
import { isField, type Surface, type View, type Watcher } from './surface';

/** With a row of suggestions. */
const HEIGHT = 300;

/** A phone's keyboard: it comes and goes with the focus of a field, and lies over the window, which stays as it is. */
export class Keyboard implements Watcher {
  private owner?: View;
  /** Fields that have been on the screen. */
  private readonly known = new Set<number>();

  constructor(
    private readonly surface: Surface,
    private readonly system: Belongings['system'],
    private readonly emit: (event: string, payload: object) => void,
  ) {}

  /** Where the part of the window ends that can be seen. */
  get top() {
    return this.surface.height - (this.owner ? HEIGHT : 0);
  }

  told(view: View, command: string) {
    if (command === 'focus') this.giveTo(view);
    if (command === 'blur' && view.tag === this.owner?.tag) this.giveTo(undefined);
  }
  laidOut(moved: View[]) {
    // A page that is left or covered can't have the focus.
    if (this.owner && !this.surface.page.some(({ tag }) => tag === this.owner?.tag)) this.giveTo(undefined);
    for (const view of moved.filter(isField)) {
      if (view.props.autoFocus && !this.known.has(view.tag)) this.giveTo(view);
      this.known.add(view.tag);
    }
  }

  giveTo(field: View | undefined) {
    const before = this.owner;
    if (field?.tag === before?.tag) return;
    this.owner = field;
    if (before) this.surface.fire(before, 'topBlur');
    if (field) this.surface.fire(field, 'topFocus');
    if (!field === !before) return;
    const endCoordinates = { screenX: 0, screenY: this.top, width: this.surface.width, height: field ? HEIGHT : 0 };
    const change = { duration: 0, easing: 'keyboard', startCoordinates: endCoordinates, endCoordinates };
    for (const when of this.system === 'ios' ? ['Will', 'Did'] : ['Did'])
      this.emit(`keyboard${when}${field ? 'Show' : 'Hide'}`, change);
  }
}
