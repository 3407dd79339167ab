/*
 * Turns the service's answer into the launch configuration that the application keeps. An
 * encrypted part is first opened by a handler from the caller; then the settings become an object
 * by key, and country and group go to lower case.
 */
import type { LaunchConfigResult } from '../../types';

/** The configuration service's answer, in plain or in encrypted form. */
export interface LaunchConfigResponse {
  config?: { key: string; value: unknown }[];
  geo?: { country?: string; group?: string; zip?: string };
  encrypted?: { data?: string };
}

interface AnswerHandlers {
  decryptEncryptedPayload?: (data: string) => Promise<LaunchConfigResponse>;
}

/** Leads an address through a development proxy, when there is one. */
export const throughProxy = (address: string, proxyPrefix?: string): string =>
  proxyPrefix ? address.replace('https://', () => proxyPrefix) : address;

export async function adaptConfigResponse(
  answer: LaunchConfigResponse,
  proxyPrefix?: string,
  { decryptEncryptedPayload }: AnswerHandlers = {},
): Promise<LaunchConfigResult> {
  if (!answer || typeof answer !== 'object') throw new Error('The launch configuration is not a JSON object');
  let { config, geo } = answer;
  // The decrypted content replaces both plain fields, even where it lacks one of them.
  if (answer.encrypted?.data) {
    if (!decryptEncryptedPayload) throw new Error('Encrypted config response received without a decrypt handler');
    ({ config, geo } = await decryptEncryptedPayload(answer.encrypted.data));
  }
  // A part that the answer lacks stays absent from the result, rather than empty.
  const result: LaunchConfigResult = {};
  if (config) {
    // Of entries with the same key the last wins. Only values that are text themselves go through
    // the proxy; addresses nested in objects stay as they are.
    result.appConfig = Object.fromEntries(
      config
        .filter((entry) => entry) // one that's empty must not keep the application from starting
        .map(({ key, value }) => [key, typeof value === 'string' ? throughProxy(value, proxyPrefix) : value]),
    );
  }
  if (geo) {
    result.geoConfig = {
      countryCode: geo.country?.toLowerCase(),
      region: '',
      group: geo.group?.toLowerCase(),
      city: '',
      zip: geo.zip,
    };
  }
  return result;
}
