export { KsLoginForm, type KsLoginFormProps } from './KsLoginForm';
export { KsCatalogWrapper } from './native-lists/KsCatalogWrapper';
export { type CatalogViewHandle, RNCatalogView, type RNCatalogViewProps } from './native-lists/RNCatalogView';
export { type GridViewHandle, RNGridView, type RNGridViewProps } from './native-lists/RNGridView';
