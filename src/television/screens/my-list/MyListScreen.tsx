export { MyHubScreen as MyListScreen } from '../../../handset';
