import { KsEpg } from '../../../components';
import { loadPlayerControls, PlayerSDKInstance } from '../../../player';
import { registerScreens } from '../../navigator/screens';

registerScreens({
  Channels: async () => {
    PlayerSDKInstance.prepare();
    KsEpg.prepare();
    const [{ ChannelsScreen }] = await Promise.all([import('./ChannelsScreen'), loadPlayerControls()]);
    return ChannelsScreen;
  },
  ProgramDetails: () => import('./program-details/ProgramDetails').then((file) => file.ProgramDetails),
});
