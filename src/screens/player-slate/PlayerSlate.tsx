import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../api';
import { AppBackground } from '../../application';
import { type SpacingToken, Text, themedStyles, useIcons, useLatest } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { PlayerControlButton } from '../../player';
import { LayerBackButton } from './LayerBackButton';
import { usePlayerSlate } from './use-player-slate';

interface Props {
  onBackPress: () => void;
  /** Both for what is on now. */
  onWatchLive?: () => void;
  onWatchFromStart?: () => void;
  /** For what has just ended. */
  onWatchReplay?: () => void;
  resource?: ResourceRecord;
  eventEnded?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PADDING: SpacingToken[] = device.isTV ? ['sm', 'xl', 'sm', 'xl'] : ['xxxs', 'msm', 'xxxs', 'msm'];
const BUTTON = {
  variant: 'filled',
  typographyToken: 'title.large',
  textSizeToken: device.isTV ? 'md' : 'sm',
  letterSpacing: 0.9,
  fontWeight: '700',
  textTransformStyle: 'uppercase',
  padding: PADDING,
  overrideOnPress: true,
} as const;
const LIVE_ICON_SIZE = device.isTV ? 16 : 10;

/** Stands in for the picture of an event that can't simply start: it's still to come, over, or has a beginning to choose. */
export function PlayerSlate(props: Props) {
  const { onBackPress, onWatchLive, onWatchFromStart, onWatchReplay, resource, eventEnded, style } = props;
  const text = useText();
  const icons = useIcons();
  const styles = useStyles();
  const slate = usePlayerSlate({ resource, eventEnded });
  const { title, scheduledDateTime, canWatch, canWatchAgain, isToStart } = slate;
  const hasReplay = canWatchAgain && onWatchReplay;
  const start = useLatest(onWatchLive);
  useEffect(() => {
    if (isToStart) start.current?.();
  }, [isToStart, start]);
  return (
    <AppBackground isSafeArea={false} style={style}>
      <View style={styles.column}>
        {title ? (
          <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {title}
          </Text>
        ) : null}
        {scheduledDateTime ? (
          <Text typographyToken="headline.large" textSizeToken="msm" textColorToken="highlight4" textAlign="center">
            {scheduledDateTime}
          </Text>
        ) : null}
        <View style={styles.buttons}>
          {canWatch ? (
            <>
              <PlayerControlButton
                {...BUTTON}
                buttonStyle="primary"
                text={text('player.watchFromStart')}
                onPress={onWatchFromStart}
              />
              <PlayerControlButton
                {...BUTTON}
                buttonStyle="secondary"
                defaultIcon={icons.ic_live}
                iconSize={LIVE_ICON_SIZE}
                text={text('player.watchLive')}
                onPress={onWatchLive}
              />
            </>
          ) : (
            <>
              {hasReplay && (
                <PlayerControlButton
                  {...BUTTON}
                  buttonStyle="primary"
                  text={text('player.watchFromStart')}
                  onPress={onWatchReplay}
                />
              )}
              <PlayerControlButton
                {...BUTTON}
                buttonStyle={hasReplay ? 'secondary' : 'primary'}
                style={styles.close}
                text={text('player.close')}
                onPress={onBackPress}
              />
            </>
          )}
        </View>
      </View>
      {canWatch && !device.isTV && (
        <View style={styles.back}>
          <LayerBackButton onPress={onBackPress} />
        </View>
      )}
    </AppBackground>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  column: {
    flex: 1,
    justifyContent: 'center',
    gap: device.isTV ? spacings.lg : spacings.sm,
    paddingHorizontal: spacings.lg,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: spacings.msm },
  close: { minWidth: '20%' },
  back: { position: 'absolute' },
}));
