import { type DimensionValue, View } from 'react-native';
import { getPageSide, Shimmer, ShimmerBox, ShimmerText, useGridColumns } from '../../application';
import { themedStyles, useTheme } from '../../components';
import { useCategoryDisplayConfig } from './facets';

const LIST_ROWS = 7;
const GRID_ROWS = 6;
const TABS = 5;

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

export function GridListShimmer({ length = GRID_ROWS }: { length?: number }) {
  const styles = useStyles();
  const columns = useGridColumns();
  return (
    <View style={styles.grid}>
      {times(length).map((row) => (
        <View key={row} style={styles.row}>
          {times(columns).map((card) => (
            <ShimmerBox key={card} style={[styles.picture, styles.gridPicture]} />
          ))}
        </View>
      ))}
    </View>
  );
}

function VerticalListCardShimmer() {
  const { scale, spacings } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.listRow}>
      <ShimmerBox style={[styles.picture, styles.listPicture]} />
      <View style={styles.texts}>
        {times(3).map((line) => (
          <ShimmerText key={line} height={scale(16)} borderRadius={spacings.xs} />
        ))}
      </View>
    </View>
  );
}

const VerticalListShimmer = () => (
  <View style={useStyles().list}>
    {times(LIST_ROWS).map((row) => (
      <VerticalListCardShimmer key={row} />
    ))}
  </View>
);

function TabItemShimmer() {
  const styles = useStyles();
  return (
    <View style={styles.tabs}>
      {times(TABS).map((tab) => (
        <ShimmerBox key={tab} style={styles.tab} />
      ))}
    </View>
  );
}

/** The results of a search that's on its way. */
export function SearchScreenShimmer({ currentFacet }: { currentFacet: string }) {
  const styles = useStyles();
  const isList = useCategoryDisplayConfig(currentFacet).numColumns === 1;
  return (
    <Shimmer style={styles.page}>
      <View style={styles.sides}>
        <TabItemShimmer />
      </View>
      <View style={isList ? styles.listSides : styles.sides}>
        {isList ? <VerticalListShimmer /> : <GridListShimmer />}
      </View>
    </Shimmer>
  );
}

/** Suggestions that are on their way. */
export function DefaultSearchShimmer() {
  const { iconSizes, spacings } = useTheme();
  const styles = useStyles();
  return (
    <Shimmer style={styles.page}>
      <View style={styles.title}>
        <ShimmerText width="50%" height={iconSizes.xs} borderRadius={spacings.xs} />
      </View>
      <View style={styles.sides}>
        <GridListShimmer />
      </View>
    </Shimmer>
  );
}

export const VerticalListFacetShimmer = () => (
  <Shimmer style={useStyles().listSides}>
    <VerticalListShimmer />
  </Shimmer>
);

export const GridFacetShimmer = () => (
  <Shimmer style={useStyles().sides}>
    <GridListShimmer />
  </Shimmer>
);

const useStyles = themedStyles((theme) => {
  const { radius, scale, selectDeviceType, spacings } = theme;
  const gap = selectDeviceType({ Medium: spacings.xxs, Large: spacings.xxs }, spacings.msm);
  const side = getPageSide(theme);
  const isLarge = selectDeviceType({ Medium: true, Large: true }, false);
  return {
    page: { flex: 1, overflow: 'hidden' },
    sides: { paddingHorizontal: side },
    listSides: { paddingHorizontal: spacings.msm },
    grid: { width: '100%', gap },
    row: { flexDirection: 'row', width: '100%', gap, overflow: 'hidden' },
    picture: { aspectRatio: 16 / 9, borderRadius: radius.sm, flexShrink: 0 },
    gridPicture: { flex: 1 },
    list: { width: '100%', gap: spacings.msm },
    listRow: { flexDirection: 'row', gap: spacings.msm },
    listPicture: { width: selectDeviceType<DimensionValue>({ Small: '46%', Medium: '41%', Large: '25%' }, '41%') },
    texts: { flex: 1, justifyContent: 'center', gap: spacings.xs },
    tabs: {
      flexDirection: 'row',
      justifyContent: isLarge ? 'center' : 'space-between',
      gap: spacings.sm,
      marginBottom: spacings.msm,
      overflow: 'hidden',
    },
    tab: { width: scale(isLarge ? 100 : 70), height: scale(40), flexShrink: 1, borderRadius: radius.sm },
    title: { paddingVertical: spacings.msm },
  };
});
