import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '../../../platform/bottom-sheet';
import { device } from '../../../platform/device';
import { Text } from '../../atoms/Text';
import { useKsSafeAreaInsets } from '../../shared/use-ks-safe-area-insets';
import { type BottomSheetStyle, getPaddingStyle, type ScaledTheme, useTheme } from '../../theme';
import { CloseButton } from './CloseButton';

interface KsBottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
  title?: string;
  styleKey?: string;
  headerStyle?: BottomSheetStyle['headerStyle'];
  /** The room that the system takes at the lower edge, when absent. */
  bottomInset?: number;
  maxScreenHeightPercent?: number;
}

/** Of editions that say nothing of sheets. */
const PLAIN: BottomSheetStyle = { backgroundColor: 'background' };
const HEADER_PADDING = ['xxxs', 'sm'] as const;

/** A single token moves only the top: the sides and the inset stay. */
function contentPadding({ padding }: BottomSheetStyle, base: ViewStyle, theme: ScaledTheme): ViewStyle {
  if (!padding) return base;
  if (typeof padding === 'string') return { ...base, paddingTop: theme.spacings[padding] };
  return getPaddingStyle(padding, theme);
}

/** A themed sheet with a title and a close button. */
export function KsBottomSheet({
  ref,
  children,
  title,
  styleKey = 'bottomSheetStyle1',
  headerStyle,
  bottomInset,
  maxScreenHeightPercent,
}: KsBottomSheetProps) {
  const theme = useTheme();
  const { colors } = theme;
  const record = theme.molecules.bottomSheet?.[styleKey] ?? PLAIN;
  const { height } = useWindowDimensions();
  const { insets } = useKsSafeAreaInsets();
  const edges = {
    paddingHorizontal: device.isTV ? insets.left : theme.sizes.sm,
    paddingBottom: bottomInset ?? insets.bottom,
  };
  const maxHeight = maxScreenHeightPercent && (height * maxScreenHeightPercent) / 100;

  const sheet = useRef<BottomSheetHandle>(null);
  const dismiss = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    present: () => {
      Keyboard.dismiss();
      sheet.current?.present();
    },
    dismiss,
  }));
  return (
    <BottomSheet
      ref={sheet}
      accessibilityLabel={title}
      snapPoints={record.snapPoints}
      maxContentHeight={maxHeight}
      isDraggedByContent={!maxHeight}
      backgroundColor={record.backgroundColor ? colors[record.backgroundColor] : 'transparent'}
      backdropOpacity={record.backdropOpacity ?? 0.8}
      handleColor={record.handleIndicatorColor && colors[record.handleIndicatorColor]}
    >
      <View style={[{ maxHeight }, contentPadding(record, edges, theme)]}>
        <View
          style={[
            { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
            getPaddingStyle((headerStyle ?? record.headerStyle)?.padding ?? HEADER_PADDING, theme),
          ]}
        >
          {title ? (
            <Text
              typographyToken="display.xSmall"
              textColorToken="onPrimary"
              {...record.titleStyle}
              style={{ flex: 1 }}
            >
              {title}
            </Text>
          ) : null}
          {record.showCloseButton !== false && <CloseButton size={record.closeIconSize ?? 'sm'} onPress={dismiss} />}
        </View>
        {children}
      </View>
    </BottomSheet>
  );
}
