import { View } from 'react-native';
import { Shimmer, ShimmerBox } from '../application';
import { themedStyles, useDrawerStore } from '../components';

const CARDS = [0, 1, 2, 3, 4, 5];

interface Props {
  /** The closed menu stands beside it. */
  isDrawerScreen?: boolean;
}

/** A page that is on its way, with a banner and the first rail where they will stand. */
export function PagePlaceholder({ isDrawerScreen = true }: Props) {
  const styles = useStyles();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  return (
    <Shimmer style={[styles.page, isDrawerScreen && { marginLeft: drawerWidth }]}>
      <ShimmerBox style={styles.hero} />
      <ShimmerBox style={styles.title} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <ShimmerBox key={card} style={styles.card} />
        ))}
      </View>
    </Shimmer>
  );
}

const useStyles = themedStyles(({ radius, scale, spacings }) => ({
  // so large a light would dazzle in a dark room
  page: { flex: 1, opacity: 0.4, overflow: 'hidden', paddingTop: scale(71), paddingLeft: scale(12) },
  hero: { width: '94%', aspectRatio: 21 / 9, borderRadius: radius.lg },
  title: { width: '16%', height: spacings.lg, marginTop: scale(138), marginBottom: spacings.lg },
  cards: { flexDirection: 'row', gap: spacings.md },
  card: { width: '16%', flexShrink: 0, aspectRatio: 16 / 9, borderRadius: radius.lg },
}));
