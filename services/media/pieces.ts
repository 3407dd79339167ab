/*
 * Answers with part of a track's file: the head from its beginning, or a numbered piece.
 */
import type { Reply } from '../http/router';
import { type Reel, tracksOf } from './library';
import { pieceBytes } from './track';

/** A track's head, or one of its pieces by number. */
export function pieceReply(reel: Reel, trackId: string, piece: string): Reply {
  const track = tracksOf(reel).find(({ id }) => id === trackId);
  const isHead = piece === 'head';
  // Twelve digits at most keep the number within the integers that JavaScript holds exactly.
  if (!track || !(isHead || /^\d{1,12}$/.test(piece))) return { status: 404 };
  return {
    headers: { 'Content-Type': `${track.kind}/mp4` },
    body: isHead ? track.bytes.subarray(0, track.headSize) : pieceBytes(track, Number(piece)),
  };
}
