import { TouchableOpacity, View } from 'react-native';
import { KsIcon, KsResourceImage, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { usePlayerStore, usePostPlayHelper } from '../../player';
import { ImageType } from '../../types';

/** Opens the list of the news that follow. */
export function NewsPlayListButton() {
  const text = useText();
  const { currentPlayList } = usePostPlayHelper();
  const toggleSidePanelVisibility = usePlayerStore((state) => state.toggleSidePanelVisibility);
  const { scale, selectDeviceType } = useTheme();
  const width = scale(selectDeviceType({ Small: 52 }, 100));
  const styles = useStyles(width);
  if (!currentPlayList?.length) return null;
  return (
    <TouchableOpacity role="button" style={styles.row} onPress={() => toggleSidePanelVisibility(true)}>
      <Text typographyToken="label.xSmall" textColorToken="text1">
        {text('player.watchMore')}
      </Text>
      <View>
        <View style={styles.icon}>
          <KsIcon iconName="ic_playlist" size={width * 0.95} color="highlight4" />
        </View>
        <View style={styles.picture}>
          <KsResourceImage
            id={currentPlayList[0].id ?? ''}
            imageType={ImageType.Poster}
            imageAspectRatio="16x9"
            resourceWidth={width}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const useStyles = themedStyles(({ borders, colors, radius, spacings }, width: number) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
  icon: { position: 'absolute', top: -0.15 * width, left: 0, right: 0, alignItems: 'center' },
  picture: {
    borderRadius: radius.xs,
    borderWidth: borders?.xxs,
    borderColor: colors.highlight4,
    backgroundColor: colors.newsPlayListBackground,
    overflow: 'hidden',
  },
}));
