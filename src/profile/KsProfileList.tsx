import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KsIcon, KsProfileAvatar, type KsProfileAvatarProps } from '../components';
import { useText } from '../localization';
import { device } from '../platform/device';
import { FocusGuide } from '../platform/focus';
import { useAppSelector } from '../store';
import type { ProfileRecord } from '../types';
import { useDimensions } from '../utils';
import { ProfileGrid, type ProfileGridProps } from './ProfileGrid';
import { ProfileSDKInstance } from './profile-sdk';
import { useProfileStore } from './profile-store';
import { usePressGuard } from './use-press-guard';

/** A picture that a profile can choose. */
export interface AvatarItem {
  id: string;
  uri: string;
  picUrl?: string;
}
type Picture = { uri: string } | undefined;

type TileProps = Pick<KsProfileAvatarProps, 'isFocusable' | 'titleCustomTypography' | 'customStyleConfiguration'>;

interface AddProfileProps {
  /** Offers the tile for a new profile. */
  handleNewProfile?: boolean;
  /** As the last tile of the grid, not below it. */
  renderAddProfileInsideList?: boolean;
  centerAddProfileFooter?: boolean;
  addProfileString?: string;
  addIconName?: string;
  addIconSize?: number;
  addProfileVariant?: string;
  customAddProfileStyleConfiguration?: KsProfileAvatarProps['customStyleConfiguration'];
  handleCreateNewProfilePress?: () => void;
}

export interface KsProfileListProps extends ProfileGridProps, AddProfileProps, TileProps {
  data: readonly ProfileRecord[] | readonly AvatarItem[];
  /** The style key of the tiles. */
  profileVariant?: string;
  /** Of the design; the list scales it. */
  avatarSize?: number;
  /** Makes the tiles as large as the columns allow. */
  autoWidth?: boolean;
  buildProfilePicture?: (item: ProfileRecord | AvatarItem) => Picture;
  /** The list makes the pressed profile the one that watches, before it reports the press. */
  handleProfileSelection?: boolean;
  handleProfilePress?: (profile: ProfileRecord) => void | Promise<void>;
  handleAvatarPress?: (avatar: AvatarItem) => void;
  /** The first profile takes a television's focus when the list shows. */
  hasTVPreferredFocus?: boolean;
  /** Marks the profile that watches. */
  focusCurrentProfile?: boolean;
  /** Marks the picture with this address, or the one that the profile form holds. */
  focusCurrentAvatar?: boolean;
  currentProfileUrl?: string;
}

const isProfile = (item: ProfileRecord | AvatarItem): item is ProfileRecord =>
  'firstName' in item || 'nickName' in item || 'contactID' in item;

const getOwnPicture = (item: ProfileRecord | AvatarItem): Picture => {
  const uri = item.picUrl || (isProfile(item) ? undefined : item.uri);
  return uri ? { uri } : undefined;
};

/** The profiles of the account, or the pictures that they can choose from. */
export function KsProfileList({
  data,
  profileVariant,
  avatarSize = 110,
  autoWidth = false,
  buildProfilePicture = getOwnPicture,
  handleProfileSelection = false,
  handleProfilePress,
  handleAvatarPress,
  hasTVPreferredFocus = false,
  focusCurrentProfile = false,
  focusCurrentAvatar = false,
  currentProfileUrl,
  isFocusable,
  titleCustomTypography,
  customStyleConfiguration,
  handleNewProfile = false,
  renderAddProfileInsideList = false,
  centerAddProfileFooter = false,
  addProfileString,
  addIconName = 'ic_plus_alt',
  addIconSize = 50,
  addProfileVariant,
  customAddProfileStyleConfiguration,
  handleCreateNewProfilePress,
  ...grid
}: KsProfileListProps) {
  const text = useText();
  const { scale } = useDimensions();
  const [width, setWidth] = useState(0);
  const watchingId = useAppSelector(({ user }) => user.selectedProfile?.contactID);
  const formAvatarId = useProfileStore((state) => state.currentAvatarID);
  const isProfilePressAccepted = usePressGuard();
  const isAvatarPressAccepted = usePressGuard();
  const isAddPressAccepted = usePressGuard();

  const { columns = 1, columnSpacing = 0, listHorizontalPaddingOffset: [left = 0, right = 0] = [] } = grid;
  const columnWidth = (width - left - right - (columns - 1) * columnSpacing) / columns;
  const size = autoWidth && columnWidth > 0 ? columnWidth : scale(avatarSize);
  const tile = {
    styleKey: profileVariant,
    avatarSize: size,
    isFocusable,
    titleCustomTypography,
    customStyleConfiguration,
  };

  const pressProfile = async (profile: ProfileRecord) => {
    if (!isProfilePressAccepted()) return;
    try {
      if (handleProfileSelection) await ProfileSDKInstance.setCurrentAppProfile(profile);
    } catch {
      return; // still the former viewer's turn
    }
    await handleProfilePress?.(profile);
  };
  const pressAdd = () => {
    if (!isAddPressAccepted()) return;
    useProfileStore.getState().clearCurrentProfile();
    handleCreateNewProfilePress?.();
  };

  const tiles = data.map((item, index) => {
    if (isProfile(item)) {
      return (
        <KsProfileAvatar
          key={item.contactID}
          {...tile}
          avatar={buildProfilePicture(item)}
          title={item.firstName || item.nickName}
          isFocused={focusCurrentProfile ? item.contactID === watchingId : undefined}
          hasPreferencedFocus={device.isTV && hasTVPreferredFocus && index === 0}
          onPress={() => void pressProfile(item)}
        />
      );
    }
    const isCurrent = item.uri === currentProfileUrl || item.id === formAvatarId;
    return (
      <KsProfileAvatar
        key={item.id}
        {...tile}
        accessibilityLabel={text('names.picture', [index + 1])}
        avatar={buildProfilePicture(item)}
        isFocused={focusCurrentAvatar && isCurrent ? true : undefined}
        onPress={() => isAvatarPressAccepted() && handleAvatarPress?.(item)}
      />
    );
  });
  const addTile = handleNewProfile && (
    <KsProfileAvatar
      key="add-profile"
      styleKey={addProfileVariant}
      avatarSize={size}
      isFocusable={isFocusable}
      icon={<KsIcon iconName={addIconName} size={scale(addIconSize)} color="highlight4" />}
      title={addProfileString}
      customStyleConfiguration={customAddProfileStyleConfiguration}
      onPress={pressAdd}
    />
  );
  const isAddTileInside = addTile && renderAddProfileInsideList;

  return (
    <FocusGuide
      autoFocus
      style={grid.scrollEnabled && styles.filling}
      onLayout={autoWidth ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
    >
      <ProfileGrid {...grid}>{isAddTileInside ? [...tiles, addTile] : tiles}</ProfileGrid>
      {addTile && !isAddTileInside && (
        <View style={[{ marginTop: grid.itemSpacing }, centerAddProfileFooter && styles.centered]}>{addTile}</View>
      )}
    </FocusGuide>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 }, centered: { alignItems: 'center' } });
