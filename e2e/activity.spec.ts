import { expect, test } from './test';

const aarav = { mobileNumber: '9000000001', password: 'quiz1234' };
const registered = 'registered/all';
const played = 'response/all';

test.beforeEach(async ({ page, service }) => {
  service.reset();
  const player = [...service.world.accounts.players.values()].find(({ name }) => name === 'Aarav');
  for (let number = 1; number <= 23; number += 1) {
    service.makeQuiz({
      title: `Quiz ${number}`,
      startsInSeconds: 36_000 - number,
      players: [player?._id ?? ''],
    });
  }
  await page.addInitScript(() => {
    const seen = { isUserChooseLanguageOnStartup: true, isOnboardingGuidedTourSeen: true };
    localStorage.userDeviceMetaInfo ??= JSON.stringify(seen);
  });
  await page.goto('/');
  await page.getByTestId('home.login').click();
  await page.getByTestId('login.mobileNumber').fill(aarav.mobileNumber);
  await page.getByTestId('login.password').fill(aarav.password);
  await page.getByTestId('login.submit').click();
  await expect(page.getByTestId('login')).toHaveCount(0);
  await page.reload();
  await page.getByTestId('landing').waitFor();
});

test('the list grows page by page, goes on after a failure, and ends', async ({
  page,
  service,
}) => {
  const pages: string[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    if (url.pathname.endsWith('user/mcq/registered/all/get'))
      pages.push(url.searchParams.get('page') ?? '');
  });
  const cards = page.getByTestId(/^activity\.quiz\.\w+$/);
  await page.getByTestId('landing.tab.activity').click();
  await expect(cards).toHaveCount(10);
  service.orderFault({ match: registered, status: 503 });
  await cards.last().scrollIntoViewIfNeeded();
  await page.getByTestId('list.retry').click();
  await expect(cards).toHaveCount(20);
  await cards.last().scrollIntoViewIfNeeded();
  // Three quizzes that Aarav remembers come last.
  await expect(cards).toHaveCount(26);
  await expect(cards.last()).toContainText('Monsoon Trivia');
  await cards.last().scrollIntoViewIfNeeded();
  expect(pages).toEqual(['1', '2', '2', '3']);
});

test('a tab shows its own quizzes, however late the others come', async ({ page, service }) => {
  await page.getByTestId('landing.tab.activity').click();
  await expect(page.getByText('Quiz 1', { exact: true })).toBeVisible();
  service.orderFault({ match: played, delayMs: 500 });
  const late = page.waitForResponse(/response\/all/);
  await page.getByTestId('activity.tab.completed').click();
  await expect(page.getByTestId('list.loading')).toBeVisible();
  await page.getByTestId('activity.tab.register').click();
  await expect(page.getByText('Quiz 1', { exact: true })).toBeVisible();
  await late;
  await expect(page.getByText('Heritage of India')).toHaveCount(0);

  service.orderFault({ match: played, noAnswer: true });
  await page.getByTestId('activity.tab.completed').click();
  await page.getByTestId('failedState.retry').click();
  await expect(page.getByText('Heritage of India')).toBeVisible();
  await page.getByText('Heritage of India').click();
  await expect(page.getByTestId('activity')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Heritage of India')).toBeVisible();
});

test('the page about leagues answers one question at a time', async ({ page }) => {
  await page.getByTestId('landing.tab.profile').click();
  await page.getByTestId('home.settings').click();
  await page.getByTestId('settings.whatsNew').click();
  await page.getByTestId('whatsNewList.quizLeague').click();
  const answers = page.getByText(/^(Open a league and register|You get five chances)/);
  await page.getByTestId('learnMore.faq.2').click();
  await expect(answers).toHaveText([/^Open a league/]);
  await page.getByTestId('learnMore.faq.3').click();
  await expect(answers).toHaveText([/^You get five/]);
  await page.getByTestId('learnMore.faq.3').click();
  await expect(answers).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('whatsNewList')).toBeVisible();
});
