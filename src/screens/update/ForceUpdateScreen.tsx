import { useCallback } from 'react';
import { Alert, BackHandler, StatusBar, View } from 'react-native';
import {
  AppBackground,
  AppBar,
  ColumnScrollView,
  getLandingRoute,
  PageTitle,
  SECONDARY_BUTTON,
} from '../../application';
import { KsButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { type UpdateRequest, useAppUpdate } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { device } from '../../platform/device';
import { exitApplication } from '../../platform/exit';
import { hideSplash, store, useAppDispatch, useAppSelector } from '../../store';
import { CloudUpdate } from './CloudUpdate';

/** Offers the newest version. One that must be had leaves no other way on. */
export function ForceUpdateScreen() {
  const dispatch = useAppDispatch();
  const text = useText();
  const { colors, scale } = useTheme();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const { startUpdate, isAvailable } = useAppUpdate();
  const isForced = useAppSelector(({ appConfig }) => Boolean(appConfig.configs?.forceUpgrade));

  const decline = useCallback(() => {
    if (isForced) {
      exitApplication?.();
      return;
    }
    const { systemMessages, user } = store.getState();
    // The service's message may leave no way on.
    navigationSDK.reset([
      { name: systemMessages.showSystemMessage ? 'SystemMessage' : getLandingRoute(user.userType) },
    ]);
  }, [isForced]);
  useFocusEffect(
    useCallback(() => {
      dispatch(hideSplash());
      if (device.system !== 'android') return;
      const backPresses = BackHandler.addEventListener('hardwareBackPress', () => {
        decline();
        return true;
      });
      return () => backPresses.remove();
    }, [dispatch, decline]),
  );

  const getRequest = (): UpdateRequest => {
    if (device.system !== 'ios' || isAvailable) return { updateType: isForced ? 'immediate' : 'flexible' };
    const optionalMessage = isForced ? '' : text('forceUpdate.message_optional');
    return {
      appStoreUrl: buildValues.get(ConfigKeys.APP_STORE_URL) ?? '',
      title: text('forceUpdate.title'),
      message: optionalMessage || text('forceUpdate.message_force'),
      buttonUpgradeText: text('forceUpdate.updateApp'),
      buttonCancelText: isForced ? undefined : text('common.cancel'),
    };
  };
  const update = async () => {
    if (device.system === 'android' && !isAvailable) {
      const title = text('forceUpdate.title') || 'Update';
      Alert.alert(title, 'Update service is not available. Please update from the Play Store.');
      return;
    }
    try {
      await startUpdate(getRequest());
    } catch {
      Alert.alert(text('forceUpdate.update_failed'), text('forceUpdate.message_failed'));
    }
  };

  return (
    <AppBackground
      variant="image"
      drawing="storefront_background"
      isSafeArea={false}
      style={{ paddingTop: insets.top }}
    >
      <StatusBar barStyle="light-content" backgroundColor={colors.background} />
      <AppBar canGoBackOverride={false} />
      <ColumnScrollView contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <CloudUpdate width={scale(70)} height={scale(68)} />
          <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {text(device.isTV ? 'forceUpdate.appUpdateIsRequiredTv' : 'forceUpdate.appUpdateIsRequired')}
          </PageTitle>
          <Text typographyToken="body.medium" textColorToken="highlight4" textAlign="center">
            {text(device.isTV ? 'forceUpdate.appVersionMessageTv' : 'forceUpdate.appVersionMessage')}
          </Text>
        </View>
        <KsButton
          styleKey="primary"
          radiusToken="md"
          textTransformStyle="uppercase"
          text={text('forceUpdate.updateApp')}
          onPress={update}
        />
        {isForced && !exitApplication ? null : (
          <KsButton
            styleKey={SECONDARY_BUTTON}
            radiusToken="md"
            textSizeToken="sm"
            textTransformStyle="uppercase"
            text={text(isForced ? 'forceUpdate.exitApp' : 'common.cancel')}
            onPress={decline}
          />
        )}
      </ColumnScrollView>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => {
  const column = { width: '60%', alignSelf: 'center', paddingTop: scale(45) } as const;
  return {
    content: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacings.msm,
      padding: spacings.md,
      ...selectDeviceType<object>({ Medium: column, Large: column }, {}),
    },
    message: { alignItems: 'center', gap: scale(24), paddingBottom: spacings.md },
  };
});
