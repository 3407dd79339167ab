import type { Send } from '../modules';
import { silent } from '../react-native';
import type { Surface } from '../surface';
import { AndroidFocus } from './android';
import { AppleFocus } from './apple';
import type { Film } from './film';
import type { Direction } from './regions';

export type Key = Direction | 'select' | 'back';

const capital = (word: string) => word[0].toUpperCase() + word.slice(1);

/** The remote control of a television, with the focus that it moves. */
export class Remote {
  readonly focus: AndroidFocus | AppleFocus;
  /** Whether Back has led out of the application. */
  hasLeft = false;
  private hasBackKey: boolean;

  constructor(
    private readonly system: 'android' | 'ios',
    surface: Surface,
    private readonly film: Film,
    private readonly emit: (event: string, payload?: unknown) => void,
    private readonly send: Send,
  ) {
    this.focus = system === 'android' ? new AndroidFocus(surface, film) : new AppleFocus(surface, film);
    this.hasBackKey = system === 'android';
  }

  /** What the application tells the system about keys and groups. */
  readonly modules: Record<string, object> = {
    TVNavigationEventEmitter: silent({
      enableTVMenuKey: () => {
        this.hasBackKey = true;
      },
      disableTVMenuKey: () => {
        this.hasBackKey = false;
      },
    }),
    DeviceEventManager: {
      invokeDefaultBackPressHandler: () => {
        this.hasLeft = true;
      },
    },
    RNFocusableWrapperViewManager: {
      focusLastElement: async (view: number) => this.focus.enter(String(view), true),
      focusFirstElement: async (view: number) => this.focus.enter(String(view), false),
    },
  };

  press(key: Key) {
    const isApple = this.system === 'ios';
    this.focus.change();
    if (this.film.isWhole) this.pressFilm(key);
    else if (key === 'back') this.goBack();
    else {
      // the focus moves while the key goes down, and the application hears of it afterwards
      if (key === 'select') this.focus.press();
      else this.focus.go(key);
      const eventType = isApple && key !== 'select' ? `swipe${capital(key)}` : key;
      setTimeout(() => this.emit('onHWKeyEvent', { eventType }));
    }
  }
  /** A film on the whole screen answers the keys itself, unless something of the application lies over it. */
  private pressFilm(key: Key) {
    const { film, focus } = this;
    const isCovered = !!focus.window;
    if (key === 'select') focus.press();
    else if (key !== 'back' && (isCovered || film.root)) focus.go(key);
    else if (key === 'down') film.openPanel();
    else if (key !== 'back') return;
    else if (isCovered) this.send('PlayerEventEmitter', 'remoteBackPress', { remoteBackPress: '' });
    else if (film.root) film.closePanel();
    else this.send('PlayerEventEmitter', 'dismissedPlayer', { dismissedPlayer: '' });
  }
  private goBack() {
    const window = this.focus.window;
    if (window) this.focus.fire(window, 'topRequestClose');
    else if (!this.hasBackKey) this.hasLeft = true;
    else if (this.system === 'ios') this.emit('onHWKeyEvent', { eventType: 'menu' });
    else this.emit('hardwareBackPress');
  }
}
