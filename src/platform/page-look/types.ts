/** What a browser shows of the application outside its pages, and before them. */
export interface PageLook {
  readonly title: string;
  readonly background: string;
  /** An address. */
  readonly icon: string;
}
