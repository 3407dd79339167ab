/*
 * Renders a titled card with a scrolling list of radio rows, for pickers that supply their own
 * options. It keeps no selection itself: the marked row follows from selectedValue or
 * checkSelectedItem on each render, and a press hands the option to the caller before closing. The
 * card grows with its rows up to the height it's given; beyond that the list scrolls under the
 * fixed header.
 */
import { FlatList, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import {
  type ColorToken,
  KsIcon,
  KsIconButton,
  Text,
  type TextProps,
  themedStyles,
  useKsSafeAreaInsets,
  useTheme,
} from '../../../components';
import { useText } from '../../../localization';
import type { ListOption } from './options';

/**
 * Generic so that callers get back their own kind of option, such as one that carries a track, and
 * not just the fields the list needs.
 */
interface Props<Option extends ListOption> {
  headerTitile: string;
  /** Under the title. */
  description?: string;
  /**
   * Each value has to be unique: it's the row's key, and with the default check two equal ones
   * would both be marked.
   */
  listOptions: readonly Option[];
  /**
   * Called before onClose, also when the row pressed is already the selected one.
   */
  onOptionSelect: (option: Option) => void;
  onClose: () => void;
  /** The `value` of the selected row. */
  selectedValue?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Spread after the default tokens of a selected row, so it replaces just those it names. The
   * next prop does the same for the other rows.
   */
  selectedItemTypography?: TextProps;
  defaultItemTypography?: TextProps;
  /** Decides which rows are selected in place of `selectedValue`. */
  checkSelectedItem?: (option: Option) => boolean;
  /** A colour of the theme, or any other. */
  backgroundColor?: ColorToken | (string & {});
}

/** A card with a list to choose from. Every choice closes it. */
export function ListSelector<Option extends ListOption>({
  headerTitile,
  description,
  listOptions,
  onOptionSelect,
  onClose,
  selectedValue,
  headerStyle,
  selectedItemTypography,
  defaultItemTypography,
  checkSelectedItem = (option) => option.value === selectedValue,
  backgroundColor = 'background15',
}: Props<Option>) {
  const text = useText();
  const { colors, selectDeviceType } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  // The bottom inset goes into the list's footer, so the last row can be scrolled clear of it:
  // with an inset of 34 the footer is scale(24) + 34 high.
  const styles = useStyles(insets.bottom);
  // The caller hears of the choice first, while the picker is still open.
  const choose = (option: Option) => {
    onOptionSelect(option);
    onClose();
  };
  // The background is looked up among the theme's colours first and used as it stands if there's
  // none by that name: 'background6' gives the theme's colour, '#101010' itself. An undefined prop
  // falls back to 'background15'.
  return (
    <View style={[styles.card, { backgroundColor: colors[backgroundColor as ColorToken] ?? backgroundColor }]}>
      <View style={[styles.header, headerStyle]}>
        <Text
          typographyToken="display.xSmall"
          textSizeToken={selectDeviceType({ Small: 'md' }, 'sm')}
          textColorToken="highlight4"
        >
          {headerTitile}
        </Text>
        <KsIconButton
          iconName="ic_close"
          size={selectDeviceType({ Small: 'sm' }, 'xxs')}
          accessibilityLabel={text('common.close')}
          onPress={onClose}
        />
      </View>
      {description ? (
        <View style={styles.description}>
          <Text
            typographyToken="body.xSmall"
            textSizeToken={selectDeviceType({ Small: 'xs' }, 'xxxs')}
            textColorToken="highlight4"
            lineHeight={18}
          >
            {description}
          </Text>
        </View>
      ) : null}
      <FlatList
        data={listOptions}
        keyExtractor={({ value }) => value}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        ListFooterComponent={<View style={styles.footer} />}
        renderItem={({ item }) => {
          // Decides the row's typography, its tick and what screen readers hear, so the three
          // agree.
          const isSelected = checkSelectedItem(item);
          return (
            <TouchableOpacity role="radio" aria-checked={isSelected} style={styles.option} onPress={() => choose(item)}>
              <Text
                typographyToken={isSelected ? 'body.xLarge' : 'headline.large'}
                textColorToken={isSelected ? 'highlight4' : 'text5'}
                textSizeToken={selectDeviceType({ Small: 'sm' }, 'xs')}
                {...(isSelected ? selectedItemTypography : defaultItemTypography)}
              >
                {item.displayTitle}
              </Text>
              {isSelected && (
                <KsIcon iconName="ic_tick" size={selectDeviceType({ Small: 'playIconXSmall' }, 'iconSize22')} />
              )}
            </TouchableOpacity>
          );
        }}
      />
    </View>
  );
}

const useStyles = themedStyles(
  ({ borders, colors, radius, scale, selectDeviceType, spacings }, bottomInset: number) => {
    // Padding on all four sides of the card, larger or smaller by device.
    const side = selectDeviceType({ Small: spacings.ml }, spacings.md);
    // The line under each row and under the description. The description sets its own
    // borderBottomWidth, which has to come after the spread to win.
    const line = { borderBottomWidth: 1, borderBottomColor: colors.selection2 };
    return {
      card: {
        flexShrink: 1,
        minWidth: scale(326),
        maxHeight: '100%',
        borderRadius: radius.md,
        padding: side,
        overflow: 'hidden',
      },
      header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      description: {
        ...line,
        borderBottomWidth: borders?.xxs,
        alignSelf: 'center',
        maxWidth: scale(400),
        paddingBottom: spacings.msm,
        opacity: 0.8,
      },
      list: { flexGrow: 0 },
      footer: { height: scale(24) + bottomInset },
      option: {
        ...line,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingVertical: scale(18),
      },
    };
  },
);
