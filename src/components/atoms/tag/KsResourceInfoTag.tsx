/*
 * Looks up a text in the theme's colour table and draws it in capitals as a `KsTag` with the
 * colours found.
 */
import { type TagStyle, useTheme } from '../../theme';
import { KsTag } from './KsTag';

export const tagStyles = {
  enableIcon: false,
  radius: ['sm', 'sm', 'sm', 'sm'],
  textColor: 'onSecondary',
  backgroundColor: 'background',
  padding: ['space6', 'xs'],
  margin: ['zero', 'zero', 'zero', 'zero'],
  position: 'static',
  textAlign: 'center',
  typography: 'body.xLarge',
  textSize: 'xs',
  borderWidth: 2,
  iconGap: 'xxxs',
  iconColor: 'primary',
} as const satisfies TagStyle;

/** A tag in the colours that the content-tag table gives its text. */
export default function KsResourceInfoTag({ tagText }: { tagText?: string }) {
  // The hook stands before the early return, since hooks must run in the same order on each
  // render.
  const { dynamicTagColors = {} } = useTheme();
  if (!tagText) return null;

  // Keys of the table must be in lower case to be found. Each colour falls back on `default` by
  // itself, so an entry may give just one.
  const own = dynamicTagColors[tagText.toLowerCase()];
  const others = dynamicTagColors.default;
  return (
    <KsTag
      {...tagStyles}
      text={tagText.toUpperCase()}
      style={{ backgroundColor: own?.backgroundColor ?? others?.backgroundColor }}
      additionalTextStyles={{ color: own?.textColor ?? others?.textColor }}
    />
  );
}
