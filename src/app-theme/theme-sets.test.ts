/*
 * Checks that the theme data of each edition hang together on a handset, a tablet and a TV. One
 * hook loads the sets first, because the tests read them synchronously from the registry. Most of
 * the checks rest on two helpers: one walks a set and reports each string with its field and path,
 * the other follows a dotted path back into the data. Names that lead nowhere are compared with
 * explicit lists, so a new gap fails, and so does a list entry whose gap has been closed.
 */
import { existsSync, readFileSync } from 'node:fs';
import { beforeAll, describe, expect, it } from 'vitest';
import { FOOTER_TAG_FIELDS, OVERLAY_TAG_FIELDS } from '../components';
import { DeviceType } from '../types';
import { EDITION_KEYS, type EditionKey } from '../utils';
import { getIconMap } from './icons';
import { getCustomerSvgs } from './images';
import { getThemeSet, loadCustomerThemes } from './registry';

/**
 * `as const` keeps each pair a tuple, such as `['vy', DeviceType.Tv]`, so that it can be spread
 * into the loader's two parameters and into a test's arguments.
 */
const looks = EDITION_KEYS.flatMap((edition) =>
  [DeviceType.Handset, DeviceType.Tablet, DeviceType.Tv].map((device) => [edition, device] as const),
);
// Returning the promise makes Vitest wait for the loads. A single failed load rejects it and fails
// the tests here.
beforeAll(() => Promise.all(looks.map((look) => loadCustomerThemes(...look))));

// Which slot the fields that name another record look it up in.
const SLOT_OF: Record<string, string> = {
  cardOverlayTemplate: 'molecules.cardOverlay',
  cardFooterTemplate: 'molecules.cardFooter',
  secondaryFooterTemplate: 'molecules.cardFooter',
  premiumStyleKey: 'molecules.premiumStyles',
  cardTemplate: 'molecules.cards',
  cardStyleKey: 'molecules.cards',
  sectionHeaderTemplate: 'molecules.sectionHeaders',
  tabItemStyle: 'molecules.tabItems',
  heroCardStyle: 'molecules.heroCard',
  ...Object.fromEntries([...OVERLAY_TAG_FIELDS, ...FOOTER_TAG_FIELDS].map((field) => [field, 'atoms.tags'])),
  progressBarStyleKey: 'atoms.progressBar',
  progressStyleKey: 'atoms.progressBar',
  switchStyleKey: 'atoms.switches',
  backgroundStyle: 'atoms.appBackground',
  heroBackground: 'atoms.appBackground',
  defaultBackground: 'atoms.appBackground',
  watchNowButtonStyle: 'atoms.buttons',
  infoButtonStyle: 'atoms.buttons',
  premiumContentButtonStyle: 'atoms.buttons',
  freeContentButtonStyle: 'atoms.buttons',
  primaryButtonStyleKey: 'atoms.buttons',
  secondaryButtonStyleKey: 'atoms.buttons',
  styleKey: 'atoms.buttons',
};
const ICON_FIELDS = ['icon', 'iconName', 'selectionIconName', 'closeIconName'];

type Visit = (field: string, name: string, path: string) => void;
/**
 * Walks depth first and reports strings alone; numbers, booleans, null and undefined are passed
 * over. An array's index counts as a field, so `padding: ['xxs']` is visited as field `0` with the
 * path `padding.0`.
 */
function eachName(value: unknown, visit: Visit, path: readonly string[] = []): void {
  if (typeof value === 'string') visit(path[path.length - 1], value, path.join('.'));
  else if (value && typeof value === 'object') {
    for (const [field, part] of Object.entries(value)) eachName(part, visit, [...path, field]);
  }
}

/**
 * A step that finds nothing makes the rest undefined instead of throwing. Names are split at dots,
 * so a key that itself holds a dot can't be reached.
 */
const at = (value: unknown, path: string) =>
  path.split('.').reduce<unknown>((part, field) => (part as Record<string, unknown> | undefined)?.[field], value);

describe('records that name each other', () => {
  // Known and left so: the readers of these draw with their defaults, or nobody reads them.
  const leadNowhere: Partial<Record<EditionKey, string[]>> = {
    zirvo: ['appBackgroundStyle1'],
    vy: ['appBackgroundStyle1', 'primary4'],
    brel: ['appBackgroundStyle1', 'cardStyle8', 'primary4'],
  };

  it.each(looks)('%s names only records that it has on a %s', (edition, device) => {
    const { styles } = getThemeSet(edition, device);
    const missing = new Set<string>();
    eachName(styles, (field, key) => {
      // Fields without an entry in `SLOT_OF` are skipped, so a new field that names a record is
      // checked only once it is added there.
      const slot = SLOT_OF[field];
      if (slot && !at(styles, `${slot}.${key}`)) missing.add(key);
    });
    // The comparison is exact and sorted: lists in `leadNowhere` must be in alphabetical order,
    // and one list has to hold for all three devices.
    expect([...missing].sort()).toEqual(leadNowhere[edition] ?? []);
  });

  it.each(looks)('%s names only icons and images of its own on a %s', (edition, device) => {
    const icons = getIconMap(edition);
    const images = getCustomerSvgs(edition);
    const missing: string[] = [];
    eachName(getThemeSet(edition, device).styles, (field, key, path) => {
      if (ICON_FIELDS.includes(field) && !icons[key]) missing.push(path);
      if (field === 'backgroundSvgImage' && !images[key]) missing.push(path);
    });
    expect(missing).toEqual([]);
  });
});

