import { registerScreens } from '../../application';
import { LargeGrid } from '../../components';

registerScreens({
  Search: () => {
    LargeGrid.prepare();
    return import('./SearchScreen').then((file) => file.SearchScreen);
  },
});
