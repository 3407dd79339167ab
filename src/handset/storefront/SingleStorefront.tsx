import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { MainScreenHeader, slide, useHeight, useHidingBar } from '../../application';
import { themedStyles } from '../../components';
import { MovingView } from '../../platform/animation';
import { StorefrontScreen, type StorefrontScreenProps } from './StorefrontScreen';

interface Props extends StorefrontScreenProps {
  headerTitle?: string;
  headerTitleTextAlign?: 'left' | 'center';
}

/** One storefront tab alone, under a header that makes room while the viewer scrolls down. */
export function SingleStorefront({ headerTitle, headerTitleTextAlign, paddingTop = 0, ...storefront }: Props) {
  const styles = useStyles();
  const { isHidden, followScroll, reveal, revealAtTop } = useHidingBar();
  const [headerHeight, setHeaderHeight] = useState(0);
  const bar = useHeight(useCallback((height: number) => setHeaderHeight((known) => known || height), []));
  return (
    <View style={styles.page}>
      <View style={styles.bar} {...bar}>
        <MovingView style={[styles.header, slide(isHidden ? -headerHeight : 0)]} onFocus={reveal}>
          <MainScreenHeader title={headerTitle} titleTextAlign={headerTitleTextAlign} showAirPlay />
        </MovingView>
      </View>
      {/* begins below the header, and so after it */}
      {headerHeight > 0 && (
        <StorefrontScreen
          {...storefront}
          key={storefront.id}
          isFromHomeScreenTopTabs={false}
          paddingTop={headerHeight + paddingTop}
          onScroll={followScroll}
          onPaginationLoadEnd={revealAtTop}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  header: { backgroundColor: colors.background, zIndex: 5 },
}));
