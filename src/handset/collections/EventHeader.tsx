import dayjs from 'dayjs';
import { useState } from 'react';
import { type TextLayoutEvent, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../api';
import { ContentInfoTag, HeroDescription, HeroFrame, useIsWide, useResourceEntitled } from '../../application';
import { KsButton, Text, themedStyles, useTheme } from '../../components';
import { TitleWidget } from '../../details';
import { useText } from '../../localization';
import { AccessNote } from '../../screens';
import { useContentBadgeMap } from '../../store';
import { AspectRatio, ImageType } from '../../types';

const DATE = 'DD MMM YYYY';

/** The sport and the dates of a competition. */
function describeEvent({ sportType, competitionStartDate: start, competitionEndDate: end }: ResourceRecord) {
  const dates = start && end ? `${dayjs(start).format(DATE)} - ${dayjs(end).format(DATE)}` : '';
  return [sportType, dates].filter(Boolean).join(' • ');
}

/** The badge and the line beside it; below each other when the line needs more room. */
function Metadata({ resource }: { resource: ResourceRecord }) {
  const badge = useContentBadgeMap({ resource });
  const line = describeEvent(resource);
  const content = [badge?.text, line, resource.id].join();
  const [wrapped, setWrapped] = useState('');
  const isColumn = wrapped === content;
  const styles = useStyles();
  const checkRoom = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    if (badge?.text && lines.length > 1) setWrapped(content);
  };
  return (
    <View style={isColumn ? styles.column : styles.row}>
      {badge && (
        <ContentInfoTag text={badge.text} style={badge.style} additionalTextStyles={badge.additionalTextStyles} />
      )}
      {line ? (
        <Text
          typographyToken="title.large"
          textColorToken="text4"
          textTransformStyle="uppercase"
          textAlign="center"
          onTextLayout={checkRoom}
          style={isColumn && styles.lineBelow}
        >
          {line}
        </Text>
      ) : null}
    </View>
  );
}

interface AccessProps {
  resource: ResourceRecord;
  onGetPassPress: () => void;
}

/** What a competition costs the viewer: the way to its pass, or the word that they have it. */
function Access({ resource, onGetPassPress }: AccessProps) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const { isPremium, isEntitled } = useResourceEntitled(resource);
  const messages = resource.getCustomMsgForHero?.() ?? [];
  if (!isPremium) return null;
  if (isEntitled) return <AccessNote typographyToken="headline.medium" />;
  return (
    <>
      <View style={styles.button}>
        <KsButton
          variant="filled"
          styleKey="primaryGradient"
          text={text('event.wexa.getYourPass')}
          textAlign="center"
          onPress={onGetPassPress}
        />
      </View>
      {messages.length > 0 && (
        <Text
          typographyToken={selectDeviceType({ Small: 'headline.medium' }, 'headline.small')}
          textColorToken="yellowVar2"
        >
          {messages.join(' ')}
        </Text>
      )}
    </>
  );
}

/** The hero of a competition. */
export function EventHeader({ resource, onGetPassPress }: AccessProps) {
  const { width } = useWindowDimensions();
  const styles = useStyles();
  const isWide = useIsWide();
  const title = (
    <>
      <TitleWidget
        resource={resource}
        imageHeight={isWide ? 100 : undefined}
        imageWidth={isWide ? 400 : width * 0.8}
        titleImageAspectRatio={AspectRatio._4by1}
        titleImageType={isWide ? ImageType.Title : ImageType.Logo}
        typography="display.xLarge"
        textColor="highlight4"
      />
      <Metadata resource={resource} />
    </>
  );
  return (
    <HeroFrame
      resource={resource}
      overlayGradientToken="detailsEventCardImageGradient"
      title={title}
      titleStyle={styles.title}
    >
      <View style={styles.description}>
        <Access resource={resource} onGetPassPress={onGetPassPress} />
        <HeroDescription resource={resource} textAlign="left" />
      </View>
    </HeroFrame>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => {
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40);
  const align = selectDeviceType<'center' | 'flex-start'>({ Small: 'center' }, 'flex-start');
  return {
    title: { alignItems: align, gap: scale(20), paddingHorizontal: side },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: align, gap: spacings.xs },
    column: { alignItems: align },
    lineBelow: { marginTop: selectDeviceType({ Small: spacings.xs }, spacings.xxs) },
    description: { gap: spacings.msm, paddingTop: spacings.msm, paddingHorizontal: side, alignItems: 'flex-start' },
    button: { width: selectDeviceType<ViewStyle['width']>({ Small: '100%' }, scale(260)) },
  };
});
