/*
 * Shows the banner containers of the home tab as carousels, one below the other. They come from
 * the local services, so the page is empty until the reply arrives and stays so if it fails.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { KsLoopCarousel, Text, useTheme } from '../../src/components';
import { useGalleryState } from '../gallery-state';
import { useLocalContainers } from '../local-catalogue';

/**
 * Stands in for navigation: a press is just written to the console.
 */
const note = (resource: { id?: string }, target?: string) => console.info('pressed', resource.id, target ?? '');
/**
 * A record without getTitle gives an empty text instead of an error.
 */
const drawTitle = (_key: string, record: { getTitle?: () => string }) => (
  <Text typographyToken="headline.large" textColorToken="onPrimary">
    {record.getTitle?.()}
  </Text>
);

/** The banner rows of the home page; the first one moves by itself. `state=still` keeps it where it is. */
export default function CarouselsPage() {
  const { width } = useWindowDimensions();
  const { selectDeviceType, spacings } = useTheme();
  const insets = [selectDeviceType({ Small: 16, Medium: 24 }, 48)];
  // Turns autoPlay off for all the carousels, so the picture stays the same from one look to the
  // next.
  const isStill = useGalleryState() === 'still';
  // Filtering comes before the map, so index 0, the hero, is the first banner and not the first
  // container.
  const banners = useLocalContainers().filter(({ layout }) => layout === 'banner');
  return (
    <ScrollView contentContainerStyle={{ gap: spacings.ml, paddingVertical: spacings.ml }}>
      {banners.map((container, index) => (
        <KsLoopCarousel
          key={container.id}
          data={container}
          listWidth={width}
          containerIndex={index}
          listHorizontalPaddingOffset={insets}
          renderResourceMeta={drawTitle}
          onPressResource={note}
          enableOpacityHeroBanner
          enableFocusOnFirstItem
          isHeroVisible={index === 0}
          autoPlay={!isStill}
        />
      ))}
    </ScrollView>
  );
}
