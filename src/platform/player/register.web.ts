import { registerNativeModule, registerNativeView } from '../native';
import { castAuthorizer, castModule } from './cast/sender';
import { bookmarkService, contentAuthorizer, platformAuthorizer } from './modules/authorizers';
import { pictureInPicture } from './modules/pip';
import { PlaybackView } from './views/PlaybackView';
import { RouteButton } from './views/RouteButton';

registerNativeModule('KsZorPlatformAuthorizer', platformAuthorizer);
registerNativeModule('KsZorContentAuthorizer', contentAuthorizer);
registerNativeModule('KsZorBookmarkService', bookmarkService);
registerNativeModule('KsZorPip', pictureInPicture);
registerNativeModule('KsZorCastAuthorizer', castAuthorizer);
registerNativeModule('Cast', castModule);
registerNativeView('KsZorMediaRouteBtnView', RouteButton);
registerNativeView('KsZorPlaybackView', PlaybackView);
