/*
 * Draws a card of text and a button in place of a picture: title, description and a localized
 * button label, stacked in a column inside a box. The card template feeds it in two ways. Layout
 * tokens go through the themed hook and become view styles, while the text and button settings are
 * passed on as props.
 */
import { View } from 'react-native';
import { aspectRatioFromString } from '../../../../utils';
import { KsButton, type KsButtonProps } from '../../../atoms/button/KsButton';
import { Text } from '../../../atoms/Text';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { getBorderRadiusStyle, getMarginStyle, getPaddingStyle, themedStyles, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import type { CardTemplateProps } from '../types';

/**
 * Keyed by the template name, from which the style is looked up again inside.
 */
const useStyles = themedStyles((theme, cardTemplate?: string) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  // Unset tokens add no key, so the column then sizes itself to its content. The placeholder width
  // goes through the theme's scale, whereas the gap is a spacing token.
  const { placeholderWidth, gap, padding, margin } = style;
  return {
    box: {
      overflow: style.overflow ?? 'hidden',
      justifyContent: style.justifyContent ?? 'center',
      alignItems: style.alignItems ?? 'center',
      ...getBorderRadiusStyle(style.borderRadius, theme),
    },
    column: {
      ...(placeholderWidth && { width: theme.scale(placeholderWidth) }),
      ...(gap && { gap: theme.spacings[gap] }),
      ...(padding && getPaddingStyle(padding, theme)),
      ...(margin && getMarginStyle(margin, theme)),
    },
    button: { alignSelf: 'center' },
  };
});

/** Stands where a list has no content to show. */
export function KsPlaceholderResourceCard(props: CardTemplateProps) {
  const { cardStyle, resourceWidth, imageAspectRatio, getTitle, getDescription } = props;
  const style = getCardTemplateStyle(useTheme(), cardStyle.cardTemplate);
  const styles = useStyles(cardStyle.cardTemplate);
  const { getString } = useLocalizedTexts();
  // Width and aspect ratio come from the card's props, so they are added inline and not in the
  // themed styles. The label follows the spread button style and therefore replaces any text set
  // there.
  return (
    <View style={[styles.box, { width: resourceWidth, aspectRatio: aspectRatioFromString(imageAspectRatio) }]}>
      <View style={styles.column}>
        <Text textAlign="center" {...style.titleStyle}>
          {getTitle?.()}
        </Text>
        <Text textAlign="center" {...style.descriptionStyle}>
          {getDescription?.()}
        </Text>
        <View style={styles.button}>
          <KsButton
            {...(style.buttonStyle as Partial<KsButtonProps>)}
            text={getString('uiLibrary', 'placeholderCardButtonText')}
          />
        </View>
      </View>
    </View>
  );
}
