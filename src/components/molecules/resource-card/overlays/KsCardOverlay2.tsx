/*
 * Draws a content badge and, for the first ten cards of a list, a large number icon. The theme
 * must supply numberIcon; without it only the badge is left.
 */
import { KsIcon, useTheme } from '../../../theme';
import { AbsoluteOverlayContainer } from './containers';
import { ContentBadgeTag } from './content-badge';
import { getOverlayStyle } from './overlay-style';
import type { CardOverlayProps } from './types';

/**
 * Indexes start at 0, so 9 is the card with rank 10.
 */
const LAST_RANKED_INDEX = 9;

/** The card's rank in a list of the ten best. */
export function KsCardOverlay2({ resource, cardOverlayTemplate, cardIndex = -1 }: CardOverlayProps) {
  const { tagStyleKey, numberIcon } = getOverlayStyle(useTheme(), cardOverlayTemplate);
  // The default index of -1 fails this test, so a card without a position gets no number and its
  // badge keeps its usual place.
  const isRanked = cardIndex >= 0 && cardIndex <= LAST_RANKED_INDEX;
  // "10" has two digits.
  const isWide = cardIndex >= LAST_RANKED_INDEX;
  return (
    <>
      {/* The number stands in the left corner. */}
      <ContentBadgeTag resource={resource} styleKey={tagStyleKey} xPosition={isRanked ? 'right' : undefined} />
      {numberIcon && isRanked ? (
        <AbsoluteOverlayContainer>
          <KsIcon
            {...numberIcon}
            iconName={`ic_number_${cardIndex + 1}`}
            width={isWide ? numberIcon.iconWidthLarge : numberIcon.iconWidth}
            height={numberIcon.iconHeight}
            xOffset={isWide ? numberIcon.xOffsetLarge : numberIcon.xOffset}
          />
        </AbsoluteOverlayContainer>
      ) : null}
    </>
  );
}
