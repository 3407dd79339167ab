/** What a native service says about a failure. */
export interface PlatformErrorRecord {
  errorCode: number;
  errorDescription?: string;
  contextDescription?: string;
  httpStatusCode?: number;
  internalError?: PlatformErrorRecord | null;
}

/** How a refused native call rejects; `userInfo` is there when the native side described the failure. */
export interface NativeRejection {
  userInfo?: PlatformErrorRecord;
}

const COMPONENT_BITS = 0xffff;

/** A failure of the player's services: category bits in the upper 16 bits of the code, a component code in the lower. */
export class PlatformError {
  readonly errorCode: number;
  readonly errorDescription?: string;
  readonly contextDescription?: string;
  readonly httpStatusCode?: number;
  /** The cause that the service named; it never carries an HTTP status. */
  readonly internalError: PlatformError | null;
  /** The code without its category. */
  readonly componentErrorCode: number;
  /** In upper-case digits without a prefix; 0 has no such text and stays 0. */
  readonly hexErrorCode: string | 0;

  constructor(record: PlatformErrorRecord) {
    const { errorCode, internalError } = record;
    this.errorCode = errorCode;
    this.errorDescription = record.errorDescription;
    this.contextDescription = record.contextDescription;
    this.httpStatusCode = record.httpStatusCode;
    this.internalError =
      internalError?.errorCode && internalError.errorDescription
        ? new PlatformError({ ...internalError, httpStatusCode: undefined })
        : null;
    this.componentErrorCode = errorCode & COMPONENT_BITS;
    this.hexErrorCode = errorCode ? (errorCode >>> 0).toString(16).toUpperCase() : 0;
  }

  /** A mask of several categories needs all of them. */
  doesBelongToCategory(mask: number): boolean {
    return (this.errorCode & mask) === mask;
  }

  valueOf(): number {
    return this.errorCode;
  }

  toString(): string {
    return [
      `code = ${this.hexErrorCode}, `,
      `description= ${this.errorDescription}, `,
      `contextDescription= ${this.contextDescription}, `,
      `httpStatusCode= ${this.httpStatusCode}, `,
      `internalError= ${this.internalError}`,
    ].join('');
  }
}

export const createError = (
  errorCode: number,
  errorDescription?: string,
  contextDescription?: string,
  httpStatusCode?: number,
  internalError?: PlatformErrorRecord | null,
): PlatformError =>
  new PlatformError({ errorCode, errorDescription, contextDescription, httpStatusCode, internalError });
