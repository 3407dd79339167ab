import { registerScreens } from '../../application';
import { PlayerSDKInstance } from '../../player';
import { fetchedPlayerScreen, fetchPlayerScreen } from './fetch-screen';

registerScreens({
  Player: () => {
    PlayerSDKInstance.prepare();
    return fetchedPlayerScreen() ?? fetchPlayerScreen();
  },
});
