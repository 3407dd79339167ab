import { useMemo } from 'react';
import { View } from 'react-native';
import { useKsSafeAreaInsets } from '../../../components';
import { AppBackground } from '../../components/AppBackground';
import { LoadingSpinner } from '../../components/LoadingSpinner';
import type { ScreenProps } from '../../navigator/screens';
import { CollectionGridScreen } from './CollectionGridScreen';
import { StorefrontCollection } from './StorefrontCollection';
import { useCollectionRecord } from './use-collection-record';

/** A collection that a link names: it shows as it would after a press on its card. */
export function DeepLinkCollectionScreen({ route }: ScreenProps<'DeepLinkCollection'>) {
  const { collectionNu, deepLinkType } = route.params;
  const { insets } = useKsSafeAreaInsets();
  const { record, isLoading } = useCollectionRecord(collectionNu, deepLinkType);
  const shown = useMemo(() => record && { params: { resource: record, deepLinkType } }, [record, deepLinkType]);
  if (shown) {
    return shown.params.resource.collectionLayout === 'storefront' ? (
      <StorefrontCollection route={shown} />
    ) : (
      <CollectionGridScreen route={shown} />
    );
  }
  return (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: insets.bottom }}>
        <LoadingSpinner isLoading={isLoading} backgroundColor="transparent" />
      </View>
    </AppBackground>
  );
}
