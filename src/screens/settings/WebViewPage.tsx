import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, getPageSide, getTypedAddress } from '../../application';
import { Text, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { FOCUS_FRAME_WIDTH } from '../../platform/focus';
import { WebView } from '../../platform/web-view';

/** A web page inside the application. */
export function WebViewPage({ route }: ScreenProps<'WebView'>) {
  const { title, url = '' } = route.params ?? {};
  const theme = useTheme();
  const { insets } = useKsSafeAreaInsets();
  // A television frames the page while it has the focus, and may cut off its edges.
  const margins = device.isTV && {
    marginTop: theme.spacings.md,
    marginHorizontal: getPageSide(theme),
    marginBottom: insets.bottom + FOCUS_FRAME_WIDTH,
  };
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={title} titleTextAlign="center" showTrailingActions={false} />
      <WebView url={url} style={[{ flex: 1 }, margins]} otherwise={<Address url={url} />} />
    </AppBackground>
  );
}

/** Where the page can be read on another device. */
function Address({ url }: { url: string }) {
  const text = useText();
  return (
    <View style={styles.middle}>
      <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
        {text('forgotPassword.helpLink', [getTypedAddress(url)])}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
