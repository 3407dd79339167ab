import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { KsResourceCard, type KsResourceCardProps, themedStyles } from '../../components';
import { device } from '../../platform/device';
import { focusFrame, ownFocusLook, Pressable } from '../../platform/focus';
import { getLiveEventReplayDuration, isLiveEventInReplayWindow } from '../../utils';
import { hasFooter, useSearchStore } from './facets';
import { SearchResultsCardOverlay } from './SearchResultsCardOverlay';
import { SearchResultsFooter } from './SearchResultsFooter';

const cardStyle = { cardTemplate: 'baseCardTemplate', enableTouch: false } as const;

const DRAWN_FOR = [
  'id',
  'resourceWidth',
  'imageAspectRatio',
  'contentType',
  'runtime',
  'progressOffset',
  'channelId',
  'isPremium',
] as const satisfies readonly (keyof KsResourceCardProps)[];

/** One result: its picture and, where there's room, what it is. */
export const SearchResultResourceCard = memo(
  function SearchResultResourceCard(props: KsResourceCardProps) {
    const { resourceWidth, isPremium = false, progressOffset, onPress } = props;
    const styles = useStyles(isPremium);
    const showsFooter = useSearchStore(({ currentFacet }) => hasFooter(currentFacet));
    const runtime = (isLiveEventInReplayWindow(props) ? getLiveEventReplayDuration(props) : undefined) ?? props.runtime;
    const press = () => onPress?.(props);
    return (
      <View style={styles.card}>
        <Pressable
          {...ownFocusLook}
          role="button"
          accessibilityLabel={props.getTitle?.()}
          onPress={press}
          style={({ focused }) => [styles.picture, device.isTV && focused && focusFrame]}
        >
          <View style={styles.untouched}>
            <KsResourceCard {...props} cardStyle={cardStyle} onPress={undefined} />
          </View>
          <SearchResultsCardOverlay resource={props} runtime={runtime} progressOffset={progressOffset} />
          <View style={styles.premium} />
        </Pressable>
        {showsFooter ? (
          // the picture beside it says the same to keyboards and screen readers
          <Pressable onPress={press} style={{ width: resourceWidth }} tabIndex={-1}>
            <SearchResultsFooter resource={props} resourceWidth={resourceWidth} />
          </Pressable>
        ) : null}
      </View>
    );
  },
  (before, after) =>
    DRAWN_FOR.every((name) => before[name] === after[name]) &&
    before.programInfo?.externalImageAssets === after.programInfo?.externalImageAssets,
);

const useStyles = themedStyles(({ borders, colors, radius, selectDeviceType, spacings }, isPremium: boolean) => {
  const layout = selectDeviceType<ViewStyle>(
    {
      Small: { flexDirection: 'row', alignItems: 'center' },
      Medium: { flexDirection: 'column', alignItems: 'flex-start' },
      Large: { flexDirection: 'column', alignItems: 'flex-start' },
    },
    { flexDirection: 'row', alignItems: 'flex-start' },
  );
  const premiumWidth = selectDeviceType({ Small: borders?.xxs }, borders?.xxxs);
  return {
    card: { width: '100%', gap: spacings.sm, ...layout },
    picture: { overflow: 'hidden', borderRadius: radius.sm },
    untouched: { pointerEvents: 'none' },
    premium: {
      ...StyleSheet.absoluteFill,
      pointerEvents: 'none',
      borderRadius: radius.sm,
      borderColor: colors.goldVar1,
      borderWidth: isPremium ? premiumWidth : 0,
    },
  };
});
