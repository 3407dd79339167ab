import { randomBytes } from 'node:crypto';

/** Opaque tokens of one kind with what each stands for. */
export class Tokens<Holder> {
  private readonly issued = new Map<string, { holder: Holder; expires: number }>();

  constructor(
    private readonly prefix: string,
    private readonly now: () => number,
  ) {}

  issue(holder: Holder, seconds: number): string {
    const token = `${this.prefix}-${randomBytes(18).toString('base64url')}`;
    this.issued.set(token, { holder, expires: this.now() + seconds * 1000 });
    return token;
  }

  /** What a token stands for; undefined when it's unknown, revoked or expired. */
  holder(token: string | undefined): Holder | undefined {
    const found = token ? this.issued.get(token) : undefined;
    return found && found.expires > this.now() ? found.holder : undefined;
  }

  /** Lets a token go on for a moment at most. */
  retire(token: string, seconds: number) {
    const found = this.issued.get(token);
    if (found) found.expires = Math.min(found.expires, this.now() + seconds * 1000);
  }

  revoke(matches: (holder: Holder) => boolean) {
    for (const [token, { holder }] of this.issued) if (matches(holder)) this.issued.delete(token);
  }
}

/** The token of an "Authorization: Bearer …" header. */
export const bearer = (header: string | undefined) => header?.match(/^Bearer (.+)$/)?.[1];
