/** The build-time values of a client that talks to the local services at the given address. */
export const localSettings = (services: string): Record<string, string> => ({
  APP_CONFIG_ENDPOINT: `${services}/config`,
  SECURE_CONFIG_RSA_PUBLIC_KEY_URL: `${services}/config/public-key`,
  WEBSITE_DOMAIN: `${new URL(services).host}/web`,
  ENVIRONMENT: 'stage',
  ANALYTICS_EVENTS_URL: `${services}/_control/events`,
  STORE_VERSION_URL: `${services}/store/version`,
  APP_STORE_URL: `${services}/web/store`,
  HELP_CENTER_URL: `${services}/web/help`,
  ANDROID_SEGMENT_API_KEY: 'local-segment-key',
  IOS_SEGMENT_API_KEY: 'local-segment-key',
  ITERABLE_API_KEY: 'local-messaging-key',
});

const MARK = /<script type="application\/json" id="settings">([\s\S]*?)<\/script>/;

const CONNECTION = /<link rel="preconnect"[^>]*>\s*/;

/** Lets the browser connect to the services while it still fetches the client. */
const withConnection = (html: string, address: string) =>
  html
    .replace(CONNECTION, '')
    .replace('<title>', `<link rel="preconnect" href="${new URL(address).origin}" crossorigin />\n    <title>`);

/** Puts settings into the page, beside those that it has, where the client reads them at its start. */
export const withSettings = (html: string, settings: Record<string, string>) => {
  const { APP_CONFIG_ENDPOINT } = settings;
  const page = APP_CONFIG_ENDPOINT ? withConnection(html, APP_CONFIG_ENDPOINT) : html;
  return page.replace(MARK, (_, present: string) => {
    const json = JSON.stringify({ ...JSON.parse(present), ...settings }).replaceAll('<', '\\u003c');
    return `<script type="application/json" id="settings">${json}</script>`;
  });
};
