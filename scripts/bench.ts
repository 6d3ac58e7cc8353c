import { chromium } from '@playwright/test';
import { loadavg } from 'node:os';

import { allSkus } from '../service/catalogue/shelves';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { WHOLE_SHOP_LIST } from '../service/pages/catalogue';
import { remoteControl } from '../service/remote';
import { startService } from '../service/server';
import { buildBrowserApp } from './build';
import { ensureChromium, launchOptions } from './chromium';
import { SLOW_PHONE, visit, type Visit } from './slowPhone';

const LONG_LIST = `pelorin-leader://open?app_screen=DynamicCMSListing&entityId=${WHOLE_SHOP_LIST}`;
const ROW = 'product_details_infinite_list';

const within = (value: number, limit: number) => (value <= limit ? 'within' : 'OVER');

function printStart(name: string, start: Visit, limit: { seconds: number; kilobytes: number }) {
  const { seconds, scriptKilobytes, allKilobytes } = start;
  const time = `${seconds.toFixed(1)} s (${within(seconds, limit.seconds)} ${limit.seconds} s)`;
  const script = `${scriptKilobytes} KB of script (${within(scriptKilobytes, limit.kilobytes)} ${limit.kilobytes} KB)`;
  console.log(
    `${name.padEnd(16)}${time}, ${script}, ${allKilobytes} KB with fonts, pictures and replies`,
  );
}

async function printScroll(name: string, start: Visit, lastRow?: string) {
  const { dropped, late, due, longestMs, scrolled } = await start.scrollToEnd(lastRow);
  console.log(
    `${name.padEnd(16)}${dropped} of ${due} frames dropped over ${scrolled} px; the script was late for ${late}, its longest frame took ${longestMs} ms`,
  );
}

export async function main() {
  await ensureChromium();
  await buildBrowserApp();
  const service = await startService({ port: 0 });
  const browser = await chromium.launch(launchOptions());
  const app = `${service.origin}/app/`;
  const remote = remoteControl(service.origin);
  // The day's offers would cover the feed that is scrolled.
  await remote.answer({ path: '/leader/banners', body: { data: [] }, times: 10 });
  const session = await remote.storedSession(await remote.setLeader(leaderPhones.approved));

  try {
    console.log(
      `With nothing cached, on a phone that is ${SLOW_PHONE} (load here: ${loadavg()[0]?.toFixed(1)}):`,
    );
    const signIn = await visit(browser, { address: app, shows: 'enter_phone' });
    printStart('Sign-in screen', signIn, { seconds: 3, kilobytes: 400 });
    await signIn.close();

    const feed = { address: app, shows: 'home-feed', coveredBy: 'home-skeleton' };
    const home = await visit(browser, feed, session);
    printStart('Home', home, { seconds: 5, kilobytes: 700 });
    await printScroll("Home's feed", home);
    await home.close();

    const address = `${app}?link=${encodeURIComponent(LONG_LIST)}`;
    const list = await visit(browser, { address, shows: `${ROW}0` }, session);
    await printScroll('500-row list', list, `${ROW}${allSkus.length - 1}`);
  } finally {
    await browser.close();
    await service.stop();
  }
}
