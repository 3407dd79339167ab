import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { getCurrentEdition } from '../../app-init';
import { useWebsite } from '../../application';
import { KsIcon, Text, themedStyles, useIsScreenCurrent, useTheme } from '../../components';
import { DetailsSDKInstance, type HandsetAction, useFavorite, useShare } from '../../details';
import { useText } from '../../localization';
import { useAppSelector } from '../../store';
import { hasAccount } from '../../utils';

const ICON_SIZE = 24;

interface ActionProps {
  label: string;
  iconName: string;
  onPress: () => void;
  isChosen?: boolean;
}

function Action({ label, iconName, onPress, isChosen }: ActionProps) {
  const { scale } = useTheme();
  const styles = useStyles();
  return (
    <Pressable role="button" aria-label={label} aria-pressed={isChosen} onPress={onPress} style={styles.action}>
      <KsIcon iconName={iconName} color="highlight4" size={scale(ICON_SIZE)} />
      <Text typographyToken="label.small" textColorToken="highlight4" numberOfLines={1}>
        {label}
      </Text>
    </Pressable>
  );
}

interface Props {
  resource: ResourceRecord;
  /** The trailer itself, or the title that knows which it is. */
  trailer?: ResourceRecord;
}

/** What else can be done with a title: keep it, tell others, see its trailer. */
export function Actions({ resource, trailer }: Props) {
  const text = useText();
  const styles = useStyles();
  const [offered] = useState(() => getCurrentEdition().getHandsetActions());
  const isSignedIn = useAppSelector(({ user }) => hasAccount(user.userType));
  const profileId = useAppSelector(({ user }) => user.selectedProfile?.contactID);
  const website = useWebsite();
  // The list may have changed on a page above this one.
  const isCurrent = useIsScreenCurrent();
  const { onPress: toggle, favStatus } = useFavorite(resource.id, isSignedIn && isCurrent, resource, profileId);
  const { share } = useShare({ title: text('details.referal.shareVia'), message: resource.getTitle() });
  // What leads nowhere isn't there.
  const actions: Record<HandsetAction, ActionProps | '' | false | undefined> = {
    'add-to-watchlist': isSignedIn && {
      label: text('details.myList'),
      iconName: favStatus ? 'ic_tick' : 'ic_plus',
      isChosen: favStatus,
      onPress: toggle,
    },
    share: website && { label: text('details.share'), iconName: 'share', onPress: () => share(website, resource) },
    'watch-trailer': trailer && {
      label: text('details.trailer'),
      iconName: 'trailer',
      onPress: () => DetailsSDKInstance.getPlayerController()?.onPlayTrailer(trailer),
    },
  };
  return (
    <View style={styles.actions}>
      {offered.map((name) => {
        const action = actions[name];
        return action && <Action key={name} {...action} />;
      })}
    </View>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  actions: {
    flexDirection: 'row',
    justifyContent: selectDeviceType<'center' | 'flex-start'>({ Small: 'center' }, 'flex-start'),
    gap: selectDeviceType({ Small: spacings.xs }, spacings.xl),
  },
  action: {
    alignItems: 'center',
    minWidth: selectDeviceType<number | undefined>({ Small: scale(88) }, undefined),
    gap: spacings.xxs,
    paddingVertical: spacings.xxs,
  },
}));
