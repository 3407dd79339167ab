import { View } from 'react-native';
import { type ColorToken, useTheme } from '../../components';
import { Pressable } from '../../platform/focus';
import { MicrophoneIcon } from './search-icons';

interface Props {
  /** Across, for the phone's design. */
  size: number;
  micSize?: number;
  onPress?: () => void;
  disabled?: boolean;
  isActive?: boolean;
  /** Behind an active microphone. */
  color?: ColorToken;
  label: string;
}

/** The round button that listens. */
export function Mic({ size, micSize = size, onPress, disabled, isActive = false, color = 'redVar2', label }: Props) {
  const { colors, scale } = useTheme();
  const side = scale(size);
  return (
    <Pressable role="button" accessibilityLabel={label} onPress={onPress} disabled={disabled} testID="Mic">
      <View
        style={{
          width: side,
          height: side,
          borderRadius: side / 2,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: isActive ? colors[color] : 'transparent',
        }}
      >
        <MicrophoneIcon width={scale(micSize)} height={scale(micSize)} />
      </View>
    </Pressable>
  );
}
