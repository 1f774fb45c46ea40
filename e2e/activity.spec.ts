/*
 * Drives a player's list of quizzes and the page about arenas in a real browser, against a service
 * that is reset before each test. The two list tests first fill the agenda in the service's world,
 * then sign in through the page, and order a fault or a delay just before the request that it is
 * meant to hit. The last test neither fills an agenda nor signs in, which is why it ends at the
 * request to log in.
 */
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { answerTo } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

test.beforeEach(({ service }) => service.reset());

/** Twenty quizzes ahead of Aarav, beside the three that he remembers. */
function fillAgenda(service: Service) {
  const aarav = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  if (!aarav) return;
  // Of a higher rating the app would tell first.
  aarav.rating = 900;
  for (let number = 1; number <= 20; number += 1) {
    // Quiz 1 starts in 35,999 seconds and Quiz 20 in 35,980, so no two share a start.
    const startsInSeconds = 36_000 - number;
    service.makeQuiz({ title: `Quiz ${number}`, startsInSeconds, players: [aarav._id] });
  }
}

test('the list grows page by page, goes on after a failure, and ends', async ({
  page,
  service,
}) => {
  fillAgenda(service);
  const pages: (string | null)[] = [];
  // Attached before signing in, so that page 1 is caught too. Failed answers are left out, so the
  // ordered 503s do not show up among the pages at the end.
  page.on('response', (response) => {
    const { pathname, searchParams } = new URL(response.url());
    if (response.ok() && pathname.endsWith('registered/all/get'))
      pages.push(searchParams.get('page'));
  });
  await signIn(page);
  await page.getByTestId('landing.tab.activity').click();
  // The pattern ends after the id, so elements with a longer dotted id are not counted as cards.
  const cards = page.getByTestId(/^activity\.quiz\.\w+$/);
  await expect(cards).toHaveCount(10);
  // Ordered when the first ten cards are there, so that it is the loading of page 2 that fails.
  service.orderFault({ match: 'registered/all', status: 503, times: 2 });
  await cards.last().scrollIntoViewIfNeeded();
  await page.getByTestId('list.retry').click();
  await expect(cards).toHaveCount(20);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(23);
  await expect(cards.last()).toContainText('Monsoon Trivia');
  await cards.last().scrollIntoViewIfNeeded();
  expect(pages).toEqual(['1', '2', '3']);
});

test('a tab shows its own quizzes, however late those of the other come', async ({
  page,
  service,
}) => {
  fillAgenda(service);
  // Without the exact match, Quiz 10 to Quiz 19 would be found as well.
  const ahead = page.getByText('Quiz 1', { exact: true });
  const played = page.getByText('Heritage of India');
  await signIn(page);
  await page.getByTestId('landing.tab.activity').click();
  await expect(ahead).toBeVisible();
  service.orderFault({ match: 'response/all', delayMs: 500 });
  // The waiting begins before the click, or the answer could come unnoticed.
  const late = answerTo(page, /response\/all/);
  await page.getByTestId('activity.tab.completed').click();
  await expect(page.getByTestId('absentState.loading')).toBeVisible();
  await page.getByTestId('activity.tab.register').click();
  await late;
  await expect(ahead).toBeVisible();
  await expect(played).toHaveCount(0);

  service.orderFault({ match: 'response/all', status: 503, times: 2 });
  await page.getByTestId('activity.tab.completed').click();
  await page.getByTestId('failedState.retry').click();
  await played.click();
  await expect(page.getByTestId('activity')).toBeHidden();
  await page.goBack();
  await expect(played).toBeVisible();
});

test('the page about arenas answers one question at a time and leads to an own arena', async ({
  page,
}) => {
  await visit(page);
  await page.goto('/');
  await page.getByTestId('whatsNew.open').click();
  const answers = page.getByText(/^(Fill in these details|Anyone can join)/);
  await page.getByTestId('faq.2').click();
  // A list with one pattern demands exactly one match, so an answer left open beside it would fail
  // here.
  await expect(answers).toHaveText([/^Fill in/]);
  await expect(page.getByText(/^•/)).toHaveCount(3);
  await page.getByTestId('faq.3').click();
  await expect(answers).toHaveText([/^Anyone/]);
  await page.getByTestId('faq.3').click();
  await expect(answers).toHaveCount(0);
  // Only a signed-in player can have one.
  await page.getByTestId('learnMore.join').click();
  await expect(page.getByTestId('askForLogin.login')).toBeVisible();
});
