/** What a browser shows of the application outside its pages, and before them. */
export interface PageLook {
  readonly title: string;
  readonly background: string;
  /** An address. */
  readonly icon: string;
}

/** Names the page in front. The answer ends that: then the application's name stands alone. */
export type ShowPageName = (name: string) => void | (() => void);
