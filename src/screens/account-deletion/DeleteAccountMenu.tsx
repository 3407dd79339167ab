import { useCallback, useState } from 'react';
import {
  AppBackground,
  ColumnScrollView,
  DetailsTopBar,
  getPageSide,
  SettingsRow,
  updateMarketingEmailSubscription,
  useTypedAddress,
} from '../../application';
import type { KsSettingsCardProps } from '../../components';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { useDeviceText } from '../../overrides';
import { device } from '../../platform/device';
import { ProfileSDKInstance } from '../../profile';
import { store } from '../../store';

const getsEmails = () => !!store.getState().user.profiles.find(({ main }) => main)?.alertNotificationEmail;

/** What a viewer who wants to leave may want instead. */
export function DeleteAccountMenu() {
  const text = useText();
  const { processText } = useDeviceText();
  const theme = useTheme();
  const { scale, selectDeviceType, spacings } = theme;
  const isPhone = selectDeviceType({ Small: true }, false);
  const emailsPage = useTypedAddress('updateMarketingEmailSubscriptionLink');
  // The choice stays as it was offered, whatever the profiles say meanwhile.
  const [isSubscribed] = useState(getsEmails);
  useFocusEffect(
    useCallback(() => {
      ProfileSDKInstance.getProfiles().catch(() => undefined);
    }, []),
  );

  const cards: KsSettingsCardProps[] = [
    {
      title: text('deleteAccount.wexa.deleteProfileInstead'),
      label: text('profile.manageProfiles'),
      onPress: () => navigationSDK.navigate('ManageProfiles'),
    },
    {
      title: text(`deleteAccount.wexa.${isSubscribed ? 'unsubscribeInstead' : 'subscribeInstead'}`),
      ...(device.isTV
        ? { subtitle: emailsPage, disabled: true, rightIcon: null }
        : {
            label: text(`deleteAccount.wexa.${isSubscribed ? 'unsubscribe' : 'subscribe'}`),
            onPress: () => void updateMarketingEmailSubscription(),
          }),
    },
    {
      title: text('deleteAccount.proceedDeleteAccount'),
      onPress: () => navigationSDK.navigate('AccountDelete'),
    },
  ];
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('deleteAccount.title')} titleTextAlign="center" showTrailingActions={false} />
      <ColumnScrollView
        contentContainerStyle={{ paddingTop: scale(24), paddingHorizontal: isPhone ? spacings.xs : getPageSide(theme) }}
      >
        {cards.map((card, index) => (
          <SettingsRow
            key={card.title}
            {...card}
            title={processText(card.title)}
            customTitleTypography={{
              typographyToken: 'headline.xSmall',
              textSizeToken: isPhone ? 'sm' : 'xs',
              textColorToken: index === cards.length - 1 ? 'whiteAlpha80' : 'highlight4',
            }}
            customLabelTypography={{ typographyToken: 'title.xLarge', textSizeToken: isPhone ? 'xs' : 'xxxs' }}
          />
        ))}
      </ColumnScrollView>
    </AppBackground>
  );
}
