import { registerNativeModule, registerNativeView } from '../native';
import { bookmarkService, contentAuthorizer, platformAuthorizer } from './modules/authorizers';
import { pictureInPicture } from './modules/pip';
import { PlaybackView } from './views/PlaybackView';

registerNativeModule('KsZorPlatformAuthorizer', platformAuthorizer);
registerNativeModule('KsZorContentAuthorizer', contentAuthorizer);
registerNativeModule('KsZorBookmarkService', bookmarkService);
registerNativeModule('KsZorPip', pictureInPicture);
registerNativeView('KsZorPlaybackView', PlaybackView);
