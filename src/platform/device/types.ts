export type DeviceSystem = 'android' | 'ios';

/** What the application knows about the device it runs on. Every value can be read at once. */
export interface Device {
  readonly system: DeviceSystem;
  readonly isTV: boolean;
  readonly isTablet: boolean;
  /** Whether a browser plays it. */
  readonly inBrowser: boolean;
  /**
   * Whether it takes a browser's window as it is, of any shape: on computers, and in wide windows of tablets. All others
   * are drawn in a screen of their own shape.
   */
  readonly fillsWindow: boolean;
  /** The size of all that the application can ever fill, in points: a whole display, or a browser's window. */
  readonly screen: { readonly width: number; readonly height: number };
  /** The size of what it fills now, in points. */
  readonly window: { readonly width: number; readonly height: number };
  /** Stays the same for as long as the application is installed. */
  readonly uniqueId: string;
  readonly name: string;
  readonly model: string;
  readonly systemVersion: string;
  /** The API level of Android; 0 on other systems. */
  readonly apiLevel: number;
  readonly appVersion: string;
  readonly buildNumber: string;
}
