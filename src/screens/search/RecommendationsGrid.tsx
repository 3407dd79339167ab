import { memo, startTransition, useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { getPageSide, useGridColumns } from '../../application';
import { KsGrid, useKsSafeAreaInsets, useTheme } from '../../components';
import { appController } from '../../controller';

const CARD_GAP = 10;

interface Props {
  headerTitle: string;
  showGrid?: boolean;
  data?: readonly ResourceRecord[];
}

/** Suggested titles below each other. The page around them scrolls, and asks for more of them. */
export const RecommendationsGrid = memo(function RecommendationsGrid({ headerTitle, showGrid = true, data }: Props) {
  const theme = useTheme();
  const { scale, selectDeviceType, spacings } = theme;
  const { insets } = useKsSafeAreaInsets();
  const columns = useGridColumns();

  useEffect(() => {
    if (!headerTitle) return;
    startTransition(() => {
      KsAnalyticsInstance.setAttributesGroup('container', { containerID: headerTitle, containerName: headerTitle });
    });
  }, [headerTitle]);
  const press = useCallback(
    (resource: ResourceRecord, itemPosition?: number) =>
      appController.getBrowseController().onResourcePress({
        resource,
        context: 'recommendations',
        ...(itemPosition !== undefined && { itemPosition }),
        moduleName: headerTitle || 'recommendations',
      }),
    [headerTitle],
  );

  if (!showGrid || !data?.length) return null;
  const { lg = 0, md = 0, msm = 0, sm = 0 } = spacings;
  const side = getPageSide(theme);
  return (
    <View>
      <KsGrid
        data={data}
        headerTitle={headerTitle}
        cardTemplate="cardTemplate1"
        numColumns={columns}
        noOfCardsVisible={columns}
        resourceSeparatorWidth={selectDeviceType({ Medium: sm, Large: md }, scale(CARD_GAP))}
        rowSeparatorWidth={selectDeviceType({ Medium: sm, Large: md }, msm)}
        listHorizontalPaddingOffset={[side, side]}
        contentContainerStyle={{ paddingBottom: insets.bottom + lg }}
        scrollEnabled={false}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        windowSize={5}
        updateCellsBatchingPeriod={50}
        removeClippedSubviews={false}
        onResourcePress={press}
      />
    </View>
  );
});
