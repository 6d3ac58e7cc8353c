/*
 * Runs the project's checks and prints one line for each, then the totals. Plain checks count as
 * one pass or failure by their exit code, while suites are counted from the JSON report they
 * write. Both end in `record`, which adds to the shared total that decides the exit code.
 */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { buildBrowserApp } from './build';
import { ensureChromium } from './chromium';
import { run } from './shell';

type Tally = { passed: number; failed: number };

const total: Tally = { passed: 0, failed: 0 };

function record(name: string, { passed, failed }: Tally, output: string) {
  total.passed += passed;
  total.failed += failed;
  // The output of a passing check is dropped; only failures show theirs.
  if (failed > 0) console.log(output);
  console.log(`${failed > 0 ? '✗' : '✓'} ${name}`);
}

const one = (ok: boolean): Tally => ({ passed: Number(ok), failed: Number(!ok) });

async function check(name: string, command: string) {
  const { ok, output } = await run(command);
  record(name, one(ok), output);
}

async function suite<Report>(
  name: string,
  command: string,
  reportFile: string,
  count: (report: Report) => Tally,
) {
  // A report left by an earlier run would otherwise be counted if the command dies before writing
  // its own.
  rmSync(reportFile, { force: true });
  const { ok, output } = await run(command);
  // No report counts as one failure, even if the command ended with 0.
  const tally = existsSync(reportFile)
    ? count(JSON.parse(readFileSync(reportFile, 'utf8')))
    : one(false);
  // A suite that fails to load has no failed test, yet it failed.
  const failed = Math.max(tally.failed, Number(!ok));
  record(`${name} (${tally.passed})`, { passed: tally.passed, failed }, output);
}

async function journeys() {
  try {
    await ensureChromium();
    await buildBrowserApp();
  } catch (error) {
    // Without a browser or a build there is nothing to walk through, so this counts as one failure
    // and the later checks still run.
    return record('journeys', one(false), (error as Error).message);
  }
  await suite<{ stats: { expected: number; unexpected: number } }>(
    'journeys',
    'playwright test',
    '.local/journeys.json',
    ({ stats }) => ({ passed: stats.expected, failed: stats.unexpected }),
  );
}

export async function main() {
  mkdirSync('.local', { recursive: true });
  // These run side by side, so their lines appear in the order in which they finish.
  await Promise.all([
    check('types', 'tsc --noEmit'),
    check('lint', 'eslint --max-warnings 0 .'),
    check('formatting', 'prettier --check --log-level warn .'),
    check('import rules', 'depcruise --output-type err-long src service'),
    check('unused files and packages', 'knip --no-progress'),
  ]);
  await suite<{ numPassedTests: number; numFailedTests: number }>(
    'unit tests',
    'jest --json --outputFile .local/units.json',
    '.local/units.json',
    (report) => ({ passed: report.numPassedTests, failed: report.numFailedTests }),
  );
  await journeys();
  await check('Android project and bundle', 'node scripts/run.js android/check');

  console.log(`${total.passed} passed, ${total.failed} failed`);
  // Setting exitCode, rather than calling exit, lets pending output be written first.
  process.exitCode = total.failed > 0 ? 1 : 0;
}
