import { StyleSheet, View } from 'react-native';
import { device } from '../../../platform/device';
import { TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { KsIcon, type SettingsCardStyle, themedStyles, useTheme } from '../../theme';
import type { NavigationCardProps } from './types';

const EMPTY: SettingsCardStyle = {};

/** The texts stay in line with what stands around the row, and the frame of the focus keeps clear of them. */
const FRAME_SPACE = 10;

const useStyles = themedStyles(({ molecules, radius, scale, sizes, spacings }, styleKey: string) => {
  const record = molecules.settingsCard?.[styleKey] ?? EMPTY;
  return {
    row: {
      paddingVertical: sizes[record.paddingVertical ?? 'md'],
      gap: sizes[record.gap ?? 'sm'],
      ...(device.isTV && {
        paddingHorizontal: scale(FRAME_SPACE),
        marginHorizontal: -scale(FRAME_SPACE),
        borderRadius: radius.md,
      }),
    },
    left: { gap: sizes[record.leftContainerGap ?? 'msm'] },
    texts: { gap: sizes[record.textWrapperGap ?? 'xxxs'] },
    right: { gap: spacings[record.rightContainerGap ?? 'xxs'] },
  };
});

/** The navigation row: icon, texts, label and arrow. */
export function KsSettingsCard1({
  styleKey = '',
  title,
  subtitle,
  label,
  leftIcon,
  leftIconSvg,
  leftIconSize,
  rightIcon = 'continue',
  rightIconSvg,
  rightIconSize,
  disabled,
  onPress,
  customTitleTypography,
  customSubtitleTypography,
  customLabelTypography,
}: NavigationCardProps) {
  const theme = useTheme();
  const record = theme.molecules.settingsCard?.[styleKey] ?? EMPTY;
  const styles = useStyles(styleKey);
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  return (
    <TouchableOpacity
      role="button"
      disabled={disabled}
      focusable={!disabled}
      onPress={onPress}
      onFocus={onFocusHandle}
      onBlur={onBlurHandle}
      style={[layout.row, styles.row, focusRing(focused)]}
    >
      <View style={[layout.left, styles.left]}>
        {leftIcon ? (
          <KsIcon
            {...(leftIconSvg ? { icon: leftIconSvg } : { iconName: leftIcon })}
            size={leftIconSize ?? theme.scale(18)}
          />
        ) : null}
        <View style={[layout.texts, styles.texts]}>
          <Text {...record.titleStyle} {...customTitleTypography} numberOfLines={3}>
            {title}
          </Text>
          {subtitle ? (
            <Text {...record.subtitleStyle} {...customSubtitleTypography}>
              {subtitle}
            </Text>
          ) : null}
        </View>
      </View>
      <View style={[layout.right, styles.right]}>
        {label ? (
          <Text {...record.labelStyle} {...customLabelTypography} textAlign="left">
            {label}
          </Text>
        ) : null}
        {rightIcon ? (
          <KsIcon
            {...(rightIconSvg ? { icon: rightIconSvg } : { iconName: rightIcon })}
            size={rightIconSize ?? theme.scale(25)}
          />
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

const layout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexGrow: 1 },
  left: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', flexGrow: 1, flexShrink: 1 },
  texts: { justifyContent: 'center', flexGrow: 1, flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
