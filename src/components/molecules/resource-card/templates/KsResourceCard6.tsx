/*
 * Draws a picture inside a frame that has a background colour, an optional border and an optional
 * margin around the picture. The template's tokens are read twice: the style sheet uses them for
 * the layout, the component for the number of points left to the picture. The overlay comes last
 * and lies within the frame.
 */
import { View } from 'react-native';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import { type SizeToken, themedStyles, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import type { CardTemplateProps } from '../types';
import { TemplateOverlay } from './TemplateOverlay';

/**
 * Tokens that the template leaves out yield undefined, so the frame then has no radius, border or
 * margin of its own.
 */
const useStyles = themedStyles((theme, cardTemplate?: string) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  return {
    frame: {
      position: 'relative',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: theme.colors.secondary3,
      borderRadius: style.borderRadius && theme.radius[style.borderRadius],
      borderWidth: style.borderWidth && theme.sizes[style.borderWidth as SizeToken],
      borderColor: style.borderColor && theme.colors[style.borderColor],
    },
    image: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      margin: style.marginAroundCard && theme.spacings[style.marginAroundCard],
    },
  };
});

/** The picture set into a coloured tile. */
export function KsResourceCard6(props: CardTemplateProps) {
  // Missing widths become 0, which keeps Math.max below from returning NaN.
  const { resourceWidth = 0, magnifiedResourceWidth = 0, cardStyle } = props;
  const theme = useTheme();
  const style = getCardTemplateStyle(theme, cardStyle.cardTemplate);
  const styles = useStyles(cardStyle.cardTemplate);
  // The larger width applies with and without focus; this tile does not change its size itself.
  const width = Math.max(magnifiedResourceWidth, resourceWidth);
  // Has to follow the same tokens as the styles above, or the picture would no longer fit its
  // frame. A width of 220 with a border of 1 and a margin of 8 leaves 220 - 2 - 16 = 202.
  const borderWidth = theme.sizes[(style.borderWidth ?? 'zero') as SizeToken] ?? 0;
  const margin = theme.spacings[style.marginAroundCard ?? 'zero'] ?? 0;
  return (
    <View style={[styles.frame, { width }]}>
      <View style={styles.image}>
        <KsResourceImage
          id={props.id}
          resource={props}
          imageAspectRatio={props.imageAspectRatio}
          imageWidth={width - 2 * borderWidth - 2 * margin}
          borderRadius={props.borderRadius}
          imageBorderRadius={props.imageBorderRadius}
          showPlaceholder
          resourceUpdatedTime={props.updatedTime}
        />
      </View>
      <TemplateOverlay card={props} cardOverlayTemplate={style.cardOverlayTemplate} />
    </View>
  );
}
