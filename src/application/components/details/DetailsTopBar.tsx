import { useNavigation } from '@react-navigation/native';
import { type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { type ColorToken, themedStyles, useKsSafeAreaInsets, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { ButtonRow } from '../ButtonRow';
import { getPageSide } from '../page-side';
import { HeaderButton, useHeaderButtonSide } from './HeaderButton';
import { HeaderOptions } from './HeaderOptions';

interface Props {
  title?: string;
  titleTextAlign?: 'left' | 'center';
  showBack?: boolean;
  showTrailingActions?: boolean;
  showAirPlay?: boolean;
  backgroundColor?: ColorToken;
  iconBackgroundColor?: ColorToken;
  /** Both may be animated. */
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  titleStyle?: AnimatedStyle<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Of anything in the bar. */
  onFocus?: () => void;
}

/** The bar over a screen that was opened from another one: the way back, the title, cast and search. */
export function DetailsTopBar({
  title,
  titleTextAlign = 'left',
  showBack = true,
  showTrailingActions,
  showAirPlay,
  backgroundColor,
  iconBackgroundColor,
  style,
  titleStyle,
  onLayout,
  onFocus,
}: Props) {
  const text = useText();
  const { colors } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const buttonSide = useHeaderButtonSide();
  const navigation = useNavigation();
  const bar = { paddingTop: insets.top, backgroundColor: backgroundColor && colors[backgroundColor] };
  return (
    <Animated.View style={[bar, style]} onLayout={onLayout} onFocus={onFocus}>
      <ButtonRow style={styles.row}>
        {showBack && (
          <HeaderButton
            iconName="back_header"
            label={text('names.back')}
            testID="back-button"
            backgroundColor={iconBackgroundColor}
            onPress={() => navigation.goBack()}
          />
        )}
        <HeaderOptions
          title={title}
          titleAlign={titleTextAlign}
          titleStyle={titleStyle}
          TitleView={Animated.View}
          leadingViewWidth={showBack ? buttonSide : 0}
          showTrailingActions={showTrailingActions}
          showAirPlay={showAirPlay}
          iconBackgroundColor={iconBackgroundColor}
        />
      </ButtonRow>
    </Animated.View>
  );
}

const useStyles = themedStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.scale(48),
    // the buttons' own space brings their icons in line with the content below
    paddingHorizontal: getPageSide(theme) - (theme.spacings.xxs ?? 0),
  },
}));
