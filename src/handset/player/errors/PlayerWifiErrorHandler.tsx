import { useText } from '../../../localization';
import { PlayerControlButton } from '../../../player';
import { NOTICE_BUTTON, PlayerNotice } from './PlayerNotice';

interface Props {
  /** Absent for a player that is part of a page, and stays there. */
  onBackPress?: () => void;
  onUseMobileDataPress: () => void;
}

/** Asks before mobile data are used. */
export function PlayerWifiErrorHandler({ onBackPress, onUseMobileDataPress }: Props) {
  const text = useText();
  return (
    <PlayerNotice title={text('playbackError.player_wifi_error')} message={text('playbackError.wifi_only')}>
      <PlayerControlButton
        {...NOTICE_BUTTON}
        buttonStyle="primary"
        text={text('player.useMobileData')}
        onPress={onUseMobileDataPress}
      />
      {onBackPress && (
        <PlayerControlButton
          {...NOTICE_BUTTON}
          buttonStyle="secondary"
          text={text('player.close')}
          onPress={onBackPress}
        />
      )}
    </PlayerNotice>
  );
}
