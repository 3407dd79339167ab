/*
 * Draws a tile without a picture of its own: an optional themed background, an optional icon and a
 * title, centred in the rail's aspect ratio. The outer view carries the width and the border, the
 * inner one the shape and the contents. The title is settled by a hook that prefers the card's own
 * texts. The template's seeAllConfig supplies the icon, the background and the look of the text.
 */
import { StyleSheet, View } from 'react-native';
import { aspectRatioFromString } from '../../../../utils';
import { KsAppBackground } from '../../../atoms/background/KsAppBackground';
import { Text } from '../../../atoms/Text';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { KsIcon, type SizeToken, themedStyles, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import type { CardTemplateProps } from '../types';

/**
 * Applies when the template's seeAllConfig gives no size.
 */
const ICON_SIZE = 50;

const useStyles = themedStyles((theme, cardTemplate: string | undefined, isFocused: boolean) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  const borderRadius = style.borderRadius && theme.radius[style.borderRadius];
  const borderColor = isFocused ? style.focusedBorderColor : style.borderColor;
  // Without a focused width the resting one stays, so the focus does not remove the border.
  const borderWidth = (isFocused && style.focusedBorderWidth) || style.borderWidth;
  return {
    outer: {
      borderRadius,
      overflow: 'hidden',
      ...(borderColor && { borderColor: theme.colors[borderColor] }),
      ...(borderWidth && { borderWidth: theme.sizes[borderWidth as SizeToken] }),
    },
    inner: { borderRadius, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
    background: { ...StyleSheet.absoluteFill, zIndex: 0, overflow: 'hidden' },
    title: { alignItems: 'center', padding: theme.spacings.sm },
  };
});

/**
 * Looks for a text in three steps: the record's title, the list's seeAllTitle, then a sentence
 * built from the rail's title, the last just for templates that ask for it.
 */
function useSeeAllTitle(props: CardTemplateProps, usesRailTitle = false): string | undefined {
  const { getString } = useLocalizedTexts();
  // An empty title counts as missing and lets the next source have its turn.
  const own = props.getTitle?.() || props.seeAllTitle;
  if (own || !usesRailTitle) return own;
  // The library's text has a slot for the rail's title: "All {0}" and "Films" would give "All
  // Films". A rail without a title leaves the slot empty.
  return getString('uiLibrary', 'seeAllTitle').replace('{0}', props.containerExtraData?.containerTitle?.() ?? '');
}

/** The tile that closes a rail and leads to its full list. */
export function KsSeeAllResourceCard(props: CardTemplateProps) {
  const { resourceWidth = 0, magnifiedResourceWidth = 0, isFocused = false, cardStyle } = props;
  const style = getCardTemplateStyle(useTheme(), cardStyle.cardTemplate);
  const styles = useStyles(cardStyle.cardTemplate, isFocused);
  const title = useSeeAllTitle(props, style.replaceTitleWithContainerTitle);
  // Whatever is not taken out here goes to the Text as a property. A new field of seeAllConfig
  // that is not about the text has to be named here too.
  const { iconName, size = ICON_SIZE, backgroundStyle, ...textStyle } = style.seeAllConfig ?? {};
  return (
    <View style={[styles.outer, { width: Math.max(magnifiedResourceWidth, resourceWidth) }]}>
      <View style={[styles.inner, { aspectRatio: aspectRatioFromString(props.imageAspectRatio) }]}>
        {backgroundStyle ? <KsAppBackground styleKey={backgroundStyle} style={styles.background} /> : null}
        {iconName ? <KsIcon iconName={iconName} size={size} /> : null}
        <View style={styles.title}>
          <Text {...textStyle}>{title}</Text>
        </View>
      </View>
    </View>
  );
}
