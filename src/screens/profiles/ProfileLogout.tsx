import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, getColumn, LoadingSpinner, WIDE_SCREEN_INSET } from '../../application';
import { KsButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';

/** Asks before the account leaves this device. */
export function ProfileLogout({ navigation }: ScreenProps<'Logout'>) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const [isSigningOut, setIsSigningOut] = useState(false);
  const sides = selectDeviceType<ViewStyle>({ Small: {} }, { paddingHorizontal: WIDE_SCREEN_INSET });

  const signOut = async () => {
    setIsSigningOut(true);
    try {
      await appController.umsController.logout(false, true, { serialNo: device.uniqueId });
    } catch {
      // The viewer leaves all the same.
    }
    setIsSigningOut(false);
    navigationSDK.reset([{ name: 'LoginEmail' }]);
  };

  return (
    <AppBackground isSafeArea={false}>
      <LoadingSpinner isLoading={isSigningOut} />
      <View style={[styles.page, { paddingBottom: insets.bottom }]}>
        <DetailsTopBar title={text('logout.title')} titleTextAlign="center" showTrailingActions={false} />
        <View style={styles.column}>
          <View style={[styles.question, sides]}>
            <Text typographyToken="display.small" textColorToken="text1" textAlign="center">
              {text('logout.confirmMessage')}
            </Text>
          </View>
          <FocusGuide autoFocus style={[styles.buttons, sides]}>
            <KsButton
              variant="filled"
              styleKey="primary"
              textSizeToken="sm"
              textTransformStyle="uppercase"
              text={text('logout.confirm')}
              onPress={signOut}
            />
            <KsButton
              variant="filled"
              styleKey="primary"
              backgroundColorToken="selection2"
              textSizeToken="sm"
              textTransformStyle="uppercase"
              text={text('logout.reject')}
              onPress={() => navigation.goBack()}
            />
          </FocusGuide>
        </View>
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, sizes, spacings }) => ({
  page: { flex: 1 },
  column: { flex: 1, ...getColumn(scale) },
  question: selectDeviceType<ViewStyle>(
    { Small: { marginTop: spacings.xl, marginHorizontal: spacings.xl } },
    { marginTop: scale(42) },
  ),
  buttons: {
    gap: sizes.sm,
    marginBottom: spacings.ml,
    ...selectDeviceType<ViewStyle>(
      { Small: { flex: 1, justifyContent: 'flex-end', marginHorizontal: spacings.msm } },
      { marginTop: scale(48) },
    ),
  },
}));
