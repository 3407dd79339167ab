export interface MessagingOptions {
  apiKey: string;
  /** Schemes of links that a message may open. */
  allowedProtocols: readonly string[];
  /** Register the device for push messages along with the viewer. */
  autoPushRegistration: boolean;
  /** Seconds between two messages inside the application. */
  inAppDisplayInterval: number;
  /** Takes a link that a message opens; the client then leaves it alone. */
  onLink: (link: string) => void;
  /** A message is about to show inside the application. */
  onInAppMessage: () => void;
}

/** The client of the messaging service. It knows the viewer by an identifier. */
export interface MessagingClient {
  /** Answers whether the client is ready. */
  initialize(options: MessagingOptions): Promise<boolean>;
  getEmail(): Promise<string | null>;
  setEmail(email: string | null): void;
  getUserId(): Promise<string | null>;
  setUserId(id: string | null): void;
  disableDeviceForCurrentUser(): void;
}
