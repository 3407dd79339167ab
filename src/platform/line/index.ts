import { whenIdle } from './when-idle';

// Between a viewer and the services lies a line that may be narrow. What somebody looks at comes first; what may be
// needed later waits until nothing in sight is awaited.

type Load = () => Promise<unknown>;

/** What comes later leaves room for what comes into sight meanwhile. */
const LATER_AT_ONCE = 4;

let awaited = 0;
let comingLater = 0;
let isGoingOn = false;
const waiting = new Set<Load>();

const startWaiting = () => {
  isGoingOn = false;
  for (const load of waiting) {
    if (awaited > 0 || comingLater === LATER_AT_ONCE) return;
    waiting.delete(load);
    comingLater += 1;
    const end = () => {
      comingLater -= 1;
      goOn();
    };
    load().then(end, end);
  }
};

const goOn = () => {
  if (isGoingOn || waiting.size === 0) return;
  isGoingOn = true;
  whenIdle(startWaiting); // whoever has just got something may be about to ask for more
};

/** Counts as awaited until it's there, or known to be lost. */
export function comesFirst<Result>(loading: Promise<Result>): Promise<Result> {
  awaited += 1;
  const end = () => {
    awaited -= 1;
    goOn();
  };
  loading.then(end, end);
  return loading;
}

/** Loads as soon as nothing in sight is awaited. The answer takes that back. */
export function comesLater(load: Load): () => void {
  waiting.add(load);
  goOn();
  return () => void waiting.delete(load);
}

export { whenIdle };
