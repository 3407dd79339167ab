import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { getChildKind, getPageSide } from '../../application';
import { KsIconButton, KsTextInput, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { FocusGuide } from '../../platform/focus';
import { useAppSelector } from '../../store';
import { getColumnWidth } from '../../utils';
import { Mic } from './Mic';

const FIELD_HEIGHT = 48;
const ICON_SIZE = 24;
const MIC_SIZE = 32;

export interface SearchBarHandle {
  /** Opens the keyboard, unless the viewer speaks or has searched already. */
  focus(): void;
}
interface Props {
  searchText: string;
  onChangeText: (text: string) => void;
  /** The text is long enough to search for. */
  isSearchActive: boolean;
  isVoiceActive: boolean;
  isVoiceCompatible: boolean;
  onVoicePress: () => void;
  onCancel: () => void;
  onReturn: () => void;
  ref?: Ref<SearchBarHandle>;
}

export function SearchBar({
  searchText,
  onChangeText,
  isSearchActive,
  isVoiceActive,
  isVoiceCompatible,
  onVoicePress,
  onCancel,
  onReturn,
  ref,
}: Props) {
  const text = useText();
  const { scale } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const isForKids = useAppSelector(({ user }) => getChildKind(user.selectedProfile) !== undefined);
  const field = useRef<TextInput>(null);

  useImperativeHandle(ref, () => ({
    focus: () => {
      if (!isVoiceActive && !isSearchActive) field.current?.focus();
    },
  }));
  useEffect(() => {
    if (isVoiceActive) Keyboard.dismiss();
  }, [isVoiceActive]);

  const hasText = searchText !== '' && !isVoiceActive;
  const clearButton = hasText && isSearchActive && (
    <KsIconButton
      iconName="ic_close"
      accessibilityLabel={text('names.clear')}
      size={scale(ICON_SIZE)}
      color="text1"
      onPress={() => {
        onCancel();
        field.current?.focus(); // a browser's button takes the focus, and with it the keyboard
      }}
    />
  );
  const microphone = !hasText && isVoiceCompatible && (
    <Mic
      size={MIC_SIZE}
      micSize={ICON_SIZE}
      isActive={isVoiceActive}
      label={text('names.voiceSearch')}
      onPress={() => {
        Keyboard.dismiss();
        onVoicePress();
      }}
    />
  );
  return (
    <FocusGuide autoFocus style={[styles.bar, { paddingTop: insets.top + (styles.bar.paddingBottom as number) }]}>
      <KsIconButton
        iconName="back_header"
        accessibilityLabel={text('names.back')}
        size={scale(ICON_SIZE)}
        color="text1"
        onPress={onReturn}
      />
      <KsTextInput
        ref={field}
        variant="outlined"
        style={styles.field}
        value={searchText}
        onChangeText={onChangeText}
        editable={!isVoiceActive}
        placeholder={text(isForKids ? 'search.kidsPlaceholder' : 'search.placeholder')}
        keyboardType="default"
        returnKeyType="search"
        right={clearButton || microphone}
      />
    </FocusGuide>
  );
}

const useStyles = themedStyles((theme) => ({
  bar: {
    maxWidth: getColumnWidth(theme.scale),
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacings.sm,
    paddingBottom: theme.spacings.xs ?? 0,
    paddingHorizontal: getPageSide(theme),
  },
  field: { flex: 1, height: theme.scale(FIELD_HEIGHT), justifyContent: 'center', paddingVertical: 0 },
}));
