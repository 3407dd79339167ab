/** The service's credentials: one key, or a user with a password. */
export interface EvergentAuth {
  apiKey?: string;
  apiUser?: string;
  apiPassword?: string;
}

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export function getEvergentAuthPayload(channelPartnerID: string, credentials: EvergentAuth): Record<string, string> {
  const apiKey = trimmed(credentials.apiKey);
  return apiKey
    ? { channelPartnerID, apiKey }
    : { channelPartnerID, apiUser: trimmed(credentials.apiUser), apiPassword: trimmed(credentials.apiPassword) };
}

const credentialFields = ['apiKey', 'apiUser', 'apiPassword'];

/** The caller's fields with our identification over them; credentials never come from the caller. */
export function getEvergentRequestPayload(
  channelPartnerID: string,
  credentials: EvergentAuth,
  fields: object,
): Record<string, unknown> {
  const message = Object.entries(fields).filter(([name]) => !credentialFields.includes(name));
  return { ...Object.fromEntries(message), ...getEvergentAuthPayload(channelPartnerID, credentials) };
}
