import { readFileSync } from 'node:fs';
import vm from 'node:vm';

/**
 * What Node's engine has and a device's may lack. It's taken away, so that its use fails here and not in a living room.
 * What browsers and Node add to the language (`structuredClone`, `TextDecoder`, `AbortSignal.timeout` …) isn't there
 * anyway: a device has what React Native brings along.
 */
const TAKEN_AWAY = `
  for (const name of Object.getOwnPropertyNames(Intl)) {
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name];
  }
  const later = {
    Array: ['fromAsync'],
    'Array.prototype': ['group', 'groupToMap', 'toReversed', 'toSorted', 'with'],
    'ArrayBuffer.prototype': ['resize', 'transfer', 'transferToFixedLength'],
    Map: ['groupBy'],
    Object: ['groupBy'],
    Promise: ['try', 'withResolvers'],
    'Set.prototype': ['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom'],
    'String.prototype': ['isWellFormed', 'toWellFormed'],
    globalThis: ['FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'Atomics', 'WebAssembly'],
  };
  const typedArrays = Object.getPrototypeOf(Uint8Array.prototype);
  for (const name of ['toReversed', 'toSorted', 'with']) delete typedArrays[name];
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
  globalThis.RegExp = new Proxy(RegExp, {
    construct(Real, [pattern, flags], target) {
      if (String(flags).includes('v')) throw new SyntaxError('Invalid flags');
      return Reflect.construct(Real, [pattern, flags], target);
    },
  });
  // It reads dates as the standard writes them, and none like "2026/01/02".
  const isForeign = (date) => /^\\s*\\d+\\/\\d/.test(date);
  const parse = Date.parse;
  Date.parse = (text) => (isForeign(text) ? NaN : parse(text));
  globalThis.Date = new Proxy(Date, {
    construct: (Real, values, target) =>
      Reflect.construct(Real, values.length === 1 && isForeign(values[0]) ? [NaN] : values, target),
  });
  for (const [owner, names] of Object.entries(later)) {
    const holder = owner.split('.').reduce((from, name) => from[name], globalThis);
    for (const name of names) delete holder[name];
  }
`;

const bundles = new Map<string, vm.Script>();
const read = (bundle: string) => {
  const script = bundles.get(bundle) ?? new vm.Script(readFileSync(bundle, 'utf8'), { filename: bundle });
  bundles.set(bundle, script);
  return script;
};

/** Runs a bundle in a world of its own, which has the given values and the language. */
export function runBundle(bundle: string, world: Record<string, unknown>) {
  const context = vm.createContext(world);
  vm.runInContext(`globalThis.global = globalThis; { ${TAKEN_AWAY} }`, context);
  read(bundle).runInContext(context);
}
