import { registerNativeModule, registerNativeView } from '../native';
import { bookmarkService, contentAuthorizer, platformAuthorizer } from './modules/authorizers';
import { PlaybackView } from './views/PlaybackView';

registerNativeModule('KsZorPlatformAuthorizer', platformAuthorizer);
registerNativeModule('KsZorContentAuthorizer', contentAuthorizer);
registerNativeModule('KsZorBookmarkService', bookmarkService);
registerNativeView('KsZorPlaybackView', PlaybackView);
