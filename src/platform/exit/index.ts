import { BackHandler } from 'react-native';

export const exitApplication = () => BackHandler.exitApp();
