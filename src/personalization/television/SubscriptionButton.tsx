import { KsButton, type KsButtonProps } from '../../components';
import { useAppSelector } from '../../store';

type Entitlements = ReturnType<typeof useEntitlements>;
const useEntitlements = () => useAppSelector(({ user }) => user.userEntitlements);

interface Props {
  /** The button that fits what the viewer has, if any does. */
  getButtonProps: (entitlements: Entitlements) => KsButtonProps | null | undefined;
}

export function SubscriptionButton({ getButtonProps }: Props) {
  const button = getButtonProps(useEntitlements());
  return button ? <KsButton {...button} /> : null;
}
