type Texts = Record<string, string | undefined>;

/** The native side of analytics. Playback sessions go by the numbers that it gives them. */
export interface NativeAnalytics {
  initWithConfig(analyticsConfig: object, commonReportingData: object, configEndPoint?: string): Promise<boolean>;
  reportEvent(name: string, attributes: Record<string, string>): Promise<void>;
  /** What playback measurement adds to each of its views. */
  setCustomDimension(dimensions: object, options: unknown, flag: boolean): Promise<void>;

  startApplicationSession(timeToFirstScreenMs: number, timeToSplashMs: number): Promise<void>;
  updateApplicationMetadata(metadata: object): Promise<void>;

  reportUserAction(action: string, user: Texts): Promise<void>;
  endUserSession(): Promise<void>;

  createPlaybackSession(): Promise<number>;
  startPlaybackSession(session: number, request: object): Promise<void>;
  updatePlaybackMetadata(session: number, metadata: object): Promise<void>;
  attachPlayer(session: number, playerId: string): Promise<void>;
  stopPlaybackSession(session: number, error?: object): Promise<void>;
  disposePlaybackSession(session: number): Promise<void>;
}
