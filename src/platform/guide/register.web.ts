import { registerNativeView } from '../native';
import { GuideView } from './browser/GuideView';
import { ProgramListView } from './browser/ProgramListView';

registerNativeView('EPGView', GuideView);
registerNativeView('EPGProgramListView', ProgramListView);
