export interface ScreenCapture {
  /** Keeps the screen out of captures and recordings, until everybody who asked for it has called the answer. */
  protect(): () => void;
}
