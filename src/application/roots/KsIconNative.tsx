/*
 * Draws one icon in a tree of its own, in a box fixed at `size` by `size`, so the layout doesn't
 * depend on the icon.
 */
import { View } from 'react-native';
import type { ColorToken } from '../../components';
import { KsIcon } from '../../components';
import type { HostedRoots } from '../../platform/native';
import { HostedRoot } from './HostedRoot';

export const KsIconNative = ({ iconName, size, color }: HostedRoots['KsIconNative']) => (
  <HostedRoot>
    <View style={{ width: size, height: size }}>
      <KsIcon iconName={iconName} size={size} color={color as ColorToken} />
    </View>
  </HostedRoot>
);
