import { buildValues, ConfigKeys } from '../../platform/build-values';

/** How this application asks for its launch configuration: encrypted, with a key that the service publishes. */
export const getConfigurationService = () => ({
  secureConfigRsaPublicKeyUrl: buildValues.get(ConfigKeys.SECURE_CONFIG_RSA_PUBLIC_KEY_URL),
  enableAppConfigEncryption: true,
});
