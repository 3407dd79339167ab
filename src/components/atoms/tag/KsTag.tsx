/*
 * Draws a small label from a theme record, from properties of its own, or from both. A tag whose
 * record needs neither icon nor gradient, and whose caller overrides nothing, takes a short path
 * that reuses a style kept per theme and key. Any other goes to the general path, which merges
 * record and properties at each drawing, builds icon and text, and then picks a gradient or a
 * plain box. Both paths share the same text component and the same box rules, so a tag shouldn't
 * look different for the path it took.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { LinearGradient } from '../../../platform/gradients';
import { PlainView } from '../../../platform/plain-view';
import { getOriginalGradientProps, KsIcon, memoByTheme, type TagStyle, useTheme } from '../../theme';
import { Text } from '../Text';
import { gradientTagStyle, plainTagStyle } from './tag-style';

export interface KsTagProps extends Omit<TagStyle, 'additionalTextStyles'> {
  /** Names a record of the theme's tags; the other properties win over its fields. */
  styleKey?: string;
  text?: string;
  additionalTextStyles?: StyleProp<TextStyle>;
  /** Laid over the tag's box. */
  style?: StyleProp<ViewStyle>;
}

/** A property that is passed on without a value doesn't hide the record's field. */
function mergeGiven(record: TagStyle | undefined, properties: KsTagProps): KsTagProps {
  // Only undefined is dropped. With a record of `{ textColor: 'primary' }`, a `textColor` of
  // undefined keeps 'primary', while null, false or an empty string replaces it.
  const given = Object.entries(properties).filter(([, value]) => value !== undefined);
  return { ...record, ...Object.fromEntries(given) };
}

/**
 * The key is the only argument besides the theme, so nothing from a caller's properties may go
 * into this style: it is shared by the tags of that key.
 */
const namedTagStyle = memoByTheme((theme, styleKey: string) =>
  StyleSheet.create({ box: plainTagStyle(theme.atoms.tags?.[styleKey] ?? {}, theme) }),
);

/** A label or badge with an optional icon. */
export function KsTag(properties: KsTagProps) {
  // `own` keeps the properties that could override the record. A key passed as undefined still
  // counts in its length, which merely sends the tag down the general path, where the merge drops
  // it again.
  const { styleKey, text, style, additionalTextStyles, ...own } = properties;
  const theme = useTheme();
  const record = styleKey ? theme.atoms.tags?.[styleKey] : undefined;
  // Most tags, one or more on every card, are just what their record says.
  if (styleKey && record && !record.enableIcon && !record.needLinearGradient && Object.keys(own).length === 0) {
    return (
      <PlainView style={[namedTagStyle(theme, styleKey).box, style]}>
        {record.iconOnly ? null : (
          <TagText tag={record} text={text} style={additionalTextStyles ?? record.additionalTextStyles} />
        )}
      </PlainView>
    );
  }
  // Gets the untouched properties, `styleKey` included, because the record is looked up again
  // there.
  return <MixedTag {...properties} />;
}

interface TagTextProps {
  tag: Omit<TagStyle, 'additionalTextStyles'>;
  text?: string;
  style?: StyleProp<TextStyle>;
}

const TagText = ({ tag, text, style }: TagTextProps) => (
  <Text
    textColorToken={tag.textColor}
    textAlign={tag.textAlign}
    typographyToken={tag.typography}
    textSizeToken={tag.textSize}
    textTransformStyle={tag.textTransformStyle}
    style={style}
  >
    {text}
  </Text>
);

function MixedTag({ style, ...properties }: KsTagProps) {
  const theme = useTheme();
  // `style` was taken out beforehand: it belongs on the box, after the computed style, and not
  // among the tag's fields.
  const tag = mergeGiven(properties.styleKey ? theme.atoms.tags?.[properties.styleKey] : undefined, properties);

  const content = (
    <>
      {tag.enableIcon && tag.iconName ? (
        <KsIcon
          iconName={tag.iconName}
          size={tag.iconSize}
          width={tag.iconWidth}
          height={tag.iconHeight}
          color={tag.iconColor}
        />
      ) : null}
      {tag.iconOnly ? null : <TagText tag={tag} text={tag.text} style={tag.additionalTextStyles} />}
    </>
  );

  // The flag alone isn't enough: without colours the tag falls through to the plain box and its
  // `backgroundColor`.
  if (tag.needLinearGradient && tag.backgroundGradient?.colors) {
    return (
      <LinearGradient
        {...getOriginalGradientProps(tag.backgroundGradient, theme)}
        style={[gradientTagStyle(tag, theme), style]}
      >
        {content}
      </LinearGradient>
    );
  }
  return <PlainView style={[plainTagStyle(tag, theme), style]}>{content}</PlainView>;
}
