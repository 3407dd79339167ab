import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, getPageSide } from '../../application';
import { useKsSafeAreaInsets, useTheme } from '../../components';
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
      <WebView url={url} style={[{ flex: 1 }, margins]} />
    </AppBackground>
  );
}
