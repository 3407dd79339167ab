import type { PassId, Text } from './types';

export const FREE_PACKAGE = 'urn:package:free';

interface Pass {
  package: string;
  title: Text;
  price: string;
  /** Identifier of the title or collection that stands for the pass in the viewer's list. */
  opens: string;
}

/** What viewers can hold. The package name is what titles ask for and what an account's entitlements carry. */
export const passes: Record<PassId, Pass> = {
  premium: { package: 'urn:package:premium', title: 'WEXA+ Premium', price: '14.99', opens: 'by-the-sea' },
  sport: { package: 'urn:package:sport', title: 'WEXA+ Sport Pass', price: '9.99', opens: 'island-league' },
};
