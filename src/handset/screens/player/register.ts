import { device } from '../../../platform/device';
import { loadPlayerControls, PlayerSDKInstance } from '../../../player';
import { registerScreens } from '../../navigator/screens';

// A television's films are shown by a player of its own.
if (!device.isTV) {
  registerScreens({
    // With the controls at hand a viewer gets out of a film that fails for want of a connection, too.
    Player: async () => {
      PlayerSDKInstance.prepare();
      const [{ PlayerScreen }] = await Promise.all([import('./PlayerScreen'), loadPlayerControls()]);
      return PlayerScreen;
    },
  });
}
