/*
 * Photographs the app's screens and joins the pictures into contact sheets. Each stop becomes one
 * row with a picture per view, and up to three rows make one PNG file. The names given on the
 * command line choose the stops; one browser serves the whole run, while every picture gets its
 * own page and its own local service.
 */
import { mkdirSync, rmSync } from 'node:fs';

import { type Browser, chromium } from '@playwright/test';
import sharp from 'sharp';

import { Walker } from '../journeys/walk/Walker';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { startService } from '../service/server';
import { everyStop, type Stop } from '../testing/visits';
import { buildBrowserApp } from './build';
import { ensureChromium, launchOptions, phoneScreen } from './chromium';

const FOLDER = '.local/screens';
const SCREEN = { width: 360, height: 640 };
/**
 * COLUMNS has to match the number of VIEWS: cells are placed by counting, so otherwise a stop
 * would no longer fill exactly one row.
 */
const [GAP, CAPTION, COLUMNS, ROWS] = [12, 28, 4, 3];

/** One row of a sheet. */
const VIEWS = [
  ['hi', 'approved'],
  ['en', 'approved'],
  ['hi', 'feePaid'],
  ['en', 'feePaid'],
] as const;

async function picturesOf(browser: Browser, stop: Stop) {
  const pictures = [];
  for (const [language, leader] of VIEWS) {
    // Port 0 lets the system pick a free port, since the stops of a sheet run side by side. A new
    // service per picture also keeps one walk from changing what the next one shows.
    const service = await startService({ port: 0 });
    const page = await browser.newPage({ ...phoneScreen, viewport: SCREEN });
    const walker = new Walker(page, service, stop);
    await walker.signIn(language, leaderPhones[leader]);
    await walker.start();
    await walker.open();
    await walker.rest();
    const caption = `${stop.route} · ${language} · ${leader === 'approved' ? 'at work' : 'new'}`;
    pictures.push({ caption, picture: await page.screenshot() });
    await page.close();
    await service.stop();
  }
  return pictures;
}

const lettered = (text: string) =>
  Buffer.from(
    `<svg width="${SCREEN.width}" height="${CAPTION}"><text y="20" font-family="sans-serif" font-size="15" fill="#fff">${text}</text></svg>`,
  );

async function drawSheet(browser: Browser, stops: Stop[]) {
  // Promise.all keeps the order of the stops, whichever finishes first, so rows and file name
  // agree.
  const cells = (await Promise.all(stops.map((stop) => picturesOf(browser, stop)))).flat();
  const [width, height] = [SCREEN.width + GAP, SCREEN.height + CAPTION];
  const layers = cells.flatMap(({ caption, picture }, place) => {
    // A cell is 372 wide and 668 high with its gap and caption. Place 5 is column 1 of row 1: left
    // 12 + 372 = 384, top 668.
    const left = GAP + (place % COLUMNS) * width;
    const top = Math.floor(place / COLUMNS) * height;
    return [
      { input: lettered(caption), left, top },
      { input: picture, left, top: top + CAPTION },
    ];
  });
  // The height follows the stops, so a last sheet with a single row is 680 high, not 2016.
  const size = { width: GAP + COLUMNS * width, height: GAP + stops.length * height };
  const file = `${FOLDER}/${stops.map(({ route }) => route).join('-')}.png`;
  await sharp({ create: { ...size, channels: 3, background: '#444' } })
    .composite(layers)
    .toFile(file);
  console.log(file);
}

/** `npm run screens` draws every screen; `npm run screens -- Passbook Refund` only those. */
export async function main() {
  // run.js reads the script's name from argv[2], so the screens' names begin at 3.
  const wanted = process.argv.slice(3);
  const unknown = wanted.filter((name) => !everyStop.some(({ route }) => route === name));
  if (unknown.length > 0) throw new Error(`No screen is called ${unknown.join(' or ')}.`);
  const stops = everyStop.filter(({ route }) => wanted.length === 0 || wanted.includes(route));
  await ensureChromium();
  await buildBrowserApp();
  // The old pictures go only after the names were checked and the build succeeded.
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });

  const browser = await chromium.launch(launchOptions());
  try {
    // Seven stops give sheets of 3, 3 and 1.
    for (let first = 0; first < stops.length; first += ROWS) {
      await drawSheet(browser, stops.slice(first, first + ROWS));
    }
  } finally {
    await browser.close();
  }
}
