import { KsButton, type KsButtonProps } from '../../components';
import { device } from '../../platform/device';

/** The style of the way that fewer viewers take. Televisions have another record for it. */
export const SECONDARY_BUTTON = device.isTV ? 'primary3' : 'detailsSecondary';

interface Props extends Pick<KsButtonProps, 'text' | 'onPress' | 'disabled'> {
  /** The way that most viewers take. */
  isPrimary?: boolean;
}

/** The broad button under a full-screen notice. */
export const NoticeButton = ({ isPrimary = false, ...props }: Props) => (
  <KsButton
    {...props}
    styleKey={isPrimary ? 'primary' : SECONDARY_BUTTON}
    letterSpacing={0.9}
    textSizeToken="msm"
    padding={['sm', 'msm']}
    radiusToken="sm"
    textTransformStyle="uppercase"
  />
);
