import { View } from 'react-native';
import { KsButton, KsIconButton, Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { device } from '../../../platform/device';

interface ConfirmationTexts {
  headline: string;
  subTitle?: string;
  /** A button exists only with its text. */
  primaryButtonText?: string;
  secondaryButtonText?: string;
}

export interface ConfirmationProps extends ConfirmationTexts {
  /** Without it the primary button does what the secondary one does. */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

interface Props extends ConfirmationProps {
  onCancel?: () => void;
}

/** A question with up to two answers and a cross that leaves it open. */
export function ConfirmationContent({
  headline,
  subTitle,
  primaryButtonText,
  secondaryButtonText,
  onCancel,
  onPrimaryButtonPress = onCancel,
  onSecondaryButtonPress = onCancel,
}: Props) {
  const text = useText();
  const { selectDeviceType, spacings } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {/* A remote control has a key for it. */}
      {!device.isTV && (
        <View style={styles.close}>
          <KsIconButton
            iconName="ic_close"
            size={selectDeviceType({ Small: 'sm' }, 'xxs')}
            hitSlop={spacings.msm}
            accessibilityLabel={text('common.close')}
            onPress={onCancel}
          />
        </View>
      )}
      <View style={styles.texts}>
        <Text typographyToken="display.xSmall" textColorToken="highlight4" textAlign="center">
          {headline}
        </Text>
        {subTitle ? (
          <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
            {subTitle}
          </Text>
        ) : null}
      </View>
      <View style={styles.buttons}>
        {primaryButtonText ? (
          <KsButton
            styleKey="primary"
            letterSpacing={0.9}
            textTransformStyle="uppercase"
            text={primaryButtonText}
            onPress={onPrimaryButtonPress}
          />
        ) : null}
        {secondaryButtonText ? (
          <KsButton
            styleKey="secondary"
            letterSpacing={0.9}
            textTransformStyle="uppercase"
            text={secondaryButtonText}
            onPress={onSecondaryButtonPress}
          />
        ) : null}
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ colors, radius, scale, spacings }) => ({
  panel: {
    width: '100%',
    maxWidth: scale(560),
    alignSelf: 'center',
    padding: spacings.ml,
    gap: spacings.ml,
    borderRadius: radius.lg,
    backgroundColor: colors.background6 ?? colors.background,
  },
  close: { alignItems: 'flex-end' },
  texts: { gap: spacings.sm },
  buttons: { gap: spacings.sm },
}));
