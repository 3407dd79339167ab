import { View } from 'react-native';
import { KsQRCode, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { normalizeText } from '../../utils';
import { type ActivationState, AuthSDKInstance } from '../auth-sdk';

const QR_SIZE = 300;

const useStyles = themedStyles((theme) => ({
  columns: { flexDirection: 'row', gap: theme.scale(120) },
  column: { width: theme.scale(560), alignItems: 'center', gap: theme.spacings.lg },
  // Cameras need light around the code, and room.
  qrCode: { padding: theme.scale(24), backgroundColor: 'white' },
  centered: { textAlign: 'center' },
}));

const useNoCode = (): ActivationState => ({});

/** What a viewer needs for signing the television in with a phone. It's signed in as soon as they have done so. */
export function ActivationCode() {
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
        {address && (
          <View style={styles.qrCode}>
            <KsQRCode code={address} size={scale(QR_SIZE)} color="black" />
          </View>
        )}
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
