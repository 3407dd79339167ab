export type TrackKind = 'TEXT' | 'CLOSED CAPTION' | 'AUDIO' | 'VIDEO';

export interface TrackVariant {
  languageCode: string;
  isoLanguageCode?: string;
  displayName: string;
  mimeType: string;
  type: TrackKind;
  /** Bits a second. */
  bitRate: number;
  /** Roles of a sound track, such as "main" or "commentary". */
  role?: readonly string[];
}
