import { afterAll, afterEach, beforeAll, beforeEach } from 'vitest';
import { raise, type Stage } from './harness';

/** The stage of a test file: raised before its first test, as new for each, and closed after the last. */
export function provideStage(): Stage {
  const stage = {} as Stage;
  beforeAll(async () => {
    Object.assign(stage, await raise());
  });
  beforeEach(() => stage.control('reset', {}));
  afterEach(() => stage.clear());
  afterAll(() => stage.close());
  return stage;
}
