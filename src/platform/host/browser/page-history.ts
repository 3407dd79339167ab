/** What the browser keeps with each entry of its history. Survives a reload; holds addresses only. */
interface Entry {
  /** 0 is an entry of ours under the first page: arriving there is how we hear of Back on the first page. */
  place: number;
  /** Entries of another era belong to a viewer or a road that is closed. */
  era: string;
  /** The addresses of all pages that Back leads through, down to this one. */
  trail?: readonly string[];
  /** The address of the page that opens after this one. */
  next?: string;
}

export interface Follower {
  /** The addresses of the pages that are open now, the shown one last. Nothing while there's none worth an address. */
  getTrail(): readonly string[] | undefined;
  /** The viewer went several entries back, or forward: opens what was there, if that's possible. */
  travel(steps: number, trail: readonly string[]): void;
}

let follower: Follower | undefined;
let pressBack: () => boolean = () => false;
let started = false;
let place = 0;
let era = '';
let next: string | undefined;
/** A move that we have asked the browser for, and not the viewer. */
let isMoving = false;

const currentEntry = () => history.state as Entry | null;
const newEra = () => Math.random().toString(36).slice(2);

// The device is chosen in the address, and stays what it is wherever the viewer goes.
const KEPT = ['device', 'system'];
const withKeptParameters = (path: string) => {
  const url = new URL(path, location.origin);
  const parameters = new URLSearchParams(location.search);
  for (const name of KEPT) {
    const value = parameters.get(name);
    if (value !== null) url.searchParams.set(name, value);
  }
  return url.pathname + url.search;
};
const withoutKeptParameters = (address: string) => {
  const url = new URL(address);
  for (const name of KEPT) url.searchParams.delete(name);
  return url.pathname + url.search;
};

/** Brings the browser's history in line with the open pages: as many entries, and the same addresses. */
const settle = () => {
  const trail = follower?.getTrail();
  if (isMoving || !trail?.length) return;
  if (place > trail.length) {
    isMoving = true;
    history.go(trail.length - place);
    return;
  }
  const write = (method: 'pushState' | 'replaceState') => {
    const entry: Entry = { place, era, trail: trail.slice(0, place), next };
    history[method](entry, '', withKeptParameters(trail[place - 1]));
  };
  const now = currentEntry();
  const isWritten = now?.era === era && now.trail?.join() === trail.slice(0, place).join();
  if (place > 0 && !isWritten) write('replaceState');
  while (place < trail.length) {
    place += 1;
    write('pushState');
  }
};

/** Goes to where the viewer came from. In a new tab that's nowhere: then the page stays, with its own address. */
const leave = () => {
  const page = follower?.getTrail()?.at(-1);
  if (page) history.replaceState({ place, era } satisfies Entry, '', withKeptParameters(page));
  history.back();
};

const onPopState = () => {
  const entry = currentEntry();
  if (!entry?.era) return;
  const steps = entry.place - place;
  place = entry.place;
  if (isMoving) {
    isMoving = false;
  } else if (steps === -1) {
    const isDone = pressBack();
    if (!isDone && place === 0) {
      leave();
      return;
    }
    if (isDone && !follower?.getTrail()?.length) {
      isMoving = true;
      history.forward();
    }
  } else if (steps !== 0 && entry.era === era) {
    follower?.travel(steps, entry.trail ?? []);
  }
  settle();
};

/** Takes over the browser's Back. `onBack` says whether it has dealt with it. */
export const startPageHistory = (onBack?: () => boolean) => {
  if (onBack) pressBack = onBack;
  if (started) return;
  started = true;
  const entry = currentEntry();
  era = entry?.era || newEra();
  place = entry?.era ? entry.place : 0;
  next = entry?.next;
  if (!entry?.era) history.replaceState({ place, era } satisfies Entry, '');
  if (place === 0) {
    place = 1;
    history.pushState({ place, era } satisfies Entry, '');
  }
  window.addEventListener('popstate', onPopState);
};

export const pageHistory = {
  /** The pages that were open here before a reload, or the one that the address asks for, and what was to come next. */
  read: (): readonly string[] => {
    startPageHistory();
    const trail = currentEntry()?.trail ?? [withoutKeptParameters(location.href)];
    return next ? [...trail, next] : trail;
  },
  keepNext: (path: string | undefined) => {
    if (next === path) return;
    next = path;
    history.replaceState({ ...currentEntry(), next }, '');
  },
  /** Shows the pages of the application in the address from now on. The answer ends that. */
  follow: (next: Follower) => {
    startPageHistory();
    follower = next;
    return () => {
      if (follower === next) follower = undefined;
    };
  },
  settle,
  /** Nothing that was open before can be reached by Back or Forward any more. */
  forget: () => {
    era = newEra();
  },
};
