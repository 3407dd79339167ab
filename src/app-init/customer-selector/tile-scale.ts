import { Dimensions } from 'react-native';
import { device } from '../../platform/device';

const DESIGN = device.isTV ? { width: 1920, height: 1080 } : { width: 375, height: 812 };

// No edition is chosen yet, so there's no theme that could scale.
const { width, height } = Dimensions.get('window');

export const scaleWidth = (size: number): number => (width / DESIGN.width) * size;
export const scaleHeight = (size: number): number => (height / DESIGN.height) * size;
export const scale = (size: number): number => Math.min(scaleWidth(size), scaleHeight(size));
