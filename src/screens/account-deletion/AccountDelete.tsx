import { View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, PageScrollView } from '../../application';
import { KsButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { type TextPath, useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { useDeviceText } from '../../overrides';
import { device } from '../../platform/device';
import { trimLines } from '../../utils';

const WARNINGS = [
  'deleteAccount.deleteAccountDataWarning',
  'deleteAccount.wexa.deleteAccountWexaWarning',
  'deleteAccount.deleteAccountRestorationWarning',
  'deleteAccount.deleteAccountPurchaseWarning',
] as const;

/** Says what goes with an account before it's deleted. */
export function AccountDelete({ navigation }: ScreenProps<'AccountDelete'>) {
  const text = useText();
  const { processText } = useDeviceText();
  const lines = (path: TextPath) => processText(trimLines(text(path)));
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const isPhone = selectDeviceType({ Small: true }, false);

  const buttons = (
    <View style={[styles.buttons, { paddingBottom: insets.bottom }]}>
      <KsButton
        styleKey="primary"
        variant="filled"
        radiusToken="md"
        backgroundColorToken="highlight2"
        textSizeToken="sm"
        textTransformStyle="uppercase"
        text={text('deleteAccount.confirm')}
        onPress={() => navigationSDK.navigate('DeleteAccountOtpScreen')}
      />
      <KsButton
        styleKey="primary"
        variant="filled"
        radiusToken="md"
        backgroundColorToken="selection2"
        textSizeToken="sm"
        textTransformStyle="uppercase"
        text={text('deleteAccount.reject')}
        onPress={() => navigation.popTo('Settings')}
      />
    </View>
  );
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('deleteAccount.title')} titleTextAlign="center" showTrailingActions={false} />
      <PageScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
          {lines('deleteAccount.deleteAccountMessage')}
        </Text>
        <Text typographyToken="title.small" textSizeToken="sm" textColorToken="highlight4" textAlign="center">
          <Text typographyToken="title.small" textSizeToken="sm" textColorToken="highlight2">
            {text('common.warning').toUpperCase()}
          </Text>
          {` - ${text('deleteAccount.deleteAccountWarning')}`}
        </Text>
        <View style={styles.list}>
          {WARNINGS.map((path) => (
            <View key={path} style={styles.point}>
              <Text typographyToken="label.large" textSizeToken="sm" textColorToken="highlight4">
                •
              </Text>
              <Text typographyToken="label.large" textSizeToken="sm" textColorToken="highlight4" style={styles.warning}>
                {lines(path)}
              </Text>
            </View>
          ))}
        </View>
        {isPhone ? null : buttons}
      </PageScrollView>
      {isPhone ? buttons : null}
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  page: {
    gap: scale(32),
    ...selectDeviceType<ViewStyle>(
      { Small: { paddingTop: scale(24) } },
      { width: '60%', alignSelf: 'center', paddingTop: scale(45) },
    ),
  },
  list: { gap: spacings.sm, paddingHorizontal: selectDeviceType({ Small: spacings.sm }, scale(40)) },
  point: { flexDirection: 'row', gap: spacings.xs },
  warning: { flex: 1 },
  buttons: {
    gap: spacings.sm,
    marginHorizontal: spacings.msm,
    marginTop: selectDeviceType({ Small: 0 }, scale(48 - 32)),
    marginBottom: device.system === 'ios' ? spacings.xxs : spacings.xxl,
  },
}));
