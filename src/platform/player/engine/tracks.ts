import type { PreferredAudioLanguage } from '../contract/configuration';
import type { TrackKind, TrackVariant } from '../contract/tracks';
import type { ShakaPlayer } from './shaka';

/** Chosen for "automatic" quality: the largest number that devices take. */
const NO_LIMIT = 2147483647;

interface EngineTrack {
  language: string;
  label: string | null;
  mimeType: string | null;
  roles: string[];
  active: boolean;
  kind?: string | null;
  bandwidth?: number;
  height?: number | null;
}

const isCaption = ({ kind }: EngineTrack) => kind === 'caption' || kind === 'captions';
const tracksOf: Record<TrackKind, (player: ShakaPlayer) => EngineTrack[]> = {
  TEXT: (player) => player.getTextTracks().filter((track) => !isCaption(track)),
  'CLOSED CAPTION': (player) => player.getTextTracks().filter(isCaption),
  AUDIO: (player) => player.getAudioTracks(),
  VIDEO: (player) => player.getVideoTracks(),
};

/** A language in its own words. */
const languageName = (code: string) => {
  try {
    return new Intl.DisplayNames([code], { type: 'language' }).of(code) ?? code;
  } catch {
    return code;
  }
};

const variantOf = (type: TrackKind, track: EngineTrack): TrackVariant => ({
  languageCode: track.language,
  isoLanguageCode: track.language,
  displayName: track.label || (track.height ? `${track.height}p` : languageName(track.language)),
  mimeType: track.mimeType ?? '',
  type,
  bitRate: track.bandwidth ?? 0,
  role: track.roles,
});

export const availableTracks = (player: ShakaPlayer, kind: TrackKind) =>
  tracksOf[kind](player).map((track) => variantOf(kind, track));

export const selectedTrack = (player: ShakaPlayer, kind: TrackKind) => {
  const active = tracksOf[kind](player).find((track) => track.active);
  return active && variantOf(kind, active);
};

interface Wanted {
  languageCode: string;
  role?: readonly string[];
  bitRate?: number;
}
/** The track that fits best: the language decides, then the roles, then the rate. */
const bestOf = <Track extends EngineTrack>(tracks: Track[], { languageCode, role = [], bitRate }: Wanted) => {
  const inLanguage = tracks.filter(({ language }) => language === languageCode);
  const inRole = inLanguage.filter(({ roles }) => role.every((name) => roles.includes(name)));
  const fitting = inRole.length ? inRole : inLanguage;
  return fitting.find(({ bandwidth }) => bandwidth === bitRate) ?? fitting[0];
};

const selectAudio = (player: ShakaPlayer, wanted: Wanted) => {
  const track = bestOf(player.getAudioTracks(), wanted);
  if (track && !track.active) player.selectAudioTrack(track);
};
/** Without a language the kind is switched off; the other kind stays as it is. */
const selectText = (player: ShakaPlayer, kind: TrackKind, wanted?: Wanted) => {
  const ofKind = player.getTextTracks().filter((track) => isCaption(track) === (kind === 'CLOSED CAPTION'));
  if (wanted && wanted.languageCode !== 'OFF') player.selectTextTrack(bestOf(ofKind, wanted) ?? null);
  else if (ofKind.some(({ active }) => active)) player.selectTextTrack(null);
};

export const selectTrack = (player: ShakaPlayer, kind: TrackKind, track?: TrackVariant | null) => {
  if (kind === 'AUDIO') {
    if (track) selectAudio(player, track);
  } else if (kind !== 'VIDEO') selectText(player, kind, track ?? undefined);
};

/** Before a film is loaded: the first sound that's fetched and heard is in the language of the viewer's choice. */
export const preferLanguage = (player: ShakaPlayer, languageCode: string) =>
  player.configure({ preferredAudio: [{ language: languageCode }] });

/** What the viewer chose for an earlier film. */
export const selectPreferred = (player: ShakaPlayer, audio?: PreferredAudioLanguage, subtitles = 'OFF') => {
  if (audio) selectAudio(player, { languageCode: audio.languageCode, role: audio.roles });
  selectText(player, 'TEXT', { languageCode: subtitles });
};

/** The best that fits into a number of bits a second; where nothing is that small, the smallest. */
const bestUpTo = (player: ShakaPlayer, maxBitRate: number) => {
  const byRate = player.getVariantTracks().sort((one, other) => other.bandwidth - one.bandwidth);
  const heard = byRate.find(({ active }) => active)?.audioId;
  const choices = byRate.filter(({ audioId }) => audioId === heard);
  return choices.find(({ bandwidth }) => bandwidth <= maxBitRate) ?? choices.at(-1);
};

/** What has been loaded in the former quality and is shown before the new one. */
const KEPT_SECONDS = 4;

export interface QualityLimit {
  /** Bits a second; 0 for no limit. */
  maxBitRate: number;
  /** The picture stays as good as it may be, however slow the connection is. */
  isFixed?: boolean;
}

/** These aren't the engine's hard limits, under which a film without a fitting quality wouldn't play. */
export const limitQuality = (player: ShakaPlayer, { maxBitRate, isFixed = false }: QualityLimit) => {
  const isLimited = maxBitRate > 0 && maxBitRate < NO_LIMIT;
  // First, since the new limit alone would leave what has been loaded already.
  const best = isLimited && bestUpTo(player, maxBitRate);
  if (best && !best.active) player.selectVariantTrack(best, true, KEPT_SECONDS);
  const restrictions = { maxBandwidth: isLimited ? maxBitRate : Number.POSITIVE_INFINITY };
  player.configure({ abr: { enabled: !(isLimited && isFixed), restrictions } });
};
