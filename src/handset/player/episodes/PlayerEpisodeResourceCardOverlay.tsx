/*
 * Draws the marks on an episode's picture: a veil and a label if it's the one playing, its length,
 * and a progress bar at the bottom edge. Which episode plays comes from the player store, and the
 * rest from the props. It takes no touches, so a tap goes through to the card beneath, which holds
 * the press handler.
 */
import { StyleSheet, View } from 'react-native';
import {
  getLiveProgress,
  getProgress,
  KsIcon,
  KsProgressBar,
  type KsResourceCardProps,
  type KsTagProps,
  Text,
  themedStyles,
  useTheme,
} from '../../../components';
import { useText } from '../../../localization';
import { usePlayerStore } from '../../../player';
import { capitalizeText, isLiveContent } from '../../../utils';
import { RuntimeTag } from '../RuntimeTag';

/**
 * What both looks share. They spread it first and add their own typography, text size and radius.
 */
const tag: KsTagProps = {
  padding: ['xxxs', 'xxs'],
  textColor: 'text1',
  backgroundColor: 'background2',
  additionalTextStyles: { letterSpacing: 0.48 },
};
const tabletRuntimeTag: KsTagProps = { ...tag, typography: 'label.xLarge', textSize: 'xxxs', radius: ['rad4'] };
const runtimeTag: KsTagProps = { ...tag, typography: 'title.xSmall', textSize: 'xxs', radius: ['xs'] };

interface Props {
  resource: Omit<KsResourceCardProps, 'cardStyle'>;
  /** Seconds. */
  runtime?: number;
  /** Milliseconds. */
  progressOffset?: number;
}

/** Over the picture of an episode: whether it's the one that plays, its length, and how much of it was seen. */
export function PlayerEpisodeResourceCardOverlay({ resource, runtime, progressOffset }: Props) {
  const text = useText();
  const { colors, scale } = useTheme();
  const styles = useStyles();
  // Compared inside the selector, so the store makes a card render again only when its own answer
  // changes, not at every change of the played resource.
  const isPlaying = usePlayerStore((state) => state.resource?.id === resource.id);
  const live = isLiveContent(resource) ? getLiveProgress(resource) : undefined;
  // A live resource with an offset shows how far the broadcast is, anything else how much was
  // seen. The two arguments differ in unit: an offset of 750000 beside a runtime of 1500 is half.
  // A progress of 0 draws no bar.
  const progress = live?.offset ? live.percent : getProgress(progressOffset, runtime);
  return (
    <View style={[styles.overlay, isPlaying && styles.dark]}>
      <View style={styles.foot}>
        <RuntimeTag runtime={runtime} tabletLook={tabletRuntimeTag} look={runtimeTag} />
        {isPlaying && (
          <View style={styles.playing}>
            <KsIcon iconName="playing" size="xs" />
            <Text typographyToken="label.xSmall" textSizeToken="xxs" textColorToken="highlight4">
              {capitalizeText(text('player.nowPlaying'))}
            </Text>
          </View>
        )}
      </View>
      {progress ? (
        <KsProgressBar
          progress={progress}
          position="absolute"
          yPosition="bottom"
          height={scale(4)}
          progressColor={live?.offset ? 'primary' : 'redVar2'}
          animatedProgressBar
          style={{ backgroundColor: colors.white35 }}
        />
      ) : null}
    </View>
  );
}

/**
 * In the reversed row the length takes the right corner. The auto margin on `playing` uses up the
 * free space between them and so pushes the mark to the left edge.
 */
const useStyles = themedStyles(({ colors, spacings }) => ({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // the mark has to be seen on bright pictures, too
  dark: { backgroundColor: colors.blackAlpha60 },
  // From the right corner on: where the length leaves no room beside it, the mark stands above.
  foot: {
    position: 'absolute',
    left: spacings.xxxs,
    right: spacings.xxs,
    bottom: spacings.xxs,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    columnGap: spacings.xxxs,
  },
  playing: { flexDirection: 'row', alignItems: 'center', marginRight: 'auto' },
}));
