import { View } from 'react-native';
import { KsResourceImage } from '../../../atoms/image/KsResourceImage';
import { getBorderRadiusStyle, themedStyles, useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import { KsCardOverlay } from '../overlays/KsCardOverlay';
import type { CardTemplateProps } from '../types';
import { cardImageType } from './image-kind';

const useStyles = themedStyles((theme, cardTemplate?: string) => {
  const style = getCardTemplateStyle(theme, cardTemplate);
  return {
    box: {
      position: 'relative',
      overflow: style.overflow ?? 'hidden',
      ...getBorderRadiusStyle(style.imageBorderRadius ?? style.borderRadius, theme),
    },
  };
});

/** A channel, or what is on air there. */
export function KsChannelResourceCard1(props: CardTemplateProps) {
  const { resourceWidth = 0, cardStyle } = props;
  const style = getCardTemplateStyle(useTheme(), cardStyle.cardTemplate);
  const { box } = useStyles(cardStyle.cardTemplate);
  const width = Math.max(
    props.magnifiedImageWidth ?? props.magnifiedResourceWidth ?? 0,
    props.imageWidth ?? resourceWidth,
  );
  return (
    <View style={[box, { width }]}>
      <KsResourceImage
        id={props.id}
        resource={props}
        imageAspectRatio={props.imageAspectRatio}
        imageWidth={width}
        borderRadius={style.imageBorderRadius ?? style.borderRadius}
        imageType={cardImageType(style, props)}
        showPlaceholder
        resourceUpdatedTime={props.updatedTime}
      />
      {style.cardOverlayTemplate ? (
        <KsCardOverlay
          resource={props}
          containerType={props.containerType}
          cardOverlayTemplate={style.cardOverlayTemplate}
          cardIndex={props.cardIndex}
          getTitle={props.getTitle}
          isFocused={props.isFocused}
          progressOffset={props.progressOffset}
          isFullyWatched={props.isFullyWatched}
          decorators={props.decorators}
          width={width}
        />
      ) : null}
    </View>
  );
}
