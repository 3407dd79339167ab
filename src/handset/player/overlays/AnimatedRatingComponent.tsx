/*
 * Shows the age rating and the warning text of the current resource in a band over the picture.
 * The texts come from the player store's resource, while useHandleMetaDataAnimation decides when
 * the band is visible. The band stays mounted throughout and is hidden by its opacity alone; in
 * picture-in-picture its contents are left out.
 */
import { Animated, View } from 'react-native';
import { KsLinearGradients, Text, themedStyles } from '../../../components';
import { usePlayerStore } from '../../../player';
import { getRatingAdvisory, getWarningText, isNewClip } from '../../../utils';
import { useHandleMetaDataAnimation } from './use-handle-meta-data-animation';

/** For whom the film is meant, across the top of its first picture. */
export function AnimatedRatingComponent({ isInPipMode }: { isInPipMode: boolean }) {
  const styles = useStyles();
  // The opacity belongs to the whole band, the vertical scale to the coloured bar alone, which
  // grows from its middle while the band fades in.
  const { animatedStyle, animatedHeight } = useHandleMetaDataAnimation();
  const resource = usePlayerStore((state) => state.resource);
  // Falsy without a resource and for a new clip, so neither gets a rating. The warning below isn't
  // bound to that check and can stand alone.
  const rating = resource && !isNewClip(resource) && getRatingAdvisory(resource.rating, resource.advisory, false);
  const warning = getWarningText(resource);
  return (
    <Animated.View style={[styles.band, animatedStyle]}>
      <KsLinearGradients gradientToken="playerTopControlGradient">
        {!isInPipMode && (
          <View style={styles.row}>
            {(rating || warning) && <Animated.View style={[styles.bar, animatedHeight]} />}
            <View style={styles.texts}>
              {rating ? (
                <Text
                  typographyToken="display.small"
                  textSizeToken="lg"
                  textColorToken="highlight4"
                  textTransformStyle="uppercase"
                  numberOfLines={1}
                >
                  {rating}
                </Text>
              ) : null}
              {warning ? (
                <Text
                  typographyToken="title.xLarge"
                  textColorToken="highlight4"
                  numberOfLines={1}
                  style={styles.warning}
                >
                  {warning}
                </Text>
              ) : null}
            </View>
          </View>
        )}
      </KsLinearGradients>
    </Animated.View>
  );
}

/**
 * Shared by the bar and the row of texts, so that both keep the same height beside each other.
 */
const HEIGHT = 32;

/**
 * The band lies over the player even while transparent, so it lets touches through.
 */
const useStyles = themedStyles(({ colors, selectDeviceType, sizes, spacings }) => ({
  band: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 2, pointerEvents: 'none' },
  row: { flexDirection: 'row', gap: spacings.xxs, paddingTop: spacings.ml, paddingHorizontal: spacings.ml },
  bar: {
    height: HEIGHT,
    width: selectDeviceType({ Medium: sizes.size4 }, sizes.xxxs),
    backgroundColor: colors.primary,
  },
  texts: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.xxs, height: HEIGHT },
  warning: { flexShrink: 1, alignSelf: 'flex-end' },
}));
