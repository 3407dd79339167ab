export { Text as MeasuredText } from 'react-native';
