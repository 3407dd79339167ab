import { base64ToBytes, bytesToBase64, bytesToUtf8, utf8ToBytes } from '../platform/crypto';
import type { PolicyState, ResourceRecord, UserAccount } from '../types';
import { getApiDeviceType } from './device';

/** The English names by which accounts list the catalogues that they subscribe to. */
const CATALOGUE_LANGUAGES: Record<string, string | undefined> = { en: 'ENGLISH', te: 'TELUGU', ta: 'TAMIL' };

export const isSelectedCatalogSubscribed = (
  account: Pick<UserAccount, 'subscribedCatalogue'> | null | undefined,
  languageCode?: string | null,
): boolean => {
  const name = languageCode ? CATALOGUE_LANGUAGES[languageCode] : undefined;
  return name !== undefined && Boolean(account?.subscribedCatalogue?.[0]?.split(',').includes(name));
};

type Related = Pick<ResourceRecord, 'id' | 'contentType' | 'providerName' | 'getEntitlements' | 'getGenres'>;

/** The template comes from the service and is read while drawing: a broken one asks for nothing instead of failing. */
const decodeTemplate = (template: string): string => {
  try {
    return bytesToUtf8(base64ToBytes(template));
  } catch {
    return '';
  }
};

/** Fills a Base64 query template with what is known of the record, the device and the viewer's catalogue. */
export const relatedUsageQuery = (template: string, resource: Related, policy: PolicyState): string => {
  const region = policy.reg ? String(policy.reg) : undefined;
  const values: Record<string, unknown> = {
    '%prd%': resource.getEntitlements(region ?? '')?.product,
    '%id%': resource.id,
    '%pn%': resource.providerName,
    '%cty%': resource.contentType,
    '%deviceType%': getApiDeviceType(),
    '%region%': region ?? 'in',
    '%cataloguetype%': policy.acl || 'te',
    '%log%': resource.getGenres().join(','),
  };
  const query = Object.entries(values).reduce(
    (text, [placeholder, value]) =>
      value === undefined || value === null ? text : text.replace(placeholder, () => String(value)),
    decodeTemplate(template),
  );
  return bytesToBase64(utf8ToBytes(query));
};
