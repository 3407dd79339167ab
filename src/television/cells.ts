export { ResourceCell } from '../application';
