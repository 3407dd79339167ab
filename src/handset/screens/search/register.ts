import { LargeGrid } from '../../../components';
import { registerScreens } from '../../navigator/screens';

registerScreens({
  Search: () => {
    LargeGrid.prepare();
    return import('./SearchScreen').then((file) => file.SearchScreen);
  },
});
