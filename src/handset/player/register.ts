import { registerScreens } from '../../application';
import { device } from '../../platform/device';
import { PlayerSDKInstance } from '../../player';
import { fetchedPlayerScreen, fetchPlayerScreen } from './fetch-screen';

// A television's films are shown by a player of its own.
if (!device.isTV) {
  registerScreens({
    Player: () => {
      PlayerSDKInstance.prepare();
      return fetchedPlayerScreen() ?? fetchPlayerScreen();
    },
  });
}
