import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { FormKeyboardTemplate, InputErrorBadge, NoticeButton } from '../../application';
import { KsOtpInput, Text, themedStyles, useTheme } from '../../components';
import { appController, forgetPendingContent } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { withSecureScreen } from '../../utils';

const PIN_LENGTH = 4;

/** Asks for the parental PIN. The right one plays what the viewer has chosen. */
function ParentalPin() {
  const text = useText();
  const styles = useStyles();
  // Televisions know their white by another name.
  const borderColor = useTheme().colors.highlight4 ? 'highlight4' : 'onPrimary';
  const [pin, setPin] = useState('');
  const [isChecking, setIsChecking] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  useEffect(() => forgetPendingContent, []);

  const changePin = (value: string) => {
    setPin(value);
    setErrorMessage('');
  };
  const submit = async () => {
    if (pin.length < PIN_LENGTH) {
      setErrorMessage(text('parentalPin.emptyParentalPinError'));
      return;
    }
    setIsChecking(true);
    const result = await appController.verifyParentalPIN(pin);
    setIsChecking(false);
    if (result.success) return;
    setPin(''); // another try begins with empty boxes
    // Without a code of the service the message is the request layer's, which isn't for viewers.
    setErrorMessage((result.errorCode && result.errorMessage) || text('generalError.generalErrorMessage'));
  };

  return (
    <FormKeyboardTemplate isLoading={isChecking} title={text('parentalPin.title')}>
      <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
        {text('parentalPin.desc')}
      </Text>
      <View style={styles.code}>
        <KsOtpInput
          amountOfNumbers={PIN_LENGTH}
          accessibilityLabel={text('names.pin')}
          value={pin}
          onOtpChange={changePin}
          onSubmit={submit}
          reset={errorMessage !== '' && pin === ''}
          hideValues
          hidePlaceholder="•"
          autoComplete={false}
          separation="sm"
          isCenter
          color="highlight4"
          borderWidthToken="xxxs"
          focusedBorderWidthToken="xxs"
          borderColor={borderColor}
          borderRadius="sm"
        />
      </View>
      {errorMessage ? <InputErrorBadge errorMessage={errorMessage} /> : null}
      <View style={styles.buttons}>
        <NoticeButton isPrimary text={text('parentalPin.submit')} disabled={isChecking} onPress={submit} />
        <NoticeButton text={text('parentalPin.cancel')} onPress={navigationSDK.goBack} />
      </View>
    </FormKeyboardTemplate>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  code: { alignItems: 'center' },
  buttons: { gap: spacings.msm },
}));

export const ParentalPinScreen = withSecureScreen(ParentalPin, { enabled: true });
