import type { DeepLinkTarget, NavigationConfig } from './types';

const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return ''; // cut off in the middle of a character
  }
};

/** What follows the application's scheme or one of its web addresses; nothing for a link of somebody else. */
const getPath = (link: string, { localScheme, webPrefixes }: NavigationConfig): string | undefined => {
  if (link.startsWith('/')) return link; // the browser's own address
  const prefix = [`${localScheme}://`, ...webPrefixes.map((web) => `${web.replace(/\/+$/, '')}/`)].find((start) =>
    link.toLowerCase().startsWith(start.toLowerCase()),
  );
  return prefix && link.slice(prefix.length);
};

/** Where a link leads, or nothing when it isn't one of ours. */
export const resolveLink = async (link: string, config: NavigationConfig): Promise<DeepLinkTarget | undefined> => {
  const path = getPath(link, config);
  if (path === undefined) return undefined;
  const segments = path.split(/[?#]/)[0].split('/').map(decode).filter(Boolean);
  const resolved = await config.resolveUrl?.(link, segments);
  if (resolved) return resolved;
  const found = Object.entries(config.deepLinkGroups).find(
    ([, group]) => group.path !== undefined && group.path === segments[0]?.toLowerCase(),
  );
  return found && { group: found[0], screen: found[1].screen };
};
