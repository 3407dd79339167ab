import { memo, useCallback, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ResourceRecord, SEE_ALL_ID } from '../../../api';
import { device } from '../../../platform/device';
import { FocusGuide } from '../../../platform/focus';
import { useLatest } from '../../shared/use-latest';
import type { GridCards } from './grid-cards';

interface GridCellProps {
  resource: ResourceRecord;
  index: number;
  cards: GridCards;
  marginLeft?: number;
  marginRight?: number;
  marginBottom?: number;
  /** A card that's alone in its row may draw something beside its picture. */
  fillsRow?: boolean;
  /** The width that the last row leaves empty beside this card. */
  emptyWidth?: number;
}

/** One card in its place. */
export const GridCell = memo(function GridCell({
  resource,
  index,
  cards,
  marginLeft,
  marginRight,
  marginBottom,
  fillsRow,
  emptyWidth = 0,
}: GridCellProps) {
  const { Card, width, press, focus, statusOf } = cards;
  const [card, setCard] = useState<View | null>(null);
  const latest = useLatest(resource);
  const onPress = useCallback(() => press(latest.current, index), [press, latest, index]);
  const isSeeAll = resource.id === SEE_ALL_ID;
  const preComputedPremiumStatus = statusOf(resource);
  const guidesFocus = device.isTV && emptyWidth > 0;
  return (
    <View style={{ width: fillsRow ? undefined : width, marginLeft, marginRight, marginBottom }}>
      <Card
        {...resource}
        resourceWidth={width}
        imageAspectRatio={cards.imageAspectRatio}
        resourceImageType={cards.imageType}
        cardStyle={isSeeAll ? cards.seeAllStyle : cards.cardStyles(index, resource, { preComputedPremiumStatus })}
        onPress={onPress}
        onFocus={() => focus(resource, index)}
        hasTVPreferredFocus={cards.focusesFirst && index === 0}
        setRef={guidesFocus ? setCard : undefined}
        preComputedStyle={isSeeAll ? undefined : cards.preComputedStyle}
        CardComponent={isSeeAll ? undefined : cards.CardComponent}
        preComputedPremiumStatus={preComputedPremiumStatus}
      />
      {guidesFocus && card ? <GapGuide to={card} style={{ left: width, width: emptyWidth }} /> : null}
    </View>
  );
});

/** Fills the empty end of the last row, so that focus coming down there finds the row's last card. */
function GapGuide({ to, style }: { to: View; style: StyleProp<ViewStyle> }) {
  const destinations = useMemo(() => [to], [to]);
  return <FocusGuide destinations={destinations} style={[styles.gap, style]} />;
}

const styles = StyleSheet.create({ gap: { position: 'absolute', top: 0, bottom: 0 } });
