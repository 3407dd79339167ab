/*
 * Turns the channels and programmes of the API into the plain records that the native guide view
 * takes. Each channel becomes a row with a logo address, and its programmes are converted in their
 * order, a channel without any getting an empty list. Both levels carry a raw part with the ids,
 * and a programme's raw part also holds its index in the row.
 */
import type { EpgChannel, ResourceRecord } from '../../api';
import type { NativeEpgChannel, NativeEpgProgram } from '../../platform/guide';
import { ImageType } from '../../types';
import type { ImageURIPath } from '../../utils';

/**
 * The check for NaN must come before toISOString(), which throws a RangeError on an invalid date.
 * Missing and invalid dates both become an empty text.
 */
const timeText = (date: Date | undefined) => (date && !Number.isNaN(date.getTime()) ? date.toISOString() : '');

/** A programme as the guide's views take it. */
export function adaptNativeProgram(program: ResourceRecord, programIndex: number, language = 'en'): NativeEpgProgram {
  const { id, programInfo, seriesInfo } = program;
  // Undefined when the record has no programInfo; the fields read from it below are then undefined
  // too, and the programme is still returned.
  const channelId = programInfo?.channelId;
  return {
    id,
    title: programInfo?.getTitle(language),
    description: programInfo?.getDescription?.(language),
    seriesTitle: programInfo?.getSeriesTitle?.(language),
    start: timeText(program.scheduledStartDate),
    end: timeText(program.scheduledEndDate),
    channelId,
    rating: programInfo?.ratings,
    duration: program.duration,
    programImage: programInfo?.externalImageAssets,
    seasonNumber: seriesInfo?.seasonNumber,
    episodeNumber: seriesInfo?.episodeNumber,
    programType: programInfo?.programType,
    raw: { id, channelId, programIndex },
  };
}

/** The rows of the guide. */
export const mapEpgDataToNative = (
  channels: readonly EpgChannel[],
  imageURIPath: ImageURIPath,
  logoHeight: number,
  logoRatio: string,
): NativeEpgChannel[] =>
  channels.map((channel) => ({
    id: channel.id,
    title: channel.getTitle(),
    logo: imageURIPath(channel.id, logoRatio, undefined, ImageType.Logo, undefined, logoHeight),
    supportedChannelImageAspectRatios: channel.supportedChannelImageAspectRatios,
    programs: (channel.programs ?? []).map((program, index) => adaptNativeProgram(program, index)),
    raw: { id: channel.id },
  }));
