import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { base64ToBytes, bytesToBase64, bytesToUtf8, utf8ToBytes } from '../platform/crypto';
import type { ResourceRecord } from '../types';
import {
  calculateAgeSegment,
  calculateGenderSegment,
  capitalizeText,
  debounce,
  formatRuntimeToColonString,
  formatTime,
  formEncodedString,
  getDisplayDurationFromRuntime,
  getOnboardingCluster,
  getResourceByQueryParams,
  hexToRgba,
  isConvertibleToNumber,
  isSelectedCatalogSubscribed,
  normalizeText,
  OperationQueue,
  prepareUpdateCohortRequest,
  relatedUsageQuery,
  removeUndefinedAndEmpty,
  sortProfilesByCreatedAt,
  trimLines,
  useDebounce,
} from '.';

beforeEach(() => vi.useFakeTimers({ now: new Date('2027-06-01T12:00:00Z') }));
afterEach(() => vi.useRealTimers());

describe('values', () => {
  it('tells numbers from other texts', () => {
    expect(['1', ' 2.5 ', '0', 3, '', ' ', 'a', undefined, null, Number.NaN].map(isConvertibleToNumber)).toEqual([
      ...Array(4).fill(true),
      ...Array(6).fill(false),
    ]);
  });

  it('cleans and encodes records', () => {
    expect(removeUndefinedAndEmpty({ a: undefined, b: '', c: null, d: 0, e: false })).toEqual({
      c: null,
      d: 0,
      e: false,
    });
    expect(formEncodedString({ 'a b': 'x&y=z', c: 'é(1)' })).toBe('a%20b=x%26y%3Dz&c=%C3%A9(1)');
  });

  it('reads the parameters of a query', () => {
    expect(getResourceByQueryParams(' cty=a%2Cb&q=1=2&newest&cty=c%3D&%=% ')).toEqual({
      cty: 'c=',
      q: '1=2',
      newest: '',
      '%': '%',
    });
    expect([getResourceByQueryParams('?a=1 '), getResourceByQueryParams('')]).toEqual([{ a: '1 ' }, { '': '' }]);
  });

  it('shapes texts', () => {
    expect(normalizeText(' a\n\n b\t c ')).toBe('a b c');
    expect(normalizeText()).toBe('');
    expect(trimLines('a \nb c\n d')).toBe('a\nb c\nd');
    expect(capitalizeText('hELLO wORLD')).toBe('Hello World');
  });

  it('turns colours into rgba', () => {
    expect([hexToRgba('#ff8000', 0.5), hexToRgba('ff8000cc')]).toEqual([
      'rgba(255, 128, 0, 0.5)',
      'rgba(255, 128, 0, 1)',
    ]);
    for (const color of ['', undefined, 7, 'transparent', '#fff']) expect(hexToRgba(color)).toBe('rgba(0, 0, 0, 0)');
  });

  it('writes durations', () => {
    expect([5400, 754, 119.6, 3599.7, 0].map(formatRuntimeToColonString)).toEqual([
      '1:30:00',
      '12:34',
      '02:00',
      '1:00:00',
      '00:00',
    ]);
    expect([3900, 2700, 59].map(getDisplayDurationFromRuntime)).toEqual(['1h 5m', '45m', '0m']);
    expect([-1, 65_000, 3_599_999, 3_605_000, 90_000_000].map(formatTime)).toEqual([
      '0:00',
      '1:05',
      '59:59',
      '1:00:05',
      '25:00:00',
    ]);
  });
});

describe('debounce', () => {
  it('runs once, with the last arguments, and not after cancel', () => {
    const run = vi.fn();
    const later = debounce(run, 100);
    later(1);
    vi.advanceTimersByTime(99);
    later(2);
    vi.advanceTimersByTime(99);
    expect(run).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(run.mock.calls).toEqual([[2]]);
    later(3);
    later.cancel();
    vi.runAllTimers();
    expect(run).toHaveBeenCalledTimes(1);
  });

  it('hands on a value once it stays', () => {
    const { result, rerender } = renderHook(({ value }) => useDebounce(value, 100), { initialProps: { value: 'a' } });
    rerender({ value: 'ab' });
    act(() => vi.advanceTimersByTime(60));
    rerender({ value: 'abc' });
    act(() => vi.advanceTimersByTime(60));
    expect(result.current).toBe('a');
    act(() => vi.advanceTimersByTime(40));
    expect(result.current).toBe('abc');
  });
});

