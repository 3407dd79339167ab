/*
 * Draws a picture with the owner's texts over it and a row of action buttons below. The buttons
 * come from getHeroButtons, which decides by the record and the template what is on offer; this
 * code turns them into themed, translated buttons. A press hands the card and the button's target
 * back to the list. The picture's kind is the template's if the record has it, otherwise the
 * poster; the rail's own kind is not consulted.
 */
import { View } from 'react-native';
import { ImageType } from '../../../../types';
import { aspectRatioFromString } from '../../../../utils';
import { KsButton } from '../../../atoms/button/KsButton';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type CardTemplate, getBorderRadiusStyle, KsIcon, themedStyles, useIcons, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import type { CardTemplateProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getHeroButtons, type HeroButton } from './hero-buttons';
import { templateImageType } from './image-kind';

/**
 * The frame's margin is the width of the gradient border, which leaves a strip free around the
 * card. The component takes the same token off the width, so both places have to change together.
 */
const useStyles = themedStyles((theme, cardTemplate?: string) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  return {
    frame: {
      position: 'relative',
      overflow: 'hidden',
      margin: style.gradientBorder ? theme.borders?.[style.gradientBorder] : 0,
      backgroundColor: style.backgroundColor ? theme.colors[style.backgroundColor] : 'transparent',
      ...getBorderRadiusStyle(style.borderRadius, theme),
    },
    buttons: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      ...getBorderRadiusStyle(style.bottomBorderRadius, theme),
    },
  };
});

/** The hero card: the picture with the owner's texts, and what the viewer can do with the record. */
export function KsResourceCard5(props: CardTemplateProps) {
  const { resourceWidth = 0, cardStyle } = props;
  const theme = useTheme();
  const style = getCardTemplateStyle(theme, cardStyle.cardTemplate);
  const styles = useStyles(cardStyle.cardTemplate);
  // The margin lies left and right, so it counts twice: a card of 300 with a border of 3 leaves
  // 294. An unknown token counts as 0.
  const innerWidth = resourceWidth - 2 * (theme.borders?.[style.gradientBorder ?? 'zero'] ?? 0);
  // Reserves room for the enlarged picture if that is wider than the resting one, and the aspect
  // ratio turns this width into the height. With a magnified width of 330 and a resting one of 300
  // the area is 330 wide, and the frame crops what sticks out. Without magnified widths the first
  // value is 0 and the resting width wins.
  const imageAreaWidth = Math.max(
    props.magnifiedImageWidth ?? props.magnifiedResourceWidth ?? 0,
    props.imageWidth ?? resourceWidth,
  );
  return (
    <View style={[styles.frame, { width: innerWidth }]}>
      <View style={{ width: imageAreaWidth, aspectRatio: aspectRatioFromString(props.imageAspectRatio) }}>
        <KsResourceImage
          id={props.id}
          resource={props}
          imageAspectRatio={props.imageAspectRatio}
          imageWidth={innerWidth}
          borderRadius={props.borderRadius}
          imageBorderRadius={props.imageBorderRadius}
          imageType={templateImageType(style, props) ?? ImageType.Poster}
          showPlaceholder
          resourceUpdatedTime={props.updatedTime}
        />
        {props.renderResourceMeta?.(style.cardStyle ?? '', props)}
      </View>
      <Wrapper
        padding={style.padding}
        margin={style.margin}
        gap={style.gap}
        backgroundColor={style.backgroundColor}
        style={styles.buttons}
      >
        {getHeroButtons(props, style).map((button) => (
          <ActionButton key={button.kind} button={button} card={props} style={style} />
        ))}
      </Wrapper>
    </View>
  );
}

/**
 * The whole card travels with its button because the press handler receives it as the resource.
 */
interface ActionButtonProps {
  button: HeroButton;
  card: CardTemplateProps;
  style: CardTemplate;
}

/**
 * Sits in a component of its own so that its hooks run once per button, however many the record
 * calls for.
 */
function ActionButton({ button, card, style }: ActionButtonProps) {
  const { getString } = useLocalizedTexts();
  const icons = useIcons();
  // Takes the first name that the theme has an icon for. An empty list, or one without a match,
  // gives a button without an icon.
  const iconName = button.iconNames.find((name) => icons[name]);
  return (
    <KsButton
      variant="filled"
      styleKey={button.styleKey}
      text={getString('uiLibrary', button.textKey)}
      textTransformStyle={style.buttonTextUppercase ? 'uppercase' : 'none'}
      icon={iconName ? <KsIcon iconName={iconName} size={style.iconSize} padding={style.iconPadding} /> : undefined}
      onPress={() => card.onPress?.(card, button.target)}
    />
  );
}
