import { device } from '../device';
import { laterView } from '../later-view';
import { registerNativeModule, registerNativeView } from '../native';
import { castAuthorizer, castModule } from './cast/sender';
import { bookmarkService, contentAuthorizer, platformAuthorizer } from './modules/authorizers';
import { laterModule } from './modules/later-module';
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

if (device.isTV) {
  const loadShell = () => import('./modules/tv-shell');
  const loadOverlays = () => import('./views/television/overlays');
  registerNativeModule('NativePlayerWrapper', () => laterModule(async () => (await loadShell()).playerWrapper));
  registerNativeModule('PlayerEventEmitter', () => laterModule(async () => (await loadShell()).playerEventEmitter));
  registerNativeView(
    'KsInlinePlaybackView',
    laterView(async () => (await import('./views/television/InlinePlaybackView')).InlinePlaybackView),
  );
  registerNativeView(
    'KsPlayerOverlayView',
    laterView(async () => (await loadOverlays()).PlayerOverlayView),
  );
  registerNativeView(
    'KsPlayerMetaDataView',
    laterView(async () => (await loadOverlays()).PlayerMetadataView),
  );
}
