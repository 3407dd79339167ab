/*
 * Carries a play request from the press to the player's screen. `onPlayResource` passes it to the
 * shared check, which may ask for the PIN and then calls back into `openPlayer`; trailers skip
 * that check and navigate straight away. `openPlayer` is where the store learns what is playing.
 */
import { PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { PlayerController } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { setNowPlayingResource, store } from '../../store';
import { ResourceType } from '../../types';
import { passPinOn } from './parental-control';
import { validateAndPlayContent } from './play-content';
import { getPlaybackSourceFromContext, setPlaybackSource } from './playback-source';

/** Decides what happens when something is to be played. */
export class PlayerControllerImpl implements PlayerController {
  readonly onPlayResource: PlayerController['onPlayResource'] = (resource, action, isPinRequired, container, context) =>
    validateAndPlayContent(resource, this, action, isPinRequired, container, context);

  readonly onPlayTrailer: PlayerController['onPlayTrailer'] = (resource) => {
    setPlaybackSource(PlaybackSourceEnum.CAROUSEL);
    // The copy keeps the film's other fields but takes the trailer's type and id, leaving the
    // record passed in unchanged.
    const trailer =
      resource.contentType === ResourceType.Trailer
        ? resource
        : ({ ...resource, contentType: ResourceType.Trailer, id: resource.trailerIds?.[0] } as ResourceRecord);
    navigationSDK.navigate('Player', { resource: trailer });
  };

  readonly openPlayer: PlayerController['openPlayer'] = (resource, action, replace, container, context) => {
    // Runs after the action's own source was noted, so the place of the press overrides it:
    // "continue-watching" from "details" ends as content details.
    if (context) setPlaybackSource(getPlaybackSourceFromContext(context));
    store.dispatch(setNowPlayingResource(resource));
    // Must come before the navigation, since the player's screen asks anyone not admitted. It
    // admits the title only if the PIN was given for the player in front.
    if (replace) passPinOn(resource.id);
    const open = replace ? navigationSDK.replace : navigationSDK.navigate;
    open('Player', { resource, action, container, context });
  };

  readonly renderPreviewPlayer = () => null;
}
