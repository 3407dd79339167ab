import { useRef, useState } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BottomSheetHandle } from '../../../platform/bottom-sheet';
import { device } from '../../../platform/device';
import { TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import {
  getBorderRadiusStyle,
  getMarginStyle,
  getPaddingStyle,
  KsIcon,
  type ScaledTheme,
  type SelectStyle,
  useTheme,
} from '../../theme';
import { KsBottomSheet } from '../bottom-sheet/KsBottomSheet';
import { type FloatingPlacement, ModalContainer } from './ModalContainer';
import { SelectItem } from './SelectItem';
import type { KsSelectProps, SelectOption } from './types';

const EMPTY: SelectStyle = {};
const SEPARATOR_HEIGHT = 16;

/** By content: a caller that builds its list while drawing doesn't take back what the viewer has chosen. */
const isSameList = (one: readonly SelectOption[], other: readonly SelectOption[]) =>
  one === other ||
  (one.length === other.length &&
    one.every(({ value, displayTitle, isSelected }, index) => {
      const option = other[index];
      return option.value === value && option.displayTitle === displayTitle && option.isSelected === isSelected;
    }));

/** The title in the closed box. It follows the viewer, the marked option of a new list, and a new `value`. */
function useShownTitle({ options, value, placeholder }: KsSelectProps) {
  const [shown, setShown] = useState('');
  const [given, setGiven] = useState<{ options?: readonly SelectOption[]; value?: string }>({});
  const isNewList = !given.options || !isSameList(given.options, options);
  if (isNewList || given.value !== value) {
    setGiven({ options, value });
    const marked = options.find((option) => option.isSelected) ?? (placeholder === undefined ? options[0] : undefined);
    if (isNewList) setShown(marked?.displayTitle ?? placeholder ?? '');
    else if (value) setShown(value);
  }
  return [shown, setShown] as const;
}

function closedBoxStyle(theme: ScaledTheme, record: SelectStyle, own: KsSelectProps): ViewStyle {
  const { colors, borders, sizes } = theme;
  const { iconSeparationSize, backgroundColorToken, borderColorToken, ...box } = record.buttonStyle ?? {};
  return {
    alignSelf: box.alignSelf as ViewStyle['alignSelf'],
    backgroundColor: backgroundColorToken && colors[backgroundColorToken],
    ...getBorderRadiusStyle(box.borderRadius, theme),
    ...getPaddingStyle(own.padding ?? box.padding, theme),
    ...getMarginStyle(box.margin, theme),
    width: own.width ?? box.width,
    height: own.height ?? box.height,
    borderWidth: borders?.[own.borderWidth ?? box.borderWidth ?? 'zero'],
    borderColor: colors[own.borderColorToken ?? borderColorToken ?? 'transparent'] ?? 'transparent',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: sizes[iconSeparationSize ?? 'xxs'],
  };
}

/** An option picker: a closed box with the choice, whose options open in a sheet, a floating list or a modal. */
export function KsSelect(props: KsSelectProps) {
  const { options, onOptionPress, title, placeholder, styleKey = 'selectStyle1' } = props;
  const theme = useTheme();
  const record = theme.molecules.select?.[styleKey] ?? EMPTY;
  const mode = props.mode ?? record.mode ?? 'bottomsheet';

  const [shown, setShown] = useShownTitle(props);
  const [isOpen, setIsOpen] = useState(false);
  // Some televisions begin a window with what stands first in it, whatever prefers the focus: the other options wait
  // until the chosen one has had it.
  const [isEntered, setIsEntered] = useState(false);
  const isOpenToAll = !device.isTV || isEntered || !options.some(({ displayTitle }) => displayTitle === shown);
  const sheet = useRef<BottomSheetHandle>(null);
  const box = useRef<View>(null);
  const { focused, onFocusHandle, onBlurHandle } = useFocus();

  const matchParentWidth = record.enableOptionsWidthContainerMatching ?? props.enableOptionsWidthContainerMatching;
  const enableOffset = props.enableOptionsContainerOffset ?? record.enableOptionsContainerOffset;
  const [place, setPlace] = useState<Pick<FloatingPlacement, 'parentDimensions' | 'selectContainerPosition'>>({
    parentDimensions: {},
    selectContainerPosition: { x: 0, y: 0 },
  });
  const trackLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { x, y, width, height } = layout;
    setPlace({ parentDimensions: { width, height }, selectContainerPosition: { x, y } });
  };

  const open = () => {
    setIsEntered(false);
    if (mode === 'bottomsheet') {
      sheet.current?.present();
    } else if (mode === 'floating' && box.current) {
      box.current.measure((_x, _y, width, height, x, y) => {
        setPlace({ parentDimensions: { width, height }, selectContainerPosition: { x, y } });
        setIsOpen(true);
      });
    } else {
      setIsOpen(true);
    }
  };
  const close = () => {
    sheet.current?.dismiss();
    setIsOpen(false);
  };
  const choose = (option: SelectOption) => {
    onOptionPress?.(option.value);
    setShown(option.displayTitle);
    close();
  };

  const { backgroundColorToken, ...separatorLook } = record.itemSeparatorStyle ?? {};
  const separator = (
    <View
      style={[
        { width: '100%', height: theme.scale(SEPARATOR_HEIGHT) },
        separatorLook,
        { backgroundColor: backgroundColorToken && theme.colors[backgroundColorToken] },
      ]}
    />
  );
  const list = (
    <>
      {separator}
      <FlatList
        data={options}
        extraData={[shown, isOpenToAll]}
        keyExtractor={(option) => String(option.value)}
        renderItem={({ item, index }) => (
          <SelectItem
            record={record}
            styleKey={styleKey}
            title={item.displayTitle}
            isChosen={item.displayTitle === shown}
            isLast={index === options.length - 1}
            isFocusable={isOpenToAll || item.displayTitle === shown}
            selectionIconName={props.selectionIconName}
            selectionIconSize={props.selectionIconSize}
            onPress={() => choose(item)}
            onFocus={() => setIsEntered(true)}
          />
        )}
        ItemSeparatorComponent={() => separator}
        scrollEnabled={props.scrollEnabled}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </>
  );

  const { iconName = 'ic_down', iconWidth = 'xxs', customIcon } = props;
  return (
    <View style={styles.outer}>
      <TouchableOpacity
        ref={box}
        role="button"
        aria-expanded={isOpen}
        onPress={open}
        onLayout={matchParentWidth || enableOffset ? trackLayout : undefined}
        onFocus={onFocusHandle}
        onBlur={onBlurHandle}
        style={[closedBoxStyle(theme, record, props), props.selectViewContainerStyle, focusRing(focused)]}
      >
        <Text
          typographyToken="headline.large"
          textColorToken="onPrimary"
          {...record.titleStyle}
          {...(shown === placeholder && record.placeholderStyle)}
          style={props.customTextStyle}
        >
          {shown}
        </Text>
        <KsIcon
          size={iconWidth}
          iconName={iconName}
          {...record.iconStyle}
          {...(customIcon && { iconName: undefined, icon: customIcon })}
        />
      </TouchableOpacity>
      {mode === 'bottomsheet' && (
        <KsBottomSheet
          ref={sheet}
          title={title}
          styleKey={props.bottomSheetStyleKey}
          bottomInset={props.bottomInset}
          maxScreenHeightPercent={props.bottomSheetMaxHeightPercent}
        >
          {list}
        </KsBottomSheet>
      )}
      {mode !== 'bottomsheet' && isOpen && (
        <ModalContainer
          mode={mode}
          visible
          styleKey={styleKey}
          title={title}
          onRequestClose={close}
          floatingConfig={{
            ...place,
            matchParentWidth,
            enableOffset,
            offset: props.optionsContainerOffset ?? record.optionsContainerOffset,
          }}
        >
          {list}
        </ModalContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { overflow: 'visible' },
  // As high as its rows, but never higher than what holds it.
  list: { flexGrow: 0, flexShrink: 1 },
});
