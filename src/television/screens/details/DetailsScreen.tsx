export { DetailsScreen } from '../../../handset';
