import { writeFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { Reporter } from 'vitest/node';

/** The names of the tests that have failed, by their files. */
export type Failures = Record<string, string[]>;

/** Leaves the failures of a run in the file that FAILURES names, unless the run itself has come to nothing. */
export default class implements Reporter {
  onTestRunEnd: Reporter['onTestRunEnd'] = (modules, errors, reason) => {
    // Some errors come beside the tests, and may belong to none.
    const beside = errors.map(({ VITEST_TEST_PATH: file, message }) => ({ file: String(file ?? ''), message }));
    if (reason !== 'failed' || beside.some(({ file }) => !file)) return;
    const failures: Failures = {};
    for (const module of modules) {
      const faults = Array.from(module.children.allTests('failed'), ({ fullName }) => fullName);
      for (const { file, message } of beside) if (file === module.moduleId) faults.push(message);
      if (faults.length || !module.ok()) failures[relative('', module.moduleId)] = faults;
    }
    writeFileSync(String(process.env.FAILURES), JSON.stringify(failures));
  };
}
