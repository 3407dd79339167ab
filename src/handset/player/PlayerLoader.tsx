import { LoadingSpinner } from '../../application';
import { useTheme } from '../../components';

/** Covers the player while there's no picture. */
export function PlayerLoader() {
  const { scale } = useTheme();
  return <LoadingSpinner isLoading size={scale(80)} />;
}
