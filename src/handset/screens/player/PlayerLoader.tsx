import { useTheme } from '../../../components';
import { LoadingSpinner } from '../../components/LoadingSpinner';

/** Covers the player while there's no picture. */
export function PlayerLoader() {
  const { scale } = useTheme();
  return <LoadingSpinner isLoading size={scale(80)} />;
}
