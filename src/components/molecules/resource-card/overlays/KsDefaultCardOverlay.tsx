/*
 * Draws the general set of layers over a card's picture: badge, tags, icons, progress bar and
 * titles. The theme's overlay record is resolved first, then duration and progress are derived
 * from the resource and the playback props, and each layer tests those values for itself.
 * Broadcasts take their progress from the clock and are redrawn at intervals; other records use
 * the viewer's position.
 */
import { ContentDecoratorType, ResourceType } from '../../../../types';
import { formatRuntimeToColonString, getLiveEventReplayDuration, isLiveEventInReplayWindow } from '../../../../utils';
import { KsProgressBar } from '../../../atoms/KsProgressBar';
import { Text } from '../../../atoms/Text';
import { KsTag } from '../../../atoms/tag/KsTag';
import { getEventStatus, getLiveProgress, getProgress, shouldShowProgressBar } from '../../../functions';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type CardOverlayStyle, type IconStyle, KsIcon, type TagStyle, useTheme } from '../../../theme';
import { CenteredOverlayContainer, TextContainer } from './containers';
import { ContentBadgeTag } from './content-badge';
import { getOverlayStyle } from './overlay-style';
import type { CardOverlayProps } from './types';
import { useRedrawEvery } from './use-redraw-every';

/**
 * 30 seconds between two redraws of a broadcast.
 */
const LIVE_REDRAW_MS = 30_000;
/** Decorated rails show the bar on cards whose theme has no style for it. */
const PLAIN_BAR = { position: 'absolute', yPosition: 'bottom' } as const;

/** On or over, and not a recording: what counts is how far the broadcast has come. */
const isBroadcast = (resource: CardOverlayProps['resource']) =>
  (resource.contentType === ResourceType.LiveEvent || resource.contentType === ResourceType.Airing) &&
  !isLiveEventInReplayWindow(resource);

/**
 * Live events prefer the duration of their replay and fall back to the runtime when that is 0 or
 * missing. The result can be undefined, which hides the runtime tag.
 */
const durationOf = (resource: CardOverlayProps['resource']) =>
  (resource.contentType === ResourceType.LiveEvent && getLiveEventReplayDuration(resource)) || resource.runtime;

/**
 * Fully watched wins over all else with 100, the value that the watched icon waits for. A
 * broadcast without a live offset falls back to the viewer's position.
 */
function progressOf({ resource, progressOffset, isFullyWatched }: CardOverlayProps, isLive: boolean): number {
  if (isFullyWatched) return 100;
  const live = isLive ? getLiveProgress(resource) : undefined;
  return live?.offset ? live.percent : getProgress(progressOffset, durationOf(resource));
}

const fitsFocus = (icon: IconStyle, isFocused = false) => {
  // An icon without a status, or with another one, shows in both states. The comparison needs
  // "blured" in just this spelling.
  const wanted: string | undefined = icon.showOnFocusStatus;
  return wanted === 'focused' ? isFocused : wanted === 'blured' ? !isFocused : true;
};

/** The general overlay: each layer shows when the theme has a style for it and the record has something to show. */
export function KsDefaultCardOverlay(props: CardOverlayProps) {
  const { resource, decorators, isFocused, isNowPlaying, isUpNext, didFinishPlayback, width } = props;
  const theme = useTheme();
  const style = getOverlayStyle(theme, props.cardOverlayTemplate);
  const isLive = isBroadcast(resource);
  // Only a broadcast moves on while its props stay the same, so other cards pass no interval.
  useRedrawEvery(isLive ? LIVE_REDRAW_MS : undefined, resource.id);

  // Gives undefined for a missing key as well as for a key the theme doesn't know; either way the
  // layer is left out.
  const tagStyle = (key?: string): TagStyle | undefined => (key ? theme.atoms.tags?.[key] : undefined);
  const runtimeTag = tagStyle(style.runtimeTagStyleKey);
  const playStateTag = tagStyle(style.playStateTagStyleKey);
  const upNextTag = tagStyle(style.upNextTagStyleKey);
  const progressBar = style.progressBarStyleKey ? theme.atoms.progressBar?.[style.progressBarStyleKey] : undefined;

  const duration = durationOf(resource);
  const progress = progressOf(props, isLive);
  const { playIcon, watchedIcon } = style;
  // Nothing unless this card is the one playing. Once playback has finished, the replay icon takes
  // the place of the playing icon.
  const playStateIcon = isNowPlaying ? (didFinishPlayback ? style.replayIcon : style.playingIcon) : undefined;

  return (
    <>
      <ContentBadgeTag resource={resource} styleKey={style.tagStyleKey} />
      {isUpNext && upNextTag ? <NamedTag tagStyle={upNextTag} textKey={upNextTag.tagType} /> : null}
      {playStateIcon ? <PlayStateIcon icon={playStateIcon} /> : null}
      {isNowPlaying && playStateTag ? (
        <PlayStateTag tagStyle={playStateTag} textKey={didFinishPlayback ? 'watched' : 'playing'} />
      ) : null}
      {runtimeTag && duration && showsRuntime(style, isLive, decorators) ? (
        <KsTag styleKey={style.runtimeTagStyleKey} text={formatRuntimeToColonString(duration)} />
      ) : null}
      {watchedIcon && progress === 100 && fitsFocus(watchedIcon, isFocused) && !playStateTag ? (
        <KsIcon {...watchedIcon} />
      ) : null}
      {playIcon && hasPlayIcon(style, props) && fitsFocus(playIcon, isFocused) ? <KsIcon {...playIcon} /> : null}
      {shouldShowProgressBar({
        eventStatus: getEventStatus(resource),
        contentType: resource.contentType,
        useDecorator: style.useDecorator,
        decorators,
        progressBarType: progressBar?.type,
        hasProgressBar: !!progressBar,
        progress,
      }) ? (
        <KsProgressBar progress={progress} {...(progressBar ?? PLAIN_BAR)} />
      ) : null}
      {style.upNextMeta ? <UpNextTitle block={style.upNextMeta} getTitle={props.getUpNextTitle} width={width} /> : null}
      {style.titleMetaData ? <Title block={style.titleMetaData} getTitle={props.getTitle} width={width} /> : null}
    </>
  );
}

