export { CustomerTiles as default } from '../../src/app-init';
