import { createStore } from 'zustand';
import { KsAnalyticsInstance } from '../../analytics';
import { APISDKInstance, type ContentServiceEnvelope, type ResourceRecord } from '../../api';
import { forgetEarlyRails } from '../../personalization';
import { addOrRemoveFavorite, store } from '../../store';
import { PersonalizationTag } from '../../types';

/** Who is to know of a change. */
export interface FavoriteContext {
  resource?: ResourceRecord;
  profileId?: string;
  onChange?: (isFavorite: boolean) => void;
}

/** The service reports a refusal as a successful request. */
function requireSuccess({ header }: ContentServiceEnvelope): void {
  if (header?.code) throw new Error(header.message ?? 'The list refuses the title');
}

async function send(id: string, isFavorite: boolean): Promise<void> {
  const { putFavorite, deleteFavorite } = APISDKInstance.favoritesApi.endpoints;
  const request = isFavorite ? putFavorite : deleteFavorite;
  requireSuccess(await store.dispatch(request.initiate({ id })).unwrap());
}

/** The action turns the rail's entry round, which may already be as it should: another device changes the list too. */
function updateRail(isFavorite: boolean, { profileId, resource }: FavoriteContext): void {
  if (!profileId || !resource) return;
  const rail = store.getState().personalization.data[profileId]?.[PersonalizationTag.Favorite];
  const isInRail = !!rail?.resources.some(({ id }) => id === resource.id);
  if (isInRail !== isFavorite) store.dispatch(addOrRemoveFavorite({ resource, profileId }));
}

/**
 * Whether one title is on the viewer's list. A press shows at once. The requests go out one after the other until the
 * service has what the viewer wished last, also when the page has been left.
 */
export class FavoriteState {
  /** What is shown: the viewer's last wish. */
  readonly wish = createStore<boolean>(() => false);
  private saved = false;
  private isSaving = false;
  /** Counts what makes an older answer of the service void. */
  private changes = 0;

  constructor(private readonly id: string) {}

  async lookUp(): Promise<boolean> {
    const { changes } = this;
    const { isFavorite } = APISDKInstance.favoritesApi.endpoints;
    const { data } = await store.dispatch(isFavorite.initiate({ id: this.id })).unwrap();
    if (changes === this.changes && !this.isSaving) {
      this.saved = !!data?.itemId;
      this.wish.setState(this.saved, true);
    }
    return true;
  }

  async toggle(context: FavoriteContext): Promise<void> {
    this.changes++;
    forgetEarlyRails();
    this.wish.setState(!this.wish.getState(), true);
    if (this.isSaving) return;
    this.isSaving = true;
    while (this.wish.getState() !== this.saved) await this.save(this.wish.getState(), context);
    this.isSaving = false;
  }

  private async save(isFavorite: boolean, context: FavoriteContext): Promise<void> {
    try {
      await send(this.id, isFavorite);
    } catch {
      this.wish.setState(this.saved, true);
      return;
    }
    this.saved = isFavorite;
    this.changes++;
    context.onChange?.(isFavorite);
    void KsAnalyticsInstance.reportEvent('FAVORITE_CONTENT', { favoriteAction: isFavorite ? 'ADD' : 'DELETE' });
    updateRail(isFavorite, context);
  }
}
