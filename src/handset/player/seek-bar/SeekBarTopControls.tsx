import { View } from 'react-native';
import { themedStyles, useTheme } from '../../../components';
import { usePlayerStore } from '../../../player';
import { isLinear, isNewClip } from '../../../utils';
import { CurrentPlayingChannelLogo } from '../CurrentPlayingChannelLogo';
import { NewsPlayListButton } from '../NewsPlayListButton';
import { SkipButtonWrapper } from '../SkipButtonWrapper';

/** The one control above the seek bar: what that is depends on what is playing. */
export function SeekBarTopControls() {
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const contentType = usePlayerStore((state) => state.resource?.contentType);
  const isLocked = usePlayerStore((state) => state.playerControlLockState);
  const isSidePanelOpen = usePlayerStore((state) => state.sidePanelVisible);
  const areControlsVisible = usePlayerStore((state) => state.playerControlsVisible);

  const isNews = isNewClip(contentType);
  const control = () => {
    if (isLinear(contentType)) {
      return <CurrentPlayingChannelLogo width={scale(selectDeviceType({ Large: 84, 'Extra-Large': 84 }, 74))} />;
    }
    if (isNews) return <NewsPlayListButton />;
    return areControlsVisible && <SkipButtonWrapper isPlayerControlsInLockState={isLocked} />;
  };
  if (isNews && isSidePanelOpen) return null;
  return <View style={styles.row}>{control()}</View>;
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end' },
}));
