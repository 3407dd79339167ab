import { useEffect, useMemo, useState } from 'react';
import { useAppSelector } from '../../../store';
import type { ResourceRecord } from '../../../types';
import { getAdaptedChannel, getCurrentLiveProgram, getNextProgram } from '../../../utils';
import { getStartsInText, type StartsInTexts } from './starts-in';

const REFRESH_MS = 60_000;

/** Whether a programme is on, or comes next on its channel, and then how soon. */
export function useProgramUpNextDisplay(resource: ResourceRecord | undefined, channelId: string | undefined) {
  const liveData = useAppSelector(({ epg }) => epg.liveData);
  const texts = useAppSelector(({ localization }) => localization.strings.uiLibrary?.programStartsIn) as
    | (StartsInTexts & { prefix?: string })
    | undefined;
  const id = resource?.id;
  const { isUpNextProgram, isCurrentProgram } = useMemo(() => {
    const channel = channelId ? getAdaptedChannel(channelId, liveData) : undefined;
    return {
      isUpNextProgram: !!id && id === getNextProgram(channel)?.id,
      isCurrentProgram: !!id && id === getCurrentLiveProgram(channel)?.id,
    };
  }, [id, channelId, liveData]);

  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isUpNextProgram) return;
    const timer = setInterval(() => setNow(Date.now()), REFRESH_MS);
    return () => clearInterval(timer);
  }, [isUpNextProgram]);
  const startsInText = isUpNextProgram
    ? getStartsInText(resource?.scheduledStartDate, now, texts?.prefix ?? '', texts ?? {})
    : '';
  return { isUpNextProgram, isCurrentProgram, startsInText };
}
