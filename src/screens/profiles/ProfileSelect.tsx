import { KsSelect, type KsSelectProps, useTheme } from '../../components';
import { FieldError } from './FieldError';

const HEIGHT = 42;
const TABLET_HEIGHT = 56;

interface Props extends Pick<KsSelectProps, 'title' | 'placeholder' | 'value' | 'options'> {
  error?: string;
  onChoose: (value: string) => void;
}

/** A choice in a profile's form, over what's wrong with it. */
export function ProfileSelect({ error, onChoose, ...choice }: Props) {
  const { scale, selectDeviceType } = useTheme();
  return (
    <>
      <KsSelect
        {...choice}
        styleKey="selectStyle3"
        bottomSheetStyleKey="bottomSheetStyle1"
        borderWidth="sm"
        height={scale(selectDeviceType({ Medium: TABLET_HEIGHT }, HEIGHT))}
        borderColorToken={error ? 'highlight1' : 'transparent'}
        onOptionPress={(value) => onChoose(String(value))}
      />
      <FieldError error={error} />
    </>
  );
}
