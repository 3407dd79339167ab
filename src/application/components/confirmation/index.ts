export { BottomSheet, type BottomSheetHandle } from './BottomSheet';
export { ConfirmationContent } from './ConfirmationContent';
export { ConfirmationModal } from './ConfirmationModal';
export { InfoCard } from './InfoCard';
