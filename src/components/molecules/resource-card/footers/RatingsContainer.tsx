/*
 * Lays its children out in one vertically centred row; the gap between them comes from the theme's
 * spacings.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { themedStyles } from '../../../theme';

const useStyles = themedStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacings.xs },
}));

export const RatingsContainer = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().row}>{children}</View>
);
