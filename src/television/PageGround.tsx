import { AppBackground, type AppBackgroundProps } from '../application';
import { useTheme } from '../components';

/** The colour into which titles' pictures fade out, in an edition without backgrounds of its own. */
export function usePlainGround(): string | undefined {
  const { atoms, colors } = useTheme();
  return atoms.appBackground ? undefined : colors.background;
}

/** What lies behind a page. */
export function PageGround({ variant = 'image', ...props }: AppBackgroundProps) {
  const plain = usePlainGround();
  const isPlain = plain && variant !== 'transparent';
  return (
    <AppBackground
      {...props}
      variant={isPlain ? 'transparent' : variant}
      isSafeArea={false}
      style={isPlain && { backgroundColor: plain }}
    />
  );
}
