/*
 * Offers the skip button, and the ad's info during an ad, while the controls are hidden. A timer
 * withdraws the offer after ten seconds, and showing the controls makes it available again.
 * Picture-in-picture and locked controls hide it too.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { themedStyles } from '../../../components';
import { useAdsStore, usePlayerStore, useShowSkipMarker } from '../../../player';
import { AdInfo } from '../ads/AdInfo';
import { SkipButtonWrapper } from '../SkipButtonWrapper';

/** Who hasn't skipped by then wants to see it. */
const SKIP_OFFER_MS = 10_000;

interface Props {
  isInPipMode: boolean;
  insets?: EdgeInsets;
  enableAdControls?: boolean;
}

/** What a viewer may want to press while the controls are away: the advertiser, and the end of an intro. */
export function GeneralInitialPlayerOverlay({ isInPipMode, insets, enableAdControls = true }: Props) {
  const styles = useStyles(insets?.left ?? 0, insets?.right ?? 0, insets?.bottom ?? 0);
  const areControlsVisible = usePlayerStore((state) => state.playerControlsVisible);
  const isLocked = usePlayerStore((state) => state.playerControlLockState);
  const markers = usePlayerStore((state) => state.resource?.markers);
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  const { skipMarker } = useShowSkipMarker(markers);
  // Set once the time is up; it hides the whole band, ad info included.
  const [isOver, setIsOver] = useState(false);

  // Setting state while rendering makes React render again at once. The check for isOver ends that
  // after one round.
  if (areControlsVisible && isOver) setIsOver(false);
  // Without a marker no time runs. Controls that appear after 4 seconds cancel the timer, and once
  // they're gone the full 10 start anew.
  useEffect(() => {
    if (areControlsVisible || !skipMarker) return;
    const timer = setTimeout(() => setIsOver(true), SKIP_OFFER_MS);
    return () => clearTimeout(timer);
  }, [areControlsVisible, skipMarker]);

  if (areControlsVisible || isOver || isInPipMode || isLocked) return null;
  return (
    <View style={styles.band}>
      {isAdPlaying && enableAdControls && <AdInfo />}
      <SkipButtonWrapper isPlayerControlsInLockState={isLocked} />
    </View>
  );
}

/**
 * The band spans the full width, but box-none leaves touches beside its buttons to the player.
 */
const useStyles = themedStyles(({ spacings }, left: number, right: number, bottom: number) => ({
  band: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 11,
    pointerEvents: 'box-none',
    paddingLeft: left + (spacings.ml ?? 0),
    paddingRight: right + (spacings.ml ?? 0),
    paddingBottom: bottom + (spacings.lg ?? 0),
  },
}));
