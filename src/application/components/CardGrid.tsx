import { View } from 'react-native';
import { KsGrid, type KsGridProps, useTheme } from '../../components';
import { useGridColumns } from './details';
import { Shimmer, ShimmerBox } from './Shimmer';

function useMeasures() {
  const { spacings } = useTheme();
  const columns = useGridColumns();
  return { columns, gap: spacings.xs, rowGap: spacings.msm };
}

type Props = Omit<KsGridProps, 'numColumns' | 'noOfCardsVisible'>;

/** Titles as a grid of wide pictures. */
export function CardGrid(props: Props) {
  const { columns, gap, rowGap } = useMeasures();
  return (
    <KsGrid
      cardTemplate="cardTemplate1"
      numColumns={columns}
      noOfCardsVisible={columns}
      showSectionHeader={false}
      resourceSeparatorWidth={gap}
      rowSeparatorWidth={rowGap}
      {...props}
    />
  );
}

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The same grid before its titles are there. */
export function CardGridShimmer({ rows, side = 0 }: { rows: number; side?: number }) {
  const { radius } = useTheme();
  const { columns, gap, rowGap } = useMeasures();
  return (
    <Shimmer style={{ gap: rowGap, paddingHorizontal: side }}>
      {times(rows).map((row) => (
        <View key={row} style={{ flexDirection: 'row', gap }}>
          {times(columns).map((card) => (
            <ShimmerBox key={card} style={{ flex: 1, aspectRatio: 16 / 9, borderRadius: radius.xs }} />
          ))}
        </View>
      ))}
    </Shimmer>
  );
}
