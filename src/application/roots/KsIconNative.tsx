import { View } from 'react-native';
import type { ColorToken } from '../../components';
import { KsIcon } from '../../components';
import { HostedRoot } from './HostedRoot';

interface Props {
  /** A name of the edition's icon registry. */
  iconName: string;
  size: number;
  color: ColorToken;
}

export const KsIconNative = ({ iconName, size, color }: Props) => (
  <HostedRoot>
    <View style={{ width: size, height: size }}>
      <KsIcon iconName={iconName} size={size} color={color} />
    </View>
  </HostedRoot>
);
