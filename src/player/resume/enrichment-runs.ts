import { createStore } from 'zustand';
import type { ResourceRecord } from '../../api';
import { type Enrichment, UseEnrichResourceWithBookmarkError } from './types';

export interface EnrichmentState {
  enrichedResource?: ResourceRecord;
  isLoading: boolean;
  errors: UseEnrichResourceWithBookmarkError[];
  cause?: unknown;
}

/** The lookups of one screen. Only the latest may say what is to be played. */
export class EnrichmentRuns {
  readonly state = createStore<EnrichmentState>(() => ({ isLoading: false, errors: [] }));
  private latest = 0;
  private lastLookup?: () => Promise<Enrichment>;

  async run(enrich: () => Promise<Enrichment>): Promise<void> {
    const thisRun = ++this.latest;
    this.lastLookup = enrich;
    this.state.setState({ isLoading: true, errors: [] });
    const answer = await enrich().then(
      ({ enrichedResource, errors = [], cause }) => ({ enrichedResource, errors, cause }),
      // The record that was there stays.
      () => ({ errors: [UseEnrichResourceWithBookmarkError.ResourceFetchFailed] }),
    );
    if (thisRun === this.latest) this.state.setState({ ...answer, isLoading: false });
  }

  readonly repeat = async (): Promise<void> => {
    if (this.lastLookup) await this.run(this.lastLookup);
  };

  /** False when something else has begun meanwhile. */
  async wait(delayMs: number): Promise<boolean> {
    const thisRun = ++this.latest;
    await new Promise((resolve) => setTimeout(resolve, delayMs));
    return thisRun === this.latest;
  }

  settle(enrichedResource?: ResourceRecord): void {
    this.cancel();
    this.state.setState({ enrichedResource, isLoading: false, errors: [], cause: undefined });
  }

  cancel(): void {
    this.latest++;
  }
}
