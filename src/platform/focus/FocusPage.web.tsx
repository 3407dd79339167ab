import { View } from 'react-native';
import { device } from '../device';
import type { FocusPageProps } from './FocusPage';

const PAGE = { dataSet: { focusPage: '' } } as object;

/** A page that a remote control comes back to: the focus returns to where it was there, whatever lay over it since. */
export const FocusPage = ({ children }: FocusPageProps) =>
  device.isTV ? (
    <View {...PAGE} style={{ flex: 1 }}>
      {children}
    </View>
  ) : (
    children
  );
