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
    'Array.prototype': ['group', 'groupToMap'],
    'ArrayBuffer.prototype': ['resize', 'transfer', 'transferToFixedLength'],
    Map: ['groupBy'],
    Object: ['groupBy'],
    Promise: ['try', 'withResolvers'],
    'Set.prototype': ['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom'],
    'String.prototype': ['isWellFormed', 'toWellFormed'],
    globalThis: ['Iterator', 'SharedArrayBuffer', 'Atomics', 'WebAssembly'],
  };
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
  for (const [owner, names] of Object.entries(later)) {
    const holder = owner.split('.').reduce((from, name) => from[name], globalThis);
    for (const name of names) delete holder[name];
  }
`;

/** Runs a bundle in a world of its own, which has the given values and the language. */
export function runBundle(bundle: string, world: Record<string, unknown>) {
  const context = vm.createContext(world);
  vm.runInContext(`globalThis.global = globalThis; { ${TAKEN_AWAY} }`, context);
  vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });
}
