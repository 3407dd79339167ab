import { AppBackground, ColumnScrollView, DetailsTopBar, SettingsRow } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { useAppSelector } from '../../store';
import { AppVersion } from './AppVersion';

/** What can be read, and the launch configuration's name for the page. */
const PAGES = [
  ['help.faq', 'helpCenterURL'],
  ['help.wexa.houseRules', 'houseRulesUrl'],
  ['help.wexa.privacyPolicy', 'privacyPolicyURL'],
] as const;

export function Help() {
  const text = useText();
  const { scale, selectDeviceType, sizes, spacings } = useTheme();
  const addresses = useAppSelector(({ appConfig }) => appConfig.configs);
  const isPhone = selectDeviceType({ Small: true }, false);
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('help.title')} titleTextAlign="center" showTrailingActions={false} />
      <ColumnScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingHorizontal: isPhone ? sizes.msm : scale(66),
          paddingTop: isPhone ? spacings.sm : spacings.xl,
        }}
      >
        {PAGES.map(([path, key]) => (
          <SettingsRow
            key={key}
            title={text(path)}
            customTitleTypography={{
              typographyToken: 'headline.xSmall',
              textSizeToken: isPhone ? 'msm' : 'xs',
              lineHeight: sizes.md,
            }}
            onPress={() =>
              navigationSDK.navigate('WebView', { title: text(path), url: addresses?.[key] as string | undefined })
            }
          />
        ))}
        <AppVersion style={{ marginTop: scale(isPhone ? 80 : 100) }} />
      </ColumnScrollView>
    </AppBackground>
  );
}
