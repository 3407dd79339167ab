import { pageItems } from '../storage/browser-items';
import type { DeviceSystem } from './types';

export type DeviceKind = 'phone' | 'tablet' | 'tv';
export interface ChosenDevice {
  /** Absent until an address names one. */
  kind?: DeviceKind;
  system: DeviceSystem;
}

const KINDS: readonly string[] = ['phone', 'tablet', 'tv'] satisfies DeviceKind[];
const SYSTEMS: readonly string[] = ['android', 'ios'] satisfies DeviceSystem[];
const SESSION_KEY = 'device.chosen';

const remembered = (): ChosenDevice => {
  const [kind, system] = (pageItems().getItem(SESSION_KEY) ?? '').split(' ');
  return {
    kind: KINDS.includes(kind) ? (kind as DeviceKind) : undefined,
    system: SYSTEMS.includes(system) ? (system as DeviceSystem) : 'android',
  };
};

let readFrom: string | undefined;
let chosen: ChosenDevice;

/**
 * The device that the browser plays: `?device=phone|tablet|tv&system=android|ios`. Navigation changes the address,
 * so the choice is kept for the browser session.
 */
export const chosenDevice = (): ChosenDevice => {
  const { search } = location;
  if (search === readFrom) return chosen;
  const query = new URLSearchParams(search);
  const kind = query.get('device') ?? '';
  const system = query.get('system') ?? '';
  const before = remembered();
  chosen = {
    kind: KINDS.includes(kind) ? (kind as DeviceKind) : before.kind,
    system: SYSTEMS.includes(system) ? (system as DeviceSystem) : before.system,
  };
  pageItems().setItem(SESSION_KEY, `${chosen.kind ?? ''} ${chosen.system}`);
  readFrom = search;
  return chosen;
};

/** Computers that have a touch screen, too, count on their mouse before all else. */
export const isComputer = () => !chosenDevice().kind && !matchMedia('(pointer: coarse)').matches;
