import { useMemo } from 'react';
import { View } from 'react-native';
import { Spinner } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { type AvatarItem, KsProfileList, type KsProfileListProps } from '../../profile';
import { useAppSelector } from '../../store';
import type { ProfileRecord } from '../../types';
import { sortProfilesByCreatedAt } from '../../utils';
import { getProfileListConfig, MAX_PROFILES } from './profile-list-config';

/** About as high as a row of profiles. */
const PLACEHOLDER_HEIGHT = 160;

interface Props
  extends Pick<
    KsProfileListProps,
    | 'profileVariant'
    | 'hasTVPreferredFocus'
    | 'customAddProfileStyleConfiguration'
    | 'handleProfilePress'
    | 'handleCreateNewProfilePress'
  > {
  isUltraCompact?: boolean;
  /** The profiles are on their way. */
  isAwaited: boolean;
  /** The address of a profile's picture. */
  getPicture: (profile: ProfileRecord) => string | undefined;
}

/** The account's profiles, the oldest first, with the way to one more while there's room. */
export function AccountProfileList({ isUltraCompact, isAwaited, getPicture, ...list }: Props) {
  const text = useText();
  const theme = useTheme();
  const profiles = useAppSelector(({ user }) => user.profiles);
  const sorted = useMemo(() => sortProfilesByCreatedAt(profiles), [profiles]);
  // Profiles without a picture get one as soon as there are some to choose from.
  useAppSelector(({ profileAvatars }) => profileAvatars.config);
  const buildPicture = (profile: ProfileRecord | AvatarItem) => {
    const uri = getPicture(profile as ProfileRecord);
    return uri ? { uri } : undefined;
  };
  if (isAwaited) {
    return (
      <View style={{ height: theme.scale(PLACEHOLDER_HEIGHT) }}>
        <Spinner />
      </View>
    );
  }
  return (
    <KsProfileList
      {...getProfileListConfig(theme, profiles.length, isUltraCompact)}
      data={sorted}
      buildProfilePicture={buildPicture}
      handleNewProfile={profiles.length < MAX_PROFILES}
      addProfileString={text('profile.avatarSelection.addProfile')}
      addIconName="ic_plus_alt"
      addIconSize={50}
      addProfileVariant="profileAvatarStyle3"
      {...list}
    />
  );
}
