import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../platform/focus';
import { getTextSize, KsIcon, useTheme } from '../../theme';
import { focusRing } from '../focus-ring';
import { Text, type TextProps } from '../Text';
import { collapsedText } from './collapsed-text';

export interface ToggleLabelProps extends Omit<TextProps, 'children'> {
  text: string;
}

export interface KsCollapsibleTextProps extends Omit<TextProps, 'children'> {
  children?: string;
  /** The lines shown while collapsed; without it the text is never cut. */
  numberOfLines?: number;
  moreButtonProps?: ToggleLabelProps;
  lessButtonProps?: ToggleLabelProps;
  /** How many characters make room for the more label. */
  charsToSliceForMoreButton?: number;
  showCollapseIcon?: boolean;
}

/** A long text that a label opens and closes. */
export function KsCollapsibleText({
  children = '',
  numberOfLines,
  moreButtonProps,
  lessButtonProps,
  charsToSliceForMoreButton = 15,
  showCollapseIcon = true,
  ...textProps
}: KsCollapsibleTextProps) {
  const theme = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [measured, setMeasured] = useState<{ text: string; lines: string[] }>();

  if (!numberOfLines) return <Text {...textProps}>{children}</Text>;

  // Lines of an earlier text say nothing about this one.
  const lines = measured?.text === children ? measured.lines : undefined;
  const needsToggle = lines !== undefined && lines.length > numberOfLines;

  const icon = (iconName: string) => (
    <View
      style={[
        styles.inlineIcon,
        { height: getTextSize(theme, textProps.textSizeToken, textProps.typographyToken) ?? 0 },
      ]}
    >
      <KsIcon iconName={iconName} height={6} />
    </View>
  );

  const text = () => {
    if (!lines) {
      return (
        <Text {...textProps} numberOfLines={numberOfLines}>
          {children}
        </Text>
      );
    }
    if (!needsToggle) return <Text {...textProps}>{children}</Text>;
    if (isOpen) {
      const { text: less, ...lessProps } = lessButtonProps ?? { text: '' };
      return (
        <>
          <Text {...textProps}>{children}</Text>
          <Pressable
            role="button"
            style={({ focused }) => [styles.lessRow, focusRing(focused)]}
            onPress={() => setIsOpen(false)}
          >
            <Text style={styles.toggleLabel} {...textProps} {...lessProps}>
              {less}
            </Text>
            {showCollapseIcon ? <Text> {icon('collapse')}</Text> : null}
          </Pressable>
        </>
      );
    }
    const { text: more, ...moreProps } = moreButtonProps ?? { text: '' };
    // In an element of its own: a browser that translates the page puts others in the place of bare texts, and one that
    // stands beside elements couldn't be taken away any more. A longer translation takes another line: cut off, it would
    // take the label with it.
    return (
      <Text {...textProps}>
        <Text>{collapsedText(lines, numberOfLines, charsToSliceForMoreButton)}</Text>
        <Text style={styles.toggleLabel} {...textProps} {...moreProps} role="button" onPress={() => setIsOpen(true)}>
          {`... ${more}`}
          {showCollapseIcon ? <> {icon('expand')}</> : null}
        </Text>
      </Text>
    );
  };

  return (
    <View>
      {/* Stays below the shown text, so that a new text, width or type size is measured again. */}
      <Text
        {...textProps}
        aria-hidden
        style={[textProps.style, styles.measure]}
        onTextLayout={(event) =>
          setMeasured({ text: children, lines: event.nativeEvent.lines.map((line) => line.text) })
        }
      >
        {children}
      </Text>
      {text()}
    </View>
  );
}

const styles = StyleSheet.create({
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -100, pointerEvents: 'none' },
  toggleLabel: { fontWeight: 'bold' },
  lessRow: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  inlineIcon: { justifyContent: 'center' },
});
