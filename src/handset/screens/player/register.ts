import { registerScreens } from '../../navigator/screens';

registerScreens({
  Player: () => import('./PlayerScreen').then((file) => file.PlayerScreen),
});
