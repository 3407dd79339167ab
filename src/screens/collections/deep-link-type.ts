/** The kinds of collections that links can name. */
export const CollectionDeepLinkType = Object.freeze({
  Collection: 'collection',
  Sport: 'sport',
  Category: 'category',
  Competition: 'competition',
} as const);
