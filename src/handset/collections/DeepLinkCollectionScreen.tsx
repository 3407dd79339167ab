import { useMemo } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, LoadingSpinner } from '../../application';
import { useKsSafeAreaInsets } from '../../components';
import { NoContentFound, useCollectionRecord } from '../../screens';
import { CollectionGridScreen } from './CollectionGridScreen';
import { StorefrontCollection } from './StorefrontCollection';

/** A collection that a link names: it shows as it would after a press on its card. */
export function DeepLinkCollectionScreen({ route }: ScreenProps<'DeepLinkCollection'>) {
  const { collectionNu, deepLinkType } = route.params;
  const { insets } = useKsSafeAreaInsets();
  const { data: resource, args, isLoading, error } = useCollectionRecord(collectionNu, deepLinkType);
  const kind = args?.kind as typeof deepLinkType;
  const shown = useMemo(() => resource && { params: { resource, deepLinkType: kind } }, [resource, kind]);
  if (shown) {
    return shown.params.resource.collectionLayout === 'storefront' ? (
      <StorefrontCollection route={shown} />
    ) : (
      <CollectionGridScreen route={shown} />
    );
  }
  return (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      {isLoading ? (
        <>
          {/* whoever doesn't want to wait for a service that has failed can leave */}
          {error !== undefined && <DetailsTopBar />}
          <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: insets.bottom }}>
            <LoadingSpinner isLoading backgroundColor="transparent" />
          </View>
        </>
      ) : (
        <NoContentFound />
      )}
    </AppBackground>
  );
}
