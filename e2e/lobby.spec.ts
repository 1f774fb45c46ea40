/*
 * Brings players into the lobby of a quiz and checks what they share there: who has joined, the
 * stickers, the start, a second device and a lost network. Each test makes its quiz through the
 * service's development route, enters with enterLobby and then changes something at the service or
 * on the network. A second player or device gets a page from the browser itself, with a session of
 * its own, which the test closes at the end.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { lookAgain } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => service.reset());

/** A quiz for both demo players. */
async function makeQuiz(page: Page, service: Service): Promise<string> {
  const players = demoPlayers.map(({ mobileNumber }) => {
    const player = playerWithNumber(service.world, mobileNumber);
    // Of a higher rating the app would tell first.
    if (player) player.rating = 900;
    return player?._id;
  });
  // The quiz starts in 250 seconds, long enough for two players to sign in before it does.
  const reply = await page.request.post(`${service.url}/dev/quiz`, {
    data: { startsInSeconds: 250, players },
  });
  return (await reply.json()).data.mcqId;
}

async function enterLobby(page: Page, mcqId: string, player = aarav) {
  await signIn(page, player);
  await page.getByTestId(`quizCard.${mcqId}.button`).click();
  await expect(page.getByTestId('lobby.countdown')).toHaveText(/^\d+s$/);
}

// Two players sign in and meet.
test.slow();

test('players meet, throw stickers and begin together, whatever their clocks say', async ({
  page,
  browser,
  service,
}) => {
  const mcqId = await makeQuiz(page, service);
  const { startsAt = 0 } = service.world.quizzes.byId.get(mcqId) ?? {};
  const other = await browser.newPage({ baseURL: service.url });
  // One phone's clock runs two minutes ahead, and this must be set before the app loads. A
  // countdown that trusted it would show about 130 seconds instead of 250 and begin too early.
  await page.clock.install({ time: Date.now() + 120_000 });
  await Promise.all([enterLobby(page, mcqId), enterLobby(other, mcqId, diya)]);
  await expect(page.getByTestId('lobby.joined')).toHaveText('2 joined');

  await other.getByTestId('lobby.sticker.lobby_1').click();
  await expect(page.getByTestId('lobby.flying').locator('img')).toHaveCount(1);
  await expect(other.getByTestId('lobby.sticker.lobby_1')).toBeDisabled();

  // Time passes at the service; whoever comes back to the app hears of it.
  service.shiftClock(startsAt - service.clock.now() - 4000);
  const begin = async (screen: Page) => {
    await lookAgain(screen);
    await screen.getByTestId('play').waitFor();
    // Four seconds were left when the clock was moved, so a screen that starts to play before the
    // service's own start time fails here.
    expect(service.clock.now()).toBeGreaterThanOrEqual(startsAt);
  };
  await Promise.all([begin(page), begin(other)]);
  await other.close();
});

test('a player goes on with one of two devices', async ({ page, browser, service }) => {
  const mcqId = await makeQuiz(page, service);
  const phone = await browser.newPage({ baseURL: service.url });
  await enterLobby(page, mcqId);
  // Both pages are signed in as Aarav, so the second one is asked which device shall go on.
  await enterLobby(phone, mcqId);
  await phone.getByTestId('anotherSession.proceed').click();
  await expect(phone.getByTestId('anotherSession.proceed')).toHaveCount(0);

  await page.getByTestId('anotherSession.close').click();
  await expect(page.getByTestId('lobby')).toHaveCount(0);
  // One player on two devices counts once.
  await expect(phone.getByTestId('lobby.joined')).toHaveText('1 joined');
  await phone.close();
});

test('a lost network is said, and the lobby catches up when it is back', async ({
  page,
  context,
  service,
}) => {
  const mcqId = await makeQuiz(page, service);
  await enterLobby(page, mcqId);
  await expect(page.getByTestId('lobby.joined')).toHaveText('1 joined');
  await context.setOffline(true);
  // Going offline stops new requests; the connections that are already open are cut from the
  // service's side.
  service.cutSockets();
  await expect(page.getByTestId('lobby.cutOff')).toBeVisible();
  const quiz = service.world.quizzes.byId.get(mcqId);
  // Changed in the world itself while the page is offline, so the page can learn of it only after
  // the network is back.
  if (quiz) quiz.isCancelled = true;
  await context.setOffline(false);
  await page.getByTestId('lobby.goBack').click();
  await expect(page.getByTestId('landing')).toBeVisible();
});
