import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { type IconDrawing, KsIcon, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';
import { ButtonRow } from './ButtonRow';
import { getPageSide } from './page-side';

const BACK_ICON_SIZE = 40;
/** Beyond the margin that the page keeps from a television's edges. */
const TELEVISION_SIDE = 18;

interface Props {
  /** In place of the edition's back icon. */
  backIcon?: IconDrawing;
  iconHeight?: number;
  iconWidth?: number;
  /** Decides in place of the navigator whether there's a way back. */
  canGoBackOverride?: boolean;
}

/** The logo over a form, with the way back beside it. */
export function AppBar({ backIcon, iconHeight, iconWidth, canGoBackOverride }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const logo = selectDeviceType({ Small: { width: 80, height: 25 } }, { width: 115, height: 35 });
  const hasBack = canGoBackOverride ?? navigation.canGoBack();
  return (
    <ButtonRow style={styles.bar}>
      {hasBack && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('names.back')}
          testID="back-button"
          style={styles.back}
          onPress={() => navigation.goBack()}
        >
          <KsIcon
            {...(backIcon ? { icon: backIcon } : { iconName: 'back_header' })}
            width={iconWidth ?? scale(BACK_ICON_SIZE)}
            height={iconHeight ?? scale(BACK_ICON_SIZE)}
          />
        </Pressable>
      )}
      <View style={styles.logo}>
        <KsIcon iconName="logo" width={scale(logo.width)} height={scale(logo.height)} />
      </View>
    </ButtonRow>
  );
}

const useStyles = themedStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: theme.scale(46),
    marginTop: device.system === 'ios' ? 0 : theme.spacings.xs,
  },
  back: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    paddingHorizontal: device.isTV ? theme.scale(TELEVISION_SIDE) : getPageSide(theme),
    paddingVertical: theme.spacings.xxs,
  },
  logo: { flex: 1, alignItems: 'center' },
}));
