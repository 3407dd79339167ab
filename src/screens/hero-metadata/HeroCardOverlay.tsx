/*
 * Stacks the texts of a hero card over the lower part of its picture. A record with a 4:1 logo
 * shows that instead of its title; any other title goes to AutoTextSize, which picks the size by
 * measuring. The metadata and description come from the hook that the tablet hero uses too, and
 * the entitlement decides whether a premium competition shows its sales message or the note of
 * access.
 */
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { useResourceEntitled } from '../../application';
import { KsImage, KsLinearGradients, KsTag, Text, themedStyles, useTheme } from '../../components';
import { useContentBadgeMap } from '../../store';
import { AspectRatio, ImageType, ResourceType } from '../../types';
import { isAspectRatioSupportedByImageType, useUtils } from '../../utils';
import { AccessNote } from './AccessNote';
import { AutoTextSize } from './AutoTextSize';
import { useHeroMeatDataMap } from './use-hero-metadata';

/** The part of the card that the texts take. */
const HEIGHT_PERCENT_FRACTION = 0.475;
const LOGO_HEIGHT = 76;
/**
 * This ratio, the '4x1' in the image path and the 4:1 check before Logo is drawn mean the same and
 * must change together.
 */
const LOGO_RATIO = 4;
/** For editions whose cards name none. */
const BIG_TITLE = { typographyToken: 'display.large' } as const;
const SMALL_TITLE = { typographyToken: 'display.small' } as const;

function Logo({ resource: { id, updatedTime } }: { resource: ResourceRecord }) {
  const { imageURIPath } = useUtils();
  const height = useTheme().scale(LOGO_HEIGHT);
  return (
    <KsImage
      source={imageURIPath(id, '4x1', null, ImageType.Logo, null, height, updatedTime)}
      height={height}
      aspectRatio={LOGO_RATIO}
      resizeMode="contain"
      priority="high"
      style={{ alignSelf: 'center' }}
    />
  );
}

/** The texts over the picture of a hero card. */
export function HeroCardOverlay({ resource }: { resource: ResourceRecord }) {
  const { atoms, molecules } = useTheme();
  const styles = useStyles();
  // The tag needs both a badge text and a heroTagStyle in the theme; if either is missing, the
  // card has no tag.
  const badge = useContentBadgeMap({ resource });
  const { isPremium, isEntitled } = useResourceEntitled(resource);
  // The title is also the key of AutoTextSize: a card that is given a record with another title
  // mounts it anew, and measuring starts again in large letters.
  const { getMetadata, getTitle, description } = useHeroMeatDataMap({ resource });
  const metadata = getMetadata();
  const look = molecules.cardOverlay?.heroCardOverlayTemplate;
  const isSold = isPremium && resource.contentType === ResourceType.Competition;
  // Without a list, or with an empty one, the message is undefined and nothing is drawn.
  const [message] = resource.getCustomMsgForHero() ?? [];
  return (
    <View style={styles.overlay}>
      {badge?.text && atoms.tags?.heroTagStyle ? (
        <KsTag styleKey="heroTagStyle" {...badge} additionalTextStyles={badge.additionalTextStyles} />
      ) : null}
      <KsLinearGradients gradientToken="heroCardOverlayGradient" style={styles.texts}>
        {isAspectRatioSupportedByImageType(resource, ImageType.Logo, AspectRatio._4by1) ? (
          <Logo resource={resource} />
        ) : (
          <AutoTextSize
            key={getTitle()}
            text={getTitle()}
            bigTextStyle={look?.bigTitleTextStyle ?? BIG_TITLE}
            smallTextStyle={look?.smallTitleTextStyle ?? SMALL_TITLE}
          />
        )}
        {metadata && (
          <Text typographyToken="title.large" textTransformStyle="uppercase" numberOfLines={1} style={styles.metadata}>
            {metadata}
          </Text>
        )}
        {isSold && !isEntitled && message ? (
          <Text typographyToken="title.small" textColorToken="yellowVar2" textAlign="center">
            {message}
          </Text>
        ) : null}
        {isSold && isEntitled && <AccessNote typographyToken="headline.medium" />}
        {description && (
          <Text typographyToken="title.xLarge" textAlign="center" numberOfLines={1}>
            {description}
          </Text>
        )}
      </KsLinearGradients>
    </View>
  );
}

/**
 * The texts sit at the bottom of the card's lower 47.5%, 0.475 × 100, which is also the height of
 * the gradient.
 */
const useStyles = themedStyles(({ spacings }) => ({
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'flex-end' },
  texts: {
    height: `${HEIGHT_PERCENT_FRACTION * 100}%`,
    justifyContent: 'flex-end',
    gap: spacings.xxs,
    paddingHorizontal: spacings.msm,
  },
  metadata: { alignSelf: 'center' },
}));
