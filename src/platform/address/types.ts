/** The browser's address and history. A page is given by its path with its parameters; a trail lists the open pages. */
export interface Address {
  /** The pages that were open before a reload, or the one that the address asks for, and what was to come next. */
  read(): readonly string[];
  /** The page that opens after those in front, such as the sign-in. A reload doesn't forget it. */
  keepNext(path: string | undefined): void;
  /** Shows the application's pages in the address from now on. The answer ends that. */
  follow(follower: {
    getTrail(): readonly string[] | undefined;
    /** The viewer went several pages back, or forward. */
    travel(steps: number, trail: readonly string[]): void;
  }): () => void;
  /** The open pages have changed. */
  settle(): void;
  /** Back and Forward no longer lead to what was open before. */
  forget(): void;
  /** Links that other applications hand over, the one that has started the application included. */
  subscribeToLinks(listener: (link: string) => void): () => void;
}
