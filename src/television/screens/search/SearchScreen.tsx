export { SearchScreen } from '../../../handset';
