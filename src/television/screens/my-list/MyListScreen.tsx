import type { ResourceRecord } from '../../../api';
import type { KsResourceCardProps } from '../../../components';
import { appController } from '../../../controller';
import { AppBackground } from '../../../handset';
import { useText } from '../../../localization';
import { navigationSDK } from '../../../navigation';
import { TvOSPersonalizedProfilePage } from '../../../personalization';

const DELAY_MS = 300;

const openTitle = (resource: KsResourceCardProps | ResourceRecord) =>
  appController.getBrowseController().onResourcePress({ resource: resource as ResourceRecord, context: 'collections' });

/** The viewer's list, and what was begun. */
export function MyListScreen() {
  const text = useText();
  return (
    <AppBackground variant="transparent" isSafeArea={false}>
      <TvOSPersonalizedProfilePage
        placeholderTitle={text('profile.myListPlaceholderTitle')}
        placeholderDescription={text('profile.myListPlaceholderDescription')}
        placeholderButtonText={text('profile.exploreButton')}
        onPlaceholderPress={() => navigationSDK.navigate('Home')}
        onPressResource={openTitle}
        fetchPersonalizationDelay={DELAY_MS}
      />
    </AppBackground>
  );
}
