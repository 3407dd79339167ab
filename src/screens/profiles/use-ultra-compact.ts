import { useTheme } from '../../components';
import { useCustomWindowDimensions } from '../../utils';

const MIN_COMFORTABLE_HEIGHT = 720;

/** Whether this is a phone on which little fits below each other. */
export function useIsUltraCompact(): boolean {
  const { selectDeviceType } = useTheme();
  const { height } = useCustomWindowDimensions();
  return selectDeviceType({ Small: height < MIN_COMFORTABLE_HEIGHT }, false);
}
