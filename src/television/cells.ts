export { ResourceCell } from '../handset';
