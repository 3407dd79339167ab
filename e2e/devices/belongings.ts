/** What a device keeps from one start to the next. */
export interface Belongings {
  system: 'android' | 'ios';
  isTV: boolean;
  /** The address of the local services. */
  services: string;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** The addresses of the films that were asked for; a player's number is its place here, from 1. */
  played: string[];
  /** Pages and updates that were opened outside. */
  opened: string[];
  /** Errors that have ended the application. */
  crashes: unknown[];
}
