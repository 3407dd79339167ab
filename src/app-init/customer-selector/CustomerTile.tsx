import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCustomerSvgs, getIconMap } from '../../app-theme';
import { KsButton, themedStyles } from '../../components';
import { device } from '../../platform/device';
import type { EnvironmentConfig } from '../../types';
import type { EditionKey } from '../../utils';
import { scale, scaleHeight, scaleWidth } from './tile-scale';

interface Props {
  customerKey: EditionKey;
  /** The customer's deployments by stage. */
  envs: Record<string, EnvironmentConfig>;
  onPress: (customerKey: EditionKey, deployment: EnvironmentConfig) => void;
}

/** One customer with a button for each stage. */
export function CustomerTile({ customerKey, envs, onPress }: Props) {
  const theme = useStyles();
  const [focused, setFocused] = useState<string>();
  const [pressed, setPressed] = useState<string>();
  const { checkmark: Checkmark } = getIconMap('zirvo');
  return (
    <View style={[styles.card, theme.card]}>
      <CustomerLogo customerKey={customerKey} />
      <View style={styles.stages}>
        {Object.entries(envs).map(([stage, deployment]) => {
          const isMarked = stage === focused || stage === pressed;
          return (
            <View key={stage}>
              <KsButton
                variant="filled"
                styleKey="primary"
                text={stage.toUpperCase()}
                textAlign="center"
                width="100%"
                style={styles.button}
                radiusToken="full"
                padding={['zero', 'md', 'zero', 'md']}
                backgroundColorToken={isMarked ? 'primary' : 'primaryContainer'}
                textColorToken={isMarked ? 'onPrimary' : 'onPrimaryContainer'}
                focusedBackgroundColorToken="primary"
                focusedTextColor="onPrimary"
                onFocus={() => setFocused(stage)}
                onBlur={() => setFocused(undefined)}
                onPressIn={() => setPressed(stage)}
                onPressOut={() => setPressed(undefined)}
                onPress={() => onPress(customerKey, deployment)}
              />
              {isMarked && Checkmark && (
                <View style={styles.mark} pointerEvents="none">
                  <Checkmark width={scale(34.66)} height={scale(34.66)} />
                </View>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

export function CustomerLogo({ customerKey }: { customerKey: EditionKey }) {
  const Logo = getCustomerSvgs(customerKey).logo;
  const theme = useStyles();
  return Logo ? (
    <View style={[styles.logo, theme.logo]}>
      <Logo width="100%" height="100%" />
    </View>
  ) : null;
}

const useStyles = themedStyles(({ colors }) => ({
  card: { backgroundColor: colors.onPrimary, borderColor: colors.onPrimary, shadowColor: colors.shadow },
  // The logos are made for dark pages.
  logo: { backgroundColor: colors.background },
}));

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: scale(16),
    borderWidth: scale(1),
    borderRadius: scale(17.33),
    elevation: 8,
    shadowOffset: { width: 2, height: 4 },
    shadowOpacity: 0.25,
    shadowRadius: 30,
    ...(device.isTV
      ? { width: scaleWidth(391), minHeight: scaleHeight(309.267), padding: scale(27.73) }
      : { flexGrow: 1, minHeight: scaleHeight(300), padding: scale(16), marginHorizontal: 16, marginBottom: 16 }),
  },
  logo: {
    width: scale(84),
    height: scale(84),
    padding: scale(12),
    borderRadius: scale(42),
    overflow: 'hidden',
  },
  stages: { gap: scale(8) },
  button: { height: scale(69.31) },
  mark: { position: 'absolute', right: scale(24), top: scale(14) },
});
