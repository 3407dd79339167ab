/*
 * Turns catalog data into rows for CellRows, which handles keys, mouse and focus. CellRows calls
 * layOut with its measured width, then renderHeader for the rows it draws. The row, index and item
 * it reports are repacked here as the nativeEvent that the caller's handlers take.
 */
import { useCallback } from 'react';
import { Image, StyleSheet, type TextStyle } from 'react-native';
import { Text, View } from 'react-native-web';
import type { NativeViewProps } from '../types';
import { CellRows } from './CellRows';
import { type CellRow, layOutRails } from './row-layout';
import type { NativeRailTextStyle } from './types';

const LOGO_HEIGHT = 50;

/**
 * A text style knows textColor only as color, so it's taken out of the rest. The cast on
 * fontWeight checks nothing at run time.
 */
const textStyle = ({ textColor, fontWeight, ...style }: NativeRailTextStyle): TextStyle => ({
  ...style,
  color: textColor,
  fontWeight: fontWeight as TextStyle['fontWeight'],
});

/**
 * The banner comes first so that title and logo paint over it. It fills the row's height, while
 * the header ends at cardsTop, where the cards start.
 */
const renderHeader = ({ rail, left, cardsTop, height }: CellRow) =>
  rail && (
    <>
      {rail.backgroundImageUrl ? (
        <Image source={{ uri: rail.backgroundImageUrl }} resizeMode="cover" style={[styles.banner, { height }]} />
      ) : null}
      <View style={[styles.header, { left, height: cardsTop, paddingTop: rail.paddingTop }]}>
        <View>
          <Text numberOfLines={1} style={textStyle(rail.titleStyle)}>
            {rail.title}
          </Text>
          {rail.subtitle ? (
            <Text numberOfLines={1} style={textStyle(rail.subtitleStyle)}>
              {rail.subtitle}
            </Text>
          ) : null}
        </View>
        {rail.logoUrl ? <Image source={{ uri: rail.logoUrl }} resizeMode="contain" style={styles.logo} /> : null}
      </View>
    </>
  );

/** The browser's "RNCatalogView": rails under each other. */
export function CatalogView({
  data,
  cardSpacing,
  titleToCarouselSpacing,
  isBelowHero,
  onFocused,
  onItemPress,
  style,
}: NativeViewProps<'RNCatalogView'>) {
  // CellRows lays out all rows again when this function changes, so it keeps its identity until
  // the data or a spacing changes.
  const layOut = useCallback(
    (width: number) => layOutRails(data, width, { cardSpacing, titleToCarouselSpacing }),
    [data, cardSpacing, titleToCarouselSpacing],
  );
  return (
    <CellRows
      layOut={layOut}
      isBelowHero={isBelowHero}
      renderHeader={renderHeader}
      onFocused={({ id }, containerIndex, resource) =>
        onFocused({ nativeEvent: { resource, containerIndex, containerId: id } })
      }
      onPress={({ id }, sectionIndex, movie) => onItemPress({ nativeEvent: { sectionIndex, movie, section: { id } } })}
      style={style}
    />
  );
}

/**
 * A logo is fitted whole into a box of 150 by 50.
 */
const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: { position: 'absolute', top: 0, right: 0, flexDirection: 'row', gap: 24 },
  logo: { height: LOGO_HEIGHT, width: 3 * LOGO_HEIGHT },
});
