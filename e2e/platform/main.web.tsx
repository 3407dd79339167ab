// A bare page that uses the browser's forms of the platform, for what can't be tested without a real browser.
import { useState } from 'react';
import { AppRegistry, FlatList, Modal, Text, useWindowDimensions, View } from 'react-native';
import { FocusGuide, Pressable, useFocusWithin } from '../../src/platform/focus';
import { takeTurn } from '../../src/platform/open-pages';
import { orientation } from '../../src/platform/orientation';
import { secureStorage } from '../../src/platform/secure-storage';
import { MeasuredText } from '../../src/platform/text-lines';

const log: string[] = [];
const platform = { log, orientation, secureStorage, takeTurn };
declare global {
  interface Window {
    platform: typeof platform;
  }
}
window.platform = platform;

interface ButtonProps {
  id: string;
  preferred?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}
const Button = ({ id, preferred, onPress = () => log.push(`press ${id}`), onLongPress }: ButtonProps) => (
  <Pressable
    testID={id}
    hasTVPreferredFocus={preferred}
    onPress={onPress}
    onLongPress={onLongPress}
    style={{ width: 160, height: 90, margin: 10, backgroundColor: '#246' }}
  />
);

function Menu() {
  const within = useFocusWithin(
    () => log.push('menu opens'),
    () => log.push('menu closes'),
  );
  return (
    <FocusGuide {...within} autoFocus trapFocusUp trapFocusDown style={{ width: 200, justifyContent: 'center' }}>
      <Button id="menu0" />
      <Button id="menu1" />
    </FocusGuide>
  );
}

const Rail = ({ row, length, onOpen }: { row: number; length: number; onOpen: () => void }) => (
  <FocusGuide autoFocus>
    <FlatList
      horizontal
      data={Array.from({ length }, (_, column) => column)}
      renderItem={({ item }) => (
        <Button
          id={`card${row}-${item}`}
          preferred={row + item === 0}
          onPress={onOpen}
          onLongPress={() => log.push(`long press ${row}-${item}`)}
        />
      )}
    />
  </FocusGuide>
);

function Page() {
  const { width, height } = useWindowDimensions();
  const [asks, setAsks] = useState(false);
  return (
    <View style={{ flex: 1, flexDirection: 'row' }}>
      <Menu />
      <FocusGuide autoFocus style={{ flex: 1 }}>
        {[20, 3, 12].map((length, row) => (
          <Rail key={length} row={row} length={length} onOpen={() => setAsks(true)} />
        ))}
        <Text testID="size" style={{ color: 'white' }}>{`${width} x ${height}`}</Text>
        <MeasuredText
          onTextLayout={({ nativeEvent }) => log.push(nativeEvent.lines.map(({ text }) => text).join('|'))}
          style={{ width: 100, color: 'white', fontFamily: 'monospace', fontSize: 20 }}
        >
          one two <Text style={{ fontWeight: 'bold' }}>three</Text> four
        </MeasuredText>
      </FocusGuide>
      <Modal transparent visible={asks} onRequestClose={() => setAsks(false)}>
        <View style={{ flexDirection: 'row' }}>
          <Button id="yes" />
          <Button id="no" preferred onPress={() => setAsks(false)} />
        </View>
      </Modal>
    </View>
  );
}

AppRegistry.registerComponent('Platform', () => Page);
AppRegistry.runApplication('Platform', { rootTag: document.getElementById('root') });
