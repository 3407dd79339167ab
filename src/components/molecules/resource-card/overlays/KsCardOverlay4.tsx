/*
 * Draws a progress bar for a scheduled programme, over an optional gradient, and adds a tag with
 * the remaining time while the card has focus. Progress is worked out anew at each rendering from
 * the start and end dates.
 */
import { StyleSheet } from 'react-native';
import { KsProgressBar } from '../../../atoms/KsProgressBar';
import { KsTag } from '../../../atoms/tag/KsTag';
import { getEventProgress } from '../../../functions';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { KsLinearGradients, type TagStyle, useTheme } from '../../../theme';
import { getOverlayStyle } from './overlay-style';
import { getRemainingTimeText } from './remaining-time';
import type { CardOverlayProps } from './types';
import { useRedrawEvery } from './use-redraw-every';

const CLOCK_MS = 60_000;

/** How far a programme on air has come. */
export function KsCardOverlay4({ resource, cardOverlayTemplate, isFocused }: CardOverlayProps) {
  const theme = useTheme();
  // Progress and remaining time follow the clock, not the props. The call stands above the early
  // return because React needs the same hooks in each rendering.
  useRedrawEvery(CLOCK_MS);
  const { gradientOverlay, customTagStyleKey, progressBarStyleKey } = getOverlayStyle(theme, cardOverlayTemplate);
  const { scheduledStartDate, scheduledEndDate } = resource;
  const progress = getEventProgress({ eventStartDate: scheduledStartDate, eventEndDate: scheduledEndDate });
  // Only undefined hides the overlay; a progress of 0 still draws the bar.
  if (progress === undefined) return null;

  const tagStyle = customTagStyleKey ? theme.atoms.tags?.[customTagStyleKey] : undefined;
  const barStyle = progressBarStyleKey ? theme.atoms.progressBar?.[progressBarStyleKey] : undefined;
  return (
    <>
      {gradientOverlay ? <KsLinearGradients gradientToken={gradientOverlay} style={StyleSheet.absoluteFill} /> : null}
      {tagStyle && isFocused ? <TimeLeftTag tagStyle={tagStyle} end={scheduledEndDate} /> : null}
      <KsProgressBar progress={progress} {...barStyle} />
    </>
  );
}

/**
 * A component of its own, so that the texts are looked up only while the tag is shown.
 */
function TimeLeftTag({ tagStyle, end }: { tagStyle: TagStyle; end?: Date }) {
  const { strings } = useLocalizedTexts();
  return <KsTag {...tagStyle} text={getRemainingTimeText(end, strings.uiLibrary?.programRemainingTime)} />;
}
