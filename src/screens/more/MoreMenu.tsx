import { View } from 'react-native';
import { getPageSide, SettingsRow } from '../../application';
import { themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';

const ITEMS = [
  { profileKey: 'manageProfiles', leftIcon: 'editFocus', route: 'ManageProfiles' },
  { profileKey: 'settings', leftIcon: 'settings', route: 'Settings' },
  { profileKey: 'help', leftIcon: 'ic_help', route: 'Help' },
  { profileKey: 'logOut', leftIcon: 'ic_logout', route: 'Logout' },
] as const;

/** Leads to everything about the account. */
export function MoreMenu() {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const lineHeight = scale(selectDeviceType({ Small: 22, Medium: 28, Large: 34 }, 28));
  return (
    <View style={useStyles().menu}>
      {ITEMS.map(({ profileKey, leftIcon, route }) => {
        const title = text(`profile.${profileKey}`);
        return (
          <SettingsRow
            key={profileKey}
            title={title}
            customTitleTypography={{ lineHeight }}
            leftIcon={leftIcon}
            leftIconSize={selectDeviceType({ Small: 'xs' }, 'xxs')}
            onPress={() => {
              segmentAnalyticsHelper().onNavigationLinkClickFromRoute(title, route);
              navigationSDK.navigate(route);
            }}
          />
        );
      })}
    </View>
  );
}

const useStyles = themedStyles((theme) => ({
  menu: {
    paddingLeft: theme.selectDeviceType({ Small: theme.spacings.msm }, theme.spacings.space40),
    paddingRight: getPageSide(theme),
  },
}));
