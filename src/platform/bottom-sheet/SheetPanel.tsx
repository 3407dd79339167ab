import Sheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetView,
} from '@gorhom/bottom-sheet';
import { useCallback, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FocusGuide } from '../focus';
import type { SheetPanelProps } from './types';

// The library's own call themselves sliders, and do nothing for a screen reader that says so.
const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[styles.ground, style]} />;
const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} accessible={false} accessibilityRole={null} accessibilityLabel={null} />
);

/** The part of a presented sheet that moves. */
export default function SheetPanel({
  ref,
  children,
  snapPoints,
  maxContentHeight,
  isDraggedByContent = true,
  backgroundColor,
  backdropOpacity = 0.5,
  handleColor,
  onDismiss,
  onSlide,
}: SheetPanelProps) {
  const sheet = useRef<Sheet>(null);
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.expand(), dismiss: () => sheet.current?.close() }));
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        // It would take the television's focus, and everything in the sheet lies within it.
        accessible={false}
        accessibilityRole="none"
        accessibilityLabel={null}
        opacity={backdropOpacity}
        pressBehavior="close"
        appearsOnIndex={0}
        disappearsOnIndex={-1}
      />
    ),
    [backdropOpacity],
  );
  return (
    <GestureHandlerRootView style={styles.fill}>
      <Sheet
        ref={sheet}
        // As one accessible element it would hide what's in it.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        index={0}
        enableDynamicSizing
        enablePanDownToClose
        snapPoints={snapPoints?.length ? [...snapPoints] : undefined}
        maxDynamicContentSize={maxContentHeight}
        enableContentPanningGesture={isDraggedByContent}
        backdropComponent={renderBackdrop}
        backgroundComponent={Ground}
        handleComponent={Handle}
        backgroundStyle={{ backgroundColor }}
        handleStyle={!handleColor && styles.noHandle}
        handleIndicatorStyle={{ backgroundColor: handleColor }}
        onAnimate={(_from, to) => onSlide(to < 0)}
        onClose={onDismiss}
      >
        <BottomSheetView>
          <FocusGuide autoFocus>{children}</FocusGuide>
        </BottomSheetView>
      </Sheet>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { pointerEvents: 'none', borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  noHandle: { backgroundColor: 'transparent', opacity: 0, height: 0, padding: 0 },
});
