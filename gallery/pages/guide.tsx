/*
 * Draws the programmes of the first local channel as a strip above a guide of all channels, in
 * which the second channel is selected. Both parts send their presses to the same console logger.
 */
import { View } from 'react-native';
import { KsEpg, KsTabbedProgramGuide } from '../../src/components';
import { liveProgramIcon } from '../../src/handset/channels/live-sign';
import { useLocalGuide } from '../local-catalogue';

const note = (...pressed: ({ id?: string } | string)[]) => console.info('pressed', ...pressed);
const strings = { channelHeaderText: 'Channels', noProgramText: 'No programme' };
const icons = { liveProgramIcon };

/** The programme guide, and the strip of a single channel. */
export default function GuidePage() {
  const channels = useLocalGuide();
  // Hooks have to run before this early return. Past it the array must hold two channels, since
  // channels[1].id is read below.
  if (!channels) return null;
  return (
    <View style={{ flex: 1, gap: 24 }}>
      <View style={{ height: 130 }}>
        <KsTabbedProgramGuide
          data={channels[0].programs}
          horizontalGap={12}
          autoScrollToLiveProgram
          showFocusBorder
          onPlayResource={note}
        />
      </View>
      <KsEpg
        data={channels}
        selectedChannelId={channels[1].id}
        epgStrings={strings}
        icons={icons}
        initialScrollLeftPaddingOffset={80}
        onProgramPress={note}
        onChannelPress={note}
      />
    </View>
  );
}
