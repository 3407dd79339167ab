import dayjs from 'dayjs';
import { memo, useCallback } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { setSelectedEpgDate, useAppDispatch, useAppSelector } from '../../store';
import type { EpgDateRange } from '../../types';
import { isSameCalendarDay } from './guide-selection';

interface DateItemRowProps {
  item: EpgDateRange;
  isSelected: boolean;
  label: string;
  onDatePress: (item: EpgDateRange) => void;
}

export const DateItemRow = memo(function DateItemRow({ item, isSelected, label, onDatePress }: DateItemRowProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={() => onDatePress(item)}
      style={[styles.day, isSelected && styles.selectedDay]}
    >
      <Text typographyToken="title.xLarge" textColorToken="whiteAlpha80">
        {label}
      </Text>
      <View style={[styles.bar, isSelected && styles.selectedBar]} />
    </Pressable>
  );
});

/** "Tue 6 Aug", in English in every language. */
const getDayName = ({ endDate }: EpgDateRange) => dayjs(endDate).locale('en').format('ddd D MMM');
const isToday = ({ endDate }: EpgDateRange) => isSameCalendarDay(endDate, Date.now());

const isSameDay = (one: EpgDateRange, other?: EpgDateRange) =>
  one.startDate === other?.startDate && one.endDate === other.endDate;

/** The days that the guide offers. */
export function DateRow() {
  const text = useText();
  const { borders } = useTheme();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const epgDates = useAppSelector(({ epg }) => epg.epgDates);
  const selectedDate = useAppSelector(({ epg }) => epg.selectedDate);
  const select = useCallback((day: EpgDateRange) => void dispatch(setSelectedEpgDate(day)), [dispatch]);
  return (
    <FlatList
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      data={epgDates}
      extraData={selectedDate}
      keyExtractor={({ startDate, endDate }) => `${startDate}-${endDate}`}
      style={styles.row}
      contentContainerStyle={{ gap: borders?.sm }}
      renderItem={({ item }) => (
        <DateItemRow
          item={item}
          isSelected={isSameDay(item, selectedDate)}
          label={isToday(item) ? text('uiLibrary.today') : getDayName(item)}
          onDatePress={select}
        />
      )}
    />
  );
}

const useStyles = themedStyles(({ borders, colors, radius, scale, spacings }) => ({
  row: { flexGrow: 0, marginVertical: borders?.sm, marginStart: spacings.xs },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: spacings.msm,
    paddingVertical: spacings.sm,
    borderRadius: radius.xs,
    backgroundColor: colors.whiteAlpha10,
  },
  selectedDay: { backgroundColor: colors.whiteAlpha20 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scale(4) },
  selectedBar: { backgroundColor: colors.primary },
}));
