import { describe, expect, it } from 'vitest';
import {
  condenseErrorData,
  createError,
  getErrorCode,
  PlatformError,
  PlatformErrorCategory,
  platformErrorFrom,
} from './index';

const raised = (rejection: unknown): PlatformError => {
  try {
    return platformErrorFrom(rejection);
  } catch (error) {
    return error as PlatformError;
  }
};
const refusal = { errorCode: 40050150, errorDescription: 'No pass', httpStatusCode: 403 };

describe('failures of the player services', () => {
  it('keeps category and component of what the native side described', () => {
    const error = raised({
      userInfo: { errorCode: 0x20106, errorDescription: 'Refused', httpStatusCode: 403, internalError: refusal },
    });

    expect(error).toBeInstanceOf(PlatformError);
    expect([error.componentErrorCode, error.hexErrorCode, Number(error)]).toEqual([262, '20106', 0x20106]);
    expect(error.doesBelongToCategory(PlatformErrorCategory.ERROR_CATEGORY_MASK_SERVER)).toBe(true);
    expect(error.doesBelongToCategory(PlatformErrorCategory.ERROR_CATEGORY_MASK_NETWORK)).toBe(false);
    expect(error.doesBelongToCategory(PlatformErrorCategory.ERROR_CATEGORY_MASK_ALL)).toBe(false);
    expect(String(error)).toBe(
      'code = 20106, description= Refused, contextDescription= undefined, httpStatusCode= 403, internalError= ' +
        'code = 2631DE6, description= No pass, contextDescription= undefined, httpStatusCode= undefined, internalError= null',
    );
  });

  it('shows the code of the service itself, or the own one in hexadecimal digits', () => {
    expect(getErrorCode(createError(0x20106, 'Refused', '', 403, refusal))).toBe(40050150);
    expect(getErrorCode(createError(0x20106, 'Refused'))).toBe('20106');
    expect(getErrorCode(createError(0x400205, 'No licence', '', 403, refusal))).toBe('400205');
  });

  it('drops a cause without a code or a description', () => {
    expect(createError(1, 'a', 'b', 500, { errorCode: 7, errorDescription: '' }).internalError).toBeNull();
    expect(createError(1, 'a', 'b', 500, { errorCode: 0, errorDescription: 'why' }).internalError).toBeNull();
  });

  it('tells what it can of a refusal that nobody described', () => {
    const error = raised(new Error('Bridge gone'));

    expect(error.errorCode).toBe(0);
    expect(error.errorDescription).toBe('Unrecognized Bridge Exception');
    expect(error.contextDescription).toContain('Bridge gone');
    expect(String(error)).toContain('code = 0, ');
    expect(condenseErrorData(error, 'PLAYBACK_ERROR')).not.toHaveProperty('errorCode');
  });

  it('condenses a failure for analytics', () => {
    const error = createError(0x20106, 'Refused', 'while authorising', 403, refusal);

    expect(Object.entries(condenseErrorData(error, 'PLAYBACK_ERROR', 'CRITICAL'))).toEqual([
      ['errorType', 'PLAYBACK_ERROR'],
      ['errorSeverity', 'CRITICAL'],
      ['errorCode', '20106'],
      ['errorMessage', 'Refused'],
      ['errorDescription', 'while authorising'],
      ['internalError', '40050150'],
      [
        'errorInternal',
        '{"errorCode":40050150,"errorDescription":"No pass","internalError":null,"componentErrorCode":' +
          `${40050150 & 0xffff},"hexErrorCode":"2631DE6"}`,
      ],
    ]);
    expect(condenseErrorData(null)).toEqual({});
  });
});