describe('profiles', () => {
  it.each([
    [2010, 's3'],
    [2009, 's4'],
    [1952, 's10'],
    [1953, 's9'],
  ])('somebody born in %i belongs to %s', (year, segment) => expect(calculateAgeSegment(year)).toBe(segment));

  it('segments and cohorts', () => {
    expect(['OTHERS', 'male', 'Female', 'x', undefined].map(calculateGenderSegment)).toEqual([
      's0',
      's1',
      's2',
      undefined,
      undefined,
    ]);
    expect(['CLUSTER_7a', 'seven', undefined].map(getOnboardingCluster)).toEqual(['Onboarding_7a', 'seven', undefined]);
    expect(prepareUpdateCohortRequest({ data: { cohort: 'Cluster_1' } })?.additionalData.contactParams).toEqual([
      { paramName: 'clusterCohort', paramValue: 'Cluster_1' },
      { paramName: 'onboardingCluster', paramValue: 'Onboarding_1' },
    ]);
    expect(prepareUpdateCohortRequest({ data: {} })).toBeUndefined();
  });

  it('sorts a copy by date', () => {
    const profiles = [{ contactCreateDate: 2 }, { contactCreateDate: 3 }, { contactCreateDate: 1 }];
    const dates = (order?: 'asc' | 'desc' | boolean) =>
      sortProfilesByCreatedAt(profiles, order).map(({ contactCreateDate }) => contactCreateDate);
    expect([dates(), dates('desc'), dates(true), dates(false)]).toEqual([
      [1, 2, 3],
      [3, 2, 1],
      [3, 2, 1],
      [1, 2, 3],
    ]);
    expect(profiles[0].contactCreateDate).toBe(2);
    expect(sortProfilesByCreatedAt(undefined)).toEqual([]);
  });
});

describe('catalog', () => {
  it('knows the subscribed languages', () => {
    const account = { subscribedCatalogue: ['ENGLISH,TAMIL'] };
    expect(['ta', 'te', 'xx', ''].map((code) => isSelectedCatalogSubscribed(account, code))).toEqual([
      true,
      false,
      false,
      false,
    ]);
    expect(isSelectedCatalogSubscribed(undefined, 'en')).toBe(false);
  });

  it('fills a query template', () => {
    const fill = (template: string, policy = {}) =>
      bytesToUtf8(
        base64ToBytes(
          relatedUsageQuery(
            bytesToBase64(utf8ToBytes(template)),
            {
              id: '$&1',
              contentType: 'movie',
              getGenres: () => ['War', 'Épic'],
              getEntitlements: () => undefined,
            } as unknown as ResourceRecord,
            policy,
          ),
        ),
      );
    expect(fill('%id% %cty% %log% %region%/%region% %cataloguetype% %pn%')).toBe(
      '$&1 movie War,Épic in/%region% te %pn%',
    );
    expect(fill('%region% %cataloguetype%', { reg: 'nz', acl: 'en' })).toBe('nz en');
    expect(
      relatedUsageQuery('not base64!', { getGenres: () => [], getEntitlements: () => undefined } as never, {}),
    ).toBe('');
  });
});

describe('the operation queue', () => {
  const gate = () => {
    let open = () => {};
    const opened = new Promise<void>((resolve) => {
      open = resolve;
    });
    return { open, opened };
  };

  it('runs one job at a time, also of other groups, and goes on after a failure', async () => {
    const queue = new OperationQueue();
    const log: string[] = [];
    const first = gate();
    const failing = queue.enqueueOperation(async () => {
      log.push('first');
      await first.opened;
      throw new Error('broken');
    }, 'player');
    const other = queue.enqueueOperation(() => log.push('other'));
    const second = queue.enqueueOperation(() => log.push('second'), 'player');
    await Promise.resolve();
    expect(log).toEqual(['first']);
    first.open();
    await expect(failing).rejects.toThrow('broken');
    await Promise.all([second, other]);
    expect(log).toEqual(['first', 'second', 'other']);
  });

  it('calls off what waits', async () => {
    const queue = new OperationQueue();
    const log: string[] = [];
    const first = gate();
    const running = queue.enqueueOperation(() => first.opened, 'player', 'create');
    void queue.enqueueOperation(() => log.push('create'), 'player', 'create');
    const disposing = queue.enqueueOperation(() => log.push('dispose'), 'player', 'dispose');
    queue.cancelPendingOperations('player', 'create');
    first.open();
    await Promise.all([running, disposing]);
    expect(log).toEqual(['dispose']);
  });
});
