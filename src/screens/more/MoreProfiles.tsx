import { useMemo } from 'react';
import { memoByTheme, type TextProps, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { KsProfileList, type KsProfileListProps, useProfileImageBuilder } from '../../profile';
import { useAppSelector } from '../../store';
import type { ProfileRecord } from '../../types';
import { sortProfilesByCreatedAt } from '../../utils';
import { MAX_PROFILES } from '../profiles/profile-list-config';

const PICTURE_SIZE = 62;

interface Props {
  canAdd: boolean;
  onPressProfile: KsProfileListProps['handleProfilePress'];
  onPressAdd: () => void;
}

/** The account's profiles in a row, the oldest first. */
export function MoreProfiles({ canAdd, onPressProfile, onPressAdd }: Props) {
  const text = useText();
  const theme = useTheme();
  const { scale, selectDeviceType, spacings } = theme;
  const profiles = useAppSelector(({ user }) => user.profiles);
  const sorted = useMemo(() => sortProfilesByCreatedAt(profiles), [profiles]);
  const { buildProfilePictureSync } = useProfileImageBuilder();
  useAppSelector(({ profileAvatars }) => profileAvatars.config); // the pictures may come later than the profiles
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40) ?? 0;
  const { titles, addStyle } = getLooks(theme);
  return (
    <KsProfileList
      data={sorted}
      buildProfilePicture={(profile) => buildProfilePictureSync(profile as ProfileRecord)}
      profileVariant="profileAvatarStyle2"
      avatarSize={PICTURE_SIZE}
      columnSpacing={scale(selectDeviceType({ Small: 10 }, 40))}
      listHorizontalPaddingOffset={[side, side]}
      // On a television the ring is the focus. Elsewhere it marks who watches.
      focusCurrentProfile={!device.isTV}
      hasTVPreferredFocus
      titleCustomTypography={titles}
      handleProfilePress={onPressProfile}
      handleNewProfile={canAdd && profiles.length < MAX_PROFILES}
      renderAddProfileInsideList
      addProfileVariant="profileAvatarStyle3"
      addProfileString={text('profile.avatarSelection.addProfile')}
      addIconName="ic_plus_alt"
      addIconSize={30}
      customAddProfileStyleConfiguration={addStyle}
      handleCreateNewProfilePress={onPressAdd}
    />
  );
}

const getLooks = memoByTheme(({ selectDeviceType }) => {
  const titles = {
    typographyToken: 'title.xLarge',
    textColorToken: 'whiteAlpha80',
    focusedTextColor: 'highlight4',
    textSizeToken: selectDeviceType<'xs' | 'xxs'>({ Small: 'xs' }, 'xxs'),
    numberOfLines: 1,
  } as const satisfies TextProps;
  return {
    titles,
    addStyle: {
      titleStyle: titles,
      avatarBorderFocusColor: device.isTV ? undefined : ('whiteAlpha40' as const),
      ...(!device.isTV && selectDeviceType<object>({ Small: {} }, { gap: 'xs' })),
    },
  };
});
