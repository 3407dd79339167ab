export { registerPageComponent as registerPart } from '../../platform/native';
