import { useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StatusBar, View } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import { isTabletDevice } from '../../app-theme';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  BottomSheet,
  type BottomSheetHandle,
  ConfirmationModal,
  DetailsTopBar,
  getColumn,
  InputErrorBadge,
  TranslucentView,
} from '../../application';
import { Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';
import { useAppSelector } from '../../store';
import type { AccountDevice } from './account-device';
import { DeviceRow } from './DeviceRow';
import { useAccountDevices } from './use-account-devices';

const Separator = () => {
  const { scale } = useTheme();
  return <TranslucentView height={scale(1)} />;
};

/**
 * The devices that are signed in to the account. A viewer whom the device limit has refused comes here to make room,
 * and then signs in again.
 */
export function ManageDevicesScreen({ route }: ScreenProps<'ManageDevices'>) {
  const { loggedInDevices, isFromLoginOtp, cpCustomerID, token } = route.params?.deviceDetails ?? {};
  const text = useText();
  const { colors } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const { devices, isLoading, load } = useAccountDevices(loggedInDevices);
  const limit = useAppSelector(({ appConfig }) => appConfig.configs?.maxDeviceLimit);

  // The question keeps its device while it slides away.
  const [chosen, setChosen] = useState<{ name: string; serialNo: string }>();
  const [isAsking, setIsAsking] = useState(false);
  const [removing, setRemoving] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const sheet = useRef<BottomSheetHandle>(null);
  const [isLarge] = useState(() => device.isTV || isTabletDevice());

  const chooseDevice = ({ deviceName = '', serialNo }: AccountDevice) => {
    if (!serialNo || removing) return;
    setChosen({ name: deviceName, serialNo: `${serialNo}` });
    setIsAsking(true);
    sheet.current?.present();
  };
  const close = () => {
    setIsAsking(false);
    sheet.current?.dismiss();
  };
  const signDeviceOut = async () => {
    if (!chosen || !isAsking || removing) return;
    setRemoving(chosen.serialNo);
    setFailed(undefined);
    const { success, errorCode } = await appController
      .getUMSController()
      .removeDeviceForAccount(chosen.serialNo, cpCustomerID, token);
    setRemoving(undefined);
    close();
    if (success) void KsAnalyticsInstance.reportEvent('REMOVE_DEVICE');
    else setFailed(chosen.serialNo);
    // Somebody else may have signed out a device that is refused: another look tells. A viewer at the limit has it by
    // signing in once more, as the list came with the last refusal.
    if (!success && !errorCode) return;
    if (isFromLoginOtp) navigationSDK.reset([{ name: 'LoginEmail' }]);
    else load();
  };

  // A list that's read again stays meanwhile, and the focus in it.
  const isAwaited = isLoading && devices.length === 0;
  const isLeaving = ({ serialNo }: AccountDevice) =>
    `${serialNo}` === removing || (isLoading && `${serialNo}` === chosen?.serialNo);
  const hasFailed = !isLoading && devices.some(({ serialNo }) => `${serialNo}` === failed);

  const question = {
    headline: text('deviceManagement.alertTitle', [chosen?.name ?? '']),
    subTitle: text('deviceManagement.alertMessage'),
    primaryButtonText: text('settings.sidebar.signout'),
    secondaryButtonText: text('deviceManagement.secondaryButtonText'),
    onPrimaryButtonPress: signDeviceOut,
    onSecondaryButtonPress: close,
  };
  const count = limit
    ? text('deviceManagement.signInDevices', [devices.length, `${limit}`]) || `${devices.length}/${limit} devices`
    : text('deviceManagement.signInDevices', [devices.length]).replace('/{1}', '');

  return (
    <AppBackground isSafeArea={false}>
      <StatusBar barStyle="light-content" translucent backgroundColor="transparent" />
      <DetailsTopBar
        title={text('deviceManagement.manageDevices')}
        titleTextAlign="center"
        showTrailingActions={false}
      />
      <View style={styles.page}>
        <Text typographyToken="body.medium" textColorToken="highlight4" style={styles.count}>
          {isAwaited ? ' ' : count}
        </Text>
        {hasFailed ? (
          <InputErrorBadge errorMessage={text('login.otpDefaultErrorAlternative')} style={styles.failure} />
        ) : null}
        {isAwaited ? (
          <View style={styles.middle}>
            <ActivityIndicator size="large" color={colors.primary} />
          </View>
        ) : (
          <FocusGuide autoFocus style={styles.devices}>
            <FlatList
              data={devices}
              keyExtractor={({ serialNo, deviceId }) => `${serialNo || deviceId}`}
              renderItem={({ item }) => (
                <DeviceRow device={item} isRemoving={isLeaving(item)} onSignOut={chooseDevice} />
              )}
              ItemSeparatorComponent={Separator}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.list, { paddingBottom: insets.bottom }]}
              ListEmptyComponent={
                <View style={styles.middle}>
                  <Text typographyToken="body.medium" textColorToken="highlight4">
                    {text('search.noResults')}
                  </Text>
                </View>
              }
            />
          </FocusGuide>
        )}
      </View>
      {isLarge ? (
        <ConfirmationModal {...question} visible={isAsking} onCancel={close} />
      ) : (
        <BottomSheet {...question} ref={sheet} />
      )}
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  page: { flex: 1, ...getColumn(scale), paddingHorizontal: selectDeviceType({ Small: spacings.msm }, scale(66)) },
  count: { opacity: 0.6, marginVertical: spacings.msm },
  failure: { marginBottom: spacings.xs },
  devices: { flex: 1 },
  list: { flexGrow: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
