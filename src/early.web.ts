// Runs while the application is still on its way. It's small because it needs no library: see `earlyScript` in
// vite.config.mts.
import { findDeployment, findFirstDeployment } from './app-init/environments/find-deployment';
import { askEarly } from './app-init/launch-config/launch-request';
import { buildValues, ConfigKeys } from './platform/build-values';
import { readKeptEnvironment } from './store/kept-environment';

const appConfigUrl = buildValues.get(ConfigKeys.APP_CONFIG_ENDPOINT);
const findQuestion = async (service: string) => {
  const deployment = findDeployment(await readKeptEnvironment()) ?? findFirstDeployment();
  return { appConfigUrl: service, device: deployment.deviceParam, client: deployment.clientParam };
};
// A cast display needs no configuration.
if (appConfigUrl && !new URLSearchParams(location.search).has('display')) {
  const rsaPublicKeyUrl = buildValues.get(ConfigKeys.SECURE_CONFIG_RSA_PUBLIC_KEY_URL);
  askEarly({ enabled: true, rsaPublicKeyUrl }, findQuestion(appConfigUrl));
}
