import { chromium } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { WHOLE_SHOP_LIST } from '../service/pages/catalogue';
import { remoteControl } from '../service/remote';
import { startService } from '../service/server';
import { buildBrowserApp } from './build';
import { ensureChromium, launchOptions } from './chromium';
import { SLOW_PHONE, visit, type Visit } from './slowPhone';

const LONG_LIST = `pelorin-leader://open?app_screen=DynamicCMSListing&entityId=${WHOLE_SHOP_LIST}`;

const within = (value: number, limit: number) => (value <= limit ? 'within' : 'OVER');

function printStart(name: string, start: Visit, limit: { seconds: number; kilobytes: number }) {
  const { seconds, scriptKilobytes, allKilobytes } = start;
  const time = `${seconds.toFixed(1)} s (${within(seconds, limit.seconds)} ${limit.seconds} s)`;
  const script = `${scriptKilobytes} KB of script (${within(scriptKilobytes, limit.kilobytes)} ${limit.kilobytes} KB)`;
  console.log(
    `${name.padEnd(16)}${time}, ${script}, ${allKilobytes} KB with fonts, pictures and replies`,
  );
}

async function printScroll(name: string, start: Visit) {
  const { dropped, due, scrolled } = await start.scroll();
  console.log(`${name.padEnd(16)}${dropped} of ${due} frames dropped over ${scrolled} px`);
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
  const token = await remote.setLeader(leaderPhones.approved);

  try {
    console.log(`A first visit on a phone that is ${SLOW_PHONE}:`);
    const signIn = await visit(browser, app, 'enter_phone');
    printStart('Sign-in screen', signIn, { seconds: 3, kilobytes: 400 });
    await signIn.close();

    const home = await visit(browser, app, 'home-feed', token);
    printStart('Home', home, { seconds: 5, kilobytes: 700 });
    await printScroll("Home's feed", home);
    await home.close();

    const listAddress = `${app}?link=${encodeURIComponent(LONG_LIST)}`;
    await printScroll('500-row list', await visit(browser, listAddress, 'sku-list', token));
  } finally {
    await browser.close();
    await service.stop();
  }
}
