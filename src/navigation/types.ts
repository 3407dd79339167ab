/** Where a deep link leads. */
export interface DeepLinkTarget {
  group: string;
  screen: string;
  params?: Record<string, string>;
}

/** A family of deep links: the screen that they open, and the gates that come before it. */
export interface DeepLinkGroup {
  screen: string;
  /** The first part of the links' path, for links that need no resolving: 'settings' in "…://settings". */
  path?: string;
  /** Routes that a viewer may have to pass first, in order. Each says when it's in the way. */
  gates?: readonly { screen: string; isNeeded(): boolean }[];
}

export interface NavigationConfig {
  deepLinkGroups: Readonly<Record<string, DeepLinkGroup>>;
  /** The scheme of the application's own links, without "://". */
  localScheme: string;
  /** The web addresses under which links arrive. */
  webPrefixes: readonly string[];
  /** Takes a link whose next screen is a gate, and says whether it did. */
  customDeepLinkHandler?: (rule: DeepLinkTarget & { nextScreen: string }) => boolean;
  /** Reads the edition's own web addresses. */
  resolveUrl?: (url: string, segments: readonly string[]) => Promise<DeepLinkTarget | undefined>;
  homeRoute: string;
}

/** A screen that a viewer has asked for and gets once the gates before it are passed. */
export interface PendingDeepLink {
  screen: string;
  params?: object;
}
