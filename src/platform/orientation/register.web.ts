import { device } from '../device';
import { shapeStage } from './stage';

if (device.isTV) shapeStage('television');
