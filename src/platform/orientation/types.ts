export type Orientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export interface OrientationLocker {
  /** How the screen stands now. */
  getOrientation(): Promise<Orientation>;
  isLocked(): boolean;
  lockToPortrait(): void;
  lockToLandscape(): void;
  unlockAllOrientations(): void;
}
