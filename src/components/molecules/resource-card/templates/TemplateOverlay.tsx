/*
 * Hands a tile's record and its playback state to KsCardOverlay, for the templates that name an
 * overlay. The states are passed one by one, so a new one has to be added to the list below.
 */
import { KsCardOverlay } from '../overlays/KsCardOverlay';
import type { CardTemplateProps } from '../types';

interface TemplateOverlayProps {
  card: CardTemplateProps;
  cardOverlayTemplate?: string;
}

/** The overlay of a tile: without rank and title, which have no room there. */
export function TemplateOverlay({ card, cardOverlayTemplate }: TemplateOverlayProps) {
  // A template without an overlay adds no view to the tile.
  if (!cardOverlayTemplate) return null;
  return (
    <KsCardOverlay
      resource={card}
      containerType={card.containerType}
      cardOverlayTemplate={cardOverlayTemplate}
      getUpNextTitle={card.getUpNextTitle}
      isNowPlaying={card.isNowPlaying}
      isUpNext={card.isUpNext}
      didFinishPlayback={card.didFinishPlayback}
      isFocused={card.isFocused}
      progressOffset={card.progressOffset}
      isFullyWatched={card.isFullyWatched}
      decorators={card.decorators}
    />
  );
}
