import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { ResourceRecord } from '../../api';
import { type ColorToken, KsCollapsibleText, Text, type TypographyToken, useTheme } from '../../components';
import { useText } from '../../localization';
import { getColumnWidth } from '../../utils';

interface Props {
  resource: ResourceRecord;
  /** Whether the text opens and closes. */
  readMore?: boolean;
  /** The long description in place of the short one. */
  showFullDescription?: boolean;
  typography?: TypographyToken;
  textColor?: ColorToken;
  /** Of the labels that open and close the text. */
  readMoreTextStyle?: TypographyToken;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  /** How many characters make room for the label. */
  charsToSliceForMoreButton?: number;
}

export function DescriptionWidget({
  resource,
  readMore = true,
  showFullDescription = false,
  typography,
  textColor,
  readMoreTextStyle,
  numberOfLines,
  textStyle,
  charsToSliceForMoreButton = 15,
}: Props) {
  const text = useText();
  const description = (showFullDescription ? resource.getDescription?.() : resource.getShortDescription?.()) ?? '';
  // The text gives a line more room where an edition's letters are larger than it.
  const { lineHeight, ...style } = StyleSheet.flatten([{ maxWidth: getColumnWidth(useTheme().scale) }, textStyle]);
  const look = { typographyToken: typography, textColorToken: textColor, numberOfLines, lineHeight, style };
  if (!readMore) return <Text {...look}>{description}</Text>;
  return (
    <KsCollapsibleText
      {...look}
      charsToSliceForMoreButton={charsToSliceForMoreButton}
      moreButtonProps={{ text: text('details.toggleMore'), typographyToken: readMoreTextStyle }}
      lessButtonProps={{ text: text('details.toggleLess'), typographyToken: readMoreTextStyle }}
    >
      {description}
    </KsCollapsibleText>
  );
}
