import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  AppBackground,
  ColumnScrollView,
  DetailsTopBar,
  openAccountDetailsUpdate,
  SettingsRow,
  TranslucentView,
  useTypedAddress,
} from '../../application';
import { KsSettingsCard, type KsSettingsCardProps, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { device } from '../../platform/device';
import { useEditProfile } from '../../profile';
import { setAllowedCellularDataUsageForPlayback, useAppDispatch, useAppSelector } from '../../store';
import { AppVersion } from './AppVersion';
import { maskEmail } from './mask-email';
import { openNotificationSettings } from './open-notification-settings';

/** What the viewer can set on this device, and the way to the account. */
export function ProfileSettings() {
  const text = useText();
  const styles = useStyles();
  const rowTexts = useRowTexts();
  const accountPage = useTypedAddress('accountDetailsUpdateUrl');
  const { profiles, selectedProfile, userAccount } = useAppSelector(({ user }) => user);
  const { isAccountOwner } = useEditProfile(selectedProfile);
  const email = maskEmail(userAccount?.email);
  const ownerName = profiles.find(({ main }) => main)?.firstName ?? '';

  const openAccountDeletion = () => {
    segmentAnalyticsHelper().onNavigationLinkClickFromRoute(text('settings.wexa.deleteAccount'), 'AccountDeleteMenu');
    navigationSDK.navigate('AccountDeleteMenu');
  };
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('profile.settings')} titleTextAlign="center" showTrailingActions={false} />
      <ColumnScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {device.isTV ? null : <Preferences />}
        <Section title={text('settings.wexa.account')}>
          <SettingsRow
            {...rowTexts}
            title={text('settings.wexa.updateAccountDetails')}
            {...(device.isTV
              ? { subtitle: accountPage, label: email, disabled: true, rightIcon: null }
              : { subtitle: email, onPress: () => void openAccountDetailsUpdate() })}
          />
          <SettingsRow
            {...rowTexts}
            customTitleTypography={{ ...rowTexts.customTitleTypography, textColorToken: 'whiteAlpha80' }}
            title={text('settings.wexa.deleteAccount')}
            {...(isAccountOwner
              ? { onPress: openAccountDeletion }
              : {
                  subtitle: text('settings.wexa.deleteAccountDisabled', { name: ownerName }),
                  disabled: true,
                  rightIcon: null,
                })}
          />
        </Section>
        <Section title={text('deviceManagement.title')}>
          <SettingsRow
            {...rowTexts}
            title={text('deviceManagement.manageDevices')}
            subtitle={text('deviceManagement.viewAllDevices')}
            onPress={() => navigationSDK.navigate('ManageDevices')}
            isLast
          />
        </Section>
        <AppVersion />
      </ColumnScrollView>
    </AppBackground>
  );
}

/** How films come to a device that travels, and what may interrupt its owner. */
function Preferences() {
  const text = useText();
  const styles = useStyles();
  const rowTexts = useRowTexts();
  const dispatch = useAppDispatch();
  const usesMobileData = useAppSelector(({ persistUtils }) => persistUtils.allowedCellularDataUsageForPlayback);
  return (
    <Section title={text('settings.wexa.preferences')}>
      <View style={styles.toggle}>
        <KsSettingsCard
          styleKey="settingsCard2"
          {...rowTexts}
          customSubtitleTypography={TOGGLE_SUBTITLE}
          title={text('settings.wexa.enableMobileData')}
          toggle={usesMobileData ?? true}
          onToggle={(isAllowed) => dispatch(setAllowedCellularDataUsageForPlayback(isAllowed))}
        />
      </View>
      <TranslucentView height={1} />
      <SettingsRow
        {...rowTexts}
        title={text('settings.wexa.enablePushNotifications')}
        subtitle={text('settings.wexa.enablePushNotificationsDescription')}
        onPress={() => void openNotificationSettings()}
      />
    </Section>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.title}>
        <Text typographyToken="display.xSmall" textColorToken="highlight4">
          {title}
        </Text>
      </View>
      <TranslucentView height={1} />
      {children}
    </View>
  );
}

const TOGGLE_SUBTITLE = { typographyToken: 'body.medium', textSizeToken: 'xs' } as const;

function useRowTexts() {
  const { selectDeviceType } = useTheme();
  return {
    customTitleTypography: {
      typographyToken: 'headline.xSmall',
      textSizeToken: selectDeviceType({ Small: 'sm' }, 'xs'),
      textColorToken: 'highlight4',
    },
    customSubtitleTypography: {
      typographyToken: 'body.medium',
      textSizeToken: selectDeviceType({ Small: 'xs' }, 'xxxs'),
    },
  } satisfies KsSettingsCardProps;
}

const useStyles = themedStyles(({ scale, selectDeviceType, sizes }) => ({
  page: {
    gap: scale(32),
    paddingHorizontal: selectDeviceType({ Small: sizes.xs }, scale(66)),
    paddingBottom: scale(32),
  },
  title: { height: scale(72), justifyContent: 'center' },
  toggle: { height: scale(72), justifyContent: 'center' },
}));
