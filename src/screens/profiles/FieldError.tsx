import { InputErrorBadge } from '../../application';
import { useTheme } from '../../components';
import { device } from '../../platform/device';

/** What's wrong with the field or the choice above, if anything is. */
export function FieldError({ error }: { error?: string }) {
  const { spacings } = useTheme();
  if (!error) return null;
  return <InputErrorBadge errorMessage={error} style={!device.isTV && { paddingHorizontal: spacings.sm }} />;
}
