// Runs while the application is still on its way. It's small because it needs no library: see `earlyScript` in
// vite.config.mts.
import { findDeployment, findFirstDeployment } from './app-init/environments/find-deployment';
import { askEarly } from './app-init/launch-config/launch-request';
import { buildValues, ConfigKeys } from './platform/build-values';
import { readKeptEnvironment } from './store/kept-environment';

const askForConfiguration = async () => {
  const { appConfigEndpoint, deviceParam, clientParam } =
    findDeployment(await readKeptEnvironment()) ?? findFirstDeployment();
  if (!appConfigEndpoint) return;
  const rsaPublicKeyUrl = buildValues.get(ConfigKeys.SECURE_CONFIG_RSA_PUBLIC_KEY_URL);
  askEarly({
    appConfigUrl: appConfigEndpoint,
    device: deviceParam,
    client: clientParam,
    secureHandshake: { enabled: true, rsaPublicKeyUrl },
  });
};
// A cast display needs no configuration.
if (!new URLSearchParams(location.search).has('display')) void askForConfiguration();
