/*
 * Builds a title with optional subtitle and caption, and decides when the icon shows and how the
 * row is spread. Focus comes from `useGrowingFocus` and drives the icon, the shift of the row and,
 * if wanted, the growth. `PressCard` draws the result.
 */
import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme';
import { PressCard } from './PressCard';
import { IconRing, recordOf, useGrowingFocus } from './television-parts';
import type { CaptionCardProps } from './types';

/** A television card with up to three lines, whose layout the caller can bend. */
export function KsProfileAttributeCard2({
  styleKey,
  title,
  subtitle,
  caption,
  icon,
  iconSize,
  iconWrapperSize = 60,
  customIconComponent,
  focusScaleFactor,
  hasScale = false,
  textAlignment,
  shiftIcon = false,
  iconMode = 'onFocus',
  enableIconWrapperStyle = true,
  customJustify = 'space-between',
  customTitleStyleConfiguration,
  customSubtitleStyleConfiguration,
  customCaptionStyleConfiguration,
  ...frame
}: CaptionCardProps) {
  const record = recordOf(useTheme(), styleKey);
  // The hook runs even when `hasScale` is off, as hooks can't be conditional; the growth style is
  // then simply not passed on.
  const { growthStyle, ...focus } = useGrowingFocus(focusScaleFactor);
  // Either source counts as an icon here. The full width of the texts further down depends on
  // `icon` alone.
  const hasIcon = !!icon || !!customIconComponent;
  // With 'none' both sides are false, so no icon shows, focused or not.
  const showsIcon = iconMode === 'displayAlways' || (iconMode === 'onFocus' && focus.focused);
  // Matters only with `shiftIcon`, where it overrides `customJustify`. Without focus the row is
  // packed to the left; with focus the icon that appears is pushed to the right edge.
  const shifted = focus.focused ? 'space-between' : 'flex-start';
  return (
    <PressCard
      {...frame}
      record={record}
      focus={focus}
      growthStyle={hasScale ? growthStyle : undefined}
      contentStyle={{ justifyContent: shiftIcon ? shifted : customJustify }}
      textStyle={[{ alignItems: textAlignment }, !icon && { width: '100%' }]}
      texts={
        <>
          <Text {...record.titleStyle} {...customTitleStyleConfiguration}>
            {title}
          </Text>
          {subtitle ? (
            <Text {...record.subtitleStyle} {...customSubtitleStyleConfiguration}>
              {subtitle}
            </Text>
          ) : null}
          {caption ? (
            <Text {...record.captionStyle} {...customCaptionStyleConfiguration}>
              {caption}
            </Text>
          ) : null}
        </>
      }
      icon={
        hasIcon &&
        showsIcon && (
          <IconRing
            record={record}
            icon={icon}
            Custom={customIconComponent}
            size={iconSize}
            diameter={iconWrapperSize}
            hasBorder={enableIconWrapperStyle}
          />
        )
      }
    />
  );
}
