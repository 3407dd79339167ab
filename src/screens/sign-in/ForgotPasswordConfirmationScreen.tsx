import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, ColumnScrollView, getColumn, LoadingSpinner, openHelpDesk, PageTitle } from '../../application';
import { KsButton, KsIcon, KsSvg, Text, themedStyles, useTheme } from '../../components';
import { useText, wexaSite } from '../../localization';
import { navigationSDK } from '../../navigation';
import { Pressable } from '../../platform/focus';
import { UnderlinedText } from './HelpButton';

const SENDING_MS = 2000;

/** Says where to look for the message with the way to a new password. */
export function ForgotPasswordConfirmationScreen({ route }: ScreenProps<'ForgotPasswordConfirmation'>) {
  const { email = '' } = route.params ?? {};
  const text = useText();
  const { scale } = useTheme();
  const styles = useStyles();
  const [isLoading, setIsLoading] = useState(false);
  const [isResent, setIsResent] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const body = useRef<ScrollView>(null);
  const showNotice = () => body.current?.scrollToEnd({ animated: true });

  const resend = () => {
    clearTimeout(timer.current);
    setIsLoading(true);
    setIsResent(false);
    timer.current = setTimeout(() => {
      setIsLoading(false);
      setIsResent(true);
    }, SENDING_MS);
  };

  return (
    <AppBackground variant="image">
      <LoadingSpinner isLoading={isLoading} />
      <ColumnScrollView ref={body} contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <KsIcon iconName="logo" width={scale(75)} height={scale(20)} />
        <PageTitle typographyToken="display.small" textColorToken="highlight4" textSizeToken="lg" textAlign="center">
          {text(isResent ? 'forgotPassword.resendTitle' : 'forgotPassword.confirmTitle')}
        </PageTitle>
        <KsSvg svgName="email_sent" width={scale(160)} height={scale(128)} />
        <View style={styles.address}>
          <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
            {text('forgotPassword.confirmation')}
          </Text>
          <Text typographyToken="display.xSmall" textColorToken="highlight4" textAlign="center">
            {email}
          </Text>
        </View>
        <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
          {text('forgotPassword.confirmSubtitle')}
        </Text>
        {isResent && (
          <View style={styles.notice} onLayout={showNotice}>
            <Text
              typographyToken="body.medium"
              textColorToken="highlight4"
              textAlign="center"
              accessibilityRole="alert"
            >
              {text('forgotPassword.resend', [email])}
            </Text>
            <Text typographyToken="body.medium" textColorToken="text6" textAlign="center">
              {text('forgotPassword.resendSubtitle')}
            </Text>
            <Pressable accessibilityRole="link" onPress={openHelpDesk}>
              <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
                {text('forgotPassword.help')}
                <UnderlinedText typographyToken="body.medium" textColorToken="primaryLight1">
                  {text('forgotPassword.helpLink', [`${wexaSite}/help`])}
                </UnderlinedText>
              </Text>
            </Pressable>
          </View>
        )}
      </ColumnScrollView>
      <View style={styles.column}>
        <View style={styles.footer}>
          <KsButton
            styleKey="primary"
            letterSpacing={0.9}
            textTransformStyle="uppercase"
            text={text('forgotPassword.resendDone')}
            onPress={() => navigationSDK.navigate('LoginEmail')}
          />
          <KsButton
            variant="outlined"
            styleKey="tertiary"
            letterSpacing={0.9}
            textTransformStyle="uppercase"
            text={text('forgotPassword.resendEmail')}
            onPress={resend}
          />
        </View>
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ borders, colors, radius, scale, selectDeviceType, spacings }) => {
  const middle: ViewStyle = { width: selectDeviceType({ Small: '100%' }, '60%'), alignSelf: 'center' };
  return {
    column: getColumn(scale),
    body: { ...middle, flexGrow: 1, alignItems: 'center', gap: spacings.ml, padding: spacings.msm },
    address: { gap: spacings.xxs },
    notice: {
      alignSelf: 'stretch',
      gap: spacings.xs,
      padding: spacings.msm,
      borderRadius: radius.lg,
      borderWidth: borders?.xxs,
      borderColor: colors.whiteAlpha20,
    },
    footer: { ...middle, gap: spacings.sm, padding: spacings.msm },
  };
});
