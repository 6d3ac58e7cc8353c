/*
 * Leads one page of the built app to a stop and checks what it shows there. signIn sets the
 * service's answers and gathers the session and route parameters, start puts that session into the
 * browser and loads the app, and open delivers the stop's screen, so they are called in this
 * order. The waits between them lean on rest, which reads the set of open requests and the time
 * stamp that the page's listeners keep. The two expect methods then look at crashes, spinners and
 * text.
 */
import { expect, type Page, type Request } from '@playwright/test';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { type RemoteControl, remoteControl } from '../../service/remote';
import type { RunningService } from '../../service/server';
import type { RouteParams } from '../../src/routes/params';
import { paramsOf, type Stop } from '../../testing/visits';
import { NO_POP_UPS } from '../phone';

const QUIET_MS = 300;
/**
 * The timeout lets a page that never falls idle go on after two seconds; the frame after it leaves
 * room for pending drawing.
 */
const UNTIL_IDLE =
  'new Promise((go) => requestIdleCallback(() => requestAnimationFrame(go), { timeout: 2000 }))';
const ERROR_SCREEN = 'कुछ कारण से ऍप नहीं चल रही है';
/**
 * The `.*` on both sides takes in the whole line, so that a failure shows the words around the
 * match. The word bounds let "nullable" pass.
 */
