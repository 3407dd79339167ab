import type { ReactNode } from 'react';
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '../../../platform/focus';
import { getColumnWidth } from '../../../utils';
import { Text } from '../../atoms/Text';
import {
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getPaddingStyle,
  memoByTheme,
  type ScaledTheme,
  type SelectStyle,
  type SpacingToken,
  useTheme,
} from '../../theme';
import { CloseButton } from '../bottom-sheet/CloseButton';

/** Where a floating list stands: below the select's closed box, as wide as that. */
export interface FloatingPlacement {
  parentDimensions: { width?: number; height?: number };
  selectContainerPosition: { x: number; y: number };
  matchParentWidth?: boolean;
  enableOffset?: boolean;
  offset?: SpacingToken;
}

interface ModalContainerProps {
  /** "floating" under the closed box, anything else in the middle of the screen. */
  mode: string;
  visible: boolean;
  /** Key of `molecules.select`. */
  styleKey: string;
  title?: string;
  onRequestClose: () => void;
  floatingConfig?: FloatingPlacement;
  children?: ReactNode;
}

const EMPTY: SelectStyle = {};
const HEADER_PADDING = ['xxxs', 'sm'] as const;

const recordOf = (theme: ScaledTheme, styleKey: string) => theme.molecules.select?.[styleKey] ?? EMPTY;

const boxStyle = memoByTheme((theme, styleKey: string, isFloating: boolean): ViewStyle => {
  const { floatingContainerStyle: box = {}, optionsContainerStyle } = recordOf(theme, styleKey);
  // The floating list looks like its rows where it has no look of its own.
  const look = isFloating ? { ...optionsContainerStyle, ...box } : box;
  return {
    backgroundColor: look.backgroundColorToken && theme.colors[look.backgroundColorToken],
    borderColor: look.borderColorToken && theme.colors[look.borderColorToken],
    ...getBorderWidthStyle(look.borderWidthArray, theme),
    ...getBorderRadiusStyle(look.borderRadius, theme),
    ...getPaddingStyle(look.padding, theme),
    ...getMarginStyle(box.margin, theme),
  };
});

function floatingStyle(placement: FloatingPlacement | undefined, { spacings }: ScaledTheme): ViewStyle {
  if (!placement) return {};
  const { parentDimensions, selectContainerPosition, matchParentWidth, enableOffset, offset = 'zero' } = placement;
  return {
    ...(matchParentWidth && { width: parentDimensions.width ?? 0 }),
    ...(enableOffset && {
      top: selectContainerPosition.y + (parentDimensions.height ?? 0) + (spacings[offset] ?? 0),
      left: selectContainerPosition.x,
    }),
  };
}

function centredSize({ floatingContainerStyle }: SelectStyle, { scale }: ScaledTheme): ViewStyle {
  const { width, height } = floatingContainerStyle ?? {};
  const points = (length: typeof width) => (typeof length === 'number' ? scale(length) : length);
  return {
    ...(width ? { width: points(width) } : { maxWidth: '90%' }),
    ...(height ? { height: points(height) } : { maxHeight: '80%' }),
  };
}

export function ModalContainer({
  mode,
  visible,
  styleKey,
  title,
  onRequestClose,
  floatingConfig,
  children,
}: ModalContainerProps) {
  const theme = useTheme();
  const record = recordOf(theme, styleKey);
  const isFloating = mode === 'floating';
  const { backgroundColorToken, opacity = 0.6 } = record.modalOverlayStyle ?? {};
  const backdrop = {
    backgroundColor: (backgroundColorToken && theme.colors[backgroundColorToken]) || 'black',
    opacity,
  };
  return (
    <Modal transparent visible={visible} animationType="fade" aria-label={title} onRequestClose={onRequestClose}>
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          focusable={false}
          onPress={onRequestClose}
          style={[StyleSheet.absoluteFill, !isFloating && backdrop]}
        />
        <View style={[styles.screen, !isFloating && [styles.centred, { maxWidth: getColumnWidth(theme.scale) }]]}>
          <View
            style={[
              boxStyle(theme, styleKey, isFloating),
              isFloating ? [styles.floating, floatingStyle(floatingConfig, theme)] : centredSize(record, theme),
            ]}
          >
            <ModalHeader record={record} title={title} onClose={onRequestClose} />
            {children}
          </View>
        </View>
      </View>
    </Modal>
  );
}

function ModalHeader({ record, title, onClose }: { record: SelectStyle; title?: string; onClose: () => void }) {
  const theme = useTheme();
  const { showCloseButton = true, padding, closeIconName, closeIconSize, titleStyle } = record.modalHeaderStyle ?? {};
  if (!title && !showCloseButton) return null;
  return (
    <View style={[styles.header, { gap: theme.sizes.xs }, getPaddingStyle(padding ?? HEADER_PADDING, theme)]}>
      {title ? (
        <Text
          typographyToken="title.small"
          textColorToken="onPrimary"
          {...titleStyle}
          style={{ flex: 1, paddingBottom: theme.selectDeviceType({ Small: 0 }, theme.spacings.msm) }}
        >
          {title}
        </Text>
      ) : (
        <View style={{ flex: 1 }} />
      )}
      {showCloseButton && <CloseButton iconName={closeIconName} size={closeIconSize ?? 'xs'} onPress={onClose} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, pointerEvents: 'box-none' },
  // Its box is as wide as on an upright tablet.
  centred: { width: '100%', alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  floating: { position: 'absolute' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
});
