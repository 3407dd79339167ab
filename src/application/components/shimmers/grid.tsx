import { type DimensionValue, View } from 'react-native';
import { themedStyles } from '../../../components';
import { selectEnhancedDeviceType, useGridColumns } from '../details';
import { Shimmer, ShimmerBox } from '../Shimmer';

const ROWS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** A row of a grid that's still to come. */
export function GridListShimmer() {
  const styles = useStyles();
  const columns = useGridColumns();
  const width = selectEnhancedDeviceType<DimensionValue>({ Small: '46%', Large: `${94 / columns}%` }, '31%');
  return (
    <View style={styles.row}>
      {Array.from({ length: columns }, (_, card) => (
        <ShimmerBox key={card} style={[styles.card, { width }]} />
      ))}
    </View>
  );
}

/** A page with one grid. */
export const CollectionsScreenShimmer = () => (
  <Shimmer style={useStyles().page}>
    {ROWS.map((row) => (
      <GridListShimmer key={row} />
    ))}
  </Shimmer>
);

const useStyles = themedStyles(({ radius, selectDeviceType, spacings }) => {
  const gap = selectDeviceType({ Medium: spacings.xxs, Large: spacings.xxs }, spacings.msm);
  const side = selectDeviceType({ Medium: 0, Large: 0 }, spacings.msm);
  return {
    page: { flex: 1, overflow: 'hidden', gap, marginTop: spacings.xs, paddingHorizontal: side },
    row: { flexDirection: 'row', width: '100%', gap, paddingLeft: gap },
    card: { aspectRatio: 16 / 9, borderRadius: radius.sm },
  };
});
