/*
 * Draws the shared shell of the television text entries: a growing, focus-aware frame around the
 * keyboard wrapper, with the texts at the left and an icon at the right. The shell finds the style
 * record, tracks focus and shortens the value, then hands all three to the caller's `renderTexts`,
 * which alone decides what lines appear. No typed text is kept here: changes leave through
 * `onTextChange`, and the card shows whatever `value` it's given next.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { KsTVosKeyboardWrapper } from '../../atoms/tv-keyboard/KsTVosKeyboardWrapper';
import { getPaddingStyle, type ProfileAttributeStyle, useTheme } from '../../theme';
import { frameStyle, IconRing, recordOf, useGrowingFocus } from './television-parts';
import type { EntryCardProps } from './types';

interface EntryTexts {
  record: ProfileAttributeStyle;
  isFocused: boolean;
  /** The value as it is shown. */
  shown: string;
}

interface Props extends EntryCardProps {
  /**
   * Runs on each render, so the lines can change with focus without the caller tracking it.
   */
  renderTexts: (texts: EntryTexts) => ReactNode;
  maxLength?: number;
}

/** A television card that opens the keyboard. The screen owns the value: what's typed shows once it comes back. */
export function EntryCard({ styleKey, value = '', error, icon, renderTexts, ...card }: Props) {
  const theme = useTheme();
  const { scale, sizes } = theme;
  const record = recordOf(theme, styleKey);
  const { focused, onFocusHandle, onBlurHandle, growthStyle } = useGrowingFocus(card.focusScaleFactor);
  // Sizes are before scaling. With the defaults, a focused card with an icon keeps scale(60) +
  // scale(4) free at the right. The ring lies over the row in absolute position, so without that
  // margin long texts would run under it; a custom component takes its place in the row instead.
  const { iconWrapperSize = 60, iconGap = 4, maxCharacters, customIconComponent: Custom } = card;

  // Only the shown text is cut; the keyboard still starts from the full value. An absent limit or
  // 0 cuts nothing. The dots come on top of the limit: 10 characters become 13.
  const isCut = !!maxCharacters && value.length > maxCharacters;
  const shown = isCut ? `${value.slice(0, maxCharacters)}...` : value;
  // The texts make room for the icon, which only a focused card shows.
  const room = focused && icon ? scale(iconWrapperSize) + scale(iconGap) : 0;
  return (
    <Animated.View
      style={[layout.frame, frameStyle(theme, record, focused, !!error), { width: card.width }, growthStyle]}
    >
      <KsTVosKeyboardWrapper
        accessibilityLabel={card.title}
        initialValue={value}
        onTextChange={card.onTextChange}
        keyboardType={card.keyboardType}
        placeholder={card.placeholder}
        onDonePress={card.onDonePress}
        textProcessing={card.textProcessing}
        maxLength={card.maxLength}
        onFocus={() => onFocusHandle(undefined)}
        onBlur={() => onBlurHandle(undefined)}
        style={{ minHeight: card.height }}
      >
        <View style={[layout.content, getPaddingStyle(card.padding ?? record.padding, theme)]}>
          <View style={[layout.texts, { marginRight: room }]}>
            {renderTexts({ record, isFocused: focused, shown })}
          </View>
          {focused && Custom && <Custom />}
          {focused && icon && !Custom && (
            <View style={[layout.icon, { right: sizes.md }]}>
              <IconRing record={record} icon={icon} diameter={iconWrapperSize} />
            </View>
          )}
        </View>
      </KsTVosKeyboardWrapper>
    </Animated.View>
  );
}

/**
 * Flex children don't shrink by default in React Native, so the texts need `flexShrink` to give
 * way to a custom component beside them.
 */
const layout = StyleSheet.create({
  frame: { flexGrow: 1 },
  content: { flexDirection: 'row', alignItems: 'center', width: '100%', flexGrow: 1 },
  texts: { flexGrow: 1, flexShrink: 1 },
  icon: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
