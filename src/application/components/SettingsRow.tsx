import { View } from 'react-native';
import { KsSettingsCard, type KsSettingsCardProps, useIcons, useTheme } from '../../components';
import { TranslucentView } from './TranslucentView';

interface Props extends KsSettingsCardProps {
  isLast?: boolean;
}

/** A row of a settings list that leads somewhere, with a line below it. */
export function SettingsRow({ isLast = false, ...card }: Props) {
  const icons = useIcons();
  const { scale } = useTheme();
  return (
    <View>
      <KsSettingsCard
        styleKey="settingsCard1"
        rightIconSvg={icons.ic_chevron_right}
        rightIconSize="expandIconWidth"
        {...card}
      />
      {isLast ? null : <TranslucentView height={scale(1)} />}
    </View>
  );
}