describe('what lies over a page', () => {
  it.each(looks)('lets it through while %s waits on a %s', (edition, device) => {
    // A colour without the two alpha digits doesn't match, which leaves `opacity` undefined; it
    // parses to NaN, and NaN is not less than 255, so the test fails. `#00000080` would give 128
    // and pass.
    const [, opacity] = getThemeSet(edition, device).tokens.colors.veil.match(/^#.{6}(..)$/) ?? [];
    expect(Number.parseInt(opacity, 16)).toBeLessThan(0xff);
  });

  it.each(EDITION_KEYS)('is a dialog on a tablet where %s offers a choice, and a sheet on a phone', (edition) => {
    const modeOn = (device: DeviceType) => getThemeSet(edition, device).styles.molecules.select?.selectStyle3?.mode;
    expect([modeOn(DeviceType.Tablet), modeOn(DeviceType.Handset)]).toEqual(['modal', 'bottomsheet']);
  });
});

describe('tokens that a set lacks on purpose', () => {
  const dangling = [
    ['wexa', DeviceType.Handset, 'colors', 'templates.browse.catalogTemplate1.sectionTitleConfig.textColor'],
    ['wexa', DeviceType.Tv, 'gradients', 'atoms.appBackground.appBackgroundStyle9.backgroundGradient'],
    ['vy', DeviceType.Tv, 'borders', 'molecules.tabItems.tabItemStyle1.borderBottomWidth'],
    ['vy', DeviceType.Tv, 'borders', 'molecules.drawerItem.iconWrapper.borderWidthArray.0'],
  ] as const;

  it.each(dangling)('%s on a %s has nothing in %s for %s', (edition, device, group, path) => {
    const { tokens, styles } = getThemeSet(edition, device);
    const token = at(styles, path);
    // Without this check a path that has gone stale would yield undefined and could let the next
    // expectation pass for the wrong reason.
    expect(token).toBeTypeOf('string');
    // The group itself may be absent, as `borders` is for vy. The array makes the token one key,
    // so a dot in it isn't read as a path.
    expect(tokens[group] ?? {}).not.toHaveProperty([token as string]);
  });

  it('are all listed above', () => {
    // The pattern reaches one folder down, so the declaration of `Dangling` beside this test isn't
    // counted. A marked array counts once, whatever its length.
    const sources = import.meta.glob<string>('./*/*.ts', { query: '?raw', import: 'default', eager: true });
    const marks = Object.values(sources).flatMap((source) => source.match(/ as Dangling\b/g) ?? []);
    expect(marks).toHaveLength(dangling.length);
  });
});

describe('typefaces', () => {
  const [blackSans, inter, notoSans] = ['black-sans', 'inter', 'noto-sans'].map((name) =>
    readFileSync(`src/app-theme/fonts/${name}.css`, 'utf8'),
  );
  const sheets: Record<EditionKey, string> = { wexa: blackSans, zirvo: inter + notoSans, vy: inter, brel: inter };

  it.each(looks)('%s uses only declared families on a %s', (edition, device) => {
    const declared = new Set([...sheets[edition].matchAll(/font-family: "(.+?)"/g)].map(([, family]) => family));
    eachName(getThemeSet(edition, device).typography, (field, family) => {
      if (field === 'fontFamily') expect(declared).toContain(family);
    });
  });

  it.each([
    ['ta', 'tamil'],
    ['te', 'telugu'],
  ] as const)('%s finds the letters of its script in every family that it names', (language, script) => {
    // Each piece after the split holds one face, kept only if its text has the script twice, as in
    // `-tamil-tamil-`.
    const faces = notoSans.split('@font-face').filter((face) => face.includes(`-${script}-${script}-`));
    eachName(getThemeSet('zirvo').typography[language], (field, family) => {
      // The quotes force a whole name, so a family whose name merely begins another's isn't taken
      // for it.
      if (field === 'fontFamily') expect(faces.join()).toContain(`"${family}"`);
    });
  });

  it('come from files that are there', () => {
    const files = [...(blackSans + inter + notoSans).matchAll(/url\("(.+?)"\)/g)].map(([, file]) => file);
    // Were the pattern to match nothing, the next check would pass on an empty list.
    expect(files.length).toBeGreaterThan(0);
    expect(files.filter((file) => !existsSync(`node_modules/${file}`))).toEqual([]);
  });
});
