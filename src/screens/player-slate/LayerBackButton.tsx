import { View } from 'react-native';
import { useIcons, useKsSafeAreaInsets } from '../../components';
import { useText } from '../../localization';
import { PlayerControlButton } from '../../player';

/** The way out of a player whose own controls are away. */
export function LayerBackButton({ onPress }: { onPress?: () => void }) {
  const text = useText();
  const icons = useIcons();
  const { insets } = useKsSafeAreaInsets();
  return (
    <View style={{ alignSelf: 'flex-start', marginTop: insets.top, marginLeft: insets.left }}>
      <PlayerControlButton
        defaultIcon={icons.back}
        buttonStyle="playerControlIconButton"
        iconSize="sm"
        padding={['sm', 'sm', 'sm', 'sm']}
        overrideOnPress
        accessibilityLabel={text('names.back')}
        onPress={onPress}
      />
    </View>
  );
}
