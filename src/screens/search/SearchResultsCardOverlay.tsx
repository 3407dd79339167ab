import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getLiveProgress,
  getProgress,
  isContentEligableForProgressBar,
  KsProgressBar,
  type KsResourceCardProps,
  KsTag,
  type KsTagProps,
  useTheme,
} from '../../components';
import { useContentBadgeMap } from '../../store';
import { ContentBadgeContext, type ResourceRecord, ResourceType } from '../../types';
import { formatRuntimeToColonString, getLiveEventReplayDuration, isLiveEventInReplayWindow } from '../../utils';

/** Kinds whose length is worth telling on the picture. */
const WITH_RUNTIME: readonly (string | undefined)[] = [
  ResourceType.NewsClip,
  ResourceType.SportClip,
  ResourceType.SportHighlight,
  ResourceType.Trailer,
  ResourceType.ShortVideo,
  ResourceType.TVEpisode,
  ResourceType.WebEpisode,
];

const CORNER: KsTagProps = {
  position: 'absolute',
  yPosition: 'bottom',
  margin: ['xxs', 'xxxs'],
  padding: ['space3', 'xxxxs'],
  radius: ['rad4'],
  textSize: 'text12',
};
const tabletRuntimeTag: KsTagProps = {
  ...CORNER,
  xPosition: 'right',
  typography: 'label.medium',
  textColor: 'text1',
  backgroundColor: 'background2',
  additionalTextStyles: { fontWeight: '700' },
};
const metadateTagTablet: KsTagProps = {
  ...CORNER,
  xPosition: 'left',
  typography: 'label.small',
  textTransformStyle: 'uppercase',
  textColor: 'highlight4',
  backgroundColor: 'secondary',
  enableIcon: false,
};

interface Props {
  resource: Omit<KsResourceCardProps, 'cardStyle'>;
  /** Seconds. */
  runtime?: number;
  /** Milliseconds. */
  progressOffset?: number;
}

function getRuntime({ resource, runtime }: Props): number | undefined {
  if (isLiveEventInReplayWindow(resource)) return getLiveEventReplayDuration(resource) ?? runtime;
  return WITH_RUNTIME.includes(resource.contentType) ? runtime : undefined;
}

/** Over the picture of a result: its badge, its length, and how far something live has come. */
export const SearchResultsCardOverlay = memo(
  function SearchResultsCardOverlay(props: Props) {
    const { resource, runtime, progressOffset } = props;
    const { colors, scale, selectDeviceType } = useTheme();
    const [badgeStyle, runtimeStyle] = selectDeviceType<[KsTagProps, KsTagProps]>(
      { Medium: [metadateTagTablet, tabletRuntimeTag] },
      [{ styleKey: 'defaultBottomTag' }, { styleKey: 'runtimeTag' }],
    );
    const badge = useContentBadgeMap({ resource: resource as ResourceRecord, context: ContentBadgeContext.Other });
    const shownRuntime = getRuntime(props);
    const live = getLiveProgress(resource);
    const progress = isContentEligableForProgressBar(resource.contentType)
      ? live?.offset
        ? live.percent
        : getProgress(progressOffset, runtime)
      : 0;
    return (
      <View style={styles.overlay}>
        {badge?.text ? <KsTag textSize="xxxs" {...badgeStyle} {...badge} /> : null}
        {shownRuntime ? <KsTag {...runtimeStyle} text={formatRuntimeToColonString(shownRuntime)} /> : null}
        {progress ? (
          <KsProgressBar
            progress={progress}
            position="absolute"
            yPosition="bottom"
            height={scale(4)}
            progressColor="redVar2"
            animatedProgressBar
            style={{ backgroundColor: colors.white35 }}
          />
        ) : null}
      </View>
    );
  },
  (before, after) =>
    before.resource.id === after.resource.id &&
    before.resource.contentType === after.resource.contentType &&
    before.runtime === after.runtime &&
    before.progressOffset === after.progressOffset,
);

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