/**
 * Without useDecorator the theme's tag style is enough. With it, the rail must carry the duration
 * decorator and the record must not be a broadcast.
 */
const showsRuntime = (style: CardOverlayStyle, isLive: boolean, decorators: readonly string[] = []) =>
  !style.useDecorator || (!isLive && decorators.includes(ContentDecoratorType.DurationRail));

/**
 * An entry may be "all", a content type or a container type, and one match is enough. A theme
 * without the list shows no play icon.
 */
const hasPlayIcon = ({ enablePlayIcon }: CardOverlayStyle, { resource, containerType }: CardOverlayProps) =>
  !!enablePlayIcon?.some((kind) => kind === 'all' || kind === resource.contentType || kind === containerType);

/** A tag whose words are the library's own. */
function NamedTag({ tagStyle, textKey = '' }: { tagStyle: TagStyle; textKey?: string }) {
  const { getString } = useLocalizedTexts();
  return <KsTag {...tagStyle} text={getString('uiLibrary', textKey)} />;
}

function PlayStateTag({ tagStyle, textKey }: { tagStyle: TagStyle; textKey: string }) {
  // The key changes with the text, so React mounts a new tag when "playing" turns into "watched"
  // instead of updating the old one.
  const tag = <NamedTag key={textKey} tagStyle={tagStyle} textKey={textKey} />;
  if (!tagStyle.center) return tag;
  return <CenteredOverlayContainer backgroundColor={tagStyle.containerBackgroundColor}>{tag}</CenteredOverlayContainer>;
}

/**
 * The background colour belongs to the centring container, so it has no effect on an icon that
 * isn't centred.
 */
function PlayStateIcon({ icon }: { icon: IconStyle }) {
  if (!icon.center) return <KsIcon {...icon} />;
  return (
    <CenteredOverlayContainer backgroundColor={icon.containerBackgroundColor}>
      <KsIcon {...icon} />
    </CenteredOverlayContainer>
  );
}

/**
 * Shared by both title layers, whose theme blocks differ in type. The title comes as a function,
 * so it is worked out only when its block is really drawn.
 */
interface TitleBlockProps<Block> {
  block?: Block;
  getTitle?: () => string | undefined;
  width?: number;
}

function UpNextTitle({ block, getTitle, width }: TitleBlockProps<CardOverlayStyle['upNextMeta']>) {
  // A block without a type counts as "overlay". Any other type draws nothing here, and neither
  // does a title that isn't enabled.
  if (!block?.titleStyle?.enableTitle || (block.type ?? 'overlay') !== 'overlay') return null;
  const { textColor, typography, noOfLines } = block.titleStyle;
  return (
    <TextContainer {...block} width={width}>
      <Text textColorToken={textColor} typographyToken={typography} numberOfLines={noOfLines}>
        {getTitle?.()}
      </Text>
    </TextContainer>
  );
}

function Title({ block, getTitle, width }: TitleBlockProps<CardOverlayStyle['titleMetaData']>) {
  // Unlike the up-next title, this one needs no enableTitle: having a titleStyle is enough.
  if (!block?.titleStyle) return null;
  const { textColor, typography, noOfLines } = block.titleStyle;
  return (
    <TextContainer {...block} width={width}>
      <Text
        textColorToken={textColor}
        typographyToken={typography}
        numberOfLines={noOfLines}
        textAlign={block.center ? 'center' : undefined}
      >
        {getTitle?.()}
      </Text>
    </TextContainer>
  );
}
