// Measures what the application costs, each row against a floor measured in the same run. Names choose some:
// `npm run bench -- cards start-up`.
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { provideBrowser } from '../tools/browser';

/**
 * Without a floor or a ratio, the table shows an empty cell.
 */
export interface Row {
  name: string;
  value: number;
  floor?: number;
  ratio?: number;
  unit: string;
}

/**
 * 4.5678 becomes 4.57. From 100 on, whole numbers, since toPrecision would write 1234 as 1.23e+3.
 */
const tidy = (value: number) => (value >= 100 ? value.toFixed(0) : value.toPrecision(3));

async function main() {
  // Set before the benchmarks are imported, because some read it themselves. A path that's already
  // given wins.
  process.env.CHROMIUM_PATH ??= provideBrowser('measurements');
  const chosen = process.argv.slice(2);
  // Each other `.ts` file directly in this directory counts as a benchmark and has to export
  // `run`.
  const modules = readdirSync(import.meta.dirname)
    .filter((file) => file.endsWith('.ts') && file !== basename(import.meta.filename))
    .map((file) => basename(file, '.ts'))
    .filter((name) => !chosen.length || chosen.includes(name));
  for (const name of modules) {
    // One benchmark ends before the next is loaded, so they don't compete for the processor.
    const { run } = (await import(join(import.meta.dirname, `${name}.ts`))) as { run(): Promise<Row[]> };
    console.log(`\n${name}`);
    console.table(
      (await run()).map(({ name: row, value, floor, ratio, unit }) => ({
        what: row,
        measured: `${tidy(value)} ${unit}`,
        floor: floor === undefined ? '' : `${tidy(floor)} ${unit}`,
        ratio: ratio === undefined ? '' : Number(ratio.toFixed(2)),
      })),
    );
  }
  process.exit(0);
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});
