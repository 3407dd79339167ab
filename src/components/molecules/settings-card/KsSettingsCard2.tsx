import { StyleSheet, Switch, View } from 'react-native';
import { device } from '../../../platform/device';
import { FocusGuide } from '../../../platform/focus';
import { KsSwitch } from '../../atoms/KsSwitch';
import { Text } from '../../atoms/Text';
import { type ColorToken, type SettingsCardStyle, useTheme } from '../../theme';
import type { ToggleCardProps } from './types';

const EMPTY: SettingsCardStyle = {};

function withCustomStyle(record: SettingsCardStyle, custom?: SettingsCardStyle): SettingsCardStyle {
  if (!custom) return record;
  return {
    ...record,
    ...custom,
    titleStyle: { ...record.titleStyle, ...custom.titleStyle },
    subtitleStyle: { ...record.subtitleStyle, ...custom.subtitleStyle },
    textWrapperStyle: { ...record.textWrapperStyle, ...custom.textWrapperStyle },
    switchWrapperStyle: { ...record.switchWrapperStyle, ...custom.switchWrapperStyle },
    switchTextStyle: { ...record.switchTextStyle, ...custom.switchTextStyle },
  };
}

/** The toggle row. It keeps no state: the switch shows what the caller passes back. */
export function KsSettingsCard2({
  styleKey = '',
  title,
  subtitle,
  toggle = false,
  onToggle,
  activeText,
  inactiveText,
  useNativeSwitch,
  isFocused,
  handleFocusTextStyle,
  customTitleTypography,
  customSubtitleTypography,
  customLabelTypography,
  customStyle,
}: ToggleCardProps) {
  const { molecules, sizes, spacings } = useTheme();
  const record = withCustomStyle(molecules.settingsCard?.[styleKey] ?? EMPTY, customStyle);
  const { gapToken: textGap, ...textColumn } = record.textWrapperStyle ?? {};
  const { gapToken: switchGap, ...switchPart } = record.switchWrapperStyle ?? {};
  const focus = { isFocused, supportsFocusedTypography: handleFocusTextStyle };
  const hasStateText = !!activeText || !!inactiveText;
  const isAppleTelevision = device.isTV && device.system === 'ios';
  return (
    // On Android the switch would be passed by: it stands at the end of its row, and what comes below may be nearer.
    <FocusGuide autoFocus style={layout.row}>
      <View
        style={[{ maxWidth: textColumn.width ?? '80%', gap: textGap ? spacings[textGap] : sizes.xxxs }, textColumn]}
      >
        <Text {...record.titleStyle} {...customTitleTypography} {...focus}>
          {title}
        </Text>
        {subtitle ? (
          <Text {...record.subtitleStyle} {...customSubtitleTypography} {...focus}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <View style={[{ gap: switchGap && spacings[switchGap] }, switchPart]}>
        {hasStateText && (
          <Text {...record.switchTextStyle} {...customLabelTypography}>
            {toggle ? activeText : inactiveText}
          </Text>
        )}
        {useNativeSwitch && !isAppleTelevision ? (
          <SystemSwitch record={record} label={title} value={toggle} onValueChange={onToggle} />
        ) : (
          <KsSwitch
            accessibilityLabel={title}
            styleKey={record.switchStyleKey}
            value={toggle}
            onValueChange={(next) => onToggle?.(next)}
            {...(!record.switchStyleKey && ownSwitchLook(record))}
          />
        )}
      </View>
    </FocusGuide>
  );
}

const ownSwitchLook = (record: SettingsCardStyle) => ({
  trackColor: { true: record.switchTrackColorOn, false: record.switchTrackColorOff },
  thumbColor: record.switchThumbColor,
  radius: record.switchRadius,
});

interface SystemSwitchProps {
  record: SettingsCardStyle;
  label?: string;
  value: boolean;
  onValueChange?: (value: boolean) => void;
}

function SystemSwitch({ record, label, value, onValueChange }: SystemSwitchProps) {
  const { colors } = useTheme();
  const colorOf = (token?: ColorToken) => token && colors[token];
  const thumbColor = colorOf(record.switchThumbColor);
  return (
    <Switch
      accessibilityLabel={label}
      value={value}
      onValueChange={onValueChange}
      trackColor={{ true: colorOf(record.switchTrackColorOn), false: colorOf(record.switchTrackColorOff) }}
      thumbColor={thumbColor}
      // The browser's switch has a second colour for "on", which the runtime's types lack.
      {...(thumbColor && { activeThumbColor: thumbColor })}
    />
  );
}

const layout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
