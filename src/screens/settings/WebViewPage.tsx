import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar } from '../../application';
import { WebView } from '../../platform/web-view';

/** A web page inside the application. */
export function WebViewPage({ route }: ScreenProps<'WebView'>) {
  const { title, url = '' } = route.params ?? {};
  return (
    <AppBackground isSafeArea={false}>
      <DetailsTopBar title={title} titleTextAlign="center" showTrailingActions={false} />
      <WebView url={url} style={{ flex: 1 }} />
    </AppBackground>
  );
}
