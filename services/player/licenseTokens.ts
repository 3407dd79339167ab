import type { Settings } from '../settings';
import { Tokens } from '../tokens';

/** Tokens that open the key of a title for a while. One that has run out still brings the next. */
export class LicenseTokens {
  private readonly tokens: Tokens<{ contentId: string; until: number }>;

  constructor(private readonly now: () => number) {
    this.tokens = new Tokens('license', now);
  }

  issue(contentId: string, { licenseTokenSeconds }: Settings) {
    const until = this.now() + licenseTokenSeconds * 1000;
    return this.tokens.issue({ contentId, until }, Number.POSITIVE_INFINITY);
  }

  isGood = (token: string | undefined) => (this.tokens.holder(token)?.until ?? 0) > this.now();

  renew(token: string, settings: Settings) {
    const held = this.tokens.holder(token);
    return held && this.issue(held.contentId, settings);
  }
}
