import { useState } from 'react';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { AppInitSDKInstance } from '../../app-init';
import { AppBackground } from '../../application';
import type { KsResourceCardProps } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { TvOSPersonalizedProfilePage } from '../../personalization';
import { PersonalizationTag } from '../../types';

const DELAY_MS = 300;

const openTitle = (resource: KsResourceCardProps | ResourceRecord) =>
  appController.getBrowseController().onResourcePress({ resource: resource as ResourceRecord, context: 'collections' });

const RATIOS = [
  [PersonalizationTag.ContinueWatching, '0-16x9'],
  [PersonalizationTag.Favorite, '0-2x3'],
] as const;

/** The cards are those of the storefront's rails. */
function getContainers(): Record<string, ContainerRecord> {
  const { getCardStyle } = AppInitSDKInstance.getHomeScreenConfig();
  return Object.fromEntries(
    RATIOS.map(([id, imageAspectRatio], index) => [
      id,
      { id, cardStyle: getCardStyle({ aspectRatio: imageAspectRatio, containerIndex: index + 1 }) } as ContainerRecord,
    ]),
  );
}

/** The viewer's list, and what was begun. */
export function MyListScreen() {
  const text = useText();
  const [containers] = useState(getContainers);
  return (
    <AppBackground variant="transparent" isSafeArea={false}>
      <TvOSPersonalizedProfilePage
        placeholderTitle={text('profile.myListPlaceholderTitle')}
        placeholderDescription={text('profile.myListPlaceholderDescription')}
        placeholderButtonText={text('profile.exploreButton')}
        onPlaceholderPress={() => navigationSDK.navigate('Home', { screen: 'HomeBottomNavigation' })}
        onPressResource={openTitle}
        containers={containers}
        fetchPersonalizationDelay={DELAY_MS}
      />
    </AppBackground>
  );
}
