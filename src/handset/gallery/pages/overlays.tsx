/*
 * Tries out the bottom sheet: one button on the page opens it, and one inside closes it, both
 * through the sheet's handle.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { KsButton } from '../../../components';
import { BottomSheet, type BottomSheetHandle } from '../../../platform/bottom-sheet';
import { Page } from '../layout';

export default function OverlaysPage() {
  // Null until the sheet is mounted, hence the optional calls in both buttons.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <Page>
      <KsButton text="Sheet" styleKey="primary" onPress={() => sheet.current?.present()} />
      <BottomSheet ref={sheet} backgroundColor="#123" handleColor="#fff">
        <View style={{ height: 300 }}>
          <Text style={{ color: 'white' }}>Hello</Text>
          <KsButton text="Close" onPress={() => sheet.current?.dismiss()} />
        </View>
      </BottomSheet>
    </Page>
  );
}
