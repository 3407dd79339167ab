/*
 * Lays the title, description, badge, metadata line, sales note and buttons of a record over a
 * wide picture, in a column at the bottom. The texts come from the shared hero hook, and the
 * entitlement, read once, decides both the note and the buttons. The title is an image where the
 * record has one, otherwise text whose size is guessed from its length. Presses go to the browse
 * controller with the record, its rail and the button's target.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { ContentInfoTag, useResourceEntitled } from '../../application';
import { KsButton, KsIcon, KsImage, Text, themedStyles, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { useContentBadgeMap } from '../../store';
import { ImageType, ResourceType } from '../../types';
import { AspectRatioUtil, getAspectRatioByImageType, useUtils } from '../../utils';
import { AccessNote } from './AccessNote';
import { getHeroButtons } from './hero-buttons';
import { useHeroMeatDataMap } from './use-hero-metadata';

/**
 * Spread after the badge's own style, so these values win over it.
 */
const badgeConfig = { textSize: 'text12', radius: ['rad4'], padding: ['space4', 'xxxs'] } as const;

/** For the line below the title, where the banner is narrow. */
const COLUMN_MIN_WIDTH = 300;
/**
 * Kept below COLUMN_MIN_WIDTH, so that a title image of full width fits the narrowest column; both
 * are scaled alike.
 */
const TITLE_WIDTH = 280;
const TITLE_HEIGHT = 70;
const BIG_LETTER_WIDTH = 38;
const SMALL_LETTER_WIDTH = 19;
const BIG_TITLE_LINES = 2;

/** Whether a title would take more than two lines in large letters, as far as its length tells. */
export function needsSmallLetters({ length }: string, width: number): boolean {
  // Letters are turned into lines by an estimated width, without measuring. For a width of 380, a
  // big line holds 10 letters and a small one 20: 20 letters make two big lines, 21 are counted
  // against small lines and make two, 41 make three and return true.
  const bigLine = Math.floor(width / BIG_LETTER_WIDTH);
  const line = length <= bigLine * BIG_TITLE_LINES ? bigLine : Math.floor(width / SMALL_LETTER_WIDTH);
  return Math.ceil(length / line) > BIG_TITLE_LINES;
}

function Title({ resource, title }: { resource: ResourceRecord; title: string }) {
  const { scale } = useTheme();
  const styles = useStyles();
  const { imageURIPath } = useUtils();
  // The box that an image must fit. At scale 1, a ratio of 2 gives 70 × 2 = 140 wide, while a
  // ratio of 5 would give 350 and is held at 280, where "contain" keeps the picture undistorted.
  const [width, height] = [scale(TITLE_WIDTH), scale(TITLE_HEIGHT)];
  const ratio = getAspectRatioByImageType(resource, ImageType.Title);
  if (ratio) {
    const { id, updatedTime } = resource;
    return (
      <KsImage
        source={imageURIPath(id, ratio, null, ImageType.Title, null, height, updatedTime)}
        width={Math.min(width, height * AspectRatioUtil.fromString(ratio))}
        height={height}
        aspectRatio={AspectRatioUtil.fromString(ratio)}
        resizeMode="contain"
        priority="high"
        style={styles.title}
      />
    );
  }
  return (
    <Text typographyToken={needsSmallLetters(title, width) ? 'display.xSmall' : 'display.large'} numberOfLines={3}>
      {title}
    </Text>
  );
}

interface Props {
  resource: ResourceRecord;
  /** The rail that the record stands in. */
  container?: ContainerRecord;
  style?: StyleProp<ViewStyle>;
}

/** The texts and buttons over a tablet's wide hero. */
export function HeaderMetadata({ resource, container, style }: Props) {
  const text = useText();
  const { scale } = useTheme();
  const styles = useStyles();
  const badge = useContentBadgeMap({ resource });
  const entitlement = useResourceEntitled(resource);
  const { getMetadata, getTitle, description } = useHeroMeatDataMap({ resource });
  const metadata = getMetadata();
  // All messages are joined into one text here, whereas the card shows only the first. A missing
  // list counts as empty.
  const messages = resource.getCustomMsgForHero() ?? [];
  // Only a premium competition has a note: the messages for viewers without the pass, AccessNote
  // for those who have it.
  const isSold = entitlement.isPremium && resource.contentType === ResourceType.Competition;
  return (
    <View style={[styles.block, style]}>
      <View style={styles.column}>
        <Title resource={resource} title={getTitle()} />
        {description && (
          <Text typographyToken="title.medium" textSizeToken="xs" numberOfLines={1}>
            {description}
          </Text>
        )}
        {(badge?.text || metadata) && (
          <View style={styles.row}>
            {badge && (
              <ContentInfoTag
                text={badge.text}
                style={{ ...badge.style, ...badgeConfig }}
                additionalTextStyles={badge.additionalTextStyles}
              />
            )}
            {metadata && (
              <Text
                typographyToken="headline.small"
                textSizeToken="xxxs"
                letterSpacing={0.7}
                textTransformStyle="uppercase"
                numberOfLines={1}
                style={styles.metadata}
              >
                {metadata}
              </Text>
            )}
          </View>
        )}
        {isSold && !entitlement.isEntitled && messages.length > 0 && (
          <Text typographyToken="headline.medium" textColorToken="yellowVar2">
            {messages.join(' ')}
          </Text>
        )}
        {isSold && entitlement.isEntitled && <AccessNote typographyToken="headline.small" />}
        <View style={styles.buttons}>
          {getHeroButtons(resource, entitlement).map((button) => (
            <KsButton
              key={button.text}
              {...button.look}
              text={text(button.text)}
              textTransformStyle="uppercase"
              typographyToken="title.small"
              textSizeToken="xs"
              letterSpacing={0.9}
              radiusToken={['xs']}
              icon={button.icon && <KsIcon iconName={button.icon.name} size={scale(button.icon.size)} />}
              iconSpacing={scale(5)}
              onPress={() =>
                appController
                  .getBrowseController()
                  .onResourcePress({ resource, container, navigateTo: button.navigateTo })
              }
            />
          ))}
        </View>
      </View>
      <View style={styles.end} />
    </View>
  );
}

/**
 * The block covers the picture, and box-none lets touches beside the buttons through to what lies
 * beneath. When height runs short, end gives way first, as shrinking is weighted by factor times
 * size: with end at 48, the column at 200 and 20 too much, end loses 4800/5000 of it, 19.2, and
 * the column 0.8. That lasts until end reaches its minHeight.
 */
const useStyles = themedStyles(({ scale, spacings }) => ({
  block: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    paddingHorizontal: spacings.xxl,
    paddingTop: spacings.xs,
    pointerEvents: 'box-none',
  },
  /** Lower where the banner is, before the title becomes smaller. */
  end: { height: spacings.xxl, minHeight: spacings.md, flexShrink: 100 },
  column: {
    flexShrink: 1,
    width: '53%',
    minWidth: scale(COLUMN_MIN_WIDTH),
    alignItems: 'flex-start',
    gap: spacings.xs,
    pointerEvents: 'box-none',
  },
  title: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  metadata: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: spacings.xs, paddingTop: spacings.xxs },
}));
