import { PlayerSDKInstance, playerStore } from '../../player';

/** What the player above the guide remembers from one drawing to the next. None of it draws anything by itself. */
export class PlayerMemory {
  /** The viewer is about to leave for a programme's sheet, below which the player goes on. */
  isOpeningSheet = false;
  /** The next player begins its programme anew. */
  isToPlayAgain = true;
  wantsMuted = true;
  private isComingFromSheet = false;
  private wasFocused = false;
  private lastMuted = playerStore.getState().muted;

  readonly openSheet = (): void => {
    this.isOpeningSheet = true;
    this.isComingFromSheet = true;
  };
  readonly forgetSheet = (): void => {
    this.isOpeningSheet = false;
  };

  /** Each visit begins without sound, unless the viewer only returns from a sheet. */
  noteFocus(isFocused: boolean): void {
    if (isFocused && !this.wasFocused) {
      this.isToPlayAgain = true;
      if (!this.isComingFromSheet) {
        this.wantsMuted = true;
        this.lastMuted = true;
        playerStore.getState().updateIsMuted(true);
      }
      this.isComingFromSheet = false;
    }
    this.wasFocused = isFocused;
  }

  notePlaying(): void {
    this.isToPlayAgain = false;
  }

  /** What changes while a channel plays is the viewer's choice. The store is ahead of the drawing when a visit begins. */
  noteSound(isFocused: boolean): void {
    const { playbackState, muted } = playerStore.getState();
    if (isFocused && playbackState === 'STARTED' && muted !== this.lastMuted) this.wantsMuted = muted;
    this.lastMuted = muted;
  }

  readonly applySound = (resourceId: string): void => {
    if (PlayerSDKInstance.getPlayerInstances().has(resourceId)) {
      PlayerSDKInstance.muteAudio(resourceId, this.wantsMuted);
    }
  };
}
