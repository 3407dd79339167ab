/** What a device keeps from one start to the next. */
export interface Belongings {
  system: 'android' | 'ios';
  isTV: boolean;
  /** Width and height of the screen. */
  size: [number, number];
  /** The address of the local services. */
  services: string;
  /** What the build was made with beside them. */
  settings: Record<string, string>;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** Each start of a film, with the number of its player. */
  played: { film: string; player: number }[];
  /** Pages and updates that were opened outside. */
  opened: string[];
  /** What the application has told the screen reader to say. */
  spoken: string[];
  /** What the panel of a television's player was given to show: root components with their properties. */
  tabs: { name: string; props: object }[];
  /** Errors that have ended the application. */
  crashes: unknown[];
}
