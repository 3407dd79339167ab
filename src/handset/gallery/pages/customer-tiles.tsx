export { CustomerTiles as default } from '../../../app-init';
