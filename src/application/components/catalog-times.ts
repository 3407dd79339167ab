import { useAppSelector } from '../../store';
import { ContainerType } from '../../types';

const BANNER_MS = 5000;
const REFRESH_MS = 60_000;

/** How long a hero's banner stays. */
export const useHeroInterval = (): number =>
  useAppSelector(({ appConfig }) => Number(appConfig.configs?.heroAutoScrollDelay)) || BANNER_MS;

/** How often the rails of live events are asked for again. */
export function useLiveRailsRefresh() {
  const refreshIntervalMs =
    useAppSelector(({ appConfig }) => Number(appConfig.configs?.refreshCarouselsInterval)) || REFRESH_MS;
  const refresh = { refreshIntervalMs, refreshOnFocus: true };
  return { [ContainerType.EVENT_LIVE_AND_UP_NEXT]: refresh, [ContainerType.EVENT_REPLAY]: refresh };
}
