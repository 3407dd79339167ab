import { appController } from '../../../controller';
import { navigationSDK } from '../../../navigation';
import { setCurrentLiveProgram, store } from '../../../store';
import { findOnAir } from '../guide-selection';

/** The sheet's way out. Its page is gone by then, so nothing of the sheet may be needed. */
const CLOSING_MS = 300;

/** Closes the sheet and then plays what the channel shows at that moment. */
export function playChannel(channelId: string): void {
  navigationSDK.goBack();
  setTimeout(() => {
    const resource = findOnAir(channelId)?.program;
    if (!resource) return;
    store.dispatch(setCurrentLiveProgram(resource));
    appController.getBrowseController().onResourcePress({ resource, context: 'epg' });
  }, CLOSING_MS);
}