const BROKEN_TEXT = /.*(\b(undefined|null|NaN|Invalid Date)\b|\$\$|\[object ).*/;
const SCRIPT_FAULT = /TypeError|RangeError|ReferenceError|URIError/;
const SPINNER = '[role=progressbar]:not([aria-valuenow]):not([aria-hidden=true] *)';

/** Below another screen, Home's feed would only take the machine's time. */
const BARE_HOME = { path: '/cms/home-page-2', body: { list_items: [] }, times: 1000 };

/** Opens one screen in the built app, again and again, and tells whether it stands well. */
export class Walker {
  readonly remote: RemoteControl;
  private readonly travelling = new Set<Request>();
  private lastTraffic = 0;
  private params?: RouteParams;
  private stored: Record<string, string> = {};

  constructor(
    readonly page: Page,
    private readonly service: RunningService,
    readonly stop: Stop,
  ) {
    this.remote = remoteControl(service.origin);
    const note = (request: Request, hasBegun: boolean) => {
      // Pictures and the like don't hold up rest: an address counts if it contains /api/ or ends
      // in .js.
      if (!/\/api\/|\.js$/.test(request.url())) return;
      this.travelling[hasBegun ? 'add' : 'delete'](request);
      this.lastTraffic = Date.now();
    };
    page.on('request', (request) => note(request, true));
    page.on('requestfinished', (request) => note(request, false));
    page.on('requestfailed', (request) => note(request, false));
  }

  /** `as` puts another leader in the place of the approved one. */
  async signIn(language: 'hi' | 'en', as: string = leaderPhones.approved) {
    const { remote, stop } = this;
    await remote.answer(NO_POP_UPS);
    if (stop.route !== 'Home') {
      await remote.setBoot({ homePage: BARE_HOME.body });
      await remote.answer(BARE_HOME);
    }
    const own = stop.as ? await remote.setLeader(stop.as, { language }) : undefined;
    this.params = await paramsOf(stop, this.service, own);
    if (!own) return;
    // The parameters above were found with the stop's own leader, so a substitute meets that
    // leader's things. Where the stop belongs to someone other than the approved leader, `as`
    // changes no token.
    const token =
      stop.as === leaderPhones.approved ? await remote.setLeader(as, { language }) : own;
    this.stored = await remote.storedSession(token);
    if (stop.chosen && as === stop.as)
      this.stored.selectedContact = JSON.stringify({ value: stop.chosen });
  }

  /** Starts the app afresh, on its first screen. */
  async start() {
    const { page, remote } = this;
    // localStorage belongs to an origin, so a page of that origin must be open before the texts
    // can be written.
    await page.goto(`${remote.origin}/app/version.json`);
    await page.evaluate((texts) => {
      localStorage.clear();
      Object.assign(localStorage, texts);
    }, this.stored);
    this.travelling.clear();
    // Listens before the app loads, as an answer that came sooner would be missed.
    const inbox = page.waitForResponse('**/_local/inbox');
    await page.goto(`${remote.origin}/app/`);
    await expect(page.locator('#splash')).toHaveCount(0);
    await inbox;
    await this.rest();
    await expect.poll(() => this.spinnersInView()).toBe(0);
    if (this.stop.chosenOn) await this.choose(this.stop.chosenOn);
  }

  private async choose({ route, control }: NonNullable<Stop['chosenOn']>) {
    await this.show(route);
    // A new leader has nothing to choose.
    for (const found of await this.page.getByLabel(control).all()) await found.click();
    await this.rest();
    await this.goHome();
  }

  async open() {
    if (!this.stop.isFirstScreen) await this.show(this.stop.route, this.params);
  }

  async show(name: string, params?: RouteParams) {
    const { remote } = this;
    const heard = async () =>
      (await remote.outbox('telemetry')).filter(({ service }) => service === 'screens').length;
    // Counted before the delivery: with 3 reports so far, the poll ends at the fourth, even if the
    // same screen was shown earlier.
    const before = await heard();
    await remote.deliver({ kind: 'screen', name, params });
    await expect.poll(heard, { intervals: [50] }).toBeGreaterThan(before);
    await this.rest();
    // Some screens ask only once they have slid in.
    if (await this.spinnersInView()) await this.rest();
  }

  /**
   * A spinner below the window's lower edge doesn't count: in a window 640 high, a top of 600
   * counts and 700 doesn't.
   */
  spinnersInView() {
    return this.page
      .locator(SPINNER)
      .filter({ visible: true })
      .evaluateAll(
        (all) => all.filter((one) => one.getBoundingClientRect().top < innerHeight).length,
      );
  }

  /** Waits until nothing has been asked or answered for a moment. */
  async rest() {
    // Starts the silence anew, so that a call straight after a tap leaves 300 ms for a request
    // that is yet to begin.
    this.lastTraffic = Date.now();
    const isQuiet = async () => {
      if (this.travelling.size > 0 || Date.now() - this.lastTraffic < QUIET_MS) return false;
      // On a busy machine a page can be silent because it is still drawing.
      const before = this.lastTraffic;
      await this.page.evaluate(UNTIL_IDLE);
      // Traffic during the idle wait has moved the stamp, and the poll tries again.
      return this.lastTraffic === before;
    };
    await expect.poll(isQuiet, { intervals: [50], timeout: 30_000 }).toBe(true);
  }

  async expectUnharmed(when: string) {
    await expect.soft(this.page.getByText(ERROR_SCREEN), when).toHaveCount(0, { timeout: 1 });
    const crashes = (await this.remote.outbox('crash')).map(({ errors }) => JSON.stringify(errors));
    expect(
      crashes.filter((crash) => SCRIPT_FAULT.test(crash)),
      when,
    ).toEqual([]);
  }

  async expectInOrder(when: string) {
    await this.expectUnharmed(when);
    const inView = () => this.spinnersInView();
    await expect.configure({ soft: true }).poll(inView, `${when}: a spinner stays`).toBe(0);
    const text = await this.page.locator('body').innerText();
    expect.soft(BROKEN_TEXT.exec(text)?.[0], when).toBeUndefined();
  }

  get isAtHome() {
    return this.page.locator('[data-testid=home-feed]:not([aria-hidden=true] *)').isVisible();
  }

  /** Presses the back key until Home shows. False where it doesn't lead there. */
  async goHome() {
    for (let presses = 0; presses < 5; presses++) {
      if (await this.isAtHome) return true;
      await this.page.keyboard.press('Escape');
      await this.rest();
    }
    return false;
  }
}
