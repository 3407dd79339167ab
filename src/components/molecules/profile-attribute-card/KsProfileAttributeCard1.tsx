/*
 * Prepares the texts and the icon for two looks of a pressed television card and leaves the frame
 * to `PressCard`. Focus is tracked here, not in the frame, because the icon depends on it too. The
 * style key selects both the record and the arrangement of the lines.
 */
import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme';
import { PressCard } from './PressCard';
import { IconRing, recordOf, useGrowingFocus } from './television-parts';
import type { PressCardProps } from './types';

/** A television card with a title and what's chosen; the sixth style shows the title in place of a missing choice. */
export function KsProfileAttributeCard1({
  styleKey,
  title,
  subtitle,
  error,
  icon,
  iconSize,
  iconWrapperSize = 60,
  customIconComponent: Custom,
  focusScaleFactor,
  customTitleStyleConfiguration,
  customSubtitleStyleConfiguration,
  customErrorStyleConfiguration,
  ...frame
}: PressCardProps) {
  const record = recordOf(useTheme(), styleKey);
  // The animated style is split off so that `focus` keeps the flag and its handlers, the shape
  // that `PressCard` takes.
  const { growthStyle, ...focus } = useGrowingFocus(focusScaleFactor);
  const titleLine = (
    <Text {...record.titleStyle} {...customTitleStyleConfiguration}>
      {title}
    </Text>
  );
  // A function, since the sixth style may pass the title instead. With subtitle '' and title 'Age
  // group' it draws 'Age group' in the subtitle's look and leaves out the title's own line.
  const subtitleLine = (text?: string) => (
    <Text {...record.subtitleStyle} {...customSubtitleStyleConfiguration}>
      {text}
    </Text>
  );
  // A custom component replaces the whole ring, border included, and either one appears only while
  // the card has focus.
  const ring = icon ? <IconRing record={record} icon={icon} size={iconSize} diameter={iconWrapperSize} /> : null;
  return (
    <PressCard
      {...frame}
      record={record}
      focus={focus}
      growthStyle={growthStyle}
      texts={
        <>
          {styleKey === 'profileAttributeCard1' && (
            <>
              {titleLine}
              {subtitleLine(subtitle)}
            </>
          )}
          {styleKey === 'profileAttributeCard6' && (
            <>
              {subtitle ? titleLine : null}
              {subtitleLine(subtitle || title)}
              {error || subtitle === '' ? (
                <Text {...record.errorStyle} {...customErrorStyleConfiguration}>
                  {error}
                </Text>
              ) : null}
            </>
          )}
        </>
      }
      icon={focus.focused && (Custom ? <Custom /> : ring)}
    />
  );
}
