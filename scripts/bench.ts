/*
 * Measures the chosen trials in a mobile browser page and prints one row of medians for each. The
 * app and the browser are prepared once, while every run starts a service and opens a page of its
 * own, and closes both even when the trial fails. Runs follow one another, because side by side
 * they would compete for the processor.
 */
import { loadavg } from 'node:os';
import { parseArgs } from 'node:util';

import { type Browser, chromium } from '@playwright/test';

import { remoteControl } from '../service/remote';
import { startService } from '../service/server';
import { LEADER } from './bench/longBooks';
import { newPhone, SLOW_PHONE } from './bench/slowPhone';
import { type Figure, type Trial, trials } from './bench/trials';
import { buildBrowserApp } from './build';
import { ensureChromium, launchOptions } from './chromium';

async function runOnce(browser: Browser, trial: Trial) {
  const service = await startService({ port: 0 });
  const remote = remoteControl(service.origin);
  // The day's offers would cover the feed that is scrolled.
  await remote.answer({ path: '/leader/banners', body: { data: [] }, times: 1000 });
  const stored = trial.signedOut ? {} : await remote.storedSession(await remote.setLeader(LEADER));
  const phone = await newPhone(browser, stored);
  try {
    return await trial.run({ phone, app: `${service.origin}/app/`, ledger: service.ledger });
  } finally {
    await phone.page.close();
    await service.stop();
  }
}

function median(values: number[]) {
  // With 4 values `middle` is 1.5, so places 1 and 2 are averaged; with 5 it is 2 both times, and
  // that value stands.
  const sorted = values.toSorted((one, other) => one - other);
  const middle = (sorted.length - 1) / 2;
  return (sorted[Math.floor(middle)]! + sorted[Math.ceil(middle)]!) / 2;
}

function wordsFor({ value, unit, digits, limit }: Figure) {
  // The limit is compared with the unrounded value: 2.04 with one digit and a limit of 2 reads as
  // 2.0 and still as OVER.
  const words = `${value.toFixed(digits)} ${unit}`;
  return limit === undefined ? words : `${words} (${value <= limit ? 'within' : 'OVER'} ${limit})`;
}

async function medianFigures(browser: Browser, trial: Trial, runs: number) {
  const all: Figure[][] = [];
  while (all.length < runs) all.push(await runOnce(browser, trial));
  // Figures are matched by their place, so a trial has to return the same ones in the same order
  // on each run.
  return all[0]!.map((figure, place) => ({
    ...figure,
    value: median(all.map((figures) => figures[place]!.value)),
  }));
}

/** `npm run bench -- --runs 1 start cart` tries once the rows whose names hold one of these words. */
export async function main() {
  const { values, positionals: words } = parseArgs({
    args: process.argv.slice(3),
    options: { runs: { type: 'string', default: '5' } },
    allowPositionals: true,
  });
  const runs = Number(values.runs);
  if (!Number.isInteger(runs) || runs < 1) throw new Error('--runs takes a number from 1 on.');
  const chosen = Object.entries(trials).filter(
    ([name]) => words.length === 0 || words.some((word) => name.includes(word)),
  );
  if (chosen.length === 0) throw new Error(`The rows are:\n${Object.keys(trials).join('\n')}`);

  await ensureChromium();
  await buildBrowserApp();
  const browser = await chromium.launch(launchOptions());
  const load = loadavg()[0]?.toFixed(1);
  console.log(`The median of ${runs}, on a phone that is ${SLOW_PHONE} (load here: ${load}):`);
  for (const [name, trial] of chosen) {
    const row = await medianFigures(browser, trial, runs).then(
      (figures) => figures.map(wordsFor).join(', '),
      (error: Error) => {
        // A failed trial costs only its own row: the others still run, and the process ends with
        // code 1.
        process.exitCode = 1;
        return `FAILED: ${error.message}`;
      },
    );
    console.log(name.padEnd(27) + row);
  }
  await browser.close();
}
