import type { Browser } from '@playwright/test';
import type { Service } from '../service/startService';
import { createLine } from './createLine';

/** A page whose line can die, and which can sleep as a phone does. */
export async function takePhone(browser: Browser, service: Service) {
  const line = await createLine(service.port);
  const page = await browser.newPage({ baseURL: line.url });
  await page.clock.install();

  const setInFront = (isInFront: boolean) =>
    page.evaluate((isVisible) => {
      const state = { hidden: !isVisible, visibilityState: isVisible ? 'visible' : 'hidden' };
      for (const [name, value] of Object.entries(state)) {
        Object.defineProperty(document, name, { value, configurable: true });
      }
      document.dispatchEvent(new Event('visibilitychange'));
    }, isInFront);

  /** Lets so much running time pass, or less when something is there sooner; says whether it came. */
  async function pass(ms: number, isThere = async () => false) {
    const step = 200;
    // Time can be stopped only at a moment to come.
    const first = 1_000;
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + first);
    let hasCome = await isThere();
    for (let left = ms - first; left > 0 && !hasCome; left -= step) {
      await page.clock.runFor(step);
      // A busy machine takes longer to answer than the phone's time tells.
      await new Promise((resolve) => setTimeout(resolve, step));
      hasCome = await isThere();
    }
    await page.clock.resume();
    return hasCome;
  }

  let hasLine = true;

  /** Nothing comes through any more, and nothing fails: all wait. */
  async function loseLine() {
    if (!hasLine) return;
    // Phones load pictures over connections of their own. Here, those under way would hold the page's six for ever.
    await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
    line.die();
    hasLine = false;
  }

  /** What waited comes through. */
  function findLine() {
    line.recover();
    hasLine = true;
  }

  return {
    page,
    line,
    pass,
    loseLine,
    findLine,

    /**
     * The player locks the phone and wakes it so many milliseconds later. The clock on the wall has gone on,
     * the running time and all timers have stood still; connections have died without a word, and so have
     * requests under way. Only then the app comes back to the front.
     */
    async sleep(ms: number) {
      await loseLine();
      await setInFront(false);
      line.forgetAll();
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + ms);
      service.shiftClock(service.clock.now() + ms - Date.now());
      findLine();
      await setInFront(true);
    },

    /**
     * The player leaves in the pause after a try that failed. Says how often the service was asked: once, if
     * nothing acts for somebody who has left.
     */
    async leaveBetweenTries(
      match: string,
      press: () => Promise<void>,
      leave: () => Promise<unknown>,
    ) {
      let tries = 0;
      page.on('request', (request) => {
        if (request.url().includes(match)) tries += 1;
      });
      service.orderFault({ match, status: 500 });
      const failed = page.waitForResponse((response) => response.url().includes(match));
      await press();
      await failed;
      await leave();
      await pass(10_000);
      return tries;
    },

    async close() {
      await page.close();
      line.close();
    },
  };
}

export type Phone = Awaited<ReturnType<typeof takePhone>>;
