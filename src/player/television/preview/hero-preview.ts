import { createStore } from 'zustand';
import type { ResourceRecord } from '../../../api';
import { setIsBannerActive, store, updateEnablePreview, updateEnableVideoPreview } from '../../../store';
import { ActiveScreen, PlayerEvents } from '../../../types';
import { playerContext } from '../../context';
import type { PlayerEvent } from '../shell-events';

/** A viewer who passes by wants to see no film. */
const SETTLE_MS = 2000;

interface PreviewState {
  record?: ResourceRecord;
  /** The record has stayed long enough for its film. */
  isPlayerShown: boolean;
  /** The film is paused, and can't be seen. */
  isHidden: boolean;
}

const setBannerActive = (isActive: boolean) => void store.dispatch(setIsBannerActive(isActive));
const allowVideo = (enableVideoPreview: boolean) =>
  void store.dispatch(updateEnableVideoPreview({ enableVideoPreview }));
const isVideoAllowed = () => store.getState().playerPreview.enableVideoPreview;

const PREVIEWED: readonly string[] = [ActiveScreen.Home, ActiveScreen.Details];

/** Which record has a film behind the page, and when the film may begin. */
export class HeroPreview {
  readonly state = createStore<PreviewState>(() => ({ isPlayerShown: false, isHidden: false }));
  private screen?: ActiveScreen;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly onSettled: (record: ResourceRecord) => void) {}

  private get target() {
    return this.state.getState().record;
  }

  private rest() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  private begin(record?: ResourceRecord) {
    this.rest();
    this.state.setState({ isPlayerShown: false });
    if (!store.getState().playerPreview.enablePreview) return;
    if (!record && this.screen === ActiveScreen.Home) return setBannerActive(false);
    if (record?.id) this.onSettled(record);
    setBannerActive(true);
    if (!isVideoAllowed()) return;
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.state.setState({ isPlayerShown: true });
    }, SETTLE_MS);
  }

  readonly follow = (record?: ResourceRecord): void => {
    this.state.setState({ record });
    this.begin(record);
  };

  /** `own` is the record of the details page. */
  readonly changeScreen = (screen?: ActiveScreen, own?: ResourceRecord): void => {
    const before = this.screen;
    this.screen = screen;
    const { focusedResource } = store.getState().resources;
    const target = screen === ActiveScreen.Details ? own : focusedResource;
    if (target?.id !== this.target?.id) this.state.setState({ isPlayerShown: false });
    this.state.setState({ record: target });
    const { isPlayerShown } = this.state.getState();

    const isOpened = before === ActiveScreen.Home && screen === ActiveScreen.Details && own?.id === focusedResource?.id;
    if (isOpened && isVideoAllowed() && isPlayerShown) return; // the film goes on behind the page of its title

    const screens = playerContext.config?.playerAdditionalOptions?.enableHeroVideoPreview;
    if (before !== ActiveScreen.Player) allowVideo(!!screen && !!screens?.includes(screen));
    store.dispatch(updateEnablePreview({ enablePreview: !!screen && PREVIEWED.includes(screen) }));
    if (screen === ActiveScreen.Home) {
      this.state.setState({ isHidden: false });
      if (!target) return this.begin();
    }
    if (!isVideoAllowed() || (!isPlayerShown && !this.timer)) this.begin(target);
  };

  readonly hearPlayer = ({ name }: PlayerEvent): void => {
    if (name === PlayerEvents.PLAYBACK_STARTED) setBannerActive(false);
    if (name !== PlayerEvents.PLAYBACK_ENDED && name !== PlayerEvents.PLAYBACK_ERROR) return;
    setBannerActive(true);
    this.state.setState({ isPlayerShown: false });
  };

  readonly hide = (isHidden: boolean): void => this.state.setState({ isHidden });
  readonly allowVideo = allowVideo;

  readonly replace = (record: ResourceRecord): void => {
    setBannerActive(false);
    this.state.setState({ record, isHidden: false });
    allowVideo(true);
    this.begin(record);
  };

  readonly close = (): void => this.rest();
}
