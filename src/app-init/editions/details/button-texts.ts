import type { ResourceRecord } from '../../../api';
import type { DetailsAction } from '../../../details';
import { getText } from '../../../localization';
import type { UserState } from '../../../types';
import { isEpisode, isLiveContentType, isMovie, isSelectedCatalogSubscribed } from '../../../utils';

export interface ButtonAction {
  action: DetailsAction;
  text: string;
}

export interface Viewer {
  user: UserState;
  contentLanguage?: string;
  /** The screen's own test, which free previews pass more easily. */
  getisContentEntitledValue: (isFreePreview?: boolean) => boolean;
}

interface Title {
  resource: ResourceRecord;
  showProgress: boolean;
  isFreePreview?: boolean;
}

/** Season and episode, where the episode has both. */
const getEpisodeNumbers = (resource: ResourceRecord) => {
  const { seasonNumber, episodeNumber } = resource.seriesInfo ?? {};
  return isEpisode(resource) && seasonNumber && episodeNumber ? { seasonNumber, episodeNumber } : undefined;
};

export const getPrimaryButtonTextZirvo = (input: Title & Viewer): ButtonAction => {
  const { resource, showProgress, isFreePreview, user, contentLanguage, getisContentEntitledValue } = input;
  const hasSubscription = Boolean(user.userAccount?.subscriptionStatus);
  if (!getisContentEntitledValue(isFreePreview)) {
    if (hasSubscription && user.userEntitlements?.[0]?.status !== 'Final Bill') {
      return { action: 'upgrade', text: getText('common.upgradeBtn') };
    }
    return { action: 'subscribe', text: getText('common.subscribeBtn') };
  }
  if (isFreePreview && !(hasSubscription && isSelectedCatalogSubscribed(user.userAccount, contentLanguage))) {
    return { action: 'free-preview', text: getText('common.freePreviewBtn') };
  }
  if (!showProgress) return { action: 'start-watching', text: getText('common.startWatchingBtn') };
  const numbers = isFreePreview ? undefined : getEpisodeNumbers(resource);
  const text = numbers
    ? `${getText('common.continueWatchingBtnWithEpisode')} S${numbers.seasonNumber}:E${numbers.episodeNumber}`
    : getText('common.continueWatchingBtn');
  return { action: 'continue-watching', text };
};

export const getPrimaryButtonTextWexa = ({ resource, showProgress }: Title): ButtonAction => {
  const numbers = getEpisodeNumbers(resource);
  const getOtherText = () => {
    if (isLiveContentType(resource)) return getText('player.watchLive');
    if (!isMovie(resource) && !isEpisode(resource)) return getText('heroBanner.watchNow');
    return getText(showProgress ? 'details.resumeMovieBtn' : 'details.playMovieBtn');
  };
  return {
    action: 'continue-watching',
    text: numbers ? `PLAY S${numbers.seasonNumber} E${numbers.episodeNumber}` : getOtherText(),
  };
};
