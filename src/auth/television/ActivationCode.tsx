import type { ComponentType } from 'react';
import { View } from 'react-native';
import { KsQRCode, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { normalizeText } from '../../utils';
import { type ActivationState, AuthSDKInstance } from '../auth-sdk';

const QR_SIZE = 300;
/** Cameras need light around the code, and room. */
const QR_MARGIN = 24;

const useStyles = themedStyles((theme) => ({
  columns: { flexDirection: 'row', gap: theme.scale(120) },
  column: { width: theme.scale(560), alignItems: 'center', gap: theme.spacings.lg },
  place: { width: theme.scale(QR_SIZE + 2 * QR_MARGIN), height: theme.scale(QR_SIZE + 2 * QR_MARGIN) },
  qrCode: { padding: theme.scale(QR_MARGIN), backgroundColor: 'white' },
  centered: { textAlign: 'center' },
}));

const useNoCode = (): ActivationState => ({});

/** What a viewer needs for signing the television in with a phone. It's signed in as soon as they have done so. */
export function ActivationCode({ Loader }: { Loader: ComponentType }) {
  const text = useText();
  const styles = useStyles();
  const { scale } = useTheme();
  const useCodeExpiry = AuthSDKInstance.config?.useCodeExpiry ?? useNoCode;
  const { activationCode, errorMessage } = useCodeExpiry();
  const website = text('login.activationCodeWebsite');
  const address = activationCode && `https://${website}?code=${encodeURIComponent(activationCode)}`;

  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Text typographyToken="display.small">{text('login.qrTitle')}</Text>
        <Text typographyToken="body.large" style={styles.centered}>
          {normalizeText(text('login.qrDesc', [website]))}
        </Text>
        <View style={[styles.place, address && styles.qrCode]}>
          {address ? <KsQRCode code={address} size={scale(QR_SIZE)} color="black" /> : <Loader />}
        </View>
      </View>
      <View style={styles.column}>
        <Text typographyToken="display.small">{text('login.activationCodeTitle')}</Text>
        <Text typographyToken="body.large" style={styles.centered}>
          {normalizeText(text('login.activationCodeDesc'))}
        </Text>
        <Text typographyToken="display.xLarge" testID="activation-code">
          {activationCode}
        </Text>
        <View accessibilityLiveRegion="polite">
          {errorMessage ? (
            <Text typographyToken="body.large" textColorToken="error" style={styles.centered}>
              {errorMessage}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}
