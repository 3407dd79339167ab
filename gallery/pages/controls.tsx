/*
 * Shows progress bars, switches, seek bars, skip and cast buttons and a QR code, wired together
 * through three pieces of state. The seek bar under the progress bars sets their percentage, and
 * the switches share one value. In the seek section the first bar, the second bar, the skip
 * buttons and the cast button all meet in one position, kept in milliseconds.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  KsCastButton,
  KsForwardRewind,
  KsProgressBar,
  KsQRCode,
  KsSeekBar,
  KsSwitch,
  Text,
  useTheme,
} from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

const HOUR_MS = 3_600_000;
const SKIP_MS = 10_000;

export default function ControlsPage() {
  const { atoms, scale } = useTheme();
  // A percentage. The seek bar beside it has a duration of 100, so its position can be used as it
  // is; it is taken over when sliding ends, not during the drag.
  const [progress, setProgress] = useState(40);
  const [isOn, setIsOn] = useState(true);
  // A third of an hour is 1,200,000 ms, shown as "1200 s".
  const [position, setPosition] = useState(HOUR_MS / 3);
  // The seek bar reports an array, of which the first value is the position. Used both during the
  // drag and at its end, so the second bar and the seconds follow the thumb.
  const seek = ([value]: number[]) => setPosition(value);
  // Keeps the position between 0 and one hour: from 5,000 ms a rewind gives -5,000 and lands on 0,
  // and from 3,595,000 ms a skip forward stops at 3,600,000. It starts from the latest position,
  // so quick presses add up.
  const skip = (by: number) => setPosition((now) => Math.min(Math.max(now + by, 0), HOUR_MS));
  return (
    <Page>
      <Section title={`Progress ${progress} %`}>
        {Object.entries(atoms.progressBar ?? {}).map(([styleKey, record]) => (
          <Labelled key={styleKey} label={styleKey}>
            <View style={{ width: scale(200), height: scale(40), backgroundColor: '#6b7a90' }}>
              <KsProgressBar {...record} styleKey={styleKey} progress={progress} />
            </View>
          </Labelled>
        ))}
        <KsProgressBar progress={progress} width={200} backgroundColor="white35" />
        <KsSeekBar duration={100} currentPosition={progress} onSlidingComplete={([value]) => setProgress(value)} />
      </Section>
      <Section title="Switch">
        <Row>
          <KsSwitch value={isOn} onValueChange={setIsOn} />
          <KsSwitch value={!isOn} onValueChange={(value) => setIsOn(!value)} />
          <KsSwitch value disabled onValueChange={setIsOn} />
        </Row>
      </Section>
      <Section title="Seek bar">
        <Text typographyToken="label.medium">{`${Math.round(position / 1000)} s`}</Text>
        <KsSeekBar
          duration={HOUR_MS}
          currentPosition={position}
          onValueChange={seek}
          onSlidingComplete={seek}
          trackMarks={[HOUR_MS / 4, HOUR_MS / 2]}
          renderTrackMarkComponent={() => <View style={{ width: 4, height: 4, backgroundColor: 'gold' }} />}
        />
        <KsSeekBar
          duration={HOUR_MS}
          currentPosition={position}
          step={0}
          pointerEvents="none"
          thumbTintColor="transparent"
          animateTransitions={false}
        />
        <Row>
          <KsForwardRewind type="REWIND" onPress={() => skip(-SKIP_MS)} />
          <KsForwardRewind type="FORWARD" onPress={() => skip(SKIP_MS)} />
          <KsCastButton onPress={() => setPosition(0)} />
        </Row>
      </Section>
      <Section title="QR code">
        <KsQRCode code="https://tv.example/activate?code=AB12CD" />
      </Section>
    </Page>
  );
}
