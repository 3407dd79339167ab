import type { ReactNode } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { AudioDescTag, CCTag, ContentInfoTag, HeroFrame, RatingTag, useIsWide } from '../../application';
import { Text, themedStyles, useFadeIn, useTheme } from '../../components';
import { TitleWidget } from '../../details';
import { useHeroMeatDataMap } from '../../screens';
import { useContentBadgeMap, useCurrentPlayingDetails } from '../../store';
import { AspectRatio, ContentBadgeContext, ImageType } from '../../types';
import { isEpisode } from '../../utils';

const WIDE_TITLE_HEIGHT = 110;
/** Of the window's width. */
const NARROW_TITLE_PART = 0.8;

interface Props {
  resource: ResourceRecord;
  /** Gives an episode its lettering. */
  series?: ResourceRecord;
  /** Below the texts. */
  children?: ReactNode;
}

/** The picture with the title, and what can be said of a title in one line. */
export function Hero({ resource, series, children }: Props) {
  const { scale } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  const { description } = useHeroMeatDataMap({ resource });
  const episode = useCurrentPlayingDetails({ resource: isEpisode(resource) ? resource : undefined }).result;
  const subtitle = episode || description;
  // The picture has a placeholder, which the page's own has led to.
  const fade = useFadeIn();
  return (
    <HeroFrame
      resource={resource}
      overlayGradientToken="detailsImageOverlayGradient"
      imageType={ImageType.Banner}
      title={
        <Animated.View style={[styles.title, fade]}>
          <TitleWidget
            resource={(isEpisode(resource) && series) || resource}
            imageHeight={isWide ? scale(WIDE_TITLE_HEIGHT) : undefined}
            imageWidth={isWide ? undefined : width * NARROW_TITLE_PART}
            titleImageAspectRatio={AspectRatio._4by1}
            // The one begins at the left side, the other stands in the middle.
            titleImageType={isWide ? ImageType.Title : ImageType.Logo}
            typography="display.xLarge"
            textColor="highlight4"
            noOfLines={3}
          />
          {subtitle ? (
            <Text typographyToken="headline.large" textColorToken="highlight4" textAlign={isWide ? 'left' : 'center'}>
              {subtitle}
            </Text>
          ) : null}
          <Metadata resource={resource} />
        </Animated.View>
      }
    >
      <Animated.View style={[styles.below, fade]}>{children}</Animated.View>
    </HeroFrame>
  );
}

/** A long line breaks between its parts only. */
const keepParts = (line: string) => line.replace(/ (?!•)/g, (space, at) => (line[at - 1] === '•' ? space : '\u00a0'));

function Metadata({ resource }: { resource: ResourceRecord }) {
  const styles = useStyles();
  const isWide = useIsWide();
  const badge = useContentBadgeMap({ resource, context: ContentBadgeContext.Details });
  const line = useHeroMeatDataMap({ resource }).getMetadata();
  return (
    <View style={styles.metadata}>
      {line ? (
        <Text
          typographyToken="title.large"
          textColorToken="text4"
          textTransformStyle="uppercase"
          textAlign={isWide ? 'left' : 'center'}
        >
          {keepParts(line)}
        </Text>
      ) : null}
      <View style={styles.tags}>
        <ContentInfoTag text={badge?.text} style={badge?.style} additionalTextStyles={badge?.additionalTextStyles} />
        <RatingTag rating={resource.rating} advisory={resource.advisory} />
        <CCTag ccEnabled={resource.cc} />
        <AudioDescTag audioDescription={resource.audDesc} />
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => {
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40);
  const align = selectDeviceType<'center' | 'flex-start'>({ Small: 'center' }, 'flex-start');
  return {
    title: { alignItems: align, gap: spacings.xs, paddingHorizontal: side },
    metadata: { alignItems: align, gap: spacings.xs },
    tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: align },
    below: { gap: spacings.md, paddingTop: spacings.md, paddingHorizontal: side },
  };
});
