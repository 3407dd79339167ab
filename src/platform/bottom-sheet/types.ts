import type { ReactNode, Ref } from 'react';

export interface BottomSheetHandle {
  present(): void;
  dismiss(): void;
}

export interface SheetPanelProps extends BottomSheetProps {
  /** Called whenever the sheet begins to slide: out, or into view. */
  onSlide: (isOut: boolean) => void;
}

export interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
  /** What it is for. */
  accessibilityLabel?: string;
  /** Heights at which the sheet may rest besides that of its content. */
  snapPoints?: readonly (number | string)[];
  maxContentHeight?: number;
  /** Whether a drag that begins on the content moves the sheet; on unless false. */
  isDraggedByContent?: boolean;
  backgroundColor?: string;
  backdropOpacity?: number;
  /** Without it the sheet has no handle. */
  handleColor?: string;
  /** Called once it has gone, whoever closed it. */
  onDismiss?: () => void;
}
