export { MeasuredText } from './MeasuredText';
