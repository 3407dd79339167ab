export { CategoriesScreen } from '../../../handset';
