import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '../../../platform/gradients';
import { getOriginalGradientProps, KsIcon, type TagStyle, useTheme } from '../../theme';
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
  const given = Object.entries(properties).filter(([, value]) => value !== undefined);
  return { ...record, ...Object.fromEntries(given) };
}

/** A label or badge with an optional icon. */
export function KsTag({ style, ...properties }: KsTagProps) {
  const theme = useTheme();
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
      {tag.iconOnly ? null : (
        <Text
          textColorToken={tag.textColor}
          textAlign={tag.textAlign}
          typographyToken={tag.typography}
          textSizeToken={tag.textSize}
          textTransformStyle={tag.textTransformStyle}
          style={tag.additionalTextStyles}
        >
          {tag.text}
        </Text>
      )}
    </>
  );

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
  return <View style={[plainTagStyle(tag, theme), style]}>{content}</View>;
}
