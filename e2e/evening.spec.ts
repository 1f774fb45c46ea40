/*
 * Plays one long evening on a single page, in which later stages live on what earlier ones left
 * behind: the sign-up leads to the quiz, the quiz prize shows up in the wallet, and the Zelks
 * bought afterwards are sent to a friend. The steps press elements by test id, while the quiz
 * helper moves the quiz through its phases. The last check looks past the page into the service's
 * own books. Stages can't be swapped freely, since the amounts they expect depend on that order.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { sumOf } from '../service/money/rules/books';
import { showLevels } from '../service/prep/showLevels';
import { fill, press } from './hands';
import { makeQuiz, option, question, result } from './liveQuiz';
import { signUp } from './signUp';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(({ service }) => service.reset());
test.slow();

const shows = (page: Page, id: string, text: string | RegExp) =>
  expect(page.getByTestId(id)).toHaveText(text);
const back = (page: Page, screen: string) =>
  page.getByTestId(screen).getByTestId('topBar.back').click();

/** Plays the rung of the show that is marked, to the result. */
async function answerRung(page: Page, rung: number, isRight = true) {
  const { options, correctOptions } = showLevels[0].questions[rung - 1];
  const [{ optionId: right }] = correctOptions;
  // With isRight false this finds the first option that is not the right one. If the right one is
  // at index 0, the wrong pick is index 1 and is pressed as option 2.
  const place = options.findIndex(({ optionId }) => (optionId === right) === isRight);
  await press(page, `show.rung.${rung}`);
  await press(page, `show.option.${place + 1}`);
  await press(page, 'show.goOn');
}

test('a tournament evening: sign up, buy the pass at the second try, win a quiz, lose and win at the show, send Zelks', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, {
    questionCount: 1,
    participationFeeInInr: 25,
    prizePoolDistributionInfo: { '1': 100 },
  });
  await visit(page);
  await page.goto('/');
  // The quiz is opened before there is an account, so after signing up the player has to land on
  // the payment for it without choosing it again.
  await quiz.open(page);
  await signUp(page);
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await press(page, 'registered.close');

  await press(page, 'home.logo');
  await press(page, 'purchasedPlan.extend');
  await press(page, 'passDetail.select.90');
  await press(page, 'payment.pay');
  await press(page, 'checkout.cancel');
  await shows(page, 'snackbar', 'Payment failed!');
  // The cancelled checkout has to leave the payment usable, as the same button is pressed again
  // with no step between.
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  // Anything from 90 to 99 passes, so a few days left over from before the purchase don't matter.
  await shows(page, 'purchasedPlan.daysLeft', /^9\d days left$/);
  await back(page, 'purchasedPlan');

  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  await question(page, 1);
  await option(page, quiz.questions[0].right[0]).click();
  await quiz.goTo(1, result, [page]);
  // Points fall with time, so only the form of the gain can be checked, not its number.
  await shows(page, 'play.gain', /^\+\d+$/);
  await quiz.goTo(2, 0, [page]);
  await expect(page.getByTestId('play.ownResult')).toContainText('₹100');
  await quiz.goTo(2, 5, [page]);
  await page.goto('/');
  await shows(page, 'home.wallet', '₹100');

  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.kbc');
  await press(page, 'show.banner.close');
  await press(page, 'show.level.1');
  await answerRung(page, 1);
  await press(page, 'show.next');
  // The wrong answer ends this run. When the level is opened again it starts from rung 1, which is
  // why that one is answered a second time.
  await answerRung(page, 2, false);
  await press(page, 'show.close');
  await press(page, 'show.level.1');
  await answerRung(page, 1);
  await press(page, 'show.next');
  await answerRung(page, 2);
  await shows(page, 'show.amount', '₹2,000');
  await page.goto('/');

  await press(page, 'home.zelks');
  await press(page, 'balances.buyZelks');
  await press(page, 'buyZelks.preset.25');
  await press(page, 'buyZelks.wallet');
  await press(page, 'buyZelks.submit');
  await press(page, 'buyZelks.end');
  const friend = playerWithNumber(service.world, demoPlayers[0].mobileNumber)?._id ?? '';
  // Taken from the service, because the friend is not signed in on this page. A player without
  // entries counts as an empty list.
  const zelks = () => sumOf(service.world.money.zelks.get(friend) ?? []);
  const before = zelks();
  await press(page, 'balances.transferZelks');
  await fill(page, 'transferZelks.search', 'Aarav');
  await press(page, `transferZelks.peer.${friend}`);
  await press(page, 'transferZelks.submit');
  await expect(page.getByTestId('transferZelks.success')).toBeVisible({ timeout: 40_000 });
  // No amount is typed on the transfer screen, so the 10 is what it offers by itself.
  expect(zelks()).toBe(before + 10);
});
