/*
 * Plays through a level of the show in a real browser, against a service started in the same
 * process, and saves numbered screenshots on the way. The presses follow one fixed path: sign-in,
 * the level list, five rungs with a win, three helps and a loss, then the purchase of a set and
 * the hub. A step relies on the screen that the step before it left open, so steps cannot be
 * swapped. The right options are looked up in the level data that is imported here, so the service
 * has to serve the same data.
 */
import { browserPath } from '/work/show/scripts/findBrowser.mjs';
import { chromium } from '@playwright/test';
import { startService } from '/work/show/service/startService';
import { signIn } from '/work/show/e2e/signIn';
import { showLevels } from '/work/show/service/prep/showLevels';
import { demoPlayers } from '/work/show/service/accounts/demoPlayers';
import { playerWithNumber } from '/work/show/service/accounts/players';
async function main() {
  // `out` is the beginning of a file name and not a folder: `a/b` gives `a/b-00-levels.png`.
  const [out, lang, width = '390', height = '844'] = process.argv.slice(2);
  const service = await startService({ port: 0, world: 'everyday', file: null, controls: true, webRoot: '/work/show/dist/web', log: () => {}, pingTimeout: 1e8 } as never);
  const p = playerWithNumber(service.world, demoPlayers[0].mobileNumber); if (p) p.rating = 900;
  const browser = await chromium.launch({ executablePath: browserPath() });
  const page = await browser.newPage({ viewport: { width: +width, height: +height }, baseURL: service.url, hasTouch: true });
  page.on('pageerror', (error) => console.log('ERROR', String(error).slice(0, 500)));
  page.on('console', (m) => { if (m.type() === 'error') console.log('console', m.text().slice(0, 300)); });
  let n = 0;
  // The number goes up with each picture, so files sort in the order of play and a name used
  // twice, such as `verdict`, overwrites nothing.
  const shot = (name: string) => page.screenshot({ path: `${out}-${String(n++).padStart(2, '0')}-${name}.png` });
  // Where several elements carry the id, the last in the document is pressed; a plain `click()`
  // would throw on more than one.
  const press = (id: string) => page.getByTestId(id).last().click();
  await signIn(page, demoPlayers[0], lang === 'hi' ? 'hi' : undefined);
  await press('landing.tab.prepare');
  await press('prepare.game.kbc');
  await page.getByTestId('show.level.1').waitFor(); await page.waitForTimeout(700); await shot('levels');
  await press('show.banner.close'); await page.waitForTimeout(300); await shot('levels2');
  await press('show.level.1'); await page.getByTestId('show.rung.1').waitFor(); await page.waitForTimeout(600); await shot('ladder');
  const level = showLevels[0];
  // Gives the position counted from 1, as the test ids do. With options a, b, c and b correct,
  // right gives 2 and wrong gives 1, the first that is not b.
  const optionOf = (i: number, right: boolean) => { const q = level.questions[i]; const r = q.correctOptions[0].optionId; return 1 + q.options.findIndex(({ optionId }) => (optionId === r) === right); };
  // `i` counts from 0 while rungs count from 1, so rung 2 goes with `answer(1)`. It ends on the
  // result, and the caller has to leave that with `show.next` or `show.close`.
  const answer = async (i: number, right = true, shots = false) => {
    await press(`show.option.${optionOf(i, right)}`);
    if (shots) { await page.waitForTimeout(500); await shot('sending'); await page.getByTestId(right ? 'show.card.correct' : 'show.card.wrong').waitFor(); await page.waitForTimeout(900); await shot('verdict'); }
    await page.getByTestId('show.card.explained').waitFor(); if (shots) await shot('explained');
    await press('show.goOn');
    await page.getByTestId(right ? 'show.won' : 'show.lost').waitFor(); if (shots) { await page.waitForTimeout(1200); await shot('result'); }
  };
  await press('show.rung.1'); await page.getByTestId('show.option.1').waitFor(); await page.waitForTimeout(1500); await shot('question');
  await answer(0, true, true);
  await press('show.next'); await page.waitForTimeout(1000); await shot('ladder2');
  await press('show.rung.1'); await page.waitForTimeout(700); await shot('readonly'); await press('show.close');
  await press('show.rung.2'); await page.waitForTimeout(900);
  await press('show.fifty_fifty'); await page.waitForTimeout(700); await shot('fifty');
  await answer(1); await press('show.next');
  await press('show.rung.3'); await page.waitForTimeout(900); await press('show.flip_the_question'); await page.waitForTimeout(900); await shot('flip');
  // The flipped question is not among `level.questions`, where `answer` looks, so its option is
  // found here and the steps are written out.
  const flip = level.flipQuestion; const fr = 1 + flip.options.findIndex(({ optionId }) => optionId === flip.correctOptions[0].optionId);
  await press(`show.option.${fr}`); await page.getByTestId('show.card.explained').waitFor(); await press('show.goOn'); await press('show.next');
  await page.waitForTimeout(700); await shot('ladder3'); await press('show.rung.3'); await page.waitForTimeout(500); await shot('readonlyflip'); await press('show.close');
  await press('show.rung.4'); await page.waitForTimeout(900); await press('show.bonus_shot'); await page.waitForTimeout(500);
  // With the bonus shot a wrong option does not end the question: `answer(3)` then picks the right
  // one and waits for the win.
  await press(`show.option.${optionOf(3, false)}`); await page.waitForTimeout(400); await shot('bonus');
  await answer(3); await press('show.next'); await press('show.rung.5'); await page.waitForTimeout(500);
  await answer(4, false, true); await press('show.close');
  await page.getByTestId('show.level.3').waitFor(); await page.waitForTimeout(500); await shot('after loss');
  await press('show.level.3'); await page.getByTestId('setPurchase.choose').waitFor(); await page.waitForTimeout(600); await shot('sets');
  await press('setPurchase.choose'); await page.waitForTimeout(500); await shot('pay'); await press('payment.pay');
  await page.getByTestId('setPurchase.bought').waitFor(); await page.waitForTimeout(900); await shot('bought'); await press('setPurchase.close'); await page.waitForTimeout(900); await shot('unlocked');
  await press('topBar.back'); await page.waitForTimeout(700); await shot('hub');
  await browser.close(); await service.stop(); process.exit(0);
}
main().catch((e) => { console.log(e); process.exit(1); });
