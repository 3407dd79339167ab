import { type ContainerRecord, type ResourceRecord, SEE_ALL_ID } from '../../api';
import type { ContainerType } from '../../types';
import { IntervalBasedRefresh, type RefreshConfig } from './interval-based-refresh';

/** The page size for a rail that shows nothing yet. */
const DEFAULT_PAGE_SIZE = 30;

type OnData = (resources: ResourceRecord[]) => void;
export type FetchSeeAll = (address: string, pageSize: number) => Promise<ResourceRecord[]>;
export type RegisterRefreshContainer = (
  container: ContainerRecord | undefined,
  containerType: ContainerType | undefined,
  refreshInterval: number | undefined,
  refreshOnFocus: boolean | undefined,
  onData: OnData,
) => void;

interface Entry extends RefreshConfig {
  container: ContainerRecord;
  onData: OnData;
  address: string;
  timer: IntervalBasedRefresh;
}

const seeAllAddressOf = (container: ContainerRecord) => container.containerExtraData?.[0]?.cu;

/** The refreshed records with their new places, closed by the container's see-all entry when it has one. */
function adaptRefreshed(container: ContainerRecord, resources: ResourceRecord[]): ResourceRecord[] {
  if (!resources.length) return [];
  const { id, containerIndex, layout, getTitle } = container;
  const place = {
    containerPosition: containerIndex,
    containerID: id,
    containerName: getTitle('en'),
    containerLayout: layout,
  };
  const records = resources.map((resource, resourcePosition) => ({
    ...resource,
    analyticsParams: { ...resource.analyticsParams, ...place, resourcePosition },
  }));
  return [...records, ...container.resources.filter(({ id }) => id === SEE_ALL_ID)];
}

/** Keeps the containers of one page current: each has its own timer, and all rest while the page is out of focus. */
export class ContainersRefresh {
  private readonly entries = new Map<string, Entry>();

  constructor(
    private readonly fetchSeeAll: FetchSeeAll,
    /** A page that can tell its focus starts without it. */
    private isPaused: boolean,
  ) {}

  /** Rails register whenever they're drawn; a timer whose settings stay the same goes on undisturbed. */
  readonly register: RegisterRefreshContainer = (
    container,
    containerType,
    refreshInterval = 0,
    refreshOnFocus = false,
    onData,
  ) => {
    if (!container?.id || !containerType || !onData) return;
    const { id } = container;
    const address = seeAllAddressOf(container);
    if (!address) {
      this.drop(id);
      return;
    }
    const config = { refreshInterval, refreshOnFocus };
    const entry = this.entries.get(id);
    if (!entry) {
      const timer = new IntervalBasedRefresh({ refresh: () => this.refresh(id), config });
      if (this.isPaused) timer.pause();
      this.entries.set(id, { container, onData, address, timer, ...config });
      return;
    }
    const isSame =
      entry.address === address && entry.refreshInterval === refreshInterval && entry.refreshOnFocus === refreshOnFocus;
    Object.assign(entry, { container, onData, address }, config);
    if (!isSame) entry.timer.update({ config });
  };

  /** Containers that have left the page are no longer asked for. */
  keepOnly(containers: readonly ContainerRecord[]): void {
    const ids = new Set(containers.map(({ id }) => id));
    for (const id of this.entries.keys()) if (!ids.has(id)) this.drop(id);
  }

  gainFocus(): void {
    this.isPaused = false;
    for (const { timer } of this.entries.values()) {
      timer.resume();
      timer.onFocus();
    }
  }

  loseFocus(): void {
    this.isPaused = true;
    for (const { timer } of this.entries.values()) timer.pause();
  }

  destroy(): void {
    for (const id of this.entries.keys()) this.drop(id);
  }

  private drop(id: string): void {
    this.entries.get(id)?.timer.destroy();
    this.entries.delete(id);
  }

  private async refresh(id: string): Promise<void> {
    const entry = this.entries.get(id);
    if (!entry) return;
    const shown = entry.container.resources.filter((resource) => resource.id !== SEE_ALL_ID).length;
    const resources = await this.fetchSeeAll(entry.address, shown || DEFAULT_PAGE_SIZE);
    entry.onData(adaptRefreshed(entry.container, resources));
  }
}
