import { registerScreens } from '../../application';
import { KsEpg } from '../../components';
import { loadPlayerControls, PlayerSDKInstance } from '../../player';

registerScreens({
  Channels: async () => {
    PlayerSDKInstance.prepare();
    KsEpg.prepare();
    const [{ ChannelsScreen }] = await Promise.all([import('./ChannelsScreen'), loadPlayerControls()]);
    return ChannelsScreen;
  },
  ProgramDetails: () => import('./program-details/ProgramDetails').then((file) => file.ProgramDetails),
});
