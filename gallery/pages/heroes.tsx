/*
 * Shows the first local container laid out as a banner in a self-advancing hero, and passes the
 * gallery state on unchanged as the hero style. Presses are only logged.
 */
import { View } from 'react-native';
import { KsHero, Text } from '../../src/components';
import { useGalleryState } from '../gallery-state';
import { useLocalContainers } from '../local-catalogue';

const note = (resource: { id?: string }) => console.info('pressed', resource.id);

/** The television's hero in the style of the address: `state=heroStyle1|heroStyle2|heroStyle3`. */
export default function HeroesPage() {
  // When no container is a banner, find gives undefined, and that goes on to KsHero as
  // heroContainer.
  const hero = useLocalContainers().find(({ layout }) => layout === 'banner');
  return (
    <View>
      <KsHero
        heroStyle={useGalleryState()}
        heroContainer={hero}
        leftPadding={100}
        imagePreviewWidthFraction={0.6}
        renderResourceMeta={(_, resource) => (
          <Text typographyToken="headline.large" textColorToken="onPrimary">
            {resource.getTitle?.()}
          </Text>
        )}
        onPressResource={note}
        isHeroVisible
        autoPlay
        autoPlayInterval={5000}
      />
    </View>
  );
}
