import { View } from 'react-native';
import { LoadingSpinner, type ScreenProps } from '../../application';
import { NoContentFound, useCollectionRecord } from '../../screens';
import { PageGround } from '../PageGround';
import { CollectionGrid, CollectionRails } from './CollectionScreen';

/** A collection that a link names: it shows as it would after a press on its card. */
export function DeepLinkCollectionScreen({ route }: ScreenProps<'DeepLinkCollection'>) {
  const { collectionNu, deepLinkType } = route.params;
  const { data: resource, isLoading } = useCollectionRecord(collectionNu, deepLinkType);
  if (resource?.collectionLayout === 'storefront') return <CollectionRails resource={resource} />;
  if (resource) return <CollectionGrid resource={resource} />;
  return (
    <PageGround drawing="storefront_background">
      {isLoading ? (
        <View style={{ flex: 1, justifyContent: 'center' }}>
          <LoadingSpinner isLoading backgroundColor="transparent" />
        </View>
      ) : (
        <NoContentFound />
      )}
    </PageGround>
  );
}
