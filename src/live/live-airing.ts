import { APISDKInstance, type ContainerRecord, type ResourceRecord } from '../api';
import type { CardStyle } from '../components';
import { store } from '../store';

/** The longest wait that a timer can take: a longer one would end at once. */
const MAX_TIMER_MS = 2 ** 31 - 1;

export const getResourceChannelId = (resource: ResourceRecord): string =>
  resource.channelId ?? resource.programInfo?.channelId ?? resource.id;

/** What a channel shows at this moment. Fails when the request does. */
export async function fetchProgramOnAir(channelId: string): Promise<ResourceRecord | undefined> {
  const { getLiveAiring } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getLiveAiring.initiate()).unwrap();
  return data.find((resource) => getResourceChannelId(resource) === channelId);
}

export function getResourceScheduledEndTime({ scheduledEndDate, scheduledEndDateRaw }: ResourceRecord) {
  const time = scheduledEndDate?.getTime() ?? Date.parse(scheduledEndDateRaw ?? '');
  return Number.isNaN(time) ? undefined : time;
}

/** When the first of the programmes that are still on ends. */
export function getEarliestScheduledEndTime(resources: ResourceRecord[], now = Date.now()): number | undefined {
  const ends = resources.flatMap((resource) => getResourceScheduledEndTime(resource) ?? []).filter((end) => end > now);
  return ends.length ? Math.min(...ends) : undefined;
}

export const hasAnyProgramEnded = (resources: ResourceRecord[], now = Date.now()): boolean =>
  resources.some((resource) => (getResourceScheduledEndTime(resource) ?? Number.POSITIVE_INFINITY) <= now);

/** By how much two clocks may differ that are meant to be right. */
const CLOCK_TOLERANCE_MS = 60_000;

export const hasJustEnded = (resource: ResourceRecord, now = Date.now()): boolean => {
  const end = getResourceScheduledEndTime(resource);
  return end !== undefined && end <= now && now - end < CLOCK_TOLERANCE_MS;
};

/** Puts what is on now in the place of what each channel showed. The channels themselves and their order stay. */
export function mergeLiveAiringResourcesByChannelId(
  current: ResourceRecord[],
  latest: ResourceRecord[],
): ResourceRecord[] {
  const onNow = new Map(latest.map((resource) => [getResourceChannelId(resource), resource]));
  return current.map((resource) => onNow.get(getResourceChannelId(resource)) ?? resource);
}

/** Runs `onEnd` when the next programme ends. The answer cancels it. */
export function awaitNextEnd(resources: ResourceRecord[], onEnd: () => void): () => void {
  const end = getEarliestScheduledEndTime(resources);
  if (end === undefined) return () => {};
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const left = end - Date.now();
    timer = left > MAX_TIMER_MS ? setTimeout(wait, MAX_TIMER_MS) : setTimeout(onEnd, Math.max(left, 0));
  };
  wait();
  return () => clearTimeout(timer);
}

/** A container of the programmes that are on now, in the look of live cards; none without programmes. */
export function getLiveAiringRails({
  data = [],
  defaultContainer,
}: {
  data?: ResourceRecord[];
  defaultContainer: ContainerRecord;
}): { adaptedContainer?: ContainerRecord; isLoading: boolean; isError: boolean } {
  const cardStyle: CardStyle = { ...defaultContainer.cardStyle, cardTemplate: 'liveAiringCardTemplate' };
  const adaptedContainer = data.length ? { ...defaultContainer, resources: data, cardStyle } : undefined;
  return { adaptedContainer, isLoading: false, isError: false };
}
