/** A navigator of pages that lie above each other. */
export { createNativeStackNavigator as createPageStack } from '@react-navigation/native-stack';
