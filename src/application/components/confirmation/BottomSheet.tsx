import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTheme } from '../../../components';
import { type BottomSheetHandle, BottomSheet as Sheet } from '../../../platform/bottom-sheet';
import { ConfirmationContent, type ConfirmationProps } from './ConfirmationContent';

export type { BottomSheetHandle };

/** A question that rises from the bottom edge, for phones. A touch beside it closes it without an answer. */
export function BottomSheet({ ref, ...question }: ConfirmationProps & { ref?: Ref<BottomSheetHandle> }) {
  const { colors, molecules } = useTheme();
  const record = molecules.bottomSheet?.bottomSheetStyle1;
  const sheet = useRef<BottomSheetHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));
  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={question.headline}
      snapPoints={record?.snapPoints}
      backgroundColor={colors[record?.backgroundColor ?? 'background6']}
      backdropOpacity={record?.backdropOpacity ?? 0.8}
      handleColor={record?.handleIndicatorColor && colors[record.handleIndicatorColor]}
    >
      <ConfirmationContent {...question} onCancel={question.onSecondaryButtonPress} />
    </Sheet>
  );
}
