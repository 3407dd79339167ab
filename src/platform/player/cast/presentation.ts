/** What browsers offer for showing a page on another display. */
export interface PresentationConnection extends EventTarget {
  readonly id: string;
  readonly state: 'connecting' | 'connected' | 'closed' | 'terminated';
  send(text: string): void;
  terminate(): void;
}
interface PresentationAvailability extends EventTarget {
  readonly value: boolean;
}
export interface PresentationRequest {
  getAvailability(): Promise<PresentationAvailability>;
  /** Lets the viewer choose a display. */
  start(): Promise<PresentationConnection>;
}
interface ConnectionList extends EventTarget {
  readonly connections: readonly PresentationConnection[];
}

type PresentationScope = typeof globalThis & {
  PresentationRequest?: new (urls: string[]) => PresentationRequest;
};
type PresentationNavigator = Navigator & {
  presentation?: { receiver?: { connectionList: Promise<ConnectionList> } | null };
};

/** Nothing secret is in the address: what the display needs goes through the connection. */
export const requestDisplay = (): PresentationRequest | undefined => {
  const { PresentationRequest: Request } = globalThis as PresentationScope;
  return Request && new Request([`${location.origin}/?display`]);
};

/** On the display: whoever connects, now or later. */
export const followConnections = async (follow: (connection: PresentationConnection) => void) => {
  const list = await (navigator as PresentationNavigator).presentation?.receiver?.connectionList;
  list?.connections.forEach(follow);
  list?.addEventListener('connectionavailable', (event) =>
    follow((event as Event & { connection: PresentationConnection }).connection),
  );
};
