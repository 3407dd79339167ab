/*
 * Checks where the focus search leads on small pages written as HTML strings. Positions come from
 * a mocked getBoundingClientRect that reads data-box, so no real layout is needed. Guide options
 * and remembered stops belong to elements, so a test writes its page first and sets them
 * afterwards.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Direction } from './geometry';
import { GUIDE_ATTRIBUTE, type GuideOptions, rememberFocus, setGuideOptions } from './registry';
import { entryOf, findBeside, findNext, focusScope, isSwitchedOff } from './search';

// Boxes are written into the page as data-box="left top width height".
beforeEach(() => {
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    // Without a data-box an element measures 1000 by 1000 from the origin, so plain wrappers and
    // the body have an area. "100 0 90 90" gives a right edge of 190 and a bottom edge of 90.
    const [left, top, width, height] = (this.getAttribute('data-box') ?? '0 0 1000 1000').split(' ').map(Number);
    return { left, top, right: left + width, bottom: top + height, width, height } as DOMRect;
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  document.body.innerHTML = '';
});

const button = (id: string, box: string, attributes = '') =>
  `<div id="${id}" tabindex="0" data-box="${box}" ${attributes}></div>`;
const guide = (id: string, box: string, content: string) =>
  `<div id="${id}" ${GUIDE_ATTRIBUTE} data-box="${box}">${content}</div>`;
const get = (id: string) => document.getElementById(id) as HTMLElement;
/**
 * By default a guide neither redirects nor traps the focus, so a test names only the option that
 * it's about.
 */
const open = (id: string, options: Partial<GuideOptions>) =>
  setGuideOptions(get(id), { autoFocus: false, traps: new Set(), destinations: [], focusable: true, ...options });
const next = (from: string, direction: Direction) => findNext(get(from), direction, focusScope())?.id ?? null;

describe('findNext', () => {
  it('goes straight ahead, and sideways only within the row', () => {
    document.body.innerHTML =
      button('a', '0 0 90 90') +
      button('b', '100 0 90 90') +
      button('below', '0 100 90 90') +
      button('far', '500 100 90 90');
    expect(next('a', 'right')).toBe('b');
    expect(next('b', 'right')).toBeNull();
    expect(next('b', 'down')).toBe('below');
    // Nothing lies straight above far, which starts at 500, yet up still finds b. Sideways moves
    // are stricter: right from b doesn't drop to far in the row below.
    expect(next('far', 'up')).toBe('b');
    expect(next('a', 'left')).toBeNull();
  });

  it('passes by what a viewer cannot use', () => {
    // Each stop between a and z fails for another reason: no width, a hidden parent, a closed
    // guide, a negative tabindex. The replace hits only the first quoted 0, which is the tabindex.
    document.body.innerHTML =
      button('a', '0 0 90 90') +
      button('empty', '100 0 0 90') +
      `<div aria-hidden="true">${button('covered', '200 0 90 90')}</div>` +
      guide('closed', '300 0 90 90', button('inside', '300 0 90 90')) +
      button('off', '400 0 90 90').replace('"0"', '"-1"') +
      button('z', '500 0 90 90');
    open('closed', { focusable: false });
    expect(next('a', 'right')).toBe('z');
  });

  it('enters a rail where the viewer left it, else at its start', () => {
    document.body.innerHTML =
      button('top', '300 0 90 90') +
      guide(
        'rail',
        '0 100 900 90',
        button('r0', '0 100 90 90') + button('r1', '100 100 90 90') + button('r2', '300 100 90 90'),
      );
    open('rail', { autoFocus: true });
    // r2 lies straight below top, but a guide with autoFocus is aimed at as a whole, and its entry
    // is r0.
    expect(next('top', 'down')).toBe('r0');
    rememberFocus(get('r1'));
    expect(next('top', 'down')).toBe('r1');
    get('r1').remove();
    expect(next('top', 'down')).toBe('r0');
  });

  it('leaves a tall menu for what lies beside it at any height', () => {
    document.body.innerHTML =
      guide('menu', '0 0 100 900', button('m0', '0 0 90 90') + button('m9', '0 800 90 90')) +
      button('page', '200 100 90 90');
    // m9 spans 800 to 890 and page 100 to 190, so they aren't in line. The search then starts
    // again from the menu, whose 0 to 900 covers page.
    expect(next('m9', 'right')).toBe('page');
    expect(next('page', 'left')).toBeNull();
    open('menu', { autoFocus: true });
    // As a single target the menu is in line with page, though neither m0 nor m9 is.
    expect(next('page', 'left')).toBe('m0');
  });

  it('sends focus to the destinations of a guide, also of an empty one', () => {
    document.body.innerHTML =
      button('a', '0 0 90 90') +
      guide('gap', '100 0 90 90', '') +
      button('last', '0 100 90 90') +
      button('b', '300 0 90 90');
    // The empty guide is a target only because it has destinations. It lies nearer than b, and so
    // leads to last in the row below.
    open('gap', { destinations: [get('last')] });
    expect(next('a', 'right')).toBe('last');
  });

  it('leaves a trap only where it is open', () => {
    document.body.innerHTML =
      guide('menu', '0 0 100 500', button('m0', '0 200 90 90') + button('m1', '0 300 90 90')) +
      button('under', '0 600 90 90') +
      button('beside', '200 300 90 90');
    open('menu', { traps: new Set<Direction>(['down']) });
    expect(next('m0', 'down')).toBe('m1');
    // The trap limits the search to the menu for this direction alone, so under isn't considered.
    expect(next('m1', 'down')).toBeNull();
    expect(next('m1', 'right')).toBe('beside');
  });

  it('leaves a scroll view only at its end', () => {
    document.body.innerHTML =
      button('above', '0 0 90 90') +
      `<div id="list" data-box="0 100 900 200" style="overflow-y: auto">${
        button('r0', '0 -50 90 90') + button('r1', '0 100 90 90') + button('r2', '0 400 90 90')
      }</div>` +
      button('below', '0 310 90 80');
    // Content of 600 in a window of 200 makes the list count as a scroll view.
    Object.defineProperties(get('list'), { scrollHeight: { value: 600 }, clientHeight: { value: 200 } });
    // r2 starts at 400, outside the window that ends at 300, and below is nearer at 310. The list
    // is searched first, so r2 still wins until it's removed.
    expect(next('r1', 'down')).toBe('r2');
    expect(next('r1', 'up')).toBe('r0');
    get('r2').remove();
    expect(next('r1', 'down')).toBe('below');
  });

  it('finds the stop beside one that is switched off', () => {
    document.body.innerHTML =
      button('far', '0 500 90 90') + button('off', '100 0 90 90').replace('"0"', '"-1"') + button('near', '0 0 90 90');
    expect(isSwitchedOff(get('off'))).toBe(true);
    expect(isSwitchedOff(get('near'))).toBe(false);
    // Nearness decides, not document order: far comes first in the page but lies five times as far
    // down as near lies sideways.
    expect(findBeside(get('off'))?.id).toBe('near');
  });

  it('stays inside the topmost dialog', () => {
    document.body.innerHTML =
      button('page', '0 0 90 90') +
      `<div aria-modal="true">${button('yes', '0 100 90 90')}${button('no', '100 100 90 90')}</div>`;
    expect(next('yes', 'right')).toBe('no');
    // page is straight above yes, but outside the dialog that bounds the search.
    expect(next('yes', 'up')).toBeNull();
    expect(entryOf(focusScope())?.id).toBe('yes');
  });
});
