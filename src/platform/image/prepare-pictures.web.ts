export { preparePictures } from './picture-loader';
