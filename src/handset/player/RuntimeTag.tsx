import { KsTag, type KsTagProps, useTheme } from '../../components';
import { formatRuntimeToColonString } from '../../utils';

interface Props {
  /** Seconds. */
  runtime?: number;
  /** On tablets. */
  tabletLook: KsTagProps;
  /** On all other screens. */
  look: KsTagProps;
}

/** The length of a film, in a corner of its picture. */
export function RuntimeTag({ runtime, tabletLook, look }: Props) {
  const { selectDeviceType } = useTheme();
  return runtime ? (
    <KsTag {...selectDeviceType({ Medium: tabletLook }, look)} text={formatRuntimeToColonString(runtime)} />
  ) : null;
}
