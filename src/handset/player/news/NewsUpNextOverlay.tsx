/*
 * Covers the ending clip with a countdown, the next clip's picture and title, and two buttons. The
 * countdown isn't run here: the seconds come in as a prop, and cancelling is passed up through
 * onCancel. The player store decides whether anything shows at all, and whether a press on cancel
 * is also reported to analytics.
 */
import { View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { KsButton, KsResourceCard, Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { PlayerWidgets, playerStore, usePlayerStore } from '../../../player';
import { useLayerStyles } from '../post-play/layer-styles';

/**
 * Touch is off in the picture; the two buttons below it are what a viewer presses.
 */
const CARD_STYLE = { cardTemplate: 'baseCardTemplate', enableTouch: false };

interface Props {
  upNextResource?: ResourceRecord;
  /**
   * While this is null the text shows 0 after the label.
   */
  countdownSeconds: number | null;
  onCancel: () => void;
}

/** Announces the next clip over the one that ends. */
export function NewsUpNextOverlay({ upNextResource, countdownSeconds, onCancel }: Props) {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const layers = useLayerStyles();
  // A picture-in-picture window hides the whole announcement, buttons included.
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  // The column and the picture share this width, so they line up: 350 on medium and large devices,
  // 250 otherwise, both scaled.
  const width = scale(selectDeviceType({ Medium: 350, Large: 350 }, 250));
  const styles = useStyles(width);
  // Must stay below the hooks above: React needs the same hooks in the same order on each render,
  // also on those that show nothing.
  if (!upNextResource || isInPipMode) return null;

  // Reads the store at the moment of the press, so this component needn't render again when
  // playback ends.
  const cancel = () => {
    // With the clip over, cancelling means to leave, which isn't reported as a cancellation by itself.
    if (playerStore.getState().isPlaybackEnded) segmentAnalyticsPlayerHelper().onAutoPlayCancel();
    // Runs in both cases, after the report.
    onCancel();
  };
  return (
    <View style={[layers.layer, styles.layer]}>
      <View style={styles.column}>
        <Text
          {...selectDeviceType(
            { Small: { typographyToken: 'headline.medium', textSizeToken: 'sm' } } as const,
            {
              typographyToken: 'body.xLarge',
            } as const,
          )}
          textColorToken="highlight4"
          numberOfLines={1}
        >
          {`${text('uiLibrary.upNextInFormatted')} ${countdownSeconds ?? 0}`}
        </Text>
        <KsResourceCard {...upNextResource} cardStyle={CARD_STYLE} resourceWidth={width} imageAspectRatio="16x9" />
        <Text typographyToken="body.medium" textSizeToken="xs" textColorToken="text1" numberOfLines={4}>
          {upNextResource.getTitle()}
        </Text>
        <View style={styles.buttons}>
          <PlayerWidgets.PlayNextButton
            variant="filled"
            buttonStyle="primary"
            typographyToken="title.large"
            textSizeToken="msm"
            letterSpacing={0.9}
            fontWeight="700"
            text={text('uiLibrary.playNow').toUpperCase()}
            overrideOnPress
            style={styles.button}
          />
          <KsButton
            variant="filled"
            styleKey="secondary"
            textSizeToken="msm"
            text={text('common.cancel').toUpperCase()}
            onPress={cancel}
            enableTouch
            style={styles.button}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The buttons may outgrow the column. On small devices two of 125 already fill its 250, and the
 * gap between them comes on top; minWidth lets the row grow and alignSelf spreads the excess over
 * both sides. Two of 160 make 320, which leaves 30 of the 350 for the gap. The layer takes touches
 * itself, so they don't reach the player beneath.
 */
const useStyles = themedStyles(({ colors, scale, selectDeviceType, spacings }, width: number) => ({
  layer: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blackAlpha90,
    pointerEvents: 'auto',
  },
  column: { width, gap: spacings.xs },
  // On phones they're a little wider than the picture, at both sides.
  buttons: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: spacings.xs,
    minWidth: '100%',
  },
  button: {
    minWidth: scale(selectDeviceType({ Small: 125, Medium: 160, Large: 160 }, 124)),
    height: selectDeviceType({ Small: undefined }, scale(48)),
  },
}));
