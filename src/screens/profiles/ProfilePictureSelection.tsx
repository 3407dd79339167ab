import { View } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar } from '../../application';
import { useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { type AvatarItem, KsProfileList } from '../../profile';
import { useAppSelector } from '../../store';
import type { ProfileRecord } from '../../types';

const AVATAR_SIZE = 116;

const pictureOf = (item: ProfileRecord | AvatarItem) => {
  const uri = item.picUrl || ('uri' in item ? item.uri : undefined);
  return uri ? { uri: String(uri) } : undefined;
};

/** Offers the pictures that a profile can have. The screen below gets the chosen one. */
export function ProfilePictureSelection({ route, navigation }: ScreenProps<'ProfilePicture'>) {
  const { selectedAvatarUrl, onProfilePictureSelected } = route.params ?? {};
  const text = useText();
  const { scale, selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const icons = useAppSelector(({ profileAvatars }) => profileAvatars.config?.icons);
  const { lg = 0, msm = 0, xxs = 0, xxxxs = 0 } = spacings;
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={text('profile.profilePicture')} titleTextAlign="center" showTrailingActions={false} />
      <View style={{ height: scale(selectDeviceType({ Small: 48 }, 50)) }} />
      <KsProfileList
        data={(icons ?? []).map(({ id, src }) => ({ id: String(id), uri: src }))}
        profileVariant="profileAvatarStyle2"
        avatarSize={AVATAR_SIZE}
        autoWidth={false}
        columns={selectDeviceType({ Medium: 4, Large: 4 }, 3)}
        itemSpacing={selectDeviceType({ Medium: xxxxs }, xxs)}
        columnSpacing={selectDeviceType({ Medium: xxxxs, Large: xxxxs }, xxs)}
        listHorizontalPaddingOffset={[msm, msm]}
        contentContainerStyle={{ paddingBottom: insets.bottom + lg }}
        centerContent
        centerGrid
        scrollEnabled
        focusCurrentAvatar
        currentProfileUrl={selectedAvatarUrl}
        buildProfilePicture={pictureOf}
        handleAvatarPress={({ uri }) => {
          navigation.goBack();
          onProfilePictureSelected?.(uri);
        }}
      />
    </AppBackground>
  );
}
