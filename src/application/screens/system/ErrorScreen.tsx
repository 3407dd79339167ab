import type { ScreenProps } from '../../navigator/screens';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

/** Shows whatever notice its caller passes. */
export const ErrorScreen = ({ route }: ScreenProps<'ErrorScreen'>) => <ErrorDisplayTemplate {...route.params} />;
