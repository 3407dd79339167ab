import { useWindowDimensions, View } from 'react-native';
import { getAiringImageUrl } from '../../../application';
import { KsImage, KsResourceImage, themedStyles, useTheme } from '../../../components';
import { ImageType, type ResourceRecord } from '../../../types';
import { getHeightLimit, useUtils } from '../../../utils';

/** In a sheet that doesn't span the screen. */
export const PICTURE_WIDTH = 508;
const LOGO_WIDTH = 40;

/** The programme's picture with its channel's logo, or the picture of the channel. */
export function ProgramImage({ resource }: { resource?: ResourceRecord }) {
  const { radius, scale, selectDeviceType, spacings } = useTheme();
  const styles = useStyles();
  const window = useWindowDimensions();
  const { imageURIPath } = useUtils();
  if (!resource) return null;
  const width = selectDeviceType({ Small: window.width - 2 * (spacings.ml ?? 0) }, scale(PICTURE_WIDTH));
  const { isProgramImage, url } = getAiringImageUrl(resource, imageURIPath, width);
  const { channelId, channelInfo, id, updatedTime } = resource;
  const ownerId = channelId || channelInfo?.id || id;
  const fallback = imageURIPath(ownerId, '16x9', width, undefined, undefined, undefined, updatedTime);
  return (
    <View style={styles.frame}>
      <View style={[styles.picture, { maxHeight: getHeightLimit(window.height, 'sheet') }]}>
        <KsImage
          source={url || fallback}
          fallbackSource={fallback}
          aspectRatio={16 / 9}
          width={width}
          style={{ borderRadius: radius.xxs }}
          showPlaceholder
          resizeMode="contain"
        />
        {isProgramImage && channelId && (
          <View style={styles.logo}>
            <KsResourceImage
              id={channelId}
              imageAspectRatio="1x1"
              resourceWidth={scale(LOGO_WIDTH)}
              imageType={ImageType.Logo}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  frame: { alignItems: 'center' },
  picture: { justifyContent: 'center', overflow: 'hidden' },
  logo: { position: 'absolute', right: spacings.msm, bottom: spacings.msm, overflow: 'hidden' },
}));
