import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { KsIcon, KsResourceCard, type KsResourceCardProps, themedStyles } from '../../components';

/** The identifiers of the titles that are picked. The cards of a list that doesn't change read them here. */
export const ChosenTitles = createContext<readonly string[]>([]);

/** Marks a card as picked. */
function CardOverlay({ isSelected }: { isSelected: boolean }) {
  const styles = useStyles();
  if (!isSelected) return null;
  return (
    <View style={styles.overlay} testID="chosen-title">
      <KsIcon iconName="selected_tickmark" size="md" />
    </View>
  );
}

/** A title that can be picked. */
export function OnboardingResourceCard(props: KsResourceCardProps) {
  const isSelected = use(ChosenTitles).includes(props.id ?? '');
  return (
    <View>
      <KsResourceCard {...props} />
      <CardOverlay isSelected={isSelected} />
    </View>
  );
}

const useStyles = themedStyles(({ colors, radius }) => ({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colors.selection7,
    pointerEvents: 'none',
  },
}));
