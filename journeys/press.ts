import type { Locator, Page } from '@playwright/test';

/** Until a person has seen what has come to where she pressed last. */
const LOOKS_FOR_MS = 1200;

const NEAR = 40;

const lastPresses = new WeakMap<Page, { x: number; y: number }>();

/** Who presses again at the same place looks first at what is there now. */
async function lookFirst(aim: Locator) {
  const box = await aim.boundingBox();
  // It was redrawn just now.
  if (!box) return lookFirst(aim);
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const last = lastPresses.get(aim.page());
  lastPresses.set(aim.page(), place);
  if (!last || Math.hypot(place.x - last.x, place.y - last.y) > NEAR) return;
  await aim.page().waitForTimeout(LOOKS_FOR_MS);
}

/** Has all of a journey's presses wait as a person does. */
export function pressAsPeopleDo(page: Page) {
  const locators: Pick<Locator, 'click' | 'tap'> = Object.getPrototypeOf(page.locator('body'));
  for (const name of ['click', 'tap'] as const) {
    const press = locators[name];
    if (press.name === 'pressAfterLook') continue;
    locators[name] = async function pressAfterLook(this: Locator, options) {
      if (!options?.trial) {
        // This waits for the control as the press will, and finds it again when the page has redrawn it.
        await press.call(this, { ...options, trial: true });
        await lookFirst(this);
      }
      return press.call(this, options);
    };
  }
}
