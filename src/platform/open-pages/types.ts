export interface PageChannel<Message> {
  /** Reaches every other open page of this application in the same browser. */
  tell(message: Message): void;
}
/** Without other pages there's nobody to tell, and nothing is ever heard. */
export type OpenChannel = <Message>(name: string, onMessage: (message: Message) => void) => PageChannel<Message>;
