/*
 * Draws a channel card as a picture with an optional overlay, both at the same width, using the
 * style that the theme holds for the card template.
 */
import { useTheme } from '../../../theme';
import { getCardTemplateStyle } from '../card-look';
import { KsCardOverlay } from '../overlays/KsCardOverlay';
import type { CardTemplateProps } from '../types';
import { CardPicture } from './CardPicture';

/** A channel, or what is on air there. */
export function KsChannelResourceCard1(props: CardTemplateProps) {
  const { resourceWidth = 0, cardStyle } = props;
  const style = getCardTemplateStyle(useTheme(), cardStyle.cardTemplate);
  // The larger of magnified and plain width wins: 220 against 200 gives 220. Without a magnified
  // width the 0 loses. CardPicture gets no separate image width, so the picture fills the whole
  // card.
  const width = Math.max(
    props.magnifiedImageWidth ?? props.magnifiedResourceWidth ?? 0,
    props.imageWidth ?? resourceWidth,
  );
  return (
    <CardPicture card={props} style={style} width={width}>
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
    </CardPicture>
  );
}
