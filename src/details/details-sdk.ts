import { later } from '../components';
import { useDetailsStore } from './details-store';
import type { DetailsSDKConfig } from './types';

// The start needs this file, but neither pictures nor texts that open and close.
const HeroCard = later(() => import('./widgets').then((file) => file.HeroCard));
const TitleWidget = later(() => import('./widgets').then((file) => file.TitleWidget));
const DescriptionWidget = later(() => import('./widgets').then((file) => file.DescriptionWidget));

/** What the pages about one record need of the application. Everything is absent until the start has called `init`. */
export class DetailsSDK {
  playerController?: DetailsSDKConfig['playerController'];
  browseController?: DetailsSDKConfig['browseController'];
  eventEmitter?: DetailsSDKConfig['eventEmitter'];
  url?: string;

  init(config: DetailsSDKConfig): void {
    const { playerController, browseController, eventEmitter, mostPopularTemplate, moreLikeThisTemplate } = config;
    Object.assign(this, { playerController, browseController, eventEmitter });
    useDetailsStore.setState({ mostPopularTemplate, moreLikeThisTemplate });
  }

  getPlayerController() {
    return this.playerController;
  }

  getBrowseController() {
    return this.browseController;
  }

  getEventEmitter() {
    return this.eventEmitter;
  }

  getWidgets() {
    return { HeroCard, TitleWidget, DescriptionWidget };
  }

  getUrl() {
    return this.url;
  }
}

export const DetailsSDKInstance = new DetailsSDK();
