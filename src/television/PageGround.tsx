import { AppBackground, type AppBackgroundProps } from '../application';
import { useTheme } from '../components';

/** The colour into which titles' pictures fade out, in an edition without backgrounds of its own. */
export function usePlainGround(): string | undefined {
  const { atoms, colors } = useTheme();
  return atoms.appBackground ? undefined : colors.background;
}

/** What lies behind a page. */
export const PageGround = (props: AppBackgroundProps) => (
  <AppBackground variant="image" {...props} isSafeArea={false} />
);
