/*
 * Shows categories as a vertical list inside a focus guide and reports which row is focused or
 * pressed. Shortly after mounting, a timer asks the guide for the focus. The rows reach the
 * caller's callbacks through a shared ref, and the theme supplies the margins and paddings around
 * them.
 */
import { useEffect, useMemo, useRef } from 'react';
import { FlatList, type FocusGuideMethods, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { FocusGuide } from '../../../platform/focus';
import { KsTvVerticalListItem } from '../../atoms/tv-focus/KsTvVerticalListItem';
import { moderateScale } from '../../shared/scale';
import { useLatest } from '../../shared/use-latest';
import { getMarginStyle, getPaddingStyle, useTheme } from '../../theme';

/**
 * A window 1920 wide gives a minimum width of 460.8.
 */
const WIDTH_FRACTION = 0.24;
const VERTICAL_PADDING = 80;
const START_PADDING = 15;
/** The page has to be there before its list can take the focus. */
const FOCUS_DELAY_MS = 350;

interface Category {
  /**
   * Turned into a string for the row's key, so 1 and "1" would clash in one list.
   */
  id: string | number;
  title?: string;
}

export interface KsTvVerticalListProps<Item extends Category> {
  categories: readonly Item[];
  onFocusListItem?: (item: Item, index: number) => void;
  onPressListItem?: (item: Item) => void;
  /** At least; about a quarter of the window when absent. */
  listwidth?: number;
}

/** The television's list of categories, which takes the focus when it's drawn. */
export function KsTvVerticalList<Item extends Category>({
  categories,
  onFocusListItem,
  onPressListItem,
  listwidth,
}: KsTvVerticalListProps<Item>) {
  const theme = useTheme();
  const window = useWindowDimensions();
  // The two fixed paddings come last and replace entries of the same name from the theme.
  const content = useMemo(() => {
    const { contentContainerPadding, contentContainerMargin } = theme.molecules.verticalList?.listStyle ?? {};
    return {
      ...getMarginStyle(contentContainerMargin, theme),
      ...getPaddingStyle(contentContainerPadding, theme),
      paddingVertical: moderateScale(VERTICAL_PADDING),
      paddingStart: moderateScale(START_PADDING),
    };
  }, [theme]);

  const guide = useRef<View & FocusGuideMethods>(null);
  // Runs once per mount, so new categories don't pull the focus back. The optional call does
  // nothing where the guide lacks the method, and the cleanup stops a request after unmounting.
  useEffect(() => {
    const timer = setTimeout(() => guide.current?.requestTVFocus?.(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // Read when the event happens, so a row calls the current callback even if it was drawn with an
  // earlier one.
  const latest = useLatest({ onFocusListItem, onPressListItem });
  return (
    <FocusGuide ref={guide} autoFocus style={[styles.box, { minWidth: listwidth ?? window.width * WIDTH_FRACTION }]}>
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        snapToAlignment="center"
        decelerationRate="fast"
        contentContainerStyle={content}
        renderItem={({ item, index }) => (
          <KsTvVerticalListItem
            item={item}
            index={index}
            onFocus={(row, place) => latest.current.onFocusListItem?.(row, place)}
            onPress={(row) => latest.current.onPressListItem?.(row)}
          />
        )}
      />
    </FocusGuide>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'row' } });
