import { useNavigation } from '@react-navigation/native';
import { type ImageSourcePropType, View } from 'react-native';
import { type ColorToken, KsSvg, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, toHomeScreen } from '../../navigation';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';
import { useAppSelector } from '../../store';
import { getChildKind } from './child-profile';
import { HeaderOptions } from './details';
import { useHomeScreenTopTabsState } from './home-top-tabs-state';
import { getPageSide } from './page-side';

interface Props {
  title?: string;
  /** A picture in place of the title. */
  imageTitle?: ImageSourcePropType;
  titleTextAlign?: 'left' | 'center';
  showAirPlay?: boolean;
  backgroundColor?: ColorToken;
  iconBackgroundColor?: ColorToken;
}

/** The widths of the edition's logo and of the one for children, and the height of both. */
const LOGO_SIZES = {
  Small: { own: 75, children: 108, height: 20 },
  Medium: { own: 90, children: 108, height: 26 },
  Large: { own: 90, children: 123, height: 35 },
  'Extra-Large': { own: 115, children: 148, height: 50 },
};

/** A word begins where its room begins. */
const AT_START = 'xMinYMid';

/** The bar of the main screens: the logo, which leads to the top of the home page, a title, cast and search. */
export function MainScreenHeader({
  title,
  imageTitle,
  titleTextAlign,
  showAirPlay = false,
  backgroundColor,
  iconBackgroundColor,
}: Props) {
  const text = useText();
  const { colors, scale, selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const navigation = useNavigation();
  const isShown = useAppSelector(({ browse }) => browse.showAppHeader);
  const childKind = useAppSelector(({ user }) => getChildKind(user.selectedProfile));
  if (!isShown) return null;

  const size = selectDeviceType(LOGO_SIZES, LOGO_SIZES['Extra-Large']);
  const [width, childrenWidth, height] = [scale(size.own), scale(size.children), scale(size.height)];
  const gap = spacings.xxs ?? 0;
  const leadingWidth =
    gap + width + (childKind ? gap + childrenWidth : 0) + (selectDeviceType({ Small: spacings.msm }, spacings.md) ?? 0);

  const goToTopOfHome = () => {
    const isAtTop = (navigation.getState()?.routes.length ?? 0) <= 1;
    if (isAtTop && useHomeScreenTopTabsState.getState().selectedTabIndex === 0) return;
    navigationSDK.navigate('Home', toHomeScreen({ resetStack: true }));
  };
  return (
    <View style={{ backgroundColor: backgroundColor && colors[backgroundColor], paddingTop: insets.top }}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={text('home.home')}
          testID="header-logo"
          onPress={goToTopOfHome}
          style={styles.logos}
        >
          <KsSvg svgName="logo" width={width} height={height} preserveAspectRatio={AT_START} />
          {childKind && (
            <KsSvg svgName={`logo_${childKind}`} width={childrenWidth} height={height} preserveAspectRatio={AT_START} />
          )}
        </Pressable>
        <HeaderOptions
          title={title}
          imageTitle={imageTitle}
          titleAlign={titleTextAlign}
          showAirPlay={showAirPlay && device.system === 'ios'}
          leadingViewWidth={leadingWidth}
          iconBackgroundColor={iconBackgroundColor}
        />
      </View>
    </View>
  );
}

const useStyles = themedStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.scale(48),
    paddingLeft: getPageSide(theme),
    paddingRight: getPageSide(theme) - (theme.spacings.xxs ?? 0),
  },
  logos: { flexDirection: 'row', alignItems: 'center', gap: theme.spacings.xxs },
}));
