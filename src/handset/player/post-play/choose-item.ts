/*
 * Carries out the viewer's choice among the suggestions, either by leaving the player for a page
 * or by playing on in it. For a page, onBackPress answers whether the player is closing.
 */
import type { ResourceRecord } from '../../../api';
import { appController } from '../../../controller';
import { getText } from '../../../localization';
import { ContentLinkType, segmentAnalyticsBrowseHelper, segmentAnalyticsPlayerHelper } from '../../../overrides';
import { PlayerSDKInstance } from '../../../player';
import { isMovie, isSeries } from '../../../utils';
import type { BackAction } from '../layer-props';

/** Goes on with a suggestion: films and series have a page of their own, everything else plays in place. */
export function chooseItem(resource: ResourceRecord, onBackPress?: BackAction): void {
  const moduleName = getText('uiLibrary.recommendations');
  if (isSeries(resource) || isMovie(resource)) {
    const open = () => appController.getBrowseController().onResourcePress({ resource, moduleName });
    // True means that the player closes and calls open when it's done. With false, or without a
    // callback, nobody would call it, so it runs at once.
    if (!onBackPress?.({ onClosePlayerComplete: open })) open();
    return;
  }
  segmentAnalyticsPlayerHelper().setVideoPlayAction('in_player_play_next', resource.id);
  segmentAnalyticsBrowseHelper().onContentLinkClicked(resource, undefined, {
    postPlay: true,
    contentLinkType: ContentLinkType.PLAY,
    moduleName,
  });
  PlayerSDKInstance.goOnWith({ resource });
}
