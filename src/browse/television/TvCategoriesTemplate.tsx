/*
 * Draws a page of categories: a list on the left, and behind it a picture with a title and caption
 * on the right. Focus events from the list pass through a debounced setter into `focused`. The
 * texts read `focused` at once, while the picture reads `pictured`, which catches up when the
 * fade-out has ended. With no categories a message takes the page, and the part that holds state
 * isn't mounted.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import {
  KsImage,
  KsLinearGradients,
  KsTvVerticalList,
  Text,
  themedStyles,
  useDrawerStore,
  useTheme,
} from '../../components';
import { useText } from '../../localization';
import { MovingView } from '../../platform/animation';
import { AspectRatio, ImageType } from '../../types';
import { debounce, useUtils } from '../../utils';

/**
 * Serves both as the length of the opacity transition and as the wait before the picture is
 * swapped. With two different values the swap would miss the end of the fade-out.
 */
const FADE_MS = 300;
const FADED = 0.8;
const FOCUS_REST_MS = 300;
const TEXT_PADDING_FACTOR = 2.1;

export interface TvCategory {
  id: string;
  title?: string;
  caption?: string;
  /** What a press opens. */
  resource?: ResourceRecord;
}

export interface TvCategoriesProps {
  data: readonly TvCategory[];
  onPress?: (category: TvCategory) => void;
}

/** Categories in a list, and the focused one's picture behind them. */
export function TvCategoriesTemplate({ data, onPress }: TvCategoriesProps) {
  const text = useText();
  const styles = useStyles();
  // `Categories` starts its state from `data[0]` and reads its `id` while drawing, so it would
  // throw on an empty list.
  if (data.length > 0) return <Categories data={data} onPress={onPress} />;
  return (
    <View style={styles.empty}>
      <Text typographyToken="display.small" textColorToken="onPrimary">
        {text('common.noContentAvailable')}
      </Text>
    </View>
  );
}

function Categories({ data, onPress }: TvCategoriesProps) {
  const theme = useTheme();
  const styles = useStyles();
  const window = useWindowDimensions();
  const { imageURIPath } = useUtils();
  // Padding by the drawer's width moves the list out from behind it. The picture is laid out
  // absolutely and still fills the screen.
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth) ?? 0;
  const look = theme.templates.categories?.categoriesTemplateStyle ?? {};

  // The first category counts as focused until the list reports another. Later changes of `data`
  // don't reset this.
  const [focused, setFocused] = useState(data[0]);
  // Made once, so that successive focus events share one timer. A new debounce on each render
  // would let earlier timers fire too.
  const follow = useMemo(() => debounce(setFocused, FOCUS_REST_MS), []);
  // Drops a focus that's still waiting when the page goes away.
  useEffect(() => follow.cancel, [follow]);

  // The picture changes while it's faded.
  const [pictured, setPictured] = useState(focused);
  // Compared by `id`, so moving between two categories with the same `id` would change the texts
  // but not the picture.
  const isFading = pictured.id !== focused.id;
  // `setTimeout` hands `focused` to `setPictured` as its argument. If focus comes to rest at 0 ms,
  // `focused` changes at 300, the picture at 600, and full opacity is back at about 900. Another
  // category in between restarts the wait, and a return to the pictured one cancels it.
  useEffect(() => {
    if (!isFading) return;
    const timer = setTimeout(setPictured, FADE_MS, focused);
    return () => clearTimeout(timer);
  }, [isFading, focused]);
  const fade = {
    opacity: isFading ? FADED : 1,
    transitionProperty: 'opacity' as const,
    transitionDuration: FADE_MS,
  };
  const { id, resource } = pictured;
  const picture = imageURIPath(id, '16x9', window.width, ImageType.PosterV2, null, null, resource?.updatedTime);
  return (
    <View style={[styles.container, { paddingLeft: drawerWidth }]}>
      <View style={StyleSheet.absoluteFill}>
        {look.overlayGradientToken && (
          <KsLinearGradients gradientToken={look.overlayGradientToken} style={styles.overlay} />
        )}
        <MovingView style={fade}>
          <KsImage source={picture} width={window.width} aspectRatio={AspectRatio._16by9} resizeMode="cover" />
        </MovingView>
        <MovingView style={[styles.texts, fade]}>
          <Text
            textAlign="right"
            textColorToken="onPrimary"
            textSizeToken="xxl"
            typographyToken="title.xLarge"
            {...look.titleStyle}
          >
            {focused.title}
          </Text>
          <Text
            numberOfLines={2}
            textAlign="right"
            textColorToken="onTertiary"
            textSizeToken="msm"
            typographyToken="display.small"
            lineHeight={theme.textSizes.lg}
            {...look.captionStyle}
            style={styles.caption}
          >
            {focused.caption}
          </Text>
        </MovingView>
      </View>
      <View style={styles.list}>
        {look.centerLineGrdientToken && (
          <KsLinearGradients gradientToken={look.centerLineGrdientToken} style={styles.line} />
        )}
        <KsTvVerticalList
          categories={data}
          onFocusListItem={follow}
          onPressListItem={(category) => {
            // A category without a resource can still take the focus and be described, but a press
            // on it does nothing.
            if (category.resource) onPress?.(category);
          }}
        />
      </View>
    </View>
  );
}

/**
 * The gradient is drawn before the picture, so it needs its `zIndex` to lie over it. The texts
 * have a higher one to stay above both.
 */
const useStyles = themedStyles(({ spacings }) => ({
  container: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1 },
  texts: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    zIndex: 3,
    width: '55%',
    padding: (spacings.xl ?? 0) * TEXT_PADDING_FACTOR,
  },
  caption: { marginTop: spacings.xs },
  list: { width: '30%', height: '100%', flexDirection: 'row' },
  line: { width: 2, height: '36%', alignSelf: 'center' },
}));
