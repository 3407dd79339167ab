export interface PageChannel<Message> {
  /** Reaches every other open page of this application in the same browser. */
  tell(message: Message): void;
}
/** Without other pages there's nobody to tell, and nothing is ever heard. */
export type OpenChannel = <Message>(name: string, onMessage: (message: Message) => void) => PageChannel<Message>;

/**
 * Waits until no other open page has the turn of this name. The answer ends the turn; there's none where the application
 * is shown only once.
 */
export type TakeTurn = (name: string) => Promise<(() => void) | undefined>;

/** What one page remembers for itself, also over a reload. Texts by name. */
export interface PageMemory {
  read(name: string): string | undefined;
  keep(name: string, text: string): void;
}
